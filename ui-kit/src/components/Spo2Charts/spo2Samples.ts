/*
 * Makes SpO2 samples of any length whose values repeat in a fixed pattern, so they are the same on
 * each run.
 */
import type { Spo2Slot } from '../../health/metricCharts/Spo2Chart';

function recordOf(days: number) {
  // The dates stay within March, so `days` may be 31 at most. The lowest values run 88, 93, 92,
  // 91, 90, 89 and begin again.
  const items = Array.from(
    { length: days },
    (_, index): Spo2Slot => ({
      date: `2026-03-${String(index + 1).padStart(2, '0')}T00:00:00-03:00`,
      mean: 94 + ((index * 3) % 6),
      min: 88 + ((index * 5) % 6),
      max: 99 + (index % 2),
    }),
  );
  return { mean: 96.4, min: 88, max: 100, items };
}

export const mockDailySpo2ByRange = recordOf(30);
export const mockWeeklySpo2ByRange = recordOf(7);
