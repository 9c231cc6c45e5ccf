import { system } from 'ui-kit/base';
import type { PermissionResult } from '@/platform/permissions/permissionResult';
import type { PhonePermission } from '@/platform/permissions/phonePermissions';
import { locationPermission } from './locationPermission';

const ON_ANDROID: PhonePermission[] = ['BLUETOOTH_CONNECT', 'BLUETOOTH_SCAN', 'LOCATION'];
const ON_IOS: PhonePermission[] = ['BLUETOOTH_CONNECT'];

let location: { state: string } | undefined;

export async function followLocationPermission() {
  location = await locationPermission();
}

/** Whether the phone lets the app look for watches and connect with them. `simulator.phone` has the first word. */
export function phoneAllowsWatches() {
  const { permissions = {}, isLocationOn = true } = globalThis.simulator.phone ?? {};
  const isHeld = (permission: PhonePermission) => {
    const answer = permissions[permission];
    if (answer) return answer !== 'denied' && answer !== 'blocked';
    return permission !== 'LOCATION' || location?.state === 'granted';
  };
  return system.isIos ? ON_IOS.every(isHeld) : ON_ANDROID.every(isHeld) && isLocationOn;
}

/** In place of a user who answers the browser's question; what a test has refused stays refused. */
export function grantLocation() {
  const { phone } = globalThis.simulator;
  const permissions = { LOCATION: 'granted' as PermissionResult, ...phone?.permissions };
  globalThis.simulator.phone = { ...phone, permissions };
}
