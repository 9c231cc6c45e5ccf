import { Linking } from 'react-native';
import { system } from 'ui-kit/base';

const openSettings = async () =>
  system.isIos
    ? Linking.openURL('App-Prefs:Bluetooth')
    : Linking.sendIntent('android.settings.BLUETOOTH_SETTINGS');

/** Nothing happens where there is no such page. */
export function goToBluetoothSettings() {
  openSettings().catch(() => {});
}
