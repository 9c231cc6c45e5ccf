/*
 * Runs a table of values through `nearestOffered`: 7555 lies 745.5 steps above 100, a half that
 * goes up to 746 and gives 7560.
 */
import { nearestOffered } from './nearestOffered';

const STEPS = { start: 100, end: 99999, step: 10 };
const KILOGRAMS = { start: 1, end: 600, step: 1 };

it.each([
  [7555, STEPS, 7560],
  [7554, STEPS, 7550],
  [0, STEPS, 100],
  [99999, STEPS, 99990],
  [72.5, KILOGRAMS, 73],
  [72.3, { ...KILOGRAMS, step: 0.5 }, 72.5],
  [null, KILOGRAMS, 1],
])('opens %p of %j on %p', (value, range, offered) => {
  expect(nearestOffered(value, range)).toBe(offered);
});
