import { useRef } from 'react';
import { dayjs } from 'ui-kit/base';

/** A period's first day or moment, and what marks its end. */
type Boundary = string | Date;

export type RangeCacheEntry<Values> = { start: Boundary; end: Boundary; values: Values };

/** The backend's answers about periods, in a holder that is read at the moment of use. */
type RangeCache<Values> = { current: RangeCacheEntry<Values>[] };

export const existsCachedHistory = <Values>(start: Boundary, end: Boundary, holder?: RangeCache<Values>) =>
  holder?.current?.find(
    (entry) => String(entry.start) === String(start) && String(entry.end) === String(end),
  ) ?? null;

export const parseCachedHistory = <Values>(start: Boundary, end: Boundary, values: Values) => ({
  start,
  end,
  values,
});

/** Another one whenever the backend's records may have changed. */
let edition = {};

/** Empties every range cache: whatever kind of record was sent, changed or deleted, an earlier answer may be wrong now. */
export function forgetCachedRanges() {
  edition = {};
}

/** `overAt` is the first moment after the period, where that isn't `end`. */
type Period = { start: Boundary; end: Boundary; overAt?: dayjs.ConfigType };

/** Answers about a period from memory, or asks. It keeps only answers about periods that were over at the question. */
export function useRangeCache<Values>() {
  const memory = useRef<{ edition?: object; cache: RangeCache<Values> }>({ cache: { current: [] } });

  return async ({ start, end, overAt = end }: Period, ask: () => Promise<Values>) => {
    if (memory.current.edition !== edition) memory.current = { edition, cache: { current: [] } };
    // Should the records change during the question, its answer is left behind with this cache.
    const { cache } = memory.current;
    // After a journey to the west a day that was over may go on again.
    const isOver = !dayjs().isBefore(overAt);
    const cached = isOver && existsCachedHistory(start, end, cache);
    if (cached) return cached.values;

    const values = await ask();
    if (isOver) cache.current.push(parseCachedHistory(start, end, values));
    return values;
  };
}
