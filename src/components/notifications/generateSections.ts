import type { DeviceModel } from '@/core/constants/deviceModels';
import { FIXED_APP_KEYS, FIXED_PHONE_KEYS, takesCallsByBluetooth } from '@/core/constants/notificationKeys';
import type { InstalledApp } from '@/stores/watchSettings/getInstalledAppsFromModel';
import { type FixedKey, fixedKeysOf } from '@/stores/watchSettings/notificationSwitches';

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

const TITLES: Record<FixedKey, string> = {
  [ALL_APPS]: 'Todas as notificações',
  [CALLS]: 'Chamada',
  [SMS]: 'SMS',
  [ALARM]: 'Alarme',
  [CALENDAR]: 'Calendário',
  [OTHERS]: 'Outros',
};

/** The rows that a watch of the model has, under their headings. */
export function generateSections(model: DeviceModel | null, apps: InstalledApp[]): NotificationSection[] {
  if (!model) return [];
  const keys = fixedKeysOf(model);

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
