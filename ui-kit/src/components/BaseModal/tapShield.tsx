import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** A tap within so many milliseconds of the last one repeats it: nobody has read anything meanwhile. */
const PAUSE = 500;

let timer: ReturnType<typeof setTimeout> | undefined;
let redraw: (() => void) | undefined;

export const isShieldRaised = () => timer !== undefined;

/** What lies under the finger is about to change: nothing can be pressed until the user has paused. */
export function raiseShield() {
  if (!redraw) return;
  clearTimeout(timer);
  timer = setTimeout(lowerShield, PAUSE);
  redraw();
}

export function lowerShield() {
  clearTimeout(timer);
  timer = undefined;
  redraw?.();
}

function subscribe(listener: () => void) {
  redraw = listener;
  return () => {
    redraw = undefined;
    lowerShield();
  };
}

/** For the app's root, not for a dialog: a dialog's button may take the dialog's whole screen away. */
export const useIsShieldRaised = () => useSyncExternalStore(subscribe, isShieldRaised);

/** Takes repeated taps, and stays longer with each. */
export const TapShield = () => (
  <View
    testID="tap-shield"
    onStartShouldSetResponder={() => true}
    onResponderGrant={raiseShield}
    style={StyleSheet.absoluteFill}
  />
);
