import type { PhoneState } from './useActiveBanners';

/** For examples and tests: a phone that gives no cause for a banner. */
export const FINE_PHONE: PhoneState = {
  appStateVisible: true,
  isFocused: true,
  bluetoothStatus: 'on',
  netIsConnected: true,
  pairStateIsDisconnected: false,
  hasBluetoothPermissions: true,
  hasLocationPermissions: true,
  isLocationEnabled: true,
  isIgnoringBatteryOptimizations: async () => true,
  checkIsNotificationServiceEnabled: async () => true,
};
