import { dayjs } from '../../base';
import { dayOfBar, monthAxis, monthOfBar, type TimeAxis, WEEK_AXIS, YEAR_AXIS } from '../chart/axes';
import { BarsOverTime, type BarsOverTimeProps } from '../chart/BarsOverTime';
import { barsOf, type Frame } from '../chart/geometry';
import { BaseLine } from '../chart/Ticks';
import { formatNumberBr } from '../formatNumberBr';

/** A day's steps, or a month's. */
export type StepsSlot = { startDate: string; value: number };

type StepsPeriod = {
  name: string;
  timeOf: (start?: dayjs.ConfigType) => TimeAxis;
  frame: Partial<Frame>;
  /** The highest value of the axis without any slot, and without a step in them. */
  top: { empty: number; stepless: number };
  format: (steps: number) => string;
  when: (startDate: string) => string;
};

const PERIODS: Record<'week' | 'month' | 'year', StepsPeriod> = {
  week: {
    name: 'Passos da semana',
    timeOf: () => WEEK_AXIS,
    frame: { right: 52 },
    top: { empty: 5000, stepless: 5000 },
    format: String,
    when: dayOfBar,
  },
  month: {
    name: 'Passos do mês',
    timeOf: (start) => monthAxis(dayjs(start).daysInMonth()),
    frame: { left: 4, right: 52 },
    top: { empty: 5000, stepless: 5000 },
    format: formatNumberBr,
    when: dayOfBar,
  },
  year: {
    name: 'Passos do ano',
    timeOf: () => YEAR_AXIS,
    frame: { left: 4, right: 62 },
    top: { empty: 12, stepless: 50000 },
    format: formatNumberBr,
    when: monthOfBar,
  },
};

export type StepsChartProps = Pick<BarsOverTimeProps<StepsSlot>, 'width'> &
  Partial<Pick<BarsOverTimeProps<StepsSlot>, 'frame' | 'color' | 'gridColor' | 'corner'>> & {
    unit: keyof typeof PERIODS;
    /** Says how long a month is. */
    start?: dayjs.ConfigType;
    /** From the period's start on. */
    slots?: readonly StepsSlot[];
    /** The bars wait for new figures; the axes stay as they are. */
    loading?: boolean;
  };

/** The steps of a week's or month's days, or of a year's months. */
export function StepsChart({
  unit,
  start,
  slots = [],
  loading,
  frame,
  color = 'primaryColor',
  gridColor = 'surface3',
  corner = 4,
  width,
}: StepsChartProps) {
  const period = PERIODS[unit];
  const most = Math.max(0, ...slots.map(({ value }) => value));
  return (
    <BarsOverTime
      name={period.name}
      frame={{ ...period.frame, ...frame }}
      width={width}
      time={period.timeOf(start)}
      range={[0, slots.length === 0 ? period.top.empty : most || period.top.stepless]}
      bars={barsOf(loading ? [] : slots, ({ value }) => value > 0 && [0, value])}
      figureOf={({ value }) => ({ value: period.format(value), unit: 'passos' })}
      when={period.when}
      {...{ color, gridColor, corner }}
    >
      <BaseLine color="surface3" />
    </BarsOverTime>
  );
}
