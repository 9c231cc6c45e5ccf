/*
 * Animates the height of a window between zero and the measured height of its content. Layout
 * writes one shared value and isOpen drives the other, and their product is the height. The
 * children stay mounted while closed.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { OUT_OF_REACH } from './outOfReach';

export const UNFOLDING = { duration: 300, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** Content that slides out from under what stands above it, and back. */
export function Unfolding({ isOpen, children }: { isOpen: boolean; children?: ReactNode }) {
  // Starts at its target, so content that is open on mounting doesn't play the opening animation.
  const openness = useSharedValue(isOpen ? 1 : 0);
  const contentHeight = useSharedValue(0);
  // Content 200 high at an openness of 0.5 gives a window of 100. Before the first measurement the
  // height is 0.
  const grow = useAnimatedStyle(() => ({ height: contentHeight.get() * openness.get() }));
  useEffect(() => openness.set(withTiming(isOpen ? 1 : 0, UNFOLDING)), [isOpen, openness]);

  return (
    <Animated.View {...(!isOpen && OUT_OF_REACH)} style={[styles.window, grow]}>
      <View
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * Being absolute, the content is measured at its full height however small the window is. Anchored
 * to the bottom, it shows its lower end first, which makes it seem to slide down.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', bottom: 0, width: '100%' },
});
