/** Stress of a period's hours or days, as the backend answers it. */
function recordOf(values: readonly number[], dateOf: (index: number) => string) {
  // Keeps each range within 1 to 99: a value of 24 gets 12 to 36. The shares are the same in every
  // slot and add up to 1.
  const chartData = values.map((value, index) => ({
    startDate: dateOf(index),
    value,
    min: Math.max(1, value - 12),
    max: Math.min(99, value + 12),
    relaxedPercentage: 0.4,
    lowStressPercentage: 0.3,
    mediumStressPercentage: 0.2,
    highStressPercentage: 0.1,
  }));
  // The mean needs at least one value, as it divides by their number. The daily sample gives 304 /
  // 6, rounded to 51.
  return {
    mean: Math.round(values.reduce((sum, value) => sum + value, 0) / values.length),
    min: Math.min(...values),
    max: Math.max(...values),
    previousPeriodMean: 41,
    relaxedPercentage: 0.4,
    lowStressPercentage: 0.3,
    mediumStressPercentage: 0.2,
    highStressPercentage: 0.1,
    chartData,
  };
}

/**
 * Writes a single digit after the 0, so it makes valid dates for the indexes 0 to 8 only.
 */
const dayOfMarch = (index: number) => `2026-03-0${index + 1}T00:00:00-03:00`;

export const mockDailyStressByRange = recordOf(
  [24, 31, 58, 64, 82, 45],
  (index) => `2026-03-04T0${index}:00:00-03:00`,
);
export const mockWeeklyStressByRange = recordOf([35, 42, 61, 28, 55, 47], dayOfMarch);
export const mockMonthlyStressByRange = recordOf([35, 42, 61, 28, 55, 47, 72, 39], dayOfMarch);
