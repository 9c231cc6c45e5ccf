/*
 * Shows the chart parts in use with fixed samples, one small component for each kind of chart. The
 * samples become bars, which go to `Chart` as the things to touch and to `Bars` as the things to
 * draw. Positions count from 1, so lookups of names and colours subtract 1.
 */
import { DAYS_OF_WEEK, type PaletteKey, pixelToDP, Text, useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { FigureText } from '../cards/FigureText';
import { getStressLevel, STRESS_COLOR } from '../stress';
import { Bars, Dot } from './Bars';
import { Chart, ChartNote } from './Chart';
import { barsOf, type Point, type Range } from './geometry';
import { SimpleChartTooltip } from './SimpleChartTooltip';
import { BaseLine, Labels, Lines, Ticks } from './Ticks';

/**
 * Spread into `Ticks`; the label at an index belongs to the place at the same index.
 */
const WEEK = { at: [1, 2, 3, 4, 5, 6, 7], labels: DAYS_OF_WEEK };

// biome-ignore format: a table
const BEATS: Range[] = [[55, 120], [52, 148], [0, 0], [60, 98], [71, 72], [50, 150], [58, 131]];
/**
 * One value for each hour: index 0 is midnight and stands at 1 on the axis. A 0 is an hour without
 * a bar.
 */
const STRESS = [12, 9, 0, 0, 14, 22, 35, 48, 66, 84, 71, 55, 40, 0, 62, 91, 77, 52, 38, 29, 25, 20, 16, 11];

/**
 * From the bottom row up, in the same order as the colours below: a `y` of 1 is 'Profundo' and
 * 'sleep3'.
 */
const STAGES = ['Profundo', 'Leve', 'Acordado'];
const STAGE_COLORS: PaletteKey[] = ['sleep3', 'sleep1', 'sleep4'];
// biome-ignore format: a table
const NIGHT = ([[0, 1, 2], [1, 2.5, 1], [2.5, 4, 2], [4, 4.2, 3], [4.2, 5, 1], [5, 7.5, 2], [7.5, 8, 3]] as const)
  .map(([from, to, stage]) => ({ x: [from, to] as const, y: stage }));

/**
 * `at` is the point that `Chart` hands to its `tooltip` callback; it is spread into the position
 * props.
 */
function Tooltip({ at, value, unit, when }: { at: Point; value: string; unit?: string; when?: string }) {
  const { palette, typography } = useTheme();
  return (
    <SimpleChartTooltip {...at} width={120} height={52}>
      <FigureText figure={{ value, unit }} size="h4" />
      <Text style={[typography.label1, { color: palette.greyTextLabel }]}>{when}</Text>
    </SimpleChartTooltip>
  );
}

function Ranges({ days }: { days?: Range[] }) {
  // The third sample, [0, 0], yields `false` and so no bar, while later days keep their places.
  // Without `days` there are no bars at all, but the axes are still drawn.
  const bars = barsOf(days, (beats) => beats[1] > 0 && beats);
  return (
    <Chart
      name="Batimentos da semana"
      x={[0, 8]}
      y={[40, 160]}
      touchable={bars}
      describe={({ x, row }) => `${DAYS_OF_WEEK[x - 1]}: ${row.join(' a ')} bpm`}
      tooltip={({ x, row }, at) => (
        <Tooltip at={at} value={row.join(' - ')} unit="bpm" when={DAYS_OF_WEEK[x - 1]} />
      )}
    >
      <Ticks side="bottom" {...WEEK} />
      <Ticks side="right" at={[40, 80, 120, 160]} />
      <Bars of={bars} color="heartRate" />
    </Chart>
  );
}

function Levels() {
  const bars = barsOf(STRESS, (value) => value > 0 && [0, value]);
  // The range 0 to 25 leaves one step free on either side of the 24 hours. Ticks at 1, 7, 13 and
  // 19 read 0h, 6h, 12h and 18h, and the dashed one at 60 is the goal.
  return (
    <Chart
      name="Estresse do dia"
      frame={{ height: 220 }}
      x={[0, 25]}
      y={[0, 100]}
      touchable={bars}
      describe={({ x, row }) => `${x - 1}h: ${row}`}
      tooltip={({ x, row }, at) => <Tooltip at={at} value={`${row}`} when={`${x - 1}h`} />}
    >
      <BaseLine />
      <Ticks side="bottom" at={[1, 7, 13, 19]} labels={(place) => `${place - 1}h`} anchor="start" />
      <Ticks side="right" at={[60]} dashed color="greyTextLabel" raised />
      <Bars of={bars} color={({ row }) => STRESS_COLOR[getStressLevel(row)]} />
    </Chart>
  );
}

/**
 * Here `x` is a pair and `y` a single stage, which makes the bars lie. The range 0.5 to 3.5 gives
 * each stage one unit, with lines at the borders between them. A stretch from 0 to 1 is told as
 * '0h - 1h'. The hour labels put a 0 in front, which fits single digits alone.
 */
const Stages = () => (
  <Chart
    name="Fases do sono"
    frame={{ height: 200, left: 72, right: 20 }}
    x={[0, 8]}
    y={[0.5, 3.5]}
    touchable={NIGHT}
    describe={({ y }) => `${STAGES[y - 1]}`}
    tooltip={({ x, y }, at) => <Tooltip at={at} value={`${STAGES[y - 1]}`} when={`${x.join('h - ')}h`} />}
  >
    <Lines side="left" at={[0.5, 1.5, 2.5]} dashed />
    <Labels side="left" at={[1, 2, 3]} labels={STAGES} anchor="start" gap={70} color="fontIconColor" />
    <Labels side="bottom" at={[0, 4, 8]} labels={(hour) => `0${hour}:00`} color="fontIconColor" />
    <Bars of={NIGHT} color={({ y }) => STAGE_COLORS[y - 1] ?? 'sleep3'} thickness={30} corner={1} />
  </Chart>
);

function Marked() {
  const { typography } = useTheme();
  // The sixth sample ends at 150, the top of the range, so the margins lift the note into the 24
  // units that the frame leaves above.
  const note = (
    <ChartNote x={6} y={150} style={{ marginTop: pixelToDP(-20), marginLeft: pixelToDP(-10) }}>
      <Text style={typography.label1}>150</Text>
    </ChartNote>
  );
  // Without `touchable` there is nothing to press, so the name has to state the maximum itself.
  // The dot at 145 lies just inside the end of the bar.
  return (
    <Chart name="Máxima de 150 bpm" frame={{ height: 160, top: 24 }} x={[0, 8]} y={[40, 150]} notes={note}>
      <BaseLine />
      <Bars
        of={barsOf(BEATS, (beats) => beats[1] > 0 && beats)}
        color="heartRate"
        thickness={10}
        corner={5}
      />
      <Dot x={6} y={145} color="background" />
    </Chart>
  );
}

export default function ChartGallery() {
  return (
    <>
      <Example name="Bars with both ends: press, drag, or use the arrow keys">
        <Ranges days={BEATS} />
      </Example>
      <Example name="A colour for each bar, and a goal">
        <Levels />
      </Example>
      <Example name="Lying bars">
        <Stages />
      </Example>
      <Example name="A dot and a note; nothing to press">
        <Marked />
      </Example>
      <Example name="Without bars, as while loading">
        <Ranges />
      </Example>
    </>
  );
}
