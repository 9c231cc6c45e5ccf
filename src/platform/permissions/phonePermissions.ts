// biome-ignore lint/style/noRestrictedImports: for Android's API level
import { NativeModules, type Permission, PermissionsAndroid, Platform } from 'react-native';
import { system } from 'ui-kit/base';
import { bluetoothAdapter } from './bluetoothAdapter';
import { PermissionResult } from './permissionResult';

export type PhonePermission =
  | 'LOCATION'
  | 'BACKGROUND_LOCATION'
  | 'BLUETOOTH_CONNECT'
  | 'BLUETOOTH_SCAN'
  | 'NOTIFICATIONS'
  | 'READ_PHONE_STATE'
  | 'READ_CONTACTS'
  | 'READ_CALL_LOG'
  | 'ANSWER_PHONE_CALLS'
  | 'CAMERA'
  | 'PHOTO_LIBRARY';

export type PermissionResults = Partial<Record<PhonePermission, PermissionResult>>;

const { GRANTED, DENIED, BLOCKED, LIMITED, UNAVAILABLE } = PermissionResult;

const ANDROID_ANSWERS = { granted: GRANTED, denied: DENIED, never_ask_again: BLOCKED };

export const ANDROID_NAMES: Record<PhonePermission, Permission> = {
  LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  BACKGROUND_LOCATION: 'android.permission.ACCESS_BACKGROUND_LOCATION',
  BLUETOOTH_CONNECT: 'android.permission.BLUETOOTH_CONNECT',
  BLUETOOTH_SCAN: 'android.permission.BLUETOOTH_SCAN',
  NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
  READ_PHONE_STATE: 'android.permission.READ_PHONE_STATE',
  READ_CONTACTS: 'android.permission.READ_CONTACTS',
  READ_CALL_LOG: 'android.permission.READ_CALL_LOG',
  ANSWER_PHONE_CALLS: 'android.permission.ANSWER_PHONE_CALLS',
  CAMERA: 'android.permission.CAMERA',
  PHOTO_LIBRARY: 'android.permission.WRITE_EXTERNAL_STORAGE',
};

/** The Android API levels from which on these are asked for; before, they come with the app's installation. */
const ASKED_SINCE: Partial<Record<PhonePermission, number>> = {
  BACKGROUND_LOCATION: 29,
  BLUETOOTH_CONNECT: 31,
  BLUETOOTH_SCAN: 31,
  NOTIFICATIONS: 33,
};

const apiLevel = Number(Platform.Version);

/** A simulated watch needs no Bluetooth, and Expo Go, where the first trials run, can't be allowed to use it. */
const isSpared = (permission: PhonePermission) =>
  Boolean(process.env.EXPO_PUBLIC_TRIAL) &&
  !NativeModules.RNBrevanoWareCore &&
  (permission === 'BLUETOOTH_CONNECT' || permission === 'BLUETOOTH_SCAN');

const isAsked = (permission: PhonePermission) =>
  apiLevel >= (ASKED_SINCE[permission] ?? 0) && !isSpared(permission);

const android = {
  async check(permission: PhonePermission) {
    const held = !isAsked(permission) || (await PermissionsAndroid.check(ANDROID_NAMES[permission]));
    return held ? GRANTED : DENIED;
  },
  async request(permissions: PhonePermission[]): Promise<PermissionResults> {
    const names = permissions.filter(isAsked).map((permission) => ANDROID_NAMES[permission]);
    // Android 12 ignores who asks for the exact place alone.
    if (permissions.includes('LOCATION')) names.push('android.permission.ACCESS_COARSE_LOCATION');
    const answers = await PermissionsAndroid.requestMultiple(names);
    return Object.fromEntries(
      permissions.map((permission) => {
        const answer = isAsked(permission) ? answers[ANDROID_NAMES[permission]] : 'granted';
        return [permission, ANDROID_ANSWERS[answer]];
      }),
    );
  },
};

type Answer = { granted: boolean; canAskAgain: boolean; accessPrivileges?: string };

/** What iOS is asked for. Only a prompt shows anything to the user. */
const IOS_QUESTIONS: Partial<Record<PhonePermission, (prompt: boolean) => Promise<Answer>>> = {
  async LOCATION(prompt) {
    const location = await import('expo-location');
    return prompt ? location.requestForegroundPermissionsAsync() : location.getForegroundPermissionsAsync();
  },
  async CAMERA(prompt) {
    const picker = await import('expo-image-picker');
    return prompt ? picker.requestCameraPermissionsAsync() : picker.getCameraPermissionsAsync();
  },
  async PHOTO_LIBRARY(prompt) {
    const picker = await import('expo-image-picker');
    return prompt ? picker.requestMediaLibraryPermissionsAsync() : picker.getMediaLibraryPermissionsAsync();
  },
  async NOTIFICATIONS(prompt) {
    const notifications = await import('expo-notifications');
    return prompt
      ? notifications.requestPermissionsAsync({
          ios: { allowAlert: true, allowSound: true, allowBadge: true },
        })
      : notifications.getPermissionsAsync();
  },
  BLUETOOTH_CONNECT: async () => ({ granted: bluetoothAdapter.state !== 'unauthorized', canAskAgain: true }),
};

async function askIos(permission: PhonePermission, prompt: boolean) {
  const answer = await IOS_QUESTIONS[permission]?.(prompt);
  if (!answer) return UNAVAILABLE;
  if (!answer.granted) return answer.canAskAgain ? DENIED : BLOCKED;
  return answer.accessPrivileges === 'limited' ? LIMITED : GRANTED;
}

const ios = {
  check: (permission: PhonePermission) => askIos(permission, false),
  async request(permissions: PhonePermission[]) {
    const results: PermissionResults = {};
    for (const permission of permissions) results[permission] = await askIos(permission, true);
    return results;
  },
};

/** The phone's permissions. A check shows nothing to the user, a request may. */
export const phonePermissions = {
  ...(system.isIos ? ios : android),
  /** Android's API level. */
  apiLevel,
  /** Whether the phone tells any app where it is. */
  isLocationOn: async () => (await import('expo-location')).hasServicesEnabledAsync(),
};
