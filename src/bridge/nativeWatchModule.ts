import { type NativeModule, NativeModules } from 'react-native';

/** Where the app runs without a watch module, nothing answers. */
const silent: NativeModule = { addListener() {}, removeListeners() {} };

/** The maker's native watch module. */
export const nativeWatchModule: NativeModule = NativeModules.RNBrevanoWareCore ?? silent;
