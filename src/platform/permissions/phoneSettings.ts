import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { bluetoothAdapter } from './bluetoothAdapter';

// The ways into the phone's own settings. Nothing happens where there is no such page.

function goToPage({ ios, android }: { ios?: string; android: string }) {
  const open = async () => (system.isIos ? ios && Linking.openURL(ios) : Linking.sendIntent(android));
  open().catch(() => {});
}

export const goToBluetoothSettings = () =>
  goToPage({ ios: 'App-Prefs:Bluetooth', android: 'android.settings.BLUETOOTH_SETTINGS' });

export const goToLocationSettings = () =>
  goToPage({ ios: 'App-Prefs:Privacy&path=LOCATION', android: 'android.settings.LOCATION_SOURCE_SETTINGS' });

export const goToNotificationListenerSettings = () =>
  goToPage({ android: 'android.settings.ACTION_NOTIFICATION_LISTENER_SETTINGS' });

export const goToWifiSettings = () =>
  goToPage({ ios: 'App-Prefs:WIFI', android: 'android.settings.WIFI_SETTINGS' });

/** On iOS only the user can switch it on. */
export const activateBluetooth = () => (system.isIos ? goToBluetoothSettings() : bluetoothAdapter.enable());
