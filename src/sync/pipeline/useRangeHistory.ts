import { dayjs } from 'ui-kit/base';
import { readAs, type Shape } from '@/bridge/shape';
import type { RangeQuery } from '@/core/backend/ranges';
import { RangeType } from '@/core/constants/history';
import { useRangeCache } from '@/core/rangeCache';
import { getCurrentTimezone } from '@/core/time';

const inCamelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

function renamed(value: unknown, nameOf: (name: string) => string): unknown {
  if (Array.isArray(value)) return value.map((entry) => renamed(entry, nameOf));
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([name, own]) => [nameOf(name), renamed(own, nameOf)]));
}

/** Reads the backend's figures of a period under the app's names. `spelled` has those of members that it spells oddly. */
export const byRange =
  <const S extends Shape>(shape: S, spelled: Record<string, string> = {}) =>
  (answer: unknown) =>
    readAs(
      shape,
      renamed(answer, (name) => spelled[name] ?? inCamelCase(name)),
    );

const UNITS = {
  [RangeType.Daily]: 'day',
  [RangeType.Weekly]: 'week',
  [RangeType.Monthly]: 'month',
  [RangeType.Annual]: 'year',
} as const;

export function getFormattedRangeDates(date: dayjs.ConfigType, type: RangeType) {
  const start = dayjs(date).startOf(UNITS[type]);
  return { start: start.format('YYYY-MM-DD'), end: start.add(1, UNITS[type]).format('YYYY-MM-DD') };
}

export const rangeQuery = (date: dayjs.ConfigType, range_type: RangeType): RangeQuery => ({
  start: getFormattedRangeDates(date, range_type).start,
  range_type,
  timezone_offset: getCurrentTimezone(),
});

/**
 * Asks the backend about the day, week, month or year that holds a date. What isn't uploaded yet goes with a question
 * about the present, and with one about its own day (`dayOfIt`), which midnight doesn't take it out of. A period that
 * was over when it was asked about is answered from memory until the next upload.
 */
export function useRangeHistory<Values, NotUploaded extends object>(
  getByRange: (query: RangeQuery | (RangeQuery & NotUploaded)) => Promise<Values>,
  notUploaded?: () => NotUploaded | undefined,
  dayOfIt?: () => string | undefined,
) {
  const throughCache = useRangeCache<Values>();

  const historyOf = (type: RangeType) => (date: dayjs.ConfigType) => {
    const goesWith = [dayjs(), dayjs(dayOfIt?.())].some((moment) => moment.isSame(date, UNITS[type]));
    return throughCache(getFormattedRangeDates(date, type), () =>
      getByRange({ ...rangeQuery(date, type), ...(goesWith && notUploaded?.()) }),
    );
  };

  return {
    getDailyHistory: historyOf(RangeType.Daily),
    getWeeklyHistory: historyOf(RangeType.Weekly),
    getMonthlyHistory: historyOf(RangeType.Monthly),
    getAnnualHistory: historyOf(RangeType.Annual),
  };
}
