// Moments are milliseconds since the epoch, dates are "YYYY-MM-DD" where the phone is.
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;

export const midnightOf = (date: string) => new Date(`${date}T00:00`).getTime();

export interface Reading {
  at: number;
  value: number;
}
