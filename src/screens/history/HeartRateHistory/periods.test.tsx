/*
 * Checks that the month's heart rate bars stand at their dates, by comparing the outlines of two
 * drawings.
 */
import { render, screen } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { KitProviders } from '../../../../test/KitProviders';
import { PERIODS } from './periods';

/**
 * A value of 60 gives the span 60 to 120. A value of 0 gives 0 to 0, which the chart treats as a
 * day without a bar.
 */
const day = (date: string, value: number) => ({
  startDate: `${date}T00:00:00-03:00`,
  value,
  min: value,
  max: 2 * value,
});

/** The outline of the month's bars. */
function drawn(...chartData: ReturnType<typeof day>[]) {
  // Minimum and maximum are fixed, so both drawings share the range [40, 130] and can differ
  // through their days alone.
  const period = { unit: 'month', loading: false, refresh() {}, reload() {} } as const;
  const record = { mean: 60, min: 50, max: 120, previousPeriodMean: 0, chartData };
  const { Chart } = PERIODS.month;
  render(<Chart {...period} start={dayjs('2026-11-01')} record={record} />, { wrapper: KitProviders });
  return screen.getByTestId('chart-bars-heartRate', { includeHiddenElements: true }).props.d;
}

it('draws each day of a month in its place, whether or not the days before it were answered', () => {
  expect(drawn(day('2026-11-03', 60))).toBe(
    drawn(day('2026-11-01', 0), day('2026-11-02', 0), day('2026-11-03', 60)),
  );
});
