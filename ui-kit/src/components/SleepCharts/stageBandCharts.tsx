/*
 * Draws the sleep of a week or a month as one stacked bar per day, with a tooltip and a spoken
 * text that tell the minutes of each stage. The stack is made by overlap: a bar for every stage
 * starts at 0, and the shorter ones are drawn later, over the longer. `StageBands` does the work
 * for both periods; the two exported charts only give it their axis, frame and tooltip sizes.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs, isScreenWidthLessThan, pixelToDP, Text, useTheme } from '../../base';
import { formatMinutesToHoursMinutes, separateMinutesIntoHourMinutes } from '../../base/dates';
import { Ball } from '../../health/Ball';
import { dayOfBar, monthAxis, type TimeAxis, WEEK_AXIS } from '../../health/chart/axes';
import { Bars } from '../../health/chart/Bars';
import { Chart } from '../../health/chart/Chart';
import { barsOf, type Frame, type Point } from '../../health/chart/geometry';
import { SimpleChartTooltip } from '../../health/chart/SimpleChartTooltip';
import { BaseLine, Lines, Ticks } from '../../health/chart/Ticks';
import { SLEEP_STAGES, type SleepStage, STAGE_LOOK, stagesToldApart } from '../../health/sleepStages';
import { durationAsText, TooltipSleepDuration } from './TooltipSleepDuration';

/** Times are minutes. */
type SleepDay = {
  startDate: string;
  totalSleepTime: number;
  deepSleepTime: number;
  lightSleepTime: number;
  remSleepTime: number;
  wakeUpTime: number;
};

type SleepPeriod = { chartData: readonly SleepDay[] };

type OwnProps = {
  loading?: boolean;
  /** Whether the watch tells REM sleep from the other stages. */
  haveRemSleep?: boolean;
};

/**
 * `satisfies` makes a stage without a field, or a misspelt field, a type error.
 */
const TIME_IN = {
  deep: 'deepSleepTime',
  light: 'lightSleepTime',
  rem: 'remSleepTime',
  wakeUp: 'wakeUpTime',
} as const satisfies Record<SleepStage, keyof SleepDay>;

/**
 * A missing or NaN time counts as 0; it would otherwise turn the sum of a whole bar into NaN.
 */
const minutesIn = (day: SleepDay, stage: SleepStage) => day[TIME_IN[stage]] || 0;

/** A stage's bars end where those of the lighter ones, which are drawn over them, begin. */
const barsOfStage = (days: readonly SleepDay[] | undefined, stage: SleepStage) =>
  barsOf(days, (day) => {
    // `SLEEP_STAGES` runs from deep sleep to the time awake. With 60, 200, 50 and 10 minutes the
    // heights are 320, 260, 60 and 10, and deep sleep shows between 260 and 320. The full list is
    // used even where REM isn't told apart: its minutes then stay within the bar of light sleep
    // and have that colour.
    const itAndLighter = SLEEP_STAGES.slice(SLEEP_STAGES.indexOf(stage));
    const height = itAndLighter.reduce((sum, each) => sum + minutesIn(day, each), 0);
    // A day needs both sleep and a height to have a bar, so one with nothing but time awake is
    // left out.
    return day.totalSleepTime > 0 && height > 0 && [0, height];
  });

/**
 * In minutes, the least that the vertical axis reaches up to.
 */
const HALF_DAY = 720;
/**
 * From 180 to 1440. An axis that ends at 720 has room for the first four.
 */
const EVERY_THREE_HOURS = Array.from({ length: 8 }, (_, index) => (index + 1) * 180);

type StageBandsProps = OwnProps & {
  name: string;
  frame: Partial<Frame>;
  time: TimeAxis;
  period?: SleepPeriod;
  /**
   * Without it there is no line for the goal; 0 would still draw one.
   */
  minutesSleepGoal?: number;
  /** Of the tooltip, with REM sleep and without. */
  tooltipHeights: readonly [number, number];
  /**
   * Concerns the tooltip alone; the text for screen readers has the date in any case.
   */
  tellsDate?: boolean;
};

