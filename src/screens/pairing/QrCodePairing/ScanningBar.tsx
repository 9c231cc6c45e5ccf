import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';

/** Begins half way down, where the bar rests. */
const SWEEP: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateY: '-50%' }] },
    to: { transform: [{ translateY: '50%' }] },
  },
  animationDuration: '1s',
  animationDelay: '-0.5s',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

/** A line that sweeps up and down the free room of its screen. */
export function ScanningBar() {
  const styles = useStyles(barStyles);
  const isFocused = useIsFocused();
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.carriage, isFocused && SWEEP]}>
        <View style={styles.bar} />
      </Animated.View>
    </View>
  );
}

const barStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    // The carriage is as high as the area, and would reach over the buttons.
    area: { flex: 1, padding: pixelToDP(32), overflow: 'hidden' },
    carriage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    bar: { width: pixelToDP(258), height: pixelToDP(3), backgroundColor: palette.primaryColor },
  });
