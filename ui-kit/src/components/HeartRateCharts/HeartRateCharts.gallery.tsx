/*
 * Shows the four heart rate charts with the sample records, and the daily one also without a
 * record, where it falls back to its usual range.
 */
import { Example } from '../../gallery/Example';
import {
  BrevanoDailyHeartRateChart,
  BrevanoMonthlyHeartRateChart,
  BrevanoWeeklyHeartRateChart,
  BrevanoYearlyHeartRateChart,
} from './heartRateCharts';
import {
  mockDailyHeartRateByRange,
  mockMonthlyHeartRateByRange,
  mockWeeklyHeartRateByRange,
  mockYearlyHeartRateByRange,
} from './heartRateSamples';

/**
 * The daily chart reads its limits from the record, but the other three take them as separate
 * props. This renames a record's `min` and `max` to those props, so that the scale fits the same
 * record as the bars.
 */
const limitsOf = ({ min, max }: { min: number; max: number }) => ({ minHeartRate: min, maxHeartRate: max });

export default function HeartRateChartsGallery() {
  return (
    <>
      <Example name="A day, and without a record">
        <BrevanoDailyHeartRateChart currentDay={mockDailyHeartRateByRange} />
        <BrevanoDailyHeartRateChart />
      </Example>
      <Example name="A week, a month, a year">
        <BrevanoWeeklyHeartRateChart
          currentWeek={mockWeeklyHeartRateByRange}
          {...limitsOf(mockWeeklyHeartRateByRange)}
        />
        <BrevanoMonthlyHeartRateChart
          currentWeek={mockMonthlyHeartRateByRange}
          {...limitsOf(mockMonthlyHeartRateByRange)}
        />
        <BrevanoYearlyHeartRateChart
          currentYear={mockYearlyHeartRateByRange}
          {...limitsOf(mockYearlyHeartRateByRange)}
        />
      </Example>
    </>
  );
}
