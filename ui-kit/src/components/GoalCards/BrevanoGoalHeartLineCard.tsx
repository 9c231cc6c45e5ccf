/*
 * Places a marker with the current heart rate above a line that shows the range to keep it in. The
 * marker's position and the line below are both measured against the same highest value, which is
 * what makes the one readable against the other. The number changes at once, while the marker
 * glides to its new place.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { kitGeneralAssets } from '../../assets/general';
import { pixelToDP, Text, useTheme } from '../../base';
import { CardFrame } from '../../health/cards/CardFrame';
import { useGliding } from '../../health/useGliding';
import { BrevanoLinePercentage, percentOfOne } from './BrevanoLinePercentage';

const HIGHEST = 220;

type BrevanoGoalHeartLineCardProps = {
  /** The heart rate now, and the range to keep it in. */
  bpm: number;
  /**
   * In beats per minute, like the heart rate, as the line sets them against the same maximum.
   */
  startValue: number;
  endValue: number;
  /** Beside the heart rate. */
  text: string;
};

/** Where the heart rate lies, over the range that it should lie in. */
export function BrevanoGoalHeartLineCard({ bpm, text, startValue, endValue }: BrevanoGoalHeartLineCardProps) {
  const { typography } = useTheme();
  const position = useGliding(bpm * percentOfOne(HIGHEST), 0);
  // Reading the shared value inside the animated style lets the marker move without rendering the
  // card again.
  const place = useAnimatedStyle(() => ({ left: `${position.get()}%` }));
  return (
    <CardFrame>
      <View style={styles.strip}>
        <Animated.View testID="brevano-heart-marker" style={[styles.marker, place]}>
          <View style={styles.value}>
            <Text style={typography.h3}>{bpm}</Text>
            <Text style={typography.label1}>{text}</Text>
          </View>
          <Image source={kitGeneralAssets.heartRate} resizeMode="contain" style={styles.heart} />
        </Animated.View>
      </View>
      <BrevanoLinePercentage
        size="large"
        colorLine="heartRate"
        backgroundColor="surface2"
        startValue={startValue}
        endValue={endValue}
        maxValue={HIGHEST}
        isShowValue
      />
    </CardFrame>
  );
}

/**
 * Half of this width is taken off as a negative margin, so the marker's centre and not its left
 * edge stands at the percentage. Both uses must stay equal.
 */
const MARKER_WIDTH = pixelToDP(66);

const styles = StyleSheet.create({
  strip: { height: pixelToDP(55) },
  marker: { position: 'absolute', width: MARKER_WIDTH, marginLeft: -MARKER_WIDTH / 2, alignItems: 'center' },
  value: { flexDirection: 'row', alignItems: 'flex-end', gap: pixelToDP(2) },
  heart: { width: pixelToDP(24), height: pixelToDP(24) },
});
