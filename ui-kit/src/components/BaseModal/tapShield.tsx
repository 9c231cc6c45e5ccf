import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** A tap within so many milliseconds of the last one repeats it: nobody has read anything meanwhile. */
const PAUSE = 500;
/** A dialog that opens can't be read before it has slid in. */
const PAUSE_AT_OPENING = 700;

let pause = PAUSE;
let timer: ReturnType<typeof setTimeout> | undefined;
let redraw: (() => void) | undefined;

export const isShieldRaised = () => timer !== undefined;

function raiseFor(milliseconds: number) {
  if (!redraw) return;
  pause = milliseconds;
  clearTimeout(timer);
  timer = setTimeout(lowerShield, pause);
  redraw();
}

/** What lies under the finger is about to change: nothing can be pressed until the user has paused. */
export const raiseShield = () => raiseFor(PAUSE);
export const raiseShieldAtOpening = () => raiseFor(PAUSE_AT_OPENING);
/** A repeated tap or key begins the pause anew. */
export const prolongShield = () => raiseFor(pause);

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
    onResponderGrant={prolongShield}
    style={StyleSheet.absoluteFill}
  />
);
