/*
 * Sets up one shared chart for a day, a week, a month and a year. Each variant picks a time axis
 * and a name, while `rangeAround` works out the vertical range and `barsOfPeriod` the bars. The
 * daily chart takes its limits from its record, and the longer ones go through `ofDates` with
 * limits from the caller.
 */
import {
  DAY_AXIS,
  dayOfBar,
  hourOfBar,
  monthAxis,
  type TimeAxis,
  WEEK_AXIS,
  YEAR_AXIS,
} from '../../health/chart/axes';
import { barsOf, type Range } from '../../health/chart/geometry';
import {
  HeartRateChart,
  type HeartRateChartProps,
  type HeartRateSlot,
} from '../../health/metricCharts/HeartRateChart';

/**
 * A slot gets a bar only when its `value` is above 0. One with 60 as both `min` and `max` is drawn
 * from 60 to 61, as it would have no height otherwise.
 */
type HeartRatePeriod = { min: number; max: number; chartData: readonly HeartRateSlot[] };

type OwnProps = {
  /**
   * Leaves out the bars even when a record is there; the range still follows the limits.
   */
  loading?: boolean;
  /** In points of this screen. */
  width?: number;
};

/** A single reading shows too. */
const barsOfPeriod = ({ loading }: OwnProps, period?: HeartRatePeriod) =>
  barsOf(
    loading ? undefined : period?.chartData,
    ({ value, min, max }) => value > 0 && [min, Math.max(max, min + 1)],
  );

/**
 * Leaves 10 beats free at both ends: 52 and 140 give 42 to 150. Two zeros stand for no data and
 * give the usual range.
 */
const rangeAround = (lowest: number, highest: number, usual: Range): Range =>
  lowest || highest ? [lowest - 10, highest + 10] : usual;

export const BrevanoDailyHeartRateChart = ({
  currentDay,
  ...props
}: OwnProps & { currentDay?: HeartRatePeriod }) => (
  <HeartRateChart
    name="Batimentos do dia"
    width={props.width}
    time={DAY_AXIS}
    range={rangeAround(currentDay?.min ?? 0, currentDay?.max ?? 0, [80, 100])}
    bars={barsOfPeriod(props, currentDay)}
    when={hourOfBar}
  />
);

/**
 * Both limits are required, so a caller without data passes 0 and 0 and gets the range from 40 to
 * 120.
 */
type LimitsProps = OwnProps & { minHeartRate: number; maxHeartRate: number };

const ofDates = (
  props: LimitsProps,
  period: HeartRatePeriod | undefined,
  own: Pick<HeartRateChartProps, 'name' | 'time' | 'corner' | 'gridColor'>,
) => (
  <HeartRateChart
    {...own}
    width={props.width}
    range={rangeAround(props.minHeartRate, props.maxHeartRate, [40, 120])}
    bars={barsOfPeriod(props, period)}
    when={dayOfBar}
  />
);

export const BrevanoWeeklyHeartRateChart = ({
  currentWeek,
  ...props
}: LimitsProps & { currentWeek?: HeartRatePeriod }) =>
  ofDates(props, currentWeek, { name: 'Batimentos da semana', time: WEEK_AXIS });

/**
 * `as const` keeps 'surface3' a literal type instead of widening it to any string.
 */
const LONG_PERIOD_LOOK = { corner: 4, gridColor: 'surface3' } as const;

/**
 * The month comes in under the prop name `currentWeek` and is renamed at once. Its axis is made
 * for 31 days, whatever the month.
 */
export const BrevanoMonthlyHeartRateChart = ({
  currentWeek: month,
  ...props
}: LimitsProps & { currentWeek?: HeartRatePeriod }) =>
  ofDates(props, month, { name: 'Batimentos do mês', time: monthAxis(31), ...LONG_PERIOD_LOOK });

/**
 * The range has to come after the spread, or that of `YEAR_AXIS` would win.
 */
const MONTHS: TimeAxis = { ...YEAR_AXIS, range: [0, 12] };

export const BrevanoYearlyHeartRateChart = ({
  currentYear,
  ...props
}: LimitsProps & { currentYear?: HeartRatePeriod }) =>
  ofDates(props, currentYear, { name: 'Batimentos do ano', time: MONTHS, ...LONG_PERIOD_LOOK });
