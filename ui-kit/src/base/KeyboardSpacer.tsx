/*
 * Keeps a column clear of the on-screen keyboard. Each keyboard event, and a keyboard already open
 * at mounting, leads to a measurement of the spacer in the window, and the measured overlap
 * becomes its height.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, View } from 'react-native';
import { system } from './system';

const [SHOWS, HIDES] = system.isIos
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** The last child of a column: it grows by as much as the keyboard covers, and so pushes the others up. */
export function KeyboardSpacer() {
  const spacer = useRef<View>(null);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const clear = (keyboardTop: number, event?: KeyboardEvent) =>
      spacer.current?.measureInWindow((_x, y, _width, ownHeight) => {
        if (event) Keyboard.scheduleLayoutAnimation(event);
        // The bottom edge counts, the spacer's own height included: a bottom at 844 and a keyboard
        // top at 508 give 336. Hiding passes infinity, which ends as 0.
        setHeight(Math.max(0, y + ownHeight - keyboardTop));
      });
    const listeners = [
      Keyboard.addListener(SHOWS, (event) => clear(event.endCoordinates.screenY, event)),
      Keyboard.addListener(HIDES, (event) => clear(Number.POSITIVE_INFINITY, event)),
    ];
    // A keyboard that was up before mounting sends no show event any more.
    const shown = Keyboard.isVisible() && Keyboard.metrics();
    if (shown) clear(shown.screenY);
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return <View ref={spacer} style={{ height }} />;
}
