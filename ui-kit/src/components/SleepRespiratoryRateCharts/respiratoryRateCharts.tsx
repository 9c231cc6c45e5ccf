/*
 * Draws the respiratory rates of a night, a week or a month as bars from the lowest to the highest
 * rate. The three exported charts choose the time axis, the upper edge, the upright lines and the
 * wording of a bar's time, and leave the drawing to one shared chart. That chart turns the slots
 * into bars once and uses them both for drawing and for touch, so what is touched matches what is
 * seen.
 */
import { dayjs } from '../../base';
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { dayOfBar, hourOfBar, monthAxis, type TimeAxis, WEEK_AXIS } from '../../health/chart/axes';
import { Bars } from '../../health/chart/Bars';
import { Chart } from '../../health/chart/Chart';
import { barsOf, type RowBar } from '../../health/chart/geometry';
import { Labels, Lines } from '../../health/chart/Ticks';
import { telling } from '../../health/chart/telling';
import { nightAxis } from './nightAxis';
import type { RespiratoryRatePeriod, RespiratoryRateSlot } from './respiratoryRatePeriod';

type RespiratoryRateChartProps = {
  name: string;
  loading?: boolean;
  period?: RespiratoryRatePeriod | null;
  /**
   * Gives the horizontal range as well as the places and labels below the chart, so bars and
   * labels share one scale.
   */
  time: TimeAxis;
  /** In breaths per minute, at the upper edge. */
  top: number;
  /** Where the days have upright lines; a night has none. */
  uprights?: readonly number[];
  /** The hour or day of a bar in words. */
  when: (startDate: string) => string;
};

/** In breaths per minute: the bars of higher rates end here. */
const HIGHEST = 40;

/** A single reading shows too. */
const rangeOf = ({ value, min, max }: RespiratoryRateSlot) =>
  value > 0 && ([Math.min(min, HIGHEST), Math.min(Math.max(max, min + 1), HIGHEST)] as const);

/** From the lowest to the highest rate of each hour or day. */
function RespiratoryRateChart({
  name,
  loading,
  period,
  time,
  top,
  uprights = [],
  when,
}: RespiratoryRateChartProps) {
  // While loading, the slots are held back even if a period is there; axes and lines are drawn as
  // usual. Bars are cut at `HIGHEST` but the figure told on touch is not: 38 to 45 gives a bar
  // from 38 to 40 and the text "38 - 45".
  const bars = barsOf(loading ? undefined : period?.chartData, rangeOf);
  return (
    <Chart
      name={name}
      frame={{ left: 28, right: 24 }}
      x={time.range}
      y={[0, top]}
      touchable={bars}
      {...telling(({ row }: RowBar<RespiratoryRateSlot>) => ({
        figure: { value: `${row.min} - ${row.max}`, unit: 'rpm' },
        when: when(row.startDate),
      }))}
    >
      <Lines side="bottom" at={uprights} color="surface3" />
      <Lines side="left" at={[0]} dashed={uprights.length > 0} color="surface3" />
      <Lines side="left" at={[10, 20, 30, HIGHEST]} color="surface3" />
      <Labels side="left" at={[0, 10, 20, 30, HIGHEST]} />
      <Labels side="bottom" {...time} />
      <Bars of={bars} color="sleepRespirationRate1" corner={useIsRound(ORVALEN_ONLY) ? 4 : 2} />
    </Chart>
  );
}

type DayProps = { loading?: boolean; currentDay?: RespiratoryRatePeriod | null };

/**
 * The axis depends on the night's own readings, unlike that of a week. Without uprights the line
 * at the left edge is solid.
 */
export const BrevanoDailyRespiratoryRateSleepChart = ({ loading, currentDay }: DayProps) => (
  <RespiratoryRateChart
    name="Respiração da noite"
    loading={loading}
    period={currentDay}
    time={nightAxis(currentDay)}
    top={HIGHEST}
    when={hourOfBar}
  />
);

type WeekProps = { loading?: boolean; currentWeek?: RespiratoryRatePeriod | null };

/**
 * The upper edge of 42 leaves a little room above the line at 40.
 */
export const BrevanoWeeklyRespiratoryRateSleepChart = ({ loading, currentWeek }: WeekProps) => (
  <RespiratoryRateChart
    name="Respiração das noites da semana"
    loading={loading}
    period={currentWeek}
    time={WEEK_AXIS}
    top={42}
    uprights={WEEK_AXIS.at}
    when={dayOfBar}
  />
);

type MonthProps = {
  loading?: boolean;
  currentMonth?: RespiratoryRatePeriod | null;
  /**
   * dayjs takes undefined for the present moment, but null for an invalid date, which has no
   * number of days.
   */
  monthStartDate: dayjs.ConfigType;
};

export function BrevanoMonthlyRespiratoryRateSleepChart({
  loading,
  currentMonth,
  monthStartDate,
}: MonthProps) {
  // One more than the days of the month: 31 for June.
  const time = monthAxis(dayjs(monthStartDate).daysInMonth() + 1);
  // The first place of the axis gets no upright, as the slice leaves it out; its label stays.
  return (
    <RespiratoryRateChart
      name="Respiração das noites do mês"
      loading={loading}
      period={currentMonth}
      time={time}
      top={42}
      uprights={time.at.slice(1)}
      when={dayOfBar}
    />
  );
}
