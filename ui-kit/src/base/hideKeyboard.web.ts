import { Keyboard } from 'react-native';

/** A real keyboard covers nothing: there the field keeps the focus, and with it Enter and Backspace. */
export function hideKeyboard() {
  if (window.matchMedia('(pointer: coarse)').matches) Keyboard.dismiss();
}
