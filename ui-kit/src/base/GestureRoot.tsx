import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { watchTouch } from './tapShield';

/** Asked before anything below it, also in the windows that are opened from there. It only looks on. */
function lookOn({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  watchTouch({ x: pageX, y: pageY });
  return false;
}

/** The view that every gesture-driven control lies in. A dialog, a window of its own, needs one inside it. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView onStartShouldSetResponderCapture={lookOn} style={styles.fill}>
    {children}
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
