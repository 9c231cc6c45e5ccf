import { dayjs } from 'ui-kit/base';
import { figure, type Shaped } from '@/bridge/shape';
import type { AppActivity } from './AppActivity';

export const exerciseTotalsShape = {
  calories: figure,
  distanceMeters: figure,
  secondsDuration: figure,
} as const;
type ExerciseTotals = Shaped<typeof exerciseTotalsShape>;

/** The exercises begun on a day, in whole kilocalories, seconds and metres. */
export type ExerciseDay = { date: dayjs.Dayjs; calories: number; duration: number; distance: number };

export function exerciseTotals(exercises: AppActivity[]): ExerciseTotals {
  const sum = (figure: keyof ExerciseTotals) =>
    exercises.reduce((total, exercise) => total + (exercise[figure] ?? 0), 0);
  return {
    calories: sum('calories'),
    distanceMeters: sum('distanceMeters'),
    secondsDuration: sum('secondsDuration'),
  };
}

/** Every day of the month with its totals. */
export function formatMonthlyActivities(exercises: AppActivity[], monthStartDate: dayjs.ConfigType) {
  const firstDay = dayjs(monthStartDate).startOf('month');
  const begun = exercises.map(({ startDate }) => startDate && dayjs(startDate).startOf('day').valueOf());
  return Array.from({ length: firstDay.daysInMonth() }, (_, index): ExerciseDay => {
    const date = firstDay.add(index, 'day').startOf('day');
    const totals = exerciseTotals(exercises.filter((_, position) => begun[position] === date.valueOf()));
    return {
      date,
      calories: Math.round(totals.calories),
      duration: Math.round(totals.secondsDuration),
      distance: Math.round(totals.distanceMeters),
    };
  });
}
