import type { RepeatDays } from '@/bridge/records';

/** Sunday first. */
export const WEEK_DAYS = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/** A new record of the days: `isOn` is asked about each by its position, Sunday's being 0. */
export const repeatDays = (isOn: (position: number) => boolean) =>
  Object.fromEntries(WEEK_DAYS.map((day, position) => [day, isOn(position)])) as RepeatDays;

/** Shared by many defaults, so nobody may change it in place. */
export const EVERY_DAY: RepeatDays = Object.freeze(repeatDays(() => true));
