import { Platform } from 'react-native';

/** The phone system that the app behaves for: the one place that asks. A browser counts as Android. */
export const system = { isIos: Platform.OS === 'ios' };
