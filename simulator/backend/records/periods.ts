import { dayjs } from 'ui-kit/base';
import { RangeType } from '@/core/constants/history';
import { HOUR } from '../../life/moments';
import { aDay, aNumber, anyOf, type Demanded, type Group, taking } from '../demands';
import type { RouteContext } from '../routes';

export const DAY = 24 * HOUR;

/** What counts for a day comes with its midnight. Held at its noon it stays that day in summer time as well. */
export const TO_NOON = 12 * HOUR;

export interface Span {
  from: number;
  to: number;
}

/** What the app asks for by period; each kind of record adds members of its own. */
const RANGE_QUERY = {
  start: aDay,
  range_type: anyOf(RangeType.Daily, RangeType.Weekly, RangeType.Monthly, RangeType.Annual),
  /** Hours east of UTC. */
  timezone_offset: aNumber,
};

type RangeQuery = Demanded<typeof RANGE_QUERY>;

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

function periodOf({ start, range_type: type, timezone_offset: offset }: RangeQuery): Period {
  // The calendar of UTC, moved to where the phone is: this device may be elsewhere.
  const midnight = dayjs.utc(start);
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

export const momentOf = (time: string | number) => new Date(time).getTime();

/** A time that came in a query may have lost its "+". */
const momentIn = (query: URLSearchParams, name: string) => momentOf(query.get(name)?.replace(' ', '+') ?? '');

export const spanOf = (query: URLSearchParams): Span => ({
  from: momentIn(query, 'start'),
  to: momentIn(query, 'end'),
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

/** Answers a query with what its period holds; `others` are the members that this kind of record adds to it. */
export const byPeriod = <const Others extends Group>(
  others: Others,
  answerOf: (period: Period, context: RouteContext, query: Demanded<Others>) => object,
) =>
  taking<Group>({ ...RANGE_QUERY, ...others }, (query, context) => ({
    status: 200,
    body: answerOf(periodOf(query as RangeQuery), context, query as Demanded<Others>),
  }));
