import { type WatchAlarm, watchAlarm } from '@/bridge/records';
import { figure, measure, required, type Shaped, unread } from '@/bridge/shape';

/** One of the watch's alarms, as the app and the settings document hold it. */
export const alarmShape = {
  ...watchAlarm,
  /** 1 or 0 from the phone, a boolean from the watch. */
  enable: required(unread<number | boolean>),
  /** "1" for the first alarm; the document may hold it as a number. */
  position: required(unread<string | number>),
  hour: required(figure),
  alarmName: unread<string>,
  /** The date on which it was made on the phone, with the months 1 to 12. The watch doesn't tell it. */
  day: measure,
  month: measure,
  year: measure,
} as const;
export type Alarm = Shaped<typeof alarmShape>;

export const mapCoreReminderToAppReminder = (alarm: WatchAlarm): Alarm => ({ ...alarm });

export const mapAppReminderToCoreReminder = (alarm: Alarm): WatchAlarm => ({
  ...alarm,
  enable: Boolean(alarm.enable),
  position: String(alarm.position),
  alarmName: String(alarm.alarmName ?? ''),
});

/** Tells alarms apart, wherever they stand in a list and whoever has read it. */
export const alarmIdentity = ({ hour, minute, repeat, enable, ...alarm }: Alarm) =>
  JSON.stringify([
    hour,
    minute,
    String(repeat),
    Boolean(enable),
    alarm.type ?? 0,
    String(alarm.alarmName ?? ''),
    alarm.snoozeDuration ?? 0,
    alarm.snoozeRepeat ?? 0,
  ]);

/** Numbered anew, from "1", in their order. */
export const withPositions = (alarms: Alarm[]): Alarm[] =>
  alarms.map((alarm, place) => ({ ...alarm, position: String(place + 1) }));
