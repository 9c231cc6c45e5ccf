/*
 * Draws `StepsChart` within the kit's providers and checks it from outside: the numbers on its
 * value axis, whether there is a bar to pick, and what the last bar tells a screen reader. The
 * slots come from helpers that date them one after another from January 2024 on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as SvgText } from 'react-native-svg';
import { KitProviders } from '../../../../test/KitProviders';
import { StepsChart, type StepsChartProps } from './StepsChart';

const show = (props: StepsChartProps) => render(<StepsChart {...props} />, { wrapper: KitProviders });
const twoDigits = (number: number) => String(number).padStart(2, '0');
/**
 * The place in the list sets the date, so `days(0, 3000)` puts 3000 on 2 January. More than 31
 * values would make dates that don't exist.
 */
const days = (...steps: number[]) =>
  steps.map((value, index) => ({ startDate: `2024-01-${twoDigits(index + 1)}T00:00:00-03:00`, value }));
const months = (...steps: number[]) =>
  steps.map((value, index) => ({ startDate: `2024-${twoDigits(index + 1)}-01T00:00:00-03:00`, value }));

/**
 * Slots without steps have no bar, so the End key lands on the last one that has some: 0, 3000, 0
 * ends at 02/01.
 */
function expectLastBar(text: string) {
  fireEvent(screen.getByRole('slider'), 'keyDown', { key: 'End', preventDefault() {} });
  expect(screen.getByRole('slider')).toHaveAccessibilityValue({ text });
}

// biome-ignore format: one case a line
it.each<[StepsChartProps, number[]]>([
  [{ unit: 'week', slots: days(0, 3000, 0, 0, 4500, 0, 1200) }, [0, 1500, 3000, 4500]],
  [{ unit: 'week', slots: days(0, 0, 0, 0, 0, 0, 0) }, [0, 1667, 3333, 5000]],
  [{ unit: 'month' }, [0, 1667, 3333, 5000]],
  [{ unit: 'year' }, [0, 4, 8, 12]],
  [{ unit: 'year', slots: months(0, 0, 0) }, [0, 16667, 33333, 50000]],
  [{ unit: 'year', slots: months(0, 900), loading: true }, [0, 300, 600, 900]],
])('marks the steps of %j at %j', (props, ticks) => {
  show(props);
  // Counts on the value axis being drawn last, with four labels. Its top is cut in thirds and
  // rounded: 5000 gives 1667 and 3333.
  expect(screen.UNSAFE_getAllByType(SvgText).slice(-4).map(({ props: { children } }) => Number(children))).toEqual(ticks);
  // Only the first case, with its top of 4500, has bars to pick; the others have no steps or are
  // loading.
  expect(Boolean(screen.queryByRole('slider'))).toBe(ticks[3] === 4500);
});

it.each<[StepsChartProps, string]>([
  [{ unit: 'week', slots: days(0, 3000, 0) }, '02/01: 3000 passos'],
  [{ unit: 'month', slots: days(0, 3000, 0) }, '02/01: 3.000 passos'],
  [{ unit: 'year', slots: months(0, 0, 93000) }, 'Março: 93.000 passos'],
])('tells of the last bar of %j: %s', (props, told) => {
  show(props);
  expectLastBar(told);
});

it('ends with its month, also when the figures are still those of a longer one', () => {
  // February 2024 has 29 days, so the last two of the 31 slots fall off the axis. The text still
  // names January, as it comes from the slot's own date.
  show({ unit: 'month', start: '2024-02-01', slots: days(...Array(31).fill(1000)) });
  expectLastBar('29/01: 1.000 passos');
});
