import { Keyboard } from 'react-native';

/** Frees the part of the screen that the keyboard covers. */
export const hideKeyboard = () => Keyboard.dismiss();
