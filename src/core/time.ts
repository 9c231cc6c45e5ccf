import { dayjs } from 'ui-kit/base';

export { formatSecondsToHourFormat as formatSecondsToHourMinuteSecond } from 'ui-kit/base';

export const twoDigits = (value: number) => String(value).padStart(2, '0');

// The kit has helpers of the next three names too: they round, and read negative times, otherwise.

/** 90 as "1h30". */
export const formatMinutesToHoursMinutes = (minutes: number) =>
  `${Math.floor(minutes / 60)}h${twoDigits(minutes % 60)}`;

export function separateMinutesIntoHourMinutes(total: number) {
  const minutes = Math.floor(total % 60);
  return { hours: Math.floor(total / 60), minutes, formattedMinutes: twoDigits(minutes) };
}

/** To the nearest minute. */
export const separateSecondsIntoHourMinutes = (seconds: number) =>
  separateMinutesIntoHourMinutes(Math.round(seconds / 60));

/** 3725 as "1h02": only full minutes count. */
export const formatSecondsToHoursMinutes = (seconds: number) =>
  formatMinutesToHoursMinutes(Math.floor(seconds / 60));

/** "8:5" as "08:05". */
export const formatStringTimeWithZero = (time: string) =>
  time.split(':', 2).map(Number).map(twoDigits).join(':');

/** The full hours in so many minutes: "1 hora", "2 horas". */
export function formatHourNumberLabel(minutes: number) {
  const hours = Math.floor(Math.max(minutes, 0) / 60);
  return `${hours} ${hours > 1 ? 'horas' : 'hora'}`;
}

/** The phone's offset from UTC in hours, east positive. */
export const getCurrentTimezone = () => (0 - new Date().getTimezoneOffset()) / 60;

/** A time that lies ahead, as where the phone's clock was put right, counts as long ago; so does none. */
export function timeSince(moment: dayjs.ConfigType, unit: dayjs.OpUnitType = 'millisecond') {
  const passed = dayjs().diff(moment ?? null, unit, true);
  return passed >= 0 ? passed : Number.POSITIVE_INFINITY;
}

export const convertMinutesToMs = (minutes: number) => minutes * 60000;

const WITH_OFFSET = /T\d\d:\d\d:\d\d(\.\d+)?(Z|[+-]\d\d:\d\d)$/;

/**
 * A moment as the phone's clock shows it, with its offset: "2026-12-17T15:20:00-03:00". A sync writes thousands, and
 * `dayjs(moment).format()`, which answers the same, takes several times as long.
 */
export function inWireForm(moment: string) {
  const at = WITH_OFFSET.test(moment) ? Date.parse(moment) : Number.NaN;
  if (Number.isNaN(at)) return dayjs(moment).format();
  const minutesWest = new Date(at).getTimezoneOffset();
  const onTheClock = new Date(at - convertMinutesToMs(minutesWest)).toISOString().slice(0, 19);
  const minutes = Math.abs(minutesWest);
  return `${onTheClock}${minutesWest > 0 ? '-' : '+'}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}
