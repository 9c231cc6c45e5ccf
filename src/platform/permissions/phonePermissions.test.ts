// biome-ignore lint/style/noRestrictedImports: for Android's API level
import { NativeModules, PermissionsAndroid, Platform } from 'react-native';

// Read as soon as the module runs.
jest.spyOn(Platform, 'Version', 'get').mockReturnValue(36);
const { phonePermissions }: typeof import('./phonePermissions') = require('./phonePermissions');

it('gets the place from an Android that ignores who asks for the exact one alone', async () => {
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async (names) => {
    const isHeard = names.includes('android.permission.ACCESS_COARSE_LOCATION');
    return Object.fromEntries(names.map((name) => [name, isHeard ? 'granted' : 'denied'])) as never;
  });
  expect(await phonePermissions.request(['LOCATION'])).toEqual({ LOCATION: 'granted' });
});

it('lets a simulated watch be paired in Expo Go, which may never use Bluetooth, and a real one nowhere without it', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockImplementation(
      async (names) => Object.fromEntries(names.map((name) => [name, 'never_ask_again'])) as never,
    );
  const answers = async () => [
    await phonePermissions.check('BLUETOOTH_CONNECT'),
    await phonePermissions.request(['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN']),
  ];

  expect(await answers()).toEqual(['granted', { BLUETOOTH_CONNECT: 'granted', BLUETOOTH_SCAN: 'granted' }]);
  NativeModules.RNBrevanoWareCore = {};
  expect(await answers()).toEqual(['denied', { BLUETOOTH_CONNECT: 'blocked', BLUETOOTH_SCAN: 'blocked' }]);
});
