import { system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import {
  type PermissionResults,
  type PhonePermission,
  phonePermissions,
} from '@/platform/permissions/phonePermissions';

const { GRANTED, DENIED, BLOCKED, LIMITED } = PermissionResult;

/** From this API level on, Android apps save pictures without a permission. */
const SAVES_FREELY = 30;
/** From this API level on, Android lets apps answer calls. */
const ANSWERS_CALLS = 28;

const check = (permission: PhonePermission) => phonePermissions.check(permission);

async function request(permission: PhonePermission) {
  const results = await phonePermissions.request([permission]);
  return results[permission] ?? PermissionResult.UNAVAILABLE;
}

/** iOS asks for none of these. */
const checkOnAndroid = async (permission: PhonePermission) => (system.isIos ? GRANTED : check(permission));

const cameraAndLibrary = (): PhonePermission[] =>
  !system.isIos && phonePermissions.apiLevel >= SAVES_FREELY ? ['CAMERA'] : ['CAMERA', 'PHOTO_LIBRARY'];

/** What the app may do on this phone. A check shows nothing to the user, a request may. */
export const Permission = {
  checkLocationPermission: () => check('LOCATION'),
  requestLocationPermission: () => request('LOCATION'),
  checkBackgroundLocation: () =>
    system.isIos ? BrevanoCore.checkIosBackgroundLocationPermission() : check('BACKGROUND_LOCATION'),

  checkBluetoothPermissions: () => check('BLUETOOTH_CONNECT'),
  /** Nothing is asked on iOS: the system asks when Bluetooth is first used. */
  requestBluetoothPermission: async (): Promise<PermissionResults> =>
    system.isIos ? {} : phonePermissions.request(['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN']),

  checkPushNotificationPermissions: () => check('NOTIFICATIONS'),
  requestNotificationPermissions: () => request('NOTIFICATIONS'),
  requestPushNotificationPermissions: async () => system.isIos || request('NOTIFICATIONS'),

  checkReadPhonePermissions: () => checkOnAndroid('READ_PHONE_STATE'),
  checkReadContactsPermissions: () => checkOnAndroid('READ_CONTACTS'),
  checkReadCallLogPermissions: () => checkOnAndroid('READ_CALL_LOG'),
  /** On iOS calls and contacts reach the watch as notifications. */
  async requestCallsPermissions() {
    if (system.isIos) return request('NOTIFICATIONS');
    const calls: PhonePermission[] = ['READ_PHONE_STATE', 'READ_CONTACTS', 'READ_CALL_LOG'];
    if (phonePermissions.apiLevel >= ANSWERS_CALLS) calls.push('ANSWER_PHONE_CALLS');
    return phonePermissions.request(calls);
  },
  requestContactsPermissions: () => request(system.isIos ? 'NOTIFICATIONS' : 'READ_CONTACTS'),

  checkCameraPermission: () => check('CAMERA'),
  requestCameraPermissions: () => request('CAMERA'),
  /** A choice of photos is enough, a camera held in part isn't. */
  async checkCameraAndLibraryPermission() {
    const isHeld = async (permission: PhonePermission) => {
      const result = await check(permission);
      return result === GRANTED || (result === LIMITED && permission === 'PHOTO_LIBRARY');
    };
    const held = await Promise.all(cameraAndLibrary().map(isHeld));
    return held.every(Boolean) ? GRANTED : DENIED;
  },
  async requestCameraAndLibraryPermission() {
    const results = Object.values(await phonePermissions.request(cameraAndLibrary()));
    return [BLOCKED, DENIED].find((refusal) => results.includes(refusal)) ?? GRANTED;
  },
  /** Fails when the user refuses. */
  async requestLibraryPermission() {
    if ((await request('PHOTO_LIBRARY')) !== DENIED) return;
    throw new Error(
      system.isIos
        ? 'Sem esta permissão (PERMISSIONS.IOS.PHOTO_LIBRARY) para salvar arquivos'
        : 'Sem esta permissão (PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE) para salvar arquivos.',
    );
  },

  async isIgnoringBatteryOptimizations() {
    if (system.isIos) return true;
    return (await BrevanoCore.isIgnoringBatteryOptimizations()).isIgnoringBatteryOptimizations;
  },
  /** Opens the system's screen and doesn't wait for what the user does there. */
  async requestDisableBatteryOptimization() {
    if (!system.isIos) BrevanoCore.showBatteryOptimizationsActivity();
    return true;
  },
};
