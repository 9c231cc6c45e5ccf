/*
 * Shows the daily, weekly and monthly stress charts with sample records, and the daily one also
 * without any.
 */
import { dayjs } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoDailyStressChart, BrevanoMonthlyStressChart, BrevanoWeeklyStressChart } from './stressCharts';
import { mockDailyStressByRange, mockMonthlyStressByRange, mockWeeklyStressByRange } from './stressSamples';

export default function StressChartsGallery() {
  // The month's axis takes its length from monthStartDate, so the eight sample days fill only the
  // start of March's 31.
  return (
    <>
      <Example name="A day, and without a record">
        <BrevanoDailyStressChart currentDay={mockDailyStressByRange} />
        <BrevanoDailyStressChart />
      </Example>
      <Example name="A week, a month">
        <BrevanoWeeklyStressChart currentDay={mockWeeklyStressByRange} />
        <BrevanoMonthlyStressChart
          currentDay={mockMonthlyStressByRange}
          monthStartDate={dayjs('2026-03-01')}
        />
      </Example>
    </>
  );
}
