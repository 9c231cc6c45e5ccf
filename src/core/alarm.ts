import type { WatchAlarm } from '@/bridge/records';
import { DEVICE_MODEL } from './constants/deviceModels';

const KEEPERS: (string | null)[] = [DEVICE_MODEL.KOVA_VESK, DEVICE_MODEL.KOVA_VESK_GPS];

/** Some models hold their alarms themselves, and are asked for them. Those of the others lie in the settings document. */
export const keepsItsAlarms = (model: string | null) => KEEPERS.includes(model);

/** One of the watch's alarms, as the app and the settings document hold it. */
export type Alarm = Omit<WatchAlarm, 'enable' | 'position' | 'alarmName'> & {
  /** 1 or 0 from the phone, a boolean from the watch. */
  enable: number | boolean;
  /** "1" for the first alarm; the document may hold it as a number. */
  position: string | number;
  alarmName?: string;
  /** The date on which it was made on the phone, with the months 1 to 12. The watch doesn't tell it. */
  day?: number;
  month?: number;
  year?: number;
};

export const mapCoreReminderToAppReminder = (alarm: WatchAlarm): Alarm => ({
  enable: alarm.enable,
  position: alarm.position,
  hour: alarm.hour,
  minute: alarm.minute,
  repeat: alarm.repeat,
  type: alarm.type,
  alarmName: alarm.alarmName,
  snoozeDuration: alarm.snoozeDuration,
  snoozeRepeat: alarm.snoozeRepeat,
});

export const mapAppReminderToCoreReminder = (alarm: Alarm): WatchAlarm => ({
  ...alarm,
  enable: Boolean(alarm.enable),
  position: String(alarm.position),
  alarmName: String(alarm.alarmName ?? ''),
});
