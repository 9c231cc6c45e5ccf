/*
 * Builds sample heart rate records for a day, a week, a month and a year. The numbers follow from
 * each slot's index alone, so they are the same on every run. The records are built while the
 * module loads, so the constant helpers must stand above them.
 */
import type { HeartRateSlot } from '../../health/metricCharts/HeartRateChart';

/** Beats per minute, as the backend answers them for a period. */
function recordOf(startDates: readonly string[]) {
  const chartData = startDates.map((startDate, index): HeartRateSlot => {
    // The remainders keep `min` within 52 to 68 and `max` within 88 to 148, so the two never
    // cross. Index 1 gives 57 and 111.
    const min = 52 + ((index * 5) % 17);
    const max = 88 + ((index * 23) % 61);
    // Weighted towards the low end: 57 and 111 give 225 / 3, which is 75.
    return { startDate, value: Math.round((2 * min + max) / 3), min, max };
  });
  // The limits come from the slots, so the list of dates must not be empty: `Math.min()` of
  // nothing is Infinity. The two means are fixed and do not follow from the slots.
  return {
    mean: 71,
    min: Math.min(...chartData.map(({ min }) => min)),
    max: Math.max(...chartData.map(({ max }) => max)),
    previousPeriodMean: 74,
    chartData,
  };
}

const twoDigits = (count: number) => String(count).padStart(2, '0');
/**
 * Counts from 01, as days and months do.
 */
const countTo = (length: number) => Array.from({ length }, (_, index) => twoDigits(index + 1));

/**
 * Takes only the index from `countTo`, because hours run from 00 to 23.
 */
export const mockDailyHeartRateByRange = recordOf(
  countTo(24).map((_, hour) => `2026-03-04T${twoDigits(hour)}:00:00-03:00`),
);
export const mockWeeklyHeartRateByRange = recordOf(countTo(7).map((day) => `2026-03-${day}T00:00:00-03:00`));
export const mockMonthlyHeartRateByRange = recordOf(
  countTo(30).map((day) => `2026-04-${day}T00:00:00-03:00`),
);
export const mockYearlyHeartRateByRange = recordOf(
  countTo(12).map((month) => `2026-${month}-01T00:00:00-03:00`),
);
