/*
 * Renders the charts and reads the drawn bars back as stress values, so the expectations don't
 * depend on the size of the screen. topsOf finds the path of one colour and valueAt turns the
 * height of each bar's top into the scale of the axis. The rows come from slot, where a share that
 * is left out is 0.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { dayjs, type PaletteKey, pixelToDP } from '../../base';
import { BrevanoDailyStressChart, BrevanoMonthlyStressChart, BrevanoWeeklyStressChart } from './stressCharts';

const slot = (value: number, [relaxed, low, medium, high]: number[] = []) => ({
  startDate: '2026-03-01T00:00:00-03:00',
  value,
  relaxedPercentage: relaxed ?? 0,
  lowStressPercentage: low ?? 0,
  mediumStressPercentage: medium ?? 0,
  highStressPercentage: high ?? 0,
});

/** From -3 at the foot of the bars' field to 100 at its top. */
const valueAt = (height: number) => 100 - ((height / pixelToDP(1) - 104) / (324 - 104 - 24)) * 103;

/** The values that the bars of a colour reach. */
function topsOf(color: PaletteKey) {
  // A colour that has no path gives an empty list.
  const bars = screen.queryByTestId(`chart-bars-${color}`, { includeHiddenElements: true });
  // Takes the y of every M command as the top of a bar. With the scale taken out, a y of 104 is
  // the value 100 and a y of 300 is -3; rounding drops the error of the division.
  return [...(bars?.props.d ?? '').matchAll(/M[\d.]+,([\d.]+)/g)].map(([, top]) =>
    Math.round(valueAt(Number(top))),
  );
}

const show = (chart: ReactElement) => render(chart, { wrapper: KitProviders });

it('colours each hour by its level, and cuts it at 99', () => {
  // Both ends of the lower bands are here. The 0 must leave no bar in any colour.
  const chartData = [29, 30, 0, 59, 60, 79, 80, 100].map((value) => slot(value));
  show(<BrevanoDailyStressChart currentDay={{ chartData }} />);
  expect(topsOf('stressRelaxed')).toEqual([29]);
  expect(topsOf('stressLow')).toEqual([30, 59]);
  expect(topsOf('stressMedium')).toEqual([60, 79]);
  expect(topsOf('stressHigh')).toEqual([80, 99]);
});

it('splits a day by the time at each level, the highest level behind the others', () => {
  // The first day's bars end at 50 × 0.2 = 10, 50 × 0.5 = 25, 50 × 0.9 = 45 and 50. The second has
  // no value and so no bar; the third has no shares and shows in the highest colour alone.
  const days = [slot(50, [0.2, 0.3, 0.4, 0.1]), slot(0, [1]), slot(40)];
  show(<BrevanoWeeklyStressChart currentDay={{ chartData: days }} />);
  expect(topsOf('stressRelaxed')).toEqual([10]);
  expect(topsOf('stressLow')).toEqual([25]);
  expect(topsOf('stressMedium')).toEqual([45]);
  expect(topsOf('stressHigh')).toEqual([50, 40]);
  // What comes later is painted over what came before, so the order of the elements matters.
  const order = screen.getAllByTestId(/^chart-bars/, { includeHiddenElements: true });
  expect(order.map(({ props }) => props.testID.split('-')[2])).toEqual([
    'stressHigh',
    'stressMedium',
    'stressLow',
    'stressRelaxed',
  ]);
});

it('draws no day beyond its month when the figures are still those of a longer one', () => {
  // Without shares a day has just the one bar in the highest colour, so counting these counts the
  // days.
  const chartData = Array.from({ length: 31 }, () => slot(40));
  show(<BrevanoMonthlyStressChart currentDay={{ chartData }} monthStartDate={dayjs('2026-02-01')} />);
  expect(topsOf('stressHigh')).toHaveLength(28);
});
