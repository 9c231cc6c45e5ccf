/*
 * Builds made-up steps records for a week, a month and a year. One function makes the step counts
 * by a fixed formula and derives calories and distance from them, so the three series agree and
 * come out the same on each run.
 */
import { dayjs } from '../../base';

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Steps, kilocalories and metres of so many days or months, as the backend answers them. */
function recordOf(count: number, stepsOfOne: number, dateOf: (place: string) => string) {
  // The factor runs from 0.4 to 1.4 and repeats after 11 entries. With 8000, the first three are
  // 3200, 8800 and 5600.
  const steps = Array.from({ length: count }, (_, index) =>
    Math.round(stepsOfOne * (0.4 + ((index * 7) % 11) / 10)),
  );
  // Values are rounded before they are added, so the total equals the sum of the chart's values.
  // 3200 steps give 128 calories and 2240 metres.
  const figuresOf = (perStep: number) => {
    const values = steps.map((value) => Math.round(value * perStep));
    const total = sum(values);
    return {
      total,
      mean: Math.round(total / count),
      chartData: values.map((value, index) => ({
        startDate: dateOf(String(index + 1).padStart(2, '0')),
        value,
      })),
    };
  };
  const [ofSteps, calories, distance] = [figuresOf(1), figuresOf(0.04), figuresOf(0.7)];
  return {
    pedometerChartData: ofSteps.chartData,
    caloriesChartData: calories.chartData,
    distanceChartData: distance.chartData,
    totalSteps: ofSteps.total,
    totalCalories: calories.total,
    totalDistance: distance.total,
    meanSteps: ofSteps.mean,
    meanCalories: calories.mean,
    meanDistance: distance.mean,
    previousPeriodTotalSteps: Math.round(0.9 * ofSteps.total),
    previousPeriodTotalCalories: Math.round(0.9 * calories.total),
    previousPeriodTotalDistance: Math.round(0.9 * distance.total),
  };
}

/**
 * The place arrives as two digits, "01" and on, as an ISO date requires.
 */
export const mockWeeklyStepsByRange = recordOf(7, 8000, (day) => `2026-03-${day}T00:00:00-03:00`);
export const mockMonthlyStepsByRange = recordOf(31, 8000, (day) => `2026-01-${day}T00:00:00-03:00`);
export const mockAnnuallyStepsByRange = recordOf(12, 240000, (month) => `2026-${month}-01T00:00:00-03:00`);

/** Of the present month. */
export const mockMonthStartDate = dayjs().startOf('month');
