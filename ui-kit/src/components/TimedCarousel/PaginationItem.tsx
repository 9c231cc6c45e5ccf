import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { pixelToDPCeil, useTheme } from '../../base';

const BAR_WIDTH = pixelToDPCeil(12);
export const BAR_HEIGHT = pixelToDPCeil(1);

type PaginationItemProps = {
  index: number;
  length: number;
  /** The page on which the carousel is, with a fraction while it moves. */
  progress: SharedValue<number>;
  /** How much of the time at the current page is over, from 0 to 1. */
  elapsed: SharedValue<number>;
};

/** A bar that is twice as large when its page has come, and fills while that stays. */
export function PaginationItem({ index, length, progress, elapsed }: PaginationItemProps) {
  const { palette } = useTheme();
  const size = useAnimatedStyle(() => {
    const distance = Math.abs(progress.get() - index);
    const growth = 1 + Math.max(0, 1 - Math.min(distance, length - distance));
    return { width: BAR_WIDTH * growth, height: BAR_HEIGHT * growth };
  });
  const fill = useAnimatedStyle(() => ({
    width: `${progress.get() === index ? 100 * elapsed.get() : 0}%`,
  }));
  return (
    <Animated.View style={[styles.bar, { backgroundColor: palette.surface2 }, size]}>
      <Animated.View style={[styles.fill, { backgroundColor: palette.primaryColor }, fill]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { overflow: 'hidden' }, fill: { height: '100%' } });
