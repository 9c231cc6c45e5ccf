import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import {
  activateBluetooth,
  goToBluetoothSettings,
  goToLocationSettings,
  goToNotificationListenerSettings,
  goToWifiSettings,
} from './phoneSettings';

it.each([
  [goToBluetoothSettings, 'App-Prefs:Bluetooth', 'android.settings.BLUETOOTH_SETTINGS'],
  [activateBluetooth, 'App-Prefs:Bluetooth', 'android.bluetooth.adapter.action.REQUEST_ENABLE'],
  [goToLocationSettings, 'App-Prefs:Privacy&path=LOCATION', 'android.settings.LOCATION_SOURCE_SETTINGS'],
  [goToNotificationListenerSettings, undefined, 'android.settings.ACTION_NOTIFICATION_LISTENER_SETTINGS'],
  [goToWifiSettings, 'App-Prefs:WIFI', 'android.settings.WIFI_SETTINGS'],
])('%p asks each phone in its own way, and bears a refusal', (helper, address, intent) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No such page'));
  // As in a browser, which has no such function.
  const sendIntent = jest.spyOn(Linking, 'sendIntent').mockImplementation(() => {
    throw new TypeError();
  });

  helper();
  expect(openURL).not.toHaveBeenCalled();
  jest.replaceProperty(system, 'isIos', true);
  helper();

  expect(sendIntent.mock.calls).toEqual([[intent]]);
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
});
