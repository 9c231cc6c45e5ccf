/*
 * Builds sample records of respiratory rates for a night, a week and a month from plain pairs of
 * lowest and highest rate. One function lays the pairs out over consecutive hours or days and
 * works out the summary from the measured ones, so slots and summary agree.
 */
import { dayjs } from '../../base';

type Range = readonly [min: number, max: number];

/** A slot for each range from the first one's start on; 0 to 0 where nothing was measured. */
function recordOf(firstSlot: string, unit: 'hour' | 'day', ranges: readonly Range[]) {
  // At least one range must be measured: of an empty list `Math.min` gives Infinity, and the mean
  // would be NaN. The night's seven ranges give 12, 20 and a mean of 107 / 7, rounded to 15.
  const measured = ranges.filter(([, highest]) => highest > 0);
  const min = Math.min(...measured.map(([lowest]) => lowest));
  const max = Math.max(...measured.map(([, highest]) => highest));
  const means = measured.map(([lowest, highest]) => (lowest + highest) / 2);

  const chartData = ranges.map(([lowest, highest], index) => {
    const start = dayjs(firstSlot).add(index, unit);
    // Each slot's last reading lies ten minutes before the next slot, so an hour from 05:00 ends
    // at 05:50. Slots that tie for the lowest or highest rate are all marked.
    return {
      startDate: start.format(),
      firstRegisteredDate: start.format(),
      lastRegisteredDate: start.add(1, unit).subtract(10, 'minute').format(),
      value: Math.round((lowest + highest) / 2),
      min: lowest,
      max: highest,
      isMin: lowest === min,
      isMax: highest === max,
    };
  });
  const slots = chartData.filter(({ value }) => value > 0);
  return {
    min,
    max,
    mean: Math.round(means.reduce((sum, mean) => sum + mean, 0) / means.length),
    firstRegisteredDate: slots[0]?.firstRegisteredDate,
    lastRegisteredDate: slots.at(-1)?.lastRegisteredDate,
    chartData,
  };
}

const NOTHING: Range = [0, 0];

// biome-ignore format: a table
const NIGHT: readonly Range[] = [[15, 19], [14, 17], [12, 15], [13, 13], [13, 16], [15, 20], [14, 18]];

/** A night of seven hours from 23:00 on, in the day that begins at 20:00. */
export const mockDailyRespiratoryRateSleepByRange = recordOf('2026-05-11T20:00:00', 'hour', [
  ...Array<Range>(3).fill(NOTHING),
  ...NIGHT,
  ...Array<Range>(14).fill(NOTHING),
]);

/**
 * The fifth of each nine nights is empty: one in the week, three in the month. The others start at
 * 11 to 13 and end at 17 to 21.
 */
const nights = (count: number) =>
  Array.from(
    { length: count },
    (_, index): Range => (index % 9 === 4 ? NOTHING : [11 + (index % 3), 17 + (index % 5)]),
  );

export const weeklyRespiratoryRateSleepByRange = recordOf('2026-05-10T00:00:00', 'day', nights(7));

export const monthlyRespiratoryRateSleepByRange = recordOf('2026-06-01T00:00:00', 'day', nights(30));
