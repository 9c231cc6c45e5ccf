/*
 * Draws the mean oxygen as bars on a scale from 80% to 100%, by the hours of a day or the days of
 * a week. Both exported charts pass their slots to `PeriodChart`, which makes the bars once and
 * gives them both to `Chart` as touchable and to `Bars` to draw, so that what can be picked is
 * what is seen. They differ in the time axis and in what a picked bar tells: the day's chart gives
 * the mean and the hour, the week's gives lowest, mean and highest with the day.
 */
import type { PaletteKey } from '../../base';
import { figureAsText } from '../cards/FigureText';
import { DAY_AXIS, dayOfBar, hourOfBar, type TimeAxis, WEEK_AXIS } from '../chart/axes';
import { Bars } from '../chart/Bars';
import { Chart } from '../chart/Chart';
import { barsOf, type RowBar } from '../chart/geometry';
import { SimpleChartTooltip } from '../chart/SimpleChartTooltip';
import { BaseLine, Ticks } from '../chart/Ticks';
import type { Touching } from '../chart/TouchedBar';
import { TooltipFigure, TooltipTime, telling } from '../chart/telling';

/** Per cent; 0 where nothing was measured. */
export type Spo2Slot = { date: Date | string; mean: number; min: number; max: number };

type Look = {
  /** Of the lines through the chart. */
  gridColor?: PaletteKey;
  corner?: number;
};

type Spo2ChartProps = Look & { loading?: boolean; slots?: readonly Spo2Slot[] };

/**
 * `touchable` is left out because `PeriodChart` fills it with the bars it has made from the slots.
 */
type PeriodChartProps = Spo2ChartProps &
  Omit<Touching<RowBar<Spo2Slot>>, 'touchable'> & { name: string; time: TimeAxis };

/** Where the bars stand: oxygen that is lower has none. */
const FLOOR = 80.5;

/** The mean oxygen of each hour or day. */
function PeriodChart({
  loading,
  slots,
  time,
  gridColor = 'surface3',
  corner = 4,
  ...chart
}: PeriodChartProps) {
  // A mean has to be above the floor: 97 gives a bar from 80.5 to 97, while 80.5 itself and the 0
  // of an unmeasured slot give none. While loading the slots are held back, but the axes stay, as
  // their ranges don't depend on them.
  const bars = barsOf(loading ? undefined : slots, ({ mean }) => mean > FLOOR && [FLOOR, mean]);
  return (
    <Chart
      {...chart}
      frame={{ height: 324, top: 104, right: 44 }}
      x={time.range}
      y={[80, 100]}
      touchable={bars}
    >
      <BaseLine color="surface3" />
      <Ticks side="bottom" {...time} color={gridColor} />
      <Ticks side="right" at={[80, 90, 95, 100]} labels={(value) => `${value}%`} color={gridColor} />
      <Bars of={bars} color="oxigenation" corner={corner} />
    </Chart>
  );
}

/**
 * `anchor` has to come after the spread, or the one of `DAY_AXIS` would win. `PeriodChart` spreads
 * this axis into its bottom `Ticks`.
 */
const HOURS: TimeAxis = { ...DAY_AXIS, anchor: undefined };

export const DailySpo2Chart = (props: Spo2ChartProps) => (
  <PeriodChart
    {...props}
    name="Oxigenação do dia"
    time={HOURS}
    {...telling(
      ({ row }: RowBar<Spo2Slot>) => ({
        name: 'Oxigenação',
        figure: { value: row.mean, unit: '%' },
        when: hourOfBar(row.date),
      }),
      140,
    )}
  />
);

/**
 * The entries keep the order written here, in the tooltip as in the spoken text: 93, 96 and 99
 * come as Mínima, Média, Máximo. The names differ, so they also serve as keys.
 */
const figuresOf = ({ min, mean, max }: Spo2Slot) =>
  Object.entries({ Mínima: min, Média: mean, Máximo: max }).map(([name, value]) => ({
    name,
    figure: { value, unit: '%' },
  }));

export const WeeklySpo2Chart = ({
  tooltipHeight = 100,
  ...props
}: Spo2ChartProps & { tooltipHeight?: number }) => (
  <PeriodChart
    {...props}
    name="Oxigenação da semana"
    time={WEEK_AXIS}
    tooltip={({ row }, at) => (
      <SimpleChartTooltip {...at} width={150} height={tooltipHeight}>
        {figuresOf(row).map((figure) => (
          <TooltipFigure key={figure.name} {...figure} />
        ))}
        <TooltipTime>{dayOfBar(row.date)}</TooltipTime>
      </SimpleChartTooltip>
    )}
    describe={({ row }) =>
      `${dayOfBar(row.date)}: ${figuresOf(row)
        .map(({ name, figure }) => `${name} ${figureAsText(figure)}`)
        .join(', ')}`
    }
  />
);
