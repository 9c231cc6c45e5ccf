import type { PaletteKey } from '../../base';
import { fourTicks, type TimeAxis } from '../chart/axes';
import { Bars } from '../chart/Bars';
import { Chart, type ChartProps } from '../chart/Chart';
import type { Range, RowBar } from '../chart/geometry';
import { Ticks } from '../chart/Ticks';
import { telling } from '../chart/telling';

/** Beats per minute; 0 where nothing was measured. */
export type HeartRateSlot = { startDate: string; value: number; min: number; max: number };

export type HeartRateChartProps = Pick<ChartProps<never>, 'name' | 'frame' | 'width'> & {
  time: TimeAxis;
  /** Beats per minute. */
  range: Range;
  bars: RowBar<HeartRateSlot>[];
  /** The hour, day or month of a bar in words. */
  when: (startDate: string) => string;
  /** The brand's, unless given. */
  gridColor?: PaletteKey;
  corner?: number;
};

/** From the lowest to the highest heart rate of each hour, day or month. */
export const HeartRateChart = ({
  time,
  range,
  bars,
  when,
  gridColor,
  corner,
  ...chart
}: HeartRateChartProps) => (
  <Chart
    {...chart}
    x={time.range}
    y={range}
    touchable={bars}
    {...telling(({ row }: RowBar<HeartRateSlot>) => ({
      figure: { value: `${row.min} - ${row.max}`, unit: 'bpm' },
      when: when(row.startDate),
    }))}
  >
    <Ticks side="bottom" {...time} color={gridColor} />
    <Ticks side="right" at={fourTicks(range)} color={gridColor} />
    <Bars of={bars} color="heartRate" corner={corner} />
  </Chart>
);
