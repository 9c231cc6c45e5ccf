/*
 * Checks where the bars of a day and a week come to stand, from small records made of plain
 * numbers. Each bar is reduced to its x, foot and top, so a change of a base or height shows up
 * here as a changed number.
 */
import type { ActivityMonitorByRange } from '@/core/backend/ActivityMonitor';
import { barsOfDay, barsOfWeek, topBars } from './chartBars';

const chartData = (values: number[]) => values.map((value) => ({ startDate: '', value }));

const recordOf = (calories: number[], exerciseTime: number[], movementTime: number[]) =>
  ({
    caloriesChartData: chartData(calories),
    exerciseTimeChartData: chartData(exerciseTime),
    movementTimeChartData: chartData(movementTime),
  }) as ActivityMonitorByRange;

const placesOf = (bars: ReturnType<typeof topBars>) => bars.map(({ x, y }) => [x, ...y]);

it("scales each of a day's bands to its own largest hour, and keeps the least value in sight", () => {
  // 3 of 300 kcal would be 1.2 high, so the least height of 8 applies: 305 + 8 = 313. 15 of 30
  // minutes gives 155 + 60 = 215.
  const bands = barsOfDay(recordOf([0, 3, 300, 0, 0], [0, 0, 15, 30, 0], [0, 1, 2, 1, 0]));
  expect(bands.map(placesOf)).toEqual([
    [
      [2, 310, 313],
      [3, 310, 425],
    ],
    [
      [3, 160, 215],
      [4, 160, 275],
    ],
    [
      [2, 5, 125],
      [3, 5, 125],
      [4, 5, 125],
    ],
  ]);
  // One for each hour, from left to right.
  expect(placesOf(topBars(bands))).toEqual([
    [2, 310, 313],
    [3, 310, 425],
    [4, 160, 275],
  ]);
  // A day's movement values are kinds, not amounts: 2 counts as an hour, 1 only as having moved.
  expect(bands[2].map(({ row }) => row.movementTime)).toEqual([0, 1, 0]);
});

it("draws a week's movement by its hours", () => {
  // The calories are zeros and not left out, since their entries determine how many days there
  // are. 5 of 10 hours ends at 10 + 50 = 60.
  expect(barsOfWeek(recordOf([0, 0, 0], [], [10, 5, 0])).map(placesOf)).toEqual([
    [],
    [],
    [
      [1, 10, 110],
      [2, 10, 60],
    ],
  ]);
});
