/** A day of a week or month, or a month of a year. */
export type StepsChartEntry = { startDate: string; value: number };

/** Calories are kilocalories, distances metres; means are those of a day. */
export interface StepsByRange {
  totalSteps: number;
  totalCalories: number;
  totalDistance: number;
  previousPeriodTotalSteps: number;
  previousPeriodTotalCalories: number;
  previousPeriodTotalDistance: number;
  meanSteps: number;
  meanCalories: number;
  meanDistance: number;
  pedometerChartData: StepsChartEntry[];
  caloriesChartData: StepsChartEntry[];
  distanceChartData: StepsChartEntry[];
}
