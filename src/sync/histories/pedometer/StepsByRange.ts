import { figure, type Shaped, text } from '@/bridge/shape';

/** Days of a week or month, or months of a year. */
const chartData = [{ startDate: text, value: figure }] as const;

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
  pedometerChartData: chartData,
  caloriesChartData: chartData,
  distanceChartData: chartData,
} as const;

export type StepsByRange = Shaped<typeof stepsByRange>;
