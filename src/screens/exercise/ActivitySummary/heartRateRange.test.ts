/*
 * Checks the chart's edges and the labels of its ticks for short, long and flat lists of heart
 * rates.
 */
import { axesOf, formatElapsed } from './heartRateRange';

const samples = (count: number, ...values: number[]) => [
  ...values,
  ...Array(count - values.length).fill(values[0]),
];

// Ninety samples end at minute 89, whose quarters are 22.25, 44.5 and 66.75; the labels drop the
// fractions.
it.each([
  { bpmList: [120], ticks: ['1min', '2min', '3min'], values: [119, 121] },
  { bpmList: samples(60, 95, 160), ticks: ['14min', '29min', '44min'], values: [29, 226] },
  { bpmList: samples(90, 20, 60), ticks: ['22min', '44min', '1h06'], values: [0, 101] },
  { bpmList: samples(241, 0), ticks: ['1h', '2h', '3h'], values: [80, 100] },
])('draws axes of $ticks and $values', ({ bpmList, ...expected }) => {
  const { ticks, values } = axesOf(bpmList);
  expect({ ticks: ticks.map(formatElapsed), values }).toEqual(expected);
});
