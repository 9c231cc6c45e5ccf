// Moments are milliseconds since the epoch, dates are "YYYY-MM-DD" where the day was lived.
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;

/** 0 is Sunday. */
export const weekdayOf = (date: string) => new Date(date).getUTCDay();

export interface Reading {
  at: number;
  value: number;
}
