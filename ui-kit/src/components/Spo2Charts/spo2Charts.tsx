/*
 * Passes the entries of a day's or week's record to the shared SpO2 charts, together with the
 * corners and grid colour that suit the running app. Without a record the charts get undefined
 * slots.
 */
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { DailySpo2Chart, type Spo2Slot, WeeklySpo2Chart } from '../../health/metricCharts/Spo2Chart';

type Spo2Period = { items: readonly Spo2Slot[] };

/**
 * Calls a hook, so it has to run on each render of a chart, never behind a condition.
 */
const useBrandLook = () =>
  useIsRound(ORVALEN_ONLY)
    ? ({ corner: 4, gridColor: 'surface3' } as const)
    : ({ corner: 2, gridColor: 'surface1' } as const);

export const BrevanoDailySpo2Chart = ({
  loading,
  currentDay,
}: {
  loading?: boolean;
  currentDay?: Spo2Period;
}) => <DailySpo2Chart loading={loading} slots={currentDay?.items} {...useBrandLook()} />;

export const BrevanoWeeklySpo2Chart = ({
  loading,
  currentWeek,
}: {
  loading?: boolean;
  currentWeek?: Spo2Period;
}) => (
  <WeeklySpo2Chart loading={loading} slots={currentWeek?.items} tooltipHeight={110} {...useBrandLook()} />
);
