import { system } from 'ui-kit/base';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { FIXED_APP_KEYS, FIXED_PHONE_KEYS, takesCallsByBluetooth } from '@/core/constants/notificationKeys';
import type { InstalledApp } from '@/stores/watchSettings/getInstalledAppsFromModel';

export interface NotificationToggleRow {
  title: string;
  /** The key of its switch. */
  service: string;
  iconName: string;
  /** The phone decides on it: a button tells where, in place of a switch. */
  isSetOnPhone?: boolean;
}

export interface NotificationSection {
  title: string;
  data: NotificationToggleRow[];
}

const { ALL_APPS, ALARM, CALENDAR, OTHERS } = FIXED_APP_KEYS;
const { CALLS, SMS } = FIXED_PHONE_KEYS;

const TITLES = {
  [ALL_APPS]: 'Todas as notificações',
  [CALLS]: 'Chamada',
  [SMS]: 'SMS',
  [ALARM]: 'Alarme',
  [CALENDAR]: 'Calendário',
  [OTHERS]: 'Outros',
};

type FixedKey = keyof typeof TITLES;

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

/** The rows that a watch of the model has, under their headings. */
export function generateSections(model: DeviceModel | null, apps: InstalledApp[]): NotificationSection[] {
  if (!model) return [];
  const keys = KEYS_BY_MODEL[model][system.isIos ? 'ios' : 'android'];

  const rowsOf = (...wanted: FixedKey[]) =>
    wanted
      .filter((key) => keys.includes(key))
      .map((key) => ({
        title: TITLES[key],
        service: key,
        iconName: key,
        isSetOnPhone: key === CALLS && takesCallsByBluetooth(model),
      }));

  return [
    { title: 'Geral', data: rowsOf(ALL_APPS) },
    { title: 'Telefone', data: rowsOf(CALLS, SMS) },
    { title: 'Social', data: [...rowsOf(ALARM, CALENDAR, OTHERS), ...apps] },
  ];
}
