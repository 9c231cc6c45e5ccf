import { barsOf, type Range, type RowBar } from 'ui-kit/health';
import type { ActivityMonitorByRange } from '@/core/backend/ActivityMonitor';
import { DAILY_MOVEMENT_TIME_TYPE } from '@/core/constants/history';
import type { Measure } from './measures';

/** What was measured in an hour or a day. */
type Slot = {
  startDate: string;
  calories: number;
  /** In minutes. */
  exerciseTime: number;
  /** Hours with enough steps. */
  movementTime: number;
  /** There were steps, if not enough. */
  hasMoved: boolean;
};

type Bars = RowBar<Slot>[];

/** The chart's three bands, the uppermost first. */
export type Bands = readonly [calories: Bars, exerciseTime: Bars, movementTime: Bars];

const slotsOf = (record?: ActivityMonitorByRange, hoursOf = (movement: number) => movement): Slot[] =>
  (record?.caloriesChartData ?? []).map(({ startDate, value }, index) => {
    const movement = record?.movementTimeChartData[index]?.value || 0;
    return {
      startDate,
      calories: value || 0,
      exerciseTime: record?.exerciseTimeChartData[index]?.value || 0,
      movementTime: hoursOf(movement),
      hasMoved: movement > 0,
    };
  });

type Place = {
  base: number;
  /** Where the bars begin, if not a little above the base. */
  foot?: number;
  /** From the base to the top of the largest value's bar. */
  height: number;
};

/** The bar of a value that is next to nothing is so high too. */
const LOWEST = 8;

/** Each band has a scale of its own, up to its largest value. */
function bandOf(slots: readonly Slot[], measure: Measure, { base, foot = base + 5, height }: Place): Bars {
  const largest = Math.max(...slots.map((slot) => slot[measure]));
  return barsOf(
    slots,
    (slot) => slot[measure] > 0 && [foot, base + Math.max(LOWEST, (height * slot[measure]) / largest)],
  );
}

const WHOLE_HOUR: Range = [5, 125];

export function barsOfDay(record?: ActivityMonitorByRange): Bands {
  const { GOAL_REACHED } = DAILY_MOVEMENT_TIME_TYPE;
  const hours = slotsOf(record, (type) => (type === GOAL_REACHED ? 1 : 0));
  return [
    bandOf(hours, 'calories', { base: 305, height: 120 }),
    bandOf(hours, 'exerciseTime', { base: 155, height: 120 }),
    barsOf(hours, ({ hasMoved }) => hasMoved && WHOLE_HOUR),
  ];
}

export function barsOfWeek(record?: ActivityMonitorByRange): Bands {
  const days = slotsOf(record);
  return [
    bandOf(days, 'calories', { base: 290, height: 100 }),
    bandOf(days, 'exerciseTime', { base: 150, height: 100 }),
    bandOf(days, 'movementTime', { base: 10, foot: 10, height: 100 }),
  ];
}

/** Of each hour or day the uppermost bar: a tooltip points at it. */
export const topBars = (bands: Bands) =>
  bands
    .flat()
    .filter(({ x }, index, bars) => bars.findIndex((bar) => bar.x === x) === index)
    .sort((one, other) => one.x - other.x);
