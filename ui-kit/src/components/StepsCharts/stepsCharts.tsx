/*
 * Adapts StepsChart to three periods: each component takes the daily or monthly slots out of its
 * record and passes them on with the matching unit. A missing or null record gives undefined
 * slots.
 */
import type { dayjs } from '../../base';
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { StepsChart, type StepsSlot } from '../../health/metricCharts/StepsChart';

type StepsPeriod = { pedometerChartData: readonly StepsSlot[] };

/**
 * Only the weekly chart uses these, and only when useIsRound gives false for ORVALEN_ONLY.
 * Otherwise nothing is spread and StepsChart's own defaults hold.
 */
const OTHER_BRANDS = { color: 'steps1', gridColor: 'surface1', corner: 2 } as const;

type WeekProps = {
  loading?: boolean;
  currentWeek?: StepsPeriod | null;
  /** In points of this screen. */
  width?: number;
};

export const BrevanoWeeklyStepsChart = ({ loading, currentWeek, width }: WeekProps) => (
  <StepsChart
    {...(useIsRound(ORVALEN_ONLY) ? undefined : OTHER_BRANDS)}
    unit="week"
    frame={{ width: 350, right: 54 }}
    width={width}
    loading={loading}
    slots={currentWeek?.pedometerChartData}
  />
);

type MonthProps = {
  loading?: boolean;
  currentMonth?: StepsPeriod | null;
  /** Any day of the month: it tells how long that is. */
  monthStartDate: dayjs.ConfigType;
};

/**
 * The start is required here because months differ in length, which the slots alone needn't tell.
 */
export const BrevanoMonthlyStepsChart = ({ loading, currentMonth, monthStartDate }: MonthProps) => (
  <StepsChart
    unit="month"
    start={monthStartDate}
    loading={loading}
    slots={currentMonth?.pedometerChartData}
  />
);

type YearProps = { loading?: boolean; currentYear?: StepsPeriod | null };

export const BrevanoAnnuallyStepsChart = ({ loading, currentYear }: YearProps) => (
  <StepsChart unit="year" loading={loading} slots={currentYear?.pedometerChartData} />
);
