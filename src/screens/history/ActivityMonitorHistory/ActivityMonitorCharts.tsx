/*
 * Draws the movement chart of a day or a week: three bands of bars, one above the other, on a
 * single vertical scale. The daily and the weekly chart differ only in the numbers, axis and
 * wording they hand to MovementChart. The bars arrive from chartBars already shifted into their
 * bands, so the band tops and zeros here and the bases there have to change together. While
 * loading, the bars are made from no record, which leaves the frame and names standing without
 * bars.
 */
import { StyleSheet } from 'react-native';
import { type PaletteKey, pixelToDP, system, Text, useTheme } from 'ui-kit/base';
import {
  Bars,
  BaseLine,
  Chart,
  DAY_AXIS,
  dayOfBar,
  formatDecimalBr,
  Labels,
  Lines,
  spokenCount,
  spokenMinutes,
  Ticks,
  type TimeAxis,
  timeOfBar,
  useTitleColor,
  WEEK_AXIS,
} from 'ui-kit/health';
import type { ActivityMonitorByRange } from '@/core/backend/ActivityMonitor';
import { ChartTooltip } from './ChartTooltip';
import { type Bands, barsOfDay, barsOfWeek, topBars } from './chartBars';
import { COLORS } from './measures';

/**
 * The uppermost band comes first, as in Bands; the values are matched by place, not by name.
 */
type Three = readonly [calories: number, exerciseTime: number, movementTime: number];

/** The chart's height, where its bars' field begins, and where the names of its bands end; all from its top. */
type Room = { height: number; top: number; names: Three };

const ROOM: Record<'day' | 'week', Room> = system.isIos
  ? {
      day: { height: 450, top: 130, names: [150, 245, 340] },
      week: { height: 410, top: 110, names: [130, 220, 310] },
    }
  : {
      day: { height: 420, top: 105, names: [120, 215, 310] },
      week: { height: 410, top: 90, names: [105, 205, 300] },
    };

/**
 * In the order of the bands, since an entry's index picks its height from the room's names.
 */
const NAMES = [
  { text: 'Calorias ativas', color: COLORS.calories },
  { text: 'Tempo de exercício', color: COLORS.exerciseTime },
  { text: 'Tempo em movimento', color: COLORS.movementTime },
];

type MovementChartProps = {
  name: string;
  room: Room;
  time: TimeAxis;
  bands: Bands;
  /**
   * The upper edges of the bands in the units of the bars. The first is also the end of the whole
   * vertical scale.
   */
  bandTops: Three;
  /** Where "0" stands. */
  zeros?: readonly number[];
  /**
   * Puts the start of an hour or a day into words, for the tooltip and the spoken description
   * alike.
   */
  when: (startDate: string) => string;
};

/** Calories, exercise and movement, one above the other. */
function MovementChart({ name, room, time, bands, bandTops, zeros = [], when }: MovementChartProps) {
  // A touchable bar without calories, as after exercise alone, still has its spoken description
  // but no tooltip. The movement band also has bars whose movementTime is 0: hours of a day with
  // some steps, but too few. These get the darker colour.
  const [calories, exerciseTime, movementTime] = bands;
  return (
    <Chart
      name={name}
      frame={{ height: room.height, top: room.top, right: 20 }}
      x={time.range}
      y={[0, bandTops[0]]}
      touchable={topBars(bands)}
      // As a rule nothing else was measured either where there are no calories.
      tooltip={({ row }, at) =>
        row.calories > 0 && <ChartTooltip {...at} {...row} when={when(row.startDate)} />
      }
      describe={({ row }) =>
        [
          `${when(row.startDate)}: ${formatDecimalBr(row.calories)} kcal`,
          `${spokenMinutes(row.exerciseTime)} de exercício`,
          `${spokenCount(row.movementTime, 'hora')} em movimento`,
        ].join(', ')
      }
      notes={NAMES.map(({ text, color }, index) => (
        <BandName key={text} color={color} foot={room.height - (room.names[index] ?? 0)}>
          {text}
        </BandName>
      ))}
    >
      <BaseLine />
      <Ticks side="bottom" {...time} />
      <Lines side="right" at={bandTops} />
      <Labels side="right" at={zeros} labels={() => '0'} raised />
      <Bars of={calories} color={COLORS.calories} />
      <Bars of={exerciseTime} color={COLORS.exerciseTime} />
      <Bars
        of={movementTime}
        color={({ row }) => (row.movementTime > 0 ? COLORS.movementTime : 'tertiaryColorDark')}
      />
    </Chart>
  );
}

/**
 * foot is measured from the chart's bottom, while a room's names are measured from its top. On iOS
 * the day's first name ends at 150 of 450, so its foot is 300.
 */
type BandNameProps = { color: PaletteKey; foot: number; children: string };

function BandName({ color, foot, children }: BandNameProps) {
  const { typography } = useTheme();
  return (
    <Text style={[typography.label1, styles.name, { bottom: pixelToDP(foot), color: useTitleColor(color) }]}>
      {children}
    </Text>
  );
}

type ChartProps = { loading: boolean };

/**
 * The day's bars reach 425, 275 and 125 at the most, which leaves 30 free below each band's top.
 */
export const DailyActivityMonitorChart = ({
  loading,
  currentDay,
}: ChartProps & { currentDay?: ActivityMonitorByRange }) => (
  <MovementChart
    name="Atividades do dia"
    room={ROOM.day}
    time={DAY_AXIS}
    bands={barsOfDay(loading ? undefined : currentDay)}
    bandTops={[455, 305, 155]}
    zeros={[305, 155, 0]}
    when={timeOfBar}
  />
);

/**
 * The week's bars reach 390, 250 and 110 at the most, 40 below the tops of their bands. Without
 * zeros the side has no "0" here.
 */
export const WeeklyActivityMonitorChart = ({
  loading,
  currentWeek,
}: ChartProps & { currentWeek?: ActivityMonitorByRange }) => (
  <MovementChart
    name="Atividades da semana"
    room={ROOM.week}
    time={WEEK_AXIS}
    bands={barsOfWeek(loading ? undefined : currentWeek)}
    bandTops={[430, 290, 150]}
    when={dayOfBar}
  />
);

const styles = StyleSheet.create({
  name: {
    position: 'absolute',
    left: pixelToDP(8),
    // A line of text is so much higher than its letters.
    marginBottom: pixelToDP(-3),
    pointerEvents: 'none',
  },
});
