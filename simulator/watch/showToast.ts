import { ToastAndroid } from 'react-native';
import { system } from 'ui-kit/base';

/** A short message in the phone's own manner; iOS has none. */
export function showToast(message: string) {
  if (!system.isIos) ToastAndroid.show(message, ToastAndroid.SHORT);
}
