import { useRef, useState } from 'react';
import { system } from 'ui-kit/base';
import { flag } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { useBluetoothStatus } from '@/platform/permissions/useBluetoothStatus';
import { Permission } from './PermissionChecks';

/** What the user has been through, and the screens that he has seen. */
const PermissionCacheKeys = {
  hasBeenThroughFirstPermissionsOnce: 'usePermissionContext-hasBeenThroughFirstPermissionsOnce',
  hasAskedBluetoothPermissions: 'usePermissionContext-hasAskedBluetoothPermissions',
  hasAskedLocationPermissions: 'usePermissionContext-hasAskedLocationPermissions',
  hasAskedNotificationsPermissions: 'usePermissionContext-hasAskedNotificationPermissions',
  hasAskedBatteryPermissions: 'usePermissionContext-hasAskedBatteryPermissions',
};
type Flag = keyof typeof PermissionCacheKeys;

const BATTERY_REQUESTS = 'numberOfRequests';
/** The battery's screen isn't offered any more after so many requests. */
const MOST_BATTERY_REQUESTS = 2;

const isHeld = (result: PermissionResult) => result !== PermissionResult.DENIED;

const batteryRequests = async () => Number.parseInt((await Storage.getData(BATTERY_REQUESTS)) ?? '0', 10);

/** Each finds out whether a screen of the first permissions has nothing to do any more. */
const purposes = {
  notificationPermissions: async () => {
    const result = await Permission.checkPushNotificationPermissions();
    return isHeld(result) && result !== PermissionResult.UNAVAILABLE;
  },
  /** iOS asks by itself. */
  bluetoothPermissions: async () => system.isIos || isHeld(await Permission.checkBluetoothPermissions()),
  locationEnable: () => phonePermissions.isLocationOn(),
  locationPermissions: async () => isHeld(await Permission.checkLocationPermission()),
  disableBatteryOptimizationPermission: async () =>
    (await Permission.isIgnoringBatteryOptimizations()) || (await batteryRequests()) >= MOST_BATTERY_REQUESTS,
};

type Purpose = keyof typeof purposes;

/** Whether the phone lets the app look for a watch at once. */
async function canPair(bluetoothStatus: string | null) {
  if (system.isIos && bluetoothStatus !== 'unauthorized') return true;
  const [bluetooth, location, isLocationOn] = await Promise.all([
    Permission.checkBluetoothPermissions(),
    Permission.checkLocationPermission(),
    phonePermissions.isLocationOn(),
  ]);
  return isHeld(bluetooth) && isHeld(location) && isLocationOn && bluetoothStatus === 'on';
}

function usePermissionData() {
  const bluetoothStatus = useBluetoothStatus();
  const [flags, setFlags] = useState<Record<Flag, boolean>>({
    hasBeenThroughFirstPermissionsOnce: true,
    hasAskedBluetoothPermissions: true,
    hasAskedLocationPermissions: true,
    hasAskedNotificationsPermissions: true,
    hasAskedBatteryPermissions: true,
  });
  /** As found at the start; what isn't known counts as met. */
  const met = useRef<Partial<Record<Purpose, boolean>>>({});

  const setFlag = (flag: Flag, value: boolean) => setFlags((held) => ({ ...held, [flag]: value }));

  const keepFlag = (flag: Flag) => (value: boolean) => {
    setFlag(flag, value);
    Storage.persist(PermissionCacheKeys[flag], value);
  };

  async function loadFlag(name: Flag) {
    const stored = await Storage.getJsonData(PermissionCacheKeys[name], flag);
    setFlag(name, stored || (name === 'hasAskedBluetoothPermissions' && system.isIos));
  }

  const endAskingFirstPermissions = () => keepFlag('hasBeenThroughFirstPermissionsOnce')(true);

  async function getNextScreenFirstPermissions(currentScreen: string) {
    const { current } = met;
    const screens = [
      ['NotificationPermissions', current.notificationPermissions],
      ['BluetoothEnable', bluetoothStatus !== 'off'],
      ['BluetoothPermissions', current.bluetoothPermissions],
      ['LocationEnable', current.locationEnable],
      ['LocationPermissions', current.locationPermissions],
      ['DisableBatteryOptimizationPermission', current.disableBatteryOptimizationPermission],
    ] as const;
    const following = screens.slice(screens.findIndex(([screen]) => screen === currentScreen) + 1);
    const next = following.find(([, isMet]) => isMet === false);
    if (next) return next[0];
    endAskingFirstPermissions();
    return (await canPair(bluetoothStatus)) ? 'PairingStack' : 'MainTab';
  }

  async function findMet(purpose: Purpose) {
    met.current[purpose] = await purposes[purpose]().catch(() => undefined);
  }

  async function loadFirstPermissionsCheck() {
    await Promise.all((Object.keys(purposes) as Purpose[]).map(findMet));
  }

  async function requestDisableBatteryOptimization() {
    Permission.requestDisableBatteryOptimization().catch(() => {});
    const requests = await batteryRequests();
    Storage.storeData(BATTERY_REQUESTS, String(requests + 1)).catch(() => {});
  }

  return {
    data: flags,
    actions: {
      /** A flag that can't be read stays as it was. */
      loadCache() {
        for (const flag of Object.keys(PermissionCacheKeys) as Flag[]) loadFlag(flag).catch(() => {});
      },
      loadFirstPermissionsCheck,
      getNextScreenFirstPermissions,
      endAskingFirstPermissions,
      setHasAskedBluetoothPermissions: keepFlag('hasAskedBluetoothPermissions'),
      setHasAskedLocationPermissions: keepFlag('hasAskedLocationPermissions'),
      setHasAskedNotificationPermissions: keepFlag('hasAskedNotificationsPermissions'),
      setHasAskedBatteryPermissions: keepFlag('hasAskedBatteryPermissions'),
      requestLocationPermission: () => Permission.requestLocationPermission(),
      requestNotificationPermissions: () => Permission.requestNotificationPermissions(),
      requestBluetoothPermission: () => Permission.requestBluetoothPermission(),
      checkBluetoothPermissions: () => Permission.checkBluetoothPermissions(),
      checkBackgroundLocationPermissions: () => Permission.checkBackgroundLocation(),
      async requestCallsPermissions() {
        const results = await Permission.requestCallsPermissions();
        console.log('Calls: ', results);
        return results;
      },
      async requestContactsPermissions() {
        const result = await Permission.requestContactsPermissions();
        console.log('Contacts: ', result);
        return result;
      },
      requestDisableBatteryOptimization,
    },
  };
}

export type NextAfterPermission = Awaited<
  ReturnType<ReturnType<typeof usePermissionData>['actions']['getNextScreenFirstPermissions']>
>;

export const [PermissionStoreProvider, usePermissionContext] = containerStore(usePermissionData);

export { usePermissionData as __usePermissionData };