/** For each day a bar of its stages: the time awake stands lowest, the deep sleep on top. */
function StageBands({
  name,
  frame,
  time,
  period,
  loading,
  haveRemSleep,
  minutesSleepGoal,
  tooltipHeights,
  tellsDate,
}: StageBandsProps) {
  // While loading there are no bars, but the axes and the goal stay.
  const days = loading ? undefined : period?.chartData;
  const stages = stagesToldApart(haveRemSleep);
  // The bars of deep sleep span the whole stack, so they serve as touch areas and set the scale.
  // The axis leaves 240 minutes above the highest: a stack of 480 still fits into 720, one of 600
  // raises the top to 840. Without nights it stays at 720.
  const nights = barsOfStage(days, 'deep');
  return (
    <Chart
      name={name}
      frame={{ height: 324, ...frame }}
      x={time.range}
      y={[-20, Math.max(HALF_DAY, ...nights.map(({ y }) => y[1] + 240))]}
      touchable={nights}
      describe={({ row }) =>
        `${dayOfBar(row.startDate)}: ${stages.map((stage) => told(row, stage)).join(', ')}`
      }
      tooltip={({ row }, at) => (
        <StagesTooltip
          at={at}
          height={tooltipHeights[haveRemSleep ? 0 : 1]}
          day={row}
          stages={stages}
          tellsDate={tellsDate}
        />
      )}
    >
      <Lines side="left" at={EVERY_THREE_HOURS} color="surface3" />
      <Ticks side="bottom" {...time} color="surface3" />
      <BaseLine color="surface3" />
      {minutesSleepGoal !== undefined && (
        <Ticks
          side="right"
          at={[minutesSleepGoal]}
          labels={formatMinutesToHoursMinutes}
          dashed
          color="greyTextLabel"
        />
      )}
      {stages.map((stage) => (
        <Bars key={stage} of={barsOfStage(days, stage)} color={STAGE_LOOK[stage].color} />
      ))}
    </Chart>
  );
}

/**
 * Zero minutes are told too, as "Sono REM 0 min", so the text names the same stages for each day.
 */
const told = (day: SleepDay, stage: SleepStage) =>
  `${STAGE_LOOK[stage].name} ${durationAsText(minutesIn(day, stage))}`;

type StagesTooltipProps = {
  at: Point;
  height: number;
  day: SleepDay;
  stages: readonly SleepStage[];
  tellsDate?: boolean;
};

/**
 * Its height is fixed by the caller and doesn't grow with the content. A further line or stage
 * needs larger `tooltipHeights` in both charts.
 */
function StagesTooltip({ at, height, day, stages, tellsDate }: StagesTooltipProps) {
  const { palette, typography } = useTheme();
  return (
    <SimpleChartTooltip {...at} width={192} height={height}>
      {stages.map((stage) => (
        <View key={stage} style={styles.stage}>
          <Ball backgroundColor={STAGE_LOOK[stage].color} />
          <Text style={typography.label1}>{STAGE_LOOK[stage].name}</Text>
          <TooltipSleepDuration {...separateMinutesIntoHourMinutes(minutesIn(day, stage))} />
        </View>
      ))}
      {tellsDate && (
        <Text style={[typography.label1, { color: palette.greyTextLabel }]}>{dayOfBar(day.startDate)}</Text>
      )}
    </SimpleChartTooltip>
  );
}

/**
 * The goal is required here, while the month has no such prop and thus no goal line.
 */
type WeekProps = OwnProps & { currentWeek?: SleepPeriod; minutesSleepGoal: number };

/**
 * The spread comes first, so what is fixed below can't be overridden by a caller.
 */
export const BrevanoWeeklySleepChart = ({ currentWeek, ...props }: WeekProps) => (
  <StageBands
    {...props}
    name="Sono da semana"
    frame={{ top: 104, right: 48 }}
    time={WEEK_AXIS}
    period={currentWeek}
    tooltipHeights={[115, 86]}
  />
);

/** `monthStartDate` may be any day of the month. */
type MonthProps = OwnProps & { currentMonth?: SleepPeriod; monthStartDate: dayjs.ConfigType };

/**
 * The axis gets one more than the number of days, so 32 for March. The tooltips are higher than
 * those of the week, as they also hold the date.
 */
export const BrevanoMonthlySleepChart = ({ currentMonth, monthStartDate, ...props }: MonthProps) => (
  <StageBands
    {...props}
    name="Sono do mês"
    frame={{ width: isScreenWidthLessThan(360) ? 335 : 345, top: 124, left: 8, right: 12 }}
    time={monthAxis(dayjs(monthStartDate).daysInMonth() + 1)}
    period={currentMonth}
    tooltipHeights={[132, 96]}
    tellsDate
  />
);

const styles = StyleSheet.create({
  stage: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(6), height: pixelToDP(22) },
});
