import type { ReactNode } from 'react';
import type { PaletteKey } from '../../base';
import type { Figure } from '../cards/FigureText';
import { fourTicks, type TimeAxis } from './axes';
import { Bars } from './Bars';
import { Chart, type ChartProps } from './Chart';
import type { Range, RowBar } from './geometry';
import { Ticks } from './Ticks';
import { telling } from './telling';

/** An hour, a day or a month of a period. */
type Slot = { startDate: string };

export type BarsOverTimeProps<Own extends Slot> = Pick<ChartProps<never>, 'name' | 'frame' | 'width'> & {
  time: TimeAxis;
  /** Of the values. */
  range: Range;
  bars: RowBar<Own>[];
  /** What the tooltip tells of a bar, and under it the bar's time in words. */
  figureOf: (slot: Own) => Figure;
  when: (startDate: string) => string;
  color: PaletteKey;
  /** The brand's, unless given; as the corners are. */
  gridColor?: PaletteKey;
  corner?: number;
  /** Between grid and bars. */
  children?: ReactNode;
};

/** Bars over the hours, days or months of a period, with four ticks at the right. */
export function BarsOverTime<Own extends Slot>({
  time,
  range,
  bars,
  figureOf,
  when,
  color,
  gridColor,
  corner,
  children,
  ...chart
}: BarsOverTimeProps<Own>) {
  return (
    <Chart
      {...chart}
      x={time.range}
      y={range}
      touchable={bars}
      {...telling(({ row }: RowBar<Own>) => ({ figure: figureOf(row), when: when(row.startDate) }))}
    >
      <Ticks side="bottom" {...time} color={gridColor} />
      <Ticks side="right" at={fourTicks(range)} color={gridColor} />
      {children}
      <Bars of={bars} color={color} corner={corner} />
    </Chart>
  );
}
