import { StyleSheet } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type TypographyKey, useTheme } from '../../base';
import { startOfBar } from '../../health/chart/axes';
import { Bars, Dot } from '../../health/chart/Bars';
import { Chart, ChartNote } from '../../health/chart/Chart';
import type { Point } from '../../health/chart/geometry';
import { BaseLine, Labels, Lines } from '../../health/chart/Ticks';
import { useTitleColor } from '../../health/useTitleColor';

export type NightSlot = { startDate: string; min: number; max: number; isMin: boolean; isMax: boolean };

type Label = { color: PaletteKey; size: TypographyKey; unit?: string };

type NightChartProps = Label & {
  /** What was measured, for those who can't see it. */
  name: string;
  /** The stretches in which something was measured, in time order. */
  slots: readonly NightSlot[];
  /** When the measuring began and ended, if not with the slots. */
  from?: string;
  to?: string;
  /** Of the whole night. */
  min: number;
  max: number;
  mean: number;
  /** Whether a slot with a single value has a bar. */
  showsSingleValues?: boolean;
};

const HEIGHT = { field: 220, hours: 24 };
/** Free for the mean. */
const RIGHT_MARGIN = 88;
/** By which the bars of single values reach beyond their ends: one is as high as it is wide. */
const OVERHANG = 6;

const HOUR = 60 * 60 * 1000;
/** A first reading at 23:50 belongs to the bar of 23:00. */
const momentOf = (date: string) => startOfBar(date).startOf('hour').valueOf();

/** The hours on the axis of a night without any. */
const NO_HOURS = ['2000-01-01T00:00:00', '2000-01-01T01:00:00'] as const;

/** From the lowest to the highest value of a night's hours, with the extremes and the mean of the whole night. */
export function NightChart({
  name,
  slots,
  from = slots[0]?.startDate ?? NO_HOURS[0],
  to = slots.at(-1)?.startDate ?? NO_HOURS[1],
  min,
  max,
  mean,
  showsSingleValues = false,
  ...label
}: NightChartProps) {
  const [start, end] = [momentOf(from), momentOf(to)];
  const hours = [from, to].map((date) => startOfBar(date).format('H[h]'));

  // The values have the middle third; the labels of the extremes stand over and under it.
  const third = Math.max(max - min, 0) + 1;
  const more = showsSingleValues ? (OVERHANG / HEIGHT.field) * (2 * third + max - min) : 0;
  const bars = slots
    .filter((slot) => showsSingleValues || slot.max !== slot.min)
    .map((slot) => ({ x: momentOf(slot.startDate), y: [slot.min - more, slot.max + more] as const }));

  const highest = slots.find(({ isMax }) => isMax);
  const lowest = slots.find(({ isMin }) => isMin);
  const top = highest && { x: momentOf(highest.startDate), y: highest.max + more - 0.1 * third };
  const foot = lowest && { x: momentOf(lowest.startDate), y: lowest.min - more + 0.09 * third };
  // The dots of a night with a single value would cover its bars.
  const isSteady = max === min;
  const notes = [
    top && { at: top, title: 'Máx.', value: highest.max, left: -20, top: -68 },
    foot && { at: foot, title: 'Mín.', value: lowest.min, left: -20, top: 12 },
    foot && { at: { x: end, y: mean }, title: 'Média', value: mean, left: 24, top: -28 },
  ].filter((note) => note !== undefined);

  return (
    <Chart
      name={`${name}, entre ${hours.join(' e ')}`}
      frame={{ height: HEIGHT.field + HEIGHT.hours, top: 0, right: RIGHT_MARGIN, bottom: HEIGHT.hours }}
      x={[start - HOUR, end + HOUR]}
      y={[min - third, max + third]}
      notes={notes.map((note) => <ChartInfoText key={note.title} {...note} {...label} />)}
    >
      <BaseLine color="surface3" />
      <Labels side="bottom" at={[start, end]} labels={hours} />
      <Lines side="left" at={foot ? [mean] : []} color="surface3" />
      <Bars of={bars} color={label.color} thickness={10} corner={5} />
      {top && !isSteady && <Dot {...top} color="background" />}
      {foot && !isSteady && <Dot {...foot} color="background" />}
    </Chart>
  );
}

type ChartInfoTextProps = Label & {
  at: Point;
  /** From there to the text's corner. */
  left: number;
  top: number;
  title: string;
  value: number;
};

/** One text, so that it is read out as one. */
function ChartInfoText({ at, left, top, title, value, color, size, unit }: ChartInfoTextProps) {
  const { typography } = useTheme();
  return (
    <ChartNote {...at} style={{ marginLeft: pixelToDP(left), marginTop: pixelToDP(top) }}>
      <Text style={[typography[size], styles.label, { color: useTitleColor(color) }]}>
        {`${title}\n${value}`}
        {unit && <Text style={{ fontSize: typography.label1.fontSize }}> {unit}</Text>}
      </Text>
    </ChartNote>
  );
}

const styles = StyleSheet.create({ label: { textAlign: 'center' } });
