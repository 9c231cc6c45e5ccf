/*
 * Shows the sleep charts for a night, a week and a month, with sample data that is shared with
 * nothing but its colours needing to be passed along.
 */
import { Example } from '../../gallery/Example';
import { BrevanoDailySleepChart } from './BrevanoDailySleepChart';
import {
  mockDailySleepByRange,
  mockMonthlySleepByRange,
  mockWeaklySleepByRange,
  SAMPLE_STAGE_COLORS,
} from './mockSleepByRange';
import { BrevanoMonthlySleepChart, BrevanoWeeklySleepChart } from './stageBandCharts';

/**
 * The sample nights hold no REM sleep, so `haveRemSleep` only adds an empty row. The week's nights
 * have 385, 440 and 330 minutes of sleep, below the goal line at 450. In the month only 6 March
 * has a bar.
 */
export default function SleepChartsGallery() {
  return (
    <>
      <Example name="A night; with REM sleep">
        <BrevanoDailySleepChart currentDay={mockDailySleepByRange} sleepColor={SAMPLE_STAGE_COLORS} />
        <BrevanoDailySleepChart
          currentDay={mockDailySleepByRange}
          sleepColor={SAMPLE_STAGE_COLORS}
          haveRemSleep
        />
      </Example>
      <Example name="Without a night">
        <BrevanoDailySleepChart sleepColor={SAMPLE_STAGE_COLORS} />
      </Example>
      <Example name="A week; loading">
        <BrevanoWeeklySleepChart currentWeek={mockWeaklySleepByRange} minutesSleepGoal={450} />
        <BrevanoWeeklySleepChart currentWeek={mockWeaklySleepByRange} minutesSleepGoal={450} loading />
      </Example>
      <Example name="A month with one night">
        <BrevanoMonthlySleepChart currentMonth={mockMonthlySleepByRange} monthStartDate="2024-03-01" />
      </Example>
    </>
  );
}
