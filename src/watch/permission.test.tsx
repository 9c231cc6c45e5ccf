import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { Storage } from '@/core/storage';
import { MainStoreContext } from '@/core/store';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { type PermissionResults, phonePermissions } from '@/platform/permissions/phonePermissions';
import { Permission } from './PermissionChecks';
import { PermissionStoreProvider, usePermissionContext } from './permission';

const { GRANTED, DENIED, BLOCKED, LIMITED, UNAVAILABLE } = PermissionResult;

/** A phone that answers so, and grants the rest. */
function phone(answers: PermissionResults, apiLevel = 36) {
  jest.replaceProperty(phonePermissions, 'apiLevel', apiLevel);
  jest
    .spyOn(phonePermissions, 'check')
    .mockImplementation(async (permission) => answers[permission] ?? GRANTED);
  return jest
    .spyOn(phonePermissions, 'request')
    .mockImplementation(async (permissions) =>
      Object.fromEntries(permissions.map((permission) => [permission, answers[permission] ?? GRANTED])),
    );
}

const setIos = (isIos: boolean) => jest.replaceProperty(system, 'isIos', isIos);

describe('Permission', () => {
  it.each([
    [true, 17, { PHOTO_LIBRARY: LIMITED }, GRANTED, GRANTED],
    [true, 17, { CAMERA: LIMITED }, DENIED, GRANTED],
    [false, 29, { CAMERA: BLOCKED, PHOTO_LIBRARY: DENIED }, DENIED, BLOCKED],
    [false, 29, { PHOTO_LIBRARY: UNAVAILABLE }, DENIED, GRANTED],
    [false, 30, { PHOTO_LIBRARY: DENIED }, GRANTED, GRANTED],
  ])(
    'sums up camera and photos (iOS %p, version %p, %p)',
    async (isIos, version, answers, checked, requested) => {
      setIos(isIos);
      phone(answers, version);
      expect(await Permission.checkCameraAndLibraryPermission()).toBe(checked);
      expect(await Permission.requestCameraAndLibraryPermission()).toBe(requested);
    },
  );

  it.each([
    [false, 27, ['READ_PHONE_STATE', 'READ_CONTACTS', 'READ_CALL_LOG']],
    [false, 28, ['READ_PHONE_STATE', 'READ_CONTACTS', 'READ_CALL_LOG', 'ANSWER_PHONE_CALLS']],
    [true, 17, ['NOTIFICATIONS']],
  ])('asks for calls (iOS %p, version %p)', async (isIos, version, asked) => {
    setIos(isIos);
    const request = phone({}, version);
    await Permission.requestCallsPermissions();
    expect(request.mock.calls).toEqual([[asked]]);
  });

  it('fails to get the photo library only when the user refuses it now', async () => {
    phone({ PHOTO_LIBRARY: BLOCKED });
    await expect(Permission.requestLibraryPermission()).resolves.toBeUndefined();
    phone({ PHOTO_LIBRARY: DENIED });
    await expect(Permission.requestLibraryPermission()).rejects.toThrow('para salvar arquivos.');
  });
});

describe('the first permissions', () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <PermissionStoreProvider>
      <MainStoreContext value={true}>{children}</MainStoreContext>
    </PermissionStoreProvider>
  );

  async function startApp() {
    const { result } = renderHook(usePermissionContext, { wrapper });
    await act(async () => {
      result.current.actions.loadCache();
      await result.current.actions.loadFirstPermissionsCheck();
    });
    return result;
  }

  /** The screens that the user is led through. */
  async function screens() {
    const { getNextScreenFirstPermissions } = (await startApp()).current.actions;
    const passed = ['PermissionsIntro'];
    while (!/PairingStack|MainTab/.test(passed.at(-1) ?? ''))
      passed.push(await act(() => getNextScreenFirstPermissions(passed.at(-1) ?? '')));
    return passed.slice(1);
  }

  const setBluetooth = (state: string) =>
    act(() => DeviceEventEmitter.emit('simulator-bluetooth', { state }));

  beforeEach(async () => {
    await AsyncStorage.clear();
    jest.spyOn(phonePermissions, 'isLocationOn').mockResolvedValue(true);
    jest
      .spyOn(BrevanoCore, 'isIgnoringBatteryOptimizations')
      .mockResolvedValue({ isIgnoringBatteryOptimizations: true });
  });
  afterEach(() => setBluetooth('on'));

  it('lead to the pairing where nothing is missing, and are over then', async () => {
    phone({ BLUETOOTH_CONNECT: BLOCKED });
    expect((await startApp()).current.data.hasBeenThroughFirstPermissionsOnce).toBe(false);
    expect(await screens()).toEqual(['PairingStack']);
    expect((await startApp()).current.data.hasBeenThroughFirstPermissionsOnce).toBe(true);
  });

  it('show a screen for each thing that is missing, and then the home', async () => {
    phone({ NOTIFICATIONS: UNAVAILABLE, BLUETOOTH_CONNECT: DENIED, LOCATION: DENIED });
    jest.spyOn(phonePermissions, 'isLocationOn').mockResolvedValue(false);
    jest
      .spyOn(BrevanoCore, 'isIgnoringBatteryOptimizations')
      .mockResolvedValue({ isIgnoringBatteryOptimizations: false });
    setBluetooth('off');
    const all = [
      'NotificationPermissions',
      'BluetoothEnable',
      'BluetoothPermissions',
      'LocationEnable',
      'LocationPermissions',
      'DisableBatteryOptimizationPermission',
      'MainTab',
    ];
    expect(await screens()).toEqual(all);
    await Storage.storeData('numberOfRequests', '2');
    expect(await screens()).toEqual(all.filter((screen) => !/Battery/.test(screen)));
  });

  it('leave an iPhone to ask by itself', async () => {
    setIos(true);
    phone({ BLUETOOTH_CONNECT: DENIED, LOCATION: DENIED });
    expect(await screens()).toEqual(['LocationPermissions', 'PairingStack']);
    setBluetooth('unauthorized');
    expect(await screens()).toEqual(['LocationPermissions', 'MainTab']);
    expect((await startApp()).current.data.hasAskedBluetoothPermissions).toBe(true);
  });
});
