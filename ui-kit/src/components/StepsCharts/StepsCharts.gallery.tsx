/*
 * Shows the steps charts of a week, a month and a year with sample records. The week is also drawn
 * without a record, and the month needs a start date besides its data.
 */
import { Example } from '../../gallery/Example';
import { BrevanoAnnuallyStepsChart, BrevanoMonthlyStepsChart, BrevanoWeeklyStepsChart } from './stepsCharts';
import {
  mockAnnuallyStepsByRange,
  mockMonthlyStepsByRange,
  mockMonthStartDate,
  mockWeeklyStepsByRange,
} from './stepsSamples';

export default function StepsChartsGallery() {
  return (
    <>
      <Example name="A week, and without a record">
        <BrevanoWeeklyStepsChart currentWeek={mockWeeklyStepsByRange} />
        <BrevanoWeeklyStepsChart />
      </Example>
      <Example name="A month, a year">
        <BrevanoMonthlyStepsChart
          currentMonth={mockMonthlyStepsByRange}
          monthStartDate={mockMonthStartDate}
        />
        <BrevanoAnnuallyStepsChart currentYear={mockAnnuallyStepsByRange} />
      </Example>
    </>
  );
}
