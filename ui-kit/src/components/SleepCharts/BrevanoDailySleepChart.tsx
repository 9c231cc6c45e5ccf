/*
 * Draws one night as horizontal stretches, a row for each stage, along an axis from falling asleep
 * to waking. `stagesToldApart` gives the rows; the labels, the dividing lines and `stretchesOf`
 * must all use that same list, or bars would land beside the wrong name. The touched stretch is
 * told in a tooltip and in a text for screen readers, both built from the same three helpers, so
 * they can't disagree.
 */
import { useWindowDimensions } from 'react-native';
import { dayjs, pixelToDP, Text, useTheme } from '../../base';
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { Bars } from '../../health/chart/Bars';
import { Chart } from '../../health/chart/Chart';
import type { Point, Range } from '../../health/chart/geometry';
import { SimpleChartTooltip } from '../../health/chart/SimpleChartTooltip';
import { Labels, Lines } from '../../health/chart/Ticks';
import { STAGE_LOOK, stagesToldApart } from '../../health/sleepStages';
import { type StageColors, type StageRecord, type Stretch, spanOf, stretchesOf } from './stretchesOf';
import { durationAsText, TooltipSleepDuration } from './TooltipSleepDuration';

type BrevanoDailySleepChartProps = {
  loading?: boolean;
  /**
   * Only the first entry of `chartData` is drawn.
   */
  currentDay?: {
    chartData: readonly {
      sleepStartTime: string;
      sleepEndTime: string;
      records: readonly StageRecord[];
    }[];
  };
  /** Whether the watch tells REM sleep from the other stages. */
  haveRemSleep?: boolean;
  sleepColor: StageColors;
};

/**
 * Gives the axis its hours when there is no night, so that the empty chart keeps its shape. The
 * date doesn't show, as ticks tell only the time.
 */
const USUAL_NIGHT = { sleepStartTime: '2021-01-01T20:00:00', sleepEndTime: '2021-01-02T10:00:00' };

const clock = (time: string | number) => dayjs(time).format('HH:mm');

/**
 * Both ends get a tick, so `count` must be at least 2. A range of 14 hours with 5 ticks has steps
 * of 3.5 hours: 20:00, 23:30, 03:00, 06:30, 10:00.
 */
function evenTicks([from, to]: Range, count: number) {
  const step = (to - from) / (count - 1);
  return Array.from({ length: count }, (_, index) => Math.round(from + index * step));
}

/** The stages of a night, from when to when each lasted. */
export function BrevanoDailySleepChart({
  loading,
  currentDay,
  haveRemSleep,
  sleepColor,
}: BrevanoDailySleepChartProps) {
  // Undefined for an empty `chartData` as well as for a missing day.
  const night = currentDay?.chartData[0];
  const { sleepStartTime, sleepEndTime } = night ?? USUAL_NIGHT;
  const time = spanOf(sleepStartTime, sleepEndTime);
  const tickCount = useWindowDimensions().width > 400 ? 5 : 4;
  const rows = stagesToldApart(haveRemSleep);
  // Rows are centred on 1, 2, 3 and so on from the bottom, and reach half a unit to both sides.
  // That is why the axis runs from 0.5 to the number of rows plus 0.5, and the lines lie at 0.5
  // below a row's centre.
  const places = rows.map((_, index) => index + 1);
  // While loading, the bars go but the axis keeps the hours of a night that is already there.
  const stretches = loading || !night ? [] : stretchesOf(night.records, sleepColor, rows);
  return (
    <Chart
      name="Fases do sono"
      frame={{ height: haveRemSleep ? 265 : 224, top: 104, left: 72, right: 20 }}
      x={time}
      y={[0.5, rows.length + 0.5]}
      touchable={stretches}
      tooltip={(stretch, at) => <StretchTooltip {...stretch} at={at} />}
      describe={(stretch) => `${nameOf(stretch)} ${durationAsText(lengthOf(stretch))}, ${whenOf(stretch)}`}
    >
      <Lines side="left" at={places.map((place) => place - 0.5)} dashed color="surface3" />
      <Labels
        side="left"
        at={places}
        labels={rows.map((stage) => STAGE_LOOK[stage].shortName)}
        anchor="start"
        gap={70}
        color="fontIconColor"
      />
      <Labels side="bottom" at={evenTicks(time, tickCount)} labels={clock} color="fontIconColor" />
      <Bars of={stretches} color={({ row }) => STAGE_LOOK[row].color} thickness={30} corner={1} />
    </Chart>
  );
}

/**
 * A stretch can be without a stage; it then has no name, but its duration and times are still
 * told.
 */
const nameOf = ({ stage }: Stretch) => (stage ? STAGE_LOOK[stage].name : '');
/**
 * Whole minutes, rounded down: from 22:10:30 to 23:40:10 is 89, though the clock times look 90
 * apart. An end before the start counts as 0.
 */
const lengthOf = ({ start, end }: Stretch) => Math.max(dayjs(end).diff(start, 'minute'), 0);
const whenOf = ({ start, end }: Stretch) => `${clock(start)} - ${clock(end)}`;

/**
 * `at` is taken out so that the rest is a plain `Stretch` for the helpers.
 */
function StretchTooltip({ at, ...stretch }: Stretch & { at: Point }) {
  const { palette, typography } = useTheme();
  return (
    <SimpleChartTooltip {...at} width={120} height={80} getCustomY={(y) => y - pixelToDP(112)}>
      <Text style={typography.h5}>{nameOf(stretch)}</Text>
      <TooltipSleepDuration {...separateMinutesIntoHourMinutes(lengthOf(stretch))} />
      <Text style={[typography.label1, { marginTop: pixelToDP(2), color: palette.greyTextLabel }]}>
        {whenOf(stretch)}
      </Text>
    </SimpleChartTooltip>
  );
}
