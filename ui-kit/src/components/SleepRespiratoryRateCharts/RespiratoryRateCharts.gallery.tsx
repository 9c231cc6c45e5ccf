/*
 * Shows the night, week and month charts of respiratory rates with sample records, to be looked at
 * side by side. Two examples have no bars: a night that gets no record and a week that is still
 * loading.
 */
import { Example } from '../../gallery/Example';
import {
  BrevanoDailyRespiratoryRateSleepChart,
  BrevanoMonthlyRespiratoryRateSleepChart,
  BrevanoWeeklyRespiratoryRateSleepChart,
} from './respiratoryRateCharts';
import {
  mockDailyRespiratoryRateSleepByRange,
  monthlyRespiratoryRateSleepByRange,
  weeklyRespiratoryRateSleepByRange,
} from './sampleRecords';

/**
 * The loading week gets its record all the same, since `loading` wins over it. The month's start
 * date has to fit its sample, which holds 30 slots from 1 June on.
 */
export default function SleepRespiratoryRateChartsGallery() {
  return (
    <>
      <Example name="Night; without a record">
        <BrevanoDailyRespiratoryRateSleepChart currentDay={mockDailyRespiratoryRateSleepByRange} />
        <BrevanoDailyRespiratoryRateSleepChart />
      </Example>
      <Example name="Week; loading">
        <BrevanoWeeklyRespiratoryRateSleepChart currentWeek={weeklyRespiratoryRateSleepByRange} />
        <BrevanoWeeklyRespiratoryRateSleepChart currentWeek={weeklyRespiratoryRateSleepByRange} loading />
      </Example>
      <Example name="Month">
        <BrevanoMonthlyRespiratoryRateSleepChart
          currentMonth={monthlyRespiratoryRateSleepByRange}
          monthStartDate="2026-06-01"
        />
      </Example>
    </>
  );
}
