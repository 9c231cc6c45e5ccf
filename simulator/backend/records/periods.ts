import { dayjs } from 'ui-kit/base';
import { RangeType } from '@/core/constants/history';
import { HOUR } from '../../life/moments';
import { bodyOf, type Route, type RouteContext, refusal } from '../routes';

export const DAY = 24 * HOUR;

/** What counts for a day comes with its midnight. Held at its noon it stays that day in summer time as well. */
export const TO_NOON = 12 * HOUR;

export interface Span {
  from: number;
  to: number;
}

/** What the app asks for by period; each kind of record adds members of its own. */
interface RangeQuery {
  /** "YYYY-MM-DD" */
  start: string;
  range_type: RangeType;
  /** Hours east of UTC. */
  timezone_offset: number;
}

/** A day, week, month or year where the phone is. */
export interface Period extends Span {
  type: RangeType;
  previous: Span;
  /** What its chart shows one by one: the hours of a day, the months of a year, else days. */
  slots: Span[];
  /** Hours east of UTC. */
  offset: number;
}

const UNITS = {
  [RangeType.Daily]: { period: 'day', slot: 'hour' },
  [RangeType.Weekly]: { period: 'week', slot: 'day' },
  [RangeType.Monthly]: { period: 'month', slot: 'day' },
  [RangeType.Annual]: { period: 'year', slot: 'month' },
} as const;

/** None when the query names no period. */
function periodOf(query: Partial<RangeQuery>): Period | undefined {
  const { start, range_type: type, timezone_offset: offset = 0 } = query;
  // The calendar of UTC, moved to where the phone is: this device may be elsewhere.
  const midnight = dayjs.utc(start ?? '');
  if (!type || !UNITS[type] || !midnight.isValid()) return;
  const { period, slot } = UNITS[type];
  const after = (count: number, unit: typeof period | typeof slot) =>
    midnight.add(count, unit).valueOf() - offset * HOUR;

  const [from, to] = [after(0, period), after(1, period)];
  const slots: Span[] = [];
  while ((slots.at(-1)?.to ?? from) < to)
    slots.push({ from: after(slots.length, slot), to: after(slots.length + 1, slot) });
  return { type, from, to, previous: { from: after(-1, period), to: from }, slots, offset };
}

/** The moment as the phone's clock shows it, with its offset. */
export const textOf = (at: number, { offset }: Period) => dayjs(at).utcOffset(offset).format();

/** A time of the app's; one that came in a query has lost its "+". */
export const momentOf = (text = '') => Date.parse(text.replace(' ', '+'));

export const spanOf = (query: URLSearchParams): Span => ({
  from: momentOf(query.get('start') ?? ''),
  to: momentOf(query.get('end') ?? ''),
});

type Timed = { at: number };

/** An entry for each slot of the period, made from its records; none at all when nothing was measured. */
export function chartOf<Entry extends Timed, Figures>(
  inOrder: Entry[],
  period: Period,
  figuresOf: (records: Entry[], slot: Span) => Figures,
) {
  if (inOrder.length === 0) return [];
  let taken = 0;
  return period.slots.map((slot) => {
    const first = taken;
    while ((inOrder[taken]?.at ?? slot.to) < slot.to) taken++;
    return { start_date: textOf(slot.from, period), ...figuresOf(inOrder.slice(first, taken), slot) };
  });
}

/** The records of each day that has any. */
export function inDays<Entry extends Timed>(records: Entry[], { offset }: Period): Entry[][] {
  const days = new Map<number, Entry[]>();
  for (const record of records) {
    const day = Math.floor((record.at + offset * HOUR) / DAY);
    const others = days.get(day);
    if (others) others.push(record);
    else days.set(day, [record]);
  }
  return [...days.values()];
}

/** Answers a query with what its period holds. */
export const byPeriod =
  <Others>(
    answerOf: (period: Period, context: RouteContext, query: Partial<RangeQuery & Others>) => object,
  ): Route =>
  (request, context) => {
    const query = bodyOf<RangeQuery & Others>(request);
    const period = periodOf(query);
    return period
      ? { status: 200, body: answerOf(period, context, query) }
      : refusal(422, 'Período inválido.');
  };
