/*
 * Checks where each stress level begins, also for values below 0 and above 100, and how fractions
 * become whole percentages.
 */
import { convertFloatPercentageToInteger, getStressLevel, STRESS_LABEL } from './stress';

it.each([
  ['Relaxado', [-1, 0, 29.9]],
  ['Baixo', [30, 59.9]],
  ['Médio', [60, 79.9]],
  ['Alto', [80, 150]],
])('calls %s the values %j', (label, values) => {
  expect(values.map((value) => STRESS_LABEL[getStressLevel(value)])).toEqual(values.map(() => label));
});

// biome-ignore format: one case a line
it.each([
  { fractions: [0.1, 0.2, 0.3, 0.4], whole: [10, 20, 30, 40] },
  { fractions: [0.125, 0.125, 0.125, 0.625], whole: [12, 12, 12, 64] },
  { fractions: [0.333, 0.333, 0.334, 0], whole: [33, 33, 34, 0] },
  { fractions: [0.29, 0.71, 0, 0], whole: [28, 72, 0, 0] },
  { fractions: [0.999, 0, 0, 0], whole: [100, 0, 0, 0] },
  { fractions: [0.005, 0, 0, 0], whole: [0, 0, 0, 0] },
  { fractions: [0.5, 0.3, 0.25, 0.1], whole: [50, 30, 25, 10] },
  { fractions: [Number.NaN], whole: [0, 0, 0, 0] },
])('makes $whole percent of $fractions', ({ fractions, whole }) => {
  // `Object.values` gives the shares from relaxed to high. 0.29 * 100 falls just short of 29 and
  // becomes 28, so the missing 1 lifts 71 to 72. Sums above 100 stay as they are.
  expect(Object.values(convertFloatPercentageToInteger(...fractions))).toEqual(whole);
});
