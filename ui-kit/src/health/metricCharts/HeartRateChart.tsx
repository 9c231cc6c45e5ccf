import { BarsOverTime, type BarsOverTimeProps } from '../chart/BarsOverTime';

/** Beats per minute; 0 where nothing was measured. */
export type HeartRateSlot = { startDate: string; value: number; min: number; max: number };

export type HeartRateChartProps = Omit<BarsOverTimeProps<HeartRateSlot>, 'color' | 'figureOf' | 'children'>;

/** From the lowest to the highest heart rate of each hour, day or month. */
export const HeartRateChart = (props: HeartRateChartProps) => (
  <BarsOverTime
    {...props}
    color="heartRate"
    figureOf={({ min, max }) => ({ value: `${min} - ${max}`, unit: 'bpm' })}
  />
);
