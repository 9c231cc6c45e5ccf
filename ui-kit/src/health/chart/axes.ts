import { DAYS_OF_WEEK, dayjs, MONTH_OF_YEAR } from '../../base';
import type { Range } from './geometry';

/** The places of a period's hours, days or months, counted from 1, and which of them have a tick. */
export type TimeAxis = { range: Range; at: readonly number[]; labels?: readonly string[]; anchor?: 'start' };

export const DAY_AXIS: TimeAxis = {
  range: [0, 25],
  at: [1, 7, 13, 19],
  labels: ['0h', '6h', '12h', '18h'],
  anchor: 'start',
};

export const WEEK_AXIS: TimeAxis = { range: [0, 8], at: [1, 2, 3, 4, 5, 6, 7], labels: DAYS_OF_WEEK };

export const monthAxis = (end: number): TimeAxis => ({ range: [0, end], at: [1, 5, 12, 19, 26] });

export const YEAR_AXIS: TimeAxis = {
  range: [0, 13],
  at: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  labels: MONTH_OF_YEAR,
};

/** A range's ends, and the whole numbers nearest to its thirds. */
export function fourTicks([from, to]: Range) {
  const third = (to - from) / 3;
  return [from, Math.round(from + third), Math.round(from + 2 * third), to];
}

/** A moment, or a date with its offset as the backend writes it. */
type StartOfBar = string | Date;

/**
 * The day and hour at which a bar's time begins, as the text names them. The backend cuts a period by today's clock:
 * read as moments in summer, the days of winter would begin an hour early, on the day before.
 */
export const startOfBar = (start: StartOfBar) =>
  typeof start === 'string' ? dayjs.utc(start.slice(0, 'YYYY-MM-DDTHH:mm:ss'.length)) : dayjs(start);

/** "14:00". */
export const timeOfBar = (start: StartOfBar) => startOfBar(start).format('HH:mm');

/** "01:00 hora", "14:00 horas". */
export function hourOfBar(start: StartOfBar) {
  const hour = startOfBar(start);
  return `${hour.format('HH:mm')} ${hour.hour() < 2 ? 'hora' : 'horas'}`;
}

/** "13h - 14h". */
export function hourSpanOfBar(start: StartOfBar) {
  const hour = startOfBar(start);
  return `${hour.format('H')}h - ${hour.add(1, 'hour').format('H')}h`;
}

/** "05/03". */
export const dayOfBar = (start: StartOfBar) => startOfBar(start).format('DD/MM');

/** "Março". */
export const monthOfBar = (start: StartOfBar) => startOfBar(start).format('MMMM');
