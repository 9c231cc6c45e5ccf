/*
 * Draws the calories of a day or a week as bars, with the axis, frame and scale picked from a
 * table by unit.
 */
import { BarsOverTime, barsOf, DAY_AXIS, dayOfBar, hourSpanOfBar, WEEK_AXIS } from 'ui-kit/health';
import type { CalorieByRange } from '@/core/backend/Calorie';
import { HIGH_CHART } from '../shared/blocks';

const PERIODS = {
  day: {
    name: 'Calorias do dia',
    frame: { ...HIGH_CHART, right: 48 },
    time: DAY_AXIS,
    usualTop: 2000,
    when: hourSpanOfBar,
  },
  week: {
    name: 'Calorias da semana',
    frame: { ...HIGH_CHART, right: 52 },
    time: WEEK_AXIS,
    usualTop: 5000,
    when: dayOfBar,
  },
};

export type CaloriesUnit = keyof typeof PERIODS;

type CaloriesChartProps = { unit: CaloriesUnit; loading: boolean; record?: CalorieByRange };

/** The calories of a day's hours or a week's days. */
export function CaloriesChart({ unit, loading, record }: CaloriesChartProps) {
  // usualTop is split off because BarsOverTime gets the rest as props. It tops the scale when the
  // maximum is missing or 0: a day's maximum of 350 gives [0, 350], while 0 gives [0, 2000] and
  // not an empty range.
  const { usualTop, ...period } = PERIODS[unit];
  return (
    <BarsOverTime
      {...period}
      range={[0, record?.maxCalories || usualTop]}
      bars={barsOf(loading ? undefined : record?.chartData, ({ value }) => value > 0 && [0, value])}
      figureOf={({ totalCalories }) => ({ value: totalCalories, unit: 'kcal' })}
      color="secondaryColor"
      gridColor="surface3"
      corner={4}
    />
  );
}
