import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { type PaletteKey, pixelToDP, Text, useTheme } from '../../base';
import { useGliding } from '../../health/useGliding';

type BrevanoLinePercentageProps = {
  /** At the line's right end. */
  maxValue?: number;
  startValue?: number;
  endValue: number;
  size?: 'large';
  colorLine?: PaletteKey;
  backgroundColor?: PaletteKey;
  /** Writes the two values under the ends of the segment. */
  isShowValue?: boolean;
};

/** How many per cent of the line a value of one takes. */
export const percentOfOne = (maxValue: number) => Math.round(10000 / maxValue) / 100;

/** A line from 0 to a greatest value, with a segment that slides and stretches to its place. */
export function BrevanoLinePercentage({
  maxValue = 100,
  startValue = 0,
  endValue,
  size,
  colorLine = 'primaryColor',
  backgroundColor = 'surface1',
  isShowValue = false,
}: BrevanoLinePercentageProps) {
  const { palette, typography } = useTheme();
  const percent = percentOfOne(maxValue);
  const start = useGliding(startValue * percent, 0);
  const length = useGliding((endValue - startValue) * percent, 0);
  const place = useAnimatedStyle(() => ({ marginLeft: `${start.get()}%`, width: `${length.get()}%` }));
  const height = pixelToDP(size === 'large' ? 8 : 4);
  const shape = { height, borderRadius: height / 2 };
  return (
    <View>
      <View style={[shape, { backgroundColor: palette[backgroundColor] }]}>
        <Animated.View
          testID="brevano-line-segment"
          style={[shape, place, { backgroundColor: palette[colorLine] }]}
        />
      </View>
      {isShowValue && (
        <Animated.View style={[styles.values, place]}>
          <Text style={[typography.label1, styles.value]}>{startValue}</Text>
          <Text style={[typography.label1, styles.value]}>{endValue}</Text>
        </Animated.View>
      )}
    </View>
  );
}

const VALUE_WIDTH = pixelToDP(40);

const styles = StyleSheet.create({
  values: { flexDirection: 'row', justifyContent: 'space-between', marginTop: pixelToDP(4) },
  // Each stands under the middle of its end: over a short segment they would run into each other.
  value: { width: VALUE_WIDTH, marginHorizontal: -VALUE_WIDTH / 2, textAlign: 'center' },
});
