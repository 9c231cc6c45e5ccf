/*
 * Checks the two summaries by their whole text and the chart by its drawn paths and its accessible
 * value. Everything is rendered inside the kit's providers, which supply the theme and the app
 * that the components read.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoMonthlyActivityChart } from './BrevanoMonthlyActivityChart';
import { BrevanoMonthSummary } from './BrevanoMonthSummary';
import { BrevanoPeriodSummary } from './BrevanoPeriodSummary';

const show = (element: ReactElement) => render(element, { wrapper: KitProviders });

it.each([
  [{ calories: 1234.6, secondsDuration: 89, distance: 0 }, '1235 kcalCalorias01 minTempo0,00 kmDistância'],
  [{ calories: 0, secondsDuration: 3570, distance: 1005 }, '0 kcalCalorias1 h 00 minTempo1,01 kmDistância'],
])('sums a month up: %j', (sums, expected) => {
  show(<BrevanoMonthSummary {...sums} />);
  expect(screen.getByTestId('brevano-month-summary')).toHaveTextContent(`Total do mês${expected}`);
});

// The mean of 100.6 seconds must lose its fraction and read "00:01:40". The count has no mean, so
// "3" is followed directly by the next label.
it('sums a period up, and goes on counting after a day', () => {
  const period = { totalActivities: 3, totalDurationSeconds: 90061, averageDurationSeconds: 100.6 };
  const amounts = { totalCalories: 900, averageCalories: 300, totalDistance: 12.5, averageDistance: 0 };
  show(<BrevanoPeriodSummary {...period} {...amounts} />);
  expect(screen.getByTestId('brevano-week-summary')).toHaveTextContent(
    'TotalMédiaExercícios3Tempo25:01:0100:01:40Calorias900 kcal300 kcalDistância12,50 km0,00 km',
  );
});

describe("chart of a month's exercises", () => {
  const IDLE = { calories: 0, duration: 0, distance: 0 };

  // The keys are days of the month and start at 1. Each day begins with zeros, over which the
  // given amounts are laid, so a test names only what matters to it.
  const showFebruary = (active: Record<number, Partial<typeof IDLE>>) =>
    show(
      <BrevanoMonthlyActivityChart
        monthStartDate="2026-02-01"
        monthActivities={Array.from({ length: 28 }, (_, index) => ({
          date: new Date(2026, 1, index + 1),
          ...IDLE,
          ...active[index + 1],
        }))}
      />,
    );

  // Reads the upper end of each bar from the path, in the order of the days: 1000, 10 and 500
  // kcal. Comparing two differences cancels the chart's scale and offset. The heights are 100, 8
  // and 50, so the expected ratio is 92 / 50 = 1.84; without the lowest height it would be 99 /
  // 50.
  it('measures each day by the best of its own band, and leaves none too low to be seen', () => {
    showFebruary({ 3: { calories: 1000, duration: 60 }, 9: { calories: 10 }, 20: { calories: 500 } });
    const { d } = screen.getByTestId('chart-bars-secondaryColor', { includeHiddenElements: true }).props;
    const [best = 0, least = 0, half = 0] = [...d.matchAll(/M[\d.]+,([\d.]+)/g)].map(([, top]) =>
      Number(top),
    );
    expect((least - best) / (half - best)).toBeCloseTo((100 - 8) / (100 - 50));
  });

  // The first key press goes to day 3 and the next to day 9, past the idle days between them. Day
  // 9 has only a duration: it is still told in words, but its tooltip is absent.
  it('tells of the day that is picked, and shows a tooltip only where calories stand', () => {
    showFebruary({ 3: { calories: 640, duration: 5400, distance: 7500 }, 9: { duration: 600 } });
    const chart = screen.getByRole('slider', { name: 'Exercícios do mês' });
    const pickNext = () => fireEvent(chart, 'keyDown', { key: 'ArrowRight', preventDefault() {} });
    pickNext();
    expect(chart).toHaveAccessibilityValue({
      text: '03/02: Calorias 640 kcal, Tempo 1 h 30 min, Distância 7,50 km',
    });
    expect(screen.getByTestId('simple-chart-tooltip-box')).toHaveTextContent(
      'Calorias640 kcalTempo1 h 30 minDistância7,50 km03/02',
    );
    pickNext();
    expect(chart).toHaveAccessibilityValue({
      text: '09/02: Calorias 0 kcal, Tempo 10 min, Distância 0,00 km',
    });
    expect(screen.queryByTestId('simple-chart-tooltip-box')).toBeNull();
  });
});
