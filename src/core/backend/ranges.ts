import { figure, text } from '@/bridge/shape';
import type { RangeType } from '../constants/history';

/** A question about a day, week, month or year. Each kind of record adds what the backend doesn't hold yet. */
export interface RangeQuery {
  /** The period's first day, as "YYYY-MM-DD". */
  start: string;
  range_type: RangeType;
  /** Hours east of UTC. */
  timezone_offset: number;
}

/** With today's readings that the watch hasn't averaged yet. */
export type ReadingsQuery<OtherValue> = RangeQuery & { other_values?: OtherValue[] };

/** A period's chart where each bar is one figure: a day's hours, a week's or a month's days, a year's months. */
export const figuresOverTime = [{ startDate: text, value: figure }] as const;
