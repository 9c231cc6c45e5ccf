/*
 * Draws the stress of a day by the hour, and that of a week or a month by the day, on axes of one
 * common scale. The hourly chart has one bar per row, coloured by the level of its value. The
 * weekly and monthly charts share DaysChart, which lays one set of bars per level over another to
 * make each day look stacked. While loading, no rows are passed on, even if there are some, and
 * the axes stand alone.
 */
import type { dayjs } from '../../base';
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { DAY_AXIS, hourOfBar, monthAxis, type TimeAxis, WEEK_AXIS } from '../../health/chart/axes';
import { Bars } from '../../health/chart/Bars';
import { Chart } from '../../health/chart/Chart';
import { barsOf, type RowBar } from '../../health/chart/geometry';
import { Ticks } from '../../health/chart/Ticks';
import { telling } from '../../health/chart/telling';
import {
  getStressLevel,
  STRESS_COLOR,
  STRESS_LABEL,
  STRESS_LEVELS,
  STRESS_RANGE_LABEL,
  STRESS_SHARE,
  type StressShares,
} from '../../health/stress';
import { describeDay, StressDayTooltip } from './StressDayTooltip';

/** From 1 to 99; 0 where nothing was measured. */
type StressSlot = StressShares & { startDate: string; value: number };

type PeriodChartProps = { loading?: boolean; currentDay?: { chartData: readonly StressSlot[] } };

/**
 * The scale begins at -3 while bars begin at 0, which leaves a small gap under them. The field
 * spans 103 units.
 */
const AXES = { frame: { height: 324, top: 104, right: 48 }, y: [-3, 100] } as const;

const LevelTicks = () => <Ticks side="right" at={[-3, 30, 60, 100]} labels={STRESS_RANGE_LABEL} />;

/** The stress of each hour, in the colour of its level. */
export function BrevanoDailyStressChart({ loading, currentDay }: PeriodChartProps) {
  const isOrvalen = useIsRound(ORVALEN_ONLY);
  // A row that answers false gets no bar, which keeps 0 from being drawn as a measured value. From
  // 100 upwards the bar ends at 99.
  const bars = barsOf(
    loading ? undefined : currentDay?.chartData,
    ({ value }) => value > 0 && [0, Math.min(value, 99)],
  );
  return (
    <Chart
      {...AXES}
      name="Estresse do dia"
      x={DAY_AXIS.range}
      touchable={bars}
      {...telling(({ row: { value } }: RowBar<StressSlot>) => ({
        name: STRESS_LABEL[getStressLevel(value)],
        figure: { value: `${value}%` },
        when: STRESS_RANGE_LABEL[getStressLevel(value)],
      }))}
      describe={({ row: { startDate, value } }) =>
        `${hourOfBar(startDate)}: ${STRESS_LABEL[getStressLevel(value)]} ${value}%`
      }
    >
      <Ticks side="bottom" {...DAY_AXIS} />
      <LevelTicks />
      <Bars
        of={bars}
        color={({ row }) => STRESS_COLOR[getStressLevel(row.value)]}
        corner={isOrvalen ? 4 : 2}
      />
    </Chart>
  );
}

/** How high a day's bar is up to the top of a level's band. */
const heightUpTo = (level: number, day: StressSlot) =>
  level === STRESS_LEVELS.length - 1
    ? day.value
    : STRESS_SHARE.slice(0, level + 1).reduce((sum, share) => sum + (day[share] || 0), 0) * day.value;

/**
 * Highest level first, since the bars drawn later cover the earlier ones. Turned round, the full
 * bar would hide all the others.
 */
const TOP_DOWN = [...STRESS_LEVELS].reverse();

type DaysChartProps = PeriodChartProps & { name: string; time: TimeAxis; thickness: number; corner: number };

/** The stress of each day, split by the time spent at each level. */
function DaysChart({ loading, currentDay: period, name, time, ...look }: DaysChartProps) {
  const bandsOf = (level: number) =>
    barsOf(loading ? undefined : period?.chartData, (day) => {
      // Levels count up from 0 and also index the shares. For a value of 50 with shares 0.2, 0.3,
      // 0.4 and 0.1, level 1 reaches (0.2 + 0.3) × 50 = 25. The highest level takes the whole
      // value instead of a sum, so a day whose shares are missing or don't quite add up to 1 still
      // has its full height.
      const height = heightUpTo(level, day);
      return height > 0 && [0, height];
    });
  // Each begins at 0 and covers the lower part of the higher one before it.
  const bands = TOP_DOWN.map((level) => ({ level, bars: bandsOf(level) }));
  // The first band belongs to the highest level and is as tall as the day itself, so touching it
  // reaches every day that has a value, whichever colour lies under the finger.
  return (
    <Chart
      {...AXES}
      name={name}
      x={time.range}
      touchable={bands[0]?.bars ?? []}
      tooltip={({ row }, at) => <StressDayTooltip day={row} at={at} />}
      describe={({ row }) => describeDay(row)}
    >
      <Ticks side="bottom" {...time} />
      <LevelTicks />
      {bands.map(({ level, bars }) => (
        <Bars key={level} of={bars} color={STRESS_COLOR[level]} {...look} />
      ))}
    </Chart>
  );
}

export const BrevanoWeeklyStressChart = (period: PeriodChartProps) => (
  <DaysChart
    {...period}
    name="Estresse da semana"
    time={WEEK_AXIS}
    thickness={8}
    corner={useIsRound(ORVALEN_ONLY) ? 4 : 2}
  />
);

export const BrevanoMonthlyStressChart = ({
  monthStartDate,
  ...period
}: PeriodChartProps & { monthStartDate: dayjs.Dayjs }) => (
  <DaysChart
    {...period}
    name="Estresse do mês"
    time={monthAxis(monthStartDate.daysInMonth())}
    thickness={6}
    corner={useIsRound(ORVALEN_ONLY) ? 3 : 1}
  />
);
