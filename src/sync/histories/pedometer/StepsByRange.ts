/*
 * Describes, figure by figure, the backend's answer about steps over a range: totals with those of
 * the period before, daily means, and a chart each for steps, calories and distance.
 */
import { figure, type Shaped } from '@/bridge/shape';
import { figuresOverTime } from '@/core/backend/ranges';

/** Calories are kilocalories, distances metres; means are those of a day. */
export const stepsByRange = {
  totalSteps: figure,
  totalCalories: figure,
  totalDistance: figure,
  previousPeriodTotalSteps: figure,
  previousPeriodTotalCalories: figure,
  previousPeriodTotalDistance: figure,
  meanSteps: figure,
  meanCalories: figure,
  meanDistance: figure,
  pedometerChartData: figuresOverTime,
  caloriesChartData: figuresOverTime,
  distanceChartData: figuresOverTime,
} as const;

export type StepsByRange = Shaped<typeof stepsByRange>;
