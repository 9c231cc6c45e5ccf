/*
 * Shows the daily chart with a sample of 30 entries and without a record, and the weekly chart
 * with a sample of seven.
 */
import { Example } from '../../gallery/Example';
import { BrevanoDailySpo2Chart, BrevanoWeeklySpo2Chart } from './spo2Charts';
import { mockDailySpo2ByRange, mockWeeklySpo2ByRange } from './spo2Samples';

export default function Spo2ChartsGallery() {
  return (
    <>
      <Example name="A day, and without a record">
        <BrevanoDailySpo2Chart currentDay={mockDailySpo2ByRange} />
        <BrevanoDailySpo2Chart />
      </Example>
      <Example name="A week">
        <BrevanoWeeklySpo2Chart currentWeek={mockWeeklySpo2ByRange} />
      </Example>
    </>
  );
}
