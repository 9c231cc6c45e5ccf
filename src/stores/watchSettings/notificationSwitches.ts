import { system } from 'ui-kit/base';
import type { WatchNotificationSwitches } from '@/bridge/records';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { FIXED_APP_KEYS, FIXED_PHONE_KEYS } from '@/core/constants/notificationKeys';
import { getInstalledAppsFromModel } from './getInstalledAppsFromModel';

const { ALL_APPS, ALARM, CALENDAR, OTHERS } = FIXED_APP_KEYS;
const { CALLS, SMS } = FIXED_PHONE_KEYS;

export type FixedKey = 'ALL_APPS' | 'ALARM' | 'CALENDAR' | 'OTHERS' | 'CALLS' | 'SMS';

const USUAL_KEYS: FixedKey[] = [ALL_APPS, CALLS, SMS, CALENDAR, ALARM];

const onBoth = (keys: FixedKey[]) => ({ android: keys, ios: keys });

const KEYS_BY_MODEL: Readonly<Record<DeviceModel, Record<'android' | 'ios', FixedKey[]>>> = {
  [DEVICE_MODEL.SELA_GPS]: onBoth([ALL_APPS, CALLS]),
  [DEVICE_MODEL.SELA_SPORT]: onBoth(USUAL_KEYS),
  [DEVICE_MODEL.KOVA]: onBoth(USUAL_KEYS),
  [DEVICE_MODEL.KOVA_GPS]: onBoth(USUAL_KEYS),
  [DEVICE_MODEL.KOVA_VESK]: onBoth(USUAL_KEYS),
  [DEVICE_MODEL.KOVA_VESK_GPS]: onBoth([ALL_APPS, CALLS, SMS, ALARM]),
  [DEVICE_MODEL.KOVA_VESK_PIRO]: onBoth([...USUAL_KEYS, OTHERS]),
  [DEVICE_MODEL.TARN]: { android: [...USUAL_KEYS, OTHERS], ios: [ALL_APPS, CALLS, SMS, OTHERS] },
};

/** The switches of a model that stand for no app. */
export const fixedKeysOf = (model: DeviceModel) => KEYS_BY_MODEL[model][system.isIos ? 'ios' : 'android'];

/** The one for all is on while every other one is, whatever was stored for it. */
export function switchesOf(
  keys: string[],
  isOn: (key: string) => boolean | undefined,
): WatchNotificationSwitches {
  if (keys.length === 0) return {};
  const others = Object.fromEntries(keys.filter((key) => key !== ALL_APPS).map((key) => [key, !!isOn(key)]));
  return { [ALL_APPS]: Object.values(others).every(Boolean), ...others };
}

/** Of the user's switches those with these keys. One that he never saw follows the one for all. */
export const storedSwitches = (keys: string[], stored: WatchNotificationSwitches) =>
  switchesOf(keys, (key) => stored[key] ?? stored[ALL_APPS]);

/** What a watch gets: the switches that its user sees for it. While he has chosen none it gets none. */
export async function switchesForWatch(model: DeviceModel | null, stored: WatchNotificationSwitches) {
  if (!model || Object.keys(stored).length === 0) return stored;
  const apps = await getInstalledAppsFromModel(model).catch(() => undefined);
  // Without the list of apps, nobody can tell which of the stored switches are of no more use.
  const ofApps = apps ? apps.map(({ service }) => service) : Object.keys(stored);
  return storedSwitches([...fixedKeysOf(model), ...ofApps], stored);
}
