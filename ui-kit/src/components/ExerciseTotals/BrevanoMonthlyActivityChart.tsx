/*
 * Draws three bar charts above one another on a single value axis: calories on top, duration in
 * the middle, distance at the bottom. Amounts are first scaled into fixed bands of that axis, so
 * kilocalories, seconds and metres can share one chart although their sizes have nothing in
 * common. The resulting bars serve both for drawing and for finding the days that can be picked. A
 * picked day is then described in words, and a tooltip is added if it has calories.
 */
import { StyleSheet, View } from 'react-native';
import { Text as SvgText } from 'react-native-svg';
import { dayjs, type PaletteKey, pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';
import { Ball } from '../../health/Ball';
import { FigureText, figureAsText } from '../../health/cards/FigureText';
import { monthAxis } from '../../health/chart/axes';
import { Bars } from '../../health/chart/Bars';
import { Chart } from '../../health/chart/Chart';
import { barsOf, type Point, type RowBar } from '../../health/chart/geometry';
import { SimpleChartTooltip } from '../../health/chart/SimpleChartTooltip';
import { BaseLine, Labels, Lines, Ticks } from '../../health/chart/Ticks';
import { TooltipTime } from '../../health/chart/telling';
import { useTitleColor } from '../../health/useTitleColor';
import { type ExerciseSums, MEASURES, useMeasureColors } from './measures';

type Day = ExerciseSums & { date: dayjs.ConfigType };

type BrevanoMonthlyActivityChartProps = {
  /** One for each day, from the month's first on. */
  monthActivities?: readonly Day[];
  /** Says how long the month is. */
  monthStartDate: dayjs.ConfigType;
  /** The bars wait for new figures; the axes stay as they are. */
  loading?: boolean;
};

/**
 * Units of the chart's own axis, not of a measure. With a band height of 100, calories fill 330 to
 * 430, duration 170 to 270 and distance 10 to 110, which leaves 60 free above each band. A change
 * to one of these numbers or to a base must keep the bands apart.
 */
const TOP = 490;
const BAND_HEIGHT = 100;
const LOWEST_BAR = 8;

/** Where each measure's bars stand, and in points from the chart's top where its name does. */
const BANDS = {
  calories: { base: 330, captionFoot: 130 },
  duration: { base: 170, captionFoot: 210 },
  distance: { base: 10, captionFoot: 295 },
};

/** The height doesn't grow with the screen's width, or the names would leave their bands. */
const fixed = (points: number) => points / pixelToDP(1);

/**
 * Scales the days to the largest amount of this measure. With a best day of 1000 kcal, a day of
 * 500 reaches 330 + 50 = 380, while one of 10 would rise by just 1 and is lifted to 8, ending at
 * 338. Days without an amount give false before the division is reached, so a month of zeros never
 * divides by zero. The leading 0 in Math.max keeps the result finite when there are no days.
 */
function bandOf(measure: keyof ExerciseSums, days?: readonly Day[]) {
  const { base } = BANDS[measure];
  const most = Math.max(0, ...(days ?? []).map((day) => day[measure]));
  return barsOf(
    days,
    (day) => day[measure] > 0 && [base, base + Math.max(LOWEST_BAR, (BAND_HEIGHT * day[measure]) / most)],
  );
}

/** The exercises of a month's days in three bands, each of which is as high as its own best day. */
export function BrevanoMonthlyActivityChart({
  monthActivities,
  monthStartDate,
  loading,
}: BrevanoMonthlyActivityChartProps) {
  const { colors, captionColors } = useMeasureColors();
  // Dropping the days empties the bands, while the axis below depends on the start date alone and
  // so doesn't move.
  const days = loading ? undefined : monthActivities;
  // The order of MEASURES matters here: calories come first, so when the bars are flattened for
  // picking, the first one found at a day's x is also the uppermost. A day with only a duration is
  // picked by its duration bar.
  const bands = MEASURES.map(({ key }) => ({ key, bars: bandOf(key, days) }));
  const time = monthAxis(dayjs(monthStartDate).daysInMonth());
  return (
    <Chart
      name="Exercícios do mês"
      frame={{ height: fixed(390), top: fixed(110), right: 20 }}
      x={time.range}
      y={[0, TOP]}
      touchable={activeDays(bands.flatMap(({ bars }) => bars))}
      describe={({ row }) => describeDay(row)}
      tooltip={({ row }, at) => row.calories > 0 && <DayTooltip day={row} at={at} />}
    >
      <BaseLine />
      <Ticks side="bottom" {...time} />
      <Lines side="right" at={[TOP, BANDS.calories.base, BANDS.duration.base]} />
      <Labels
        side="right"
        at={[BANDS.calories.base, BANDS.duration.base, 0]}
        labels={() => '0'}
        gap={6}
        raised
      />
      {MEASURES.map(({ key, name }) => (
        <Caption key={key} color={captionColors[key]} foot={BANDS[key].captionFoot}>
          {name}
        </Caption>
      ))}
      {bands.map(({ key, bars }) => (
        <Bars key={key} of={bars} color={colors[key]} />
      ))}
    </Chart>
  );
}

type CaptionProps = { color: PaletteKey; foot: number; children: string };

/**
 * SVG text takes its font from attributes and not from a style, so size and family are read from
 * the theme by hand. Being a component of its own, it can call the colour hook once for each name.
 */
function Caption({ color, foot, children }: CaptionProps) {
  const { fontSize, fontFamily } = useTheme().typography.label1;
  return (
    <SvgText x={8} y={foot} fill={useTitleColor(color)} fontSize={fontSize} fontFamily={fontFamily}>
      {children}
    </SvgText>
  );
}

/** The uppermost bar of each day, in the order of the days. */
const activeDays = (bars: RowBar<Day>[]) =>
  bars
    .filter(({ x }, index) => bars.findIndex((bar) => bar.x === x) === index)
    .sort((one, other) => one.x - other.x);

const dateOf = ({ date }: Day) => dayjs(date).format('DD/MM');

/**
 * Tells the day in words, from the same figures as the tooltip: "03/02: Calorias 640 kcal, Tempo 1
 * h 30 min, Distância 7,50 km".
 */
const describeDay = (day: Day) =>
  `${dateOf(day)}: ${MEASURES.map(({ name, figureOf }) => `${name} ${figureAsText(figureOf(day))}`).join(', ')}`;

/**
 * The dots repeat the colours of the bars and so serve as the legend. The box has a fixed height:
 * three lines of 25 take 75 of its 110, and the date needs the rest, so a further measure needs a
 * higher box.
 */
function DayTooltip({ day, at }: { day: Day; at: Point }) {
  const styles = useStyles(tooltipStyles);
  const { colors } = useMeasureColors();
  return (
    <SimpleChartTooltip {...at} width={150} height={110}>
      {MEASURES.map(({ key, name, figureOf }) => (
        <View key={key} style={styles.line}>
          <View style={styles.dot}>
            <Ball backgroundColor={colors[key]} />
          </View>
          <Text style={styles.name}>{name}</Text>
          <FigureText figure={figureOf(day)} />
        </View>
      ))}
      <TooltipTime>{dateOf(day)}</TooltipTime>
    </SimpleChartTooltip>
  );
}

const tooltipStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(6), height: pixelToDP(25) },
    dot: { alignSelf: 'center' },
    name: typography.label1,
  });
