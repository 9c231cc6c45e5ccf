import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  APP,
  addOpacityToHexColor,
  type PaletteKey,
  pixelToDP,
  useBrevanoAppContext,
  useTheme,
} from '../../base';
import { type Bar, stackBars } from './stackBars';

type BrevanoProgressBarProps = {
  backgroundBarColor: PaletteKey;
  /** Shares of the track: 0.25 fills a quarter. */
  internalBars: readonly Bar[];
  /** In points of this screen. */
  barHeight?: number;
  /** Whether the bars lie end to end; otherwise each begins at the left edge. */
  accumulatePercentages?: boolean;
  style?: StyleProp<ViewStyle>;
};

const RADIUS = {
  [APP.ORVALEN]: pixelToDP(32),
  [APP.QUENDA]: pixelToDP(32),
  [APP.BREVANO]: pixelToDP(2),
  [APP.LUMEO]: pixelToDP(2),
};

const GLIDING = { transitionProperty: 'transform', transitionDuration: 300 } as const;

/** A bar is as wide as the track and slides in from the left: a width that glides is laid out anew for each frame. */
const slidIn = (share: number): ViewStyle => ({
  transform: [{ translateX: `${100 * (Math.min(share, 1) - 1)}%` }],
});

export function BrevanoProgressBar({
  backgroundBarColor,
  internalBars,
  barHeight = pixelToDP(8),
  accumulatePercentages = true,
  style,
}: BrevanoProgressBarProps) {
  const { palette } = useTheme();
  const trackColor = palette[backgroundBarColor];
  const shape = { height: barHeight, borderRadius: RADIUS[useBrevanoAppContext()] };
  return (
    <View style={[styles.row, { height: barHeight }, style]}>
      <View
        style={[
          styles.track,
          shape,
          { backgroundColor: trackColor && addOpacityToHexColor(trackColor, 0.3) },
        ]}
      >
        {stackBars(internalBars, accumulatePercentages).map(({ barColor, percentage }, place) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: the bar at a place glides to its new width
            key={place}
            style={[styles.bar, GLIDING, shape, slidIn(percentage), { backgroundColor: palette[barColor] }]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  track: { flex: 1, overflow: 'hidden' },
  bar: { position: 'absolute', width: '100%' },
});
