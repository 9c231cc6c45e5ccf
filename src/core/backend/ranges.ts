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

type SnakeCase<Name> = Name extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${SnakeCase<Rest>}`
  : Name;

/** A period's figures as the backend names them: `previous_period_mean` for `previousPeriodMean`. */
export type RangeAnswer<Values> = Values extends (infer Entry)[]
  ? RangeAnswer<Entry>[]
  : Values extends object
    ? { [Name in keyof Values as SnakeCase<Name>]: RangeAnswer<Values[Name]> }
    : Values;
