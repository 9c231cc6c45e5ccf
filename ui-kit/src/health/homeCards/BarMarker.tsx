import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { pixelToDP, type Theme, useStyles } from '../../base';
import { useGliding } from '../useGliding';

type BarMarkerProps = {
  /** In per cent of the bar's width. */
  position: number;
  /** Where it glides from when it first shows; without it, it is in its place at once. */
  start?: number;
};

/** A triangle that points down at a place of the bar under it, and glides to each new one. */
export function BarMarker({ position, start = position }: BarMarkerProps) {
  const styles = useStyles(markerStyles);
  const shown = useGliding(position, start);
  const place = useAnimatedStyle(() => ({ left: `${shown.get()}%` }));
  return (
    <View style={styles.lane}>
      <Animated.View testID="bar-marker" style={[styles.triangle, place]} />
    </View>
  );
}

const markerStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    lane: { height: pixelToDP(14) },
    triangle: {
      position: 'absolute',
      marginLeft: pixelToDP(-7),
      borderLeftWidth: pixelToDP(6),
      borderRightWidth: pixelToDP(6),
      borderTopWidth: pixelToDP(10),
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      borderTopColor: palette.fontIconColor,
    },
  });
