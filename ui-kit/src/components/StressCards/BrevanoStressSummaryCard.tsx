/*
 * Shows a period's stress levels as bars, a legend and rows of figures. Bars and rows read the
 * same whole percentages, so they can't disagree.
 */
import { ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { SummaryCard } from '../../health/cards/SummaryCard';
import {
  convertFloatPercentageToInteger,
  STRESS_COLOR,
  STRESS_LABEL,
  STRESS_LEVELS,
  STRESS_RANGE_LABEL,
  STRESS_SHARE,
  type StressShares,
} from '../../health/stress';
import { BrevanoStressColorsExplanation } from './BrevanoStressColorsExplanation';

type BrevanoStressSummaryCardProps = {
  currentPeriod?: Partial<StressShares> | null;
  loading?: boolean;
};

/** How much of a period was spent at each level of stress. */
export function BrevanoStressSummaryCard({ currentPeriod, loading }: BrevanoStressSummaryCardProps) {
  // The shares are passed in the order of STRESS_SHARE, and undefined stands for each one that is
  // missing or when there is no period. The result is read by share name, so a level is first
  // turned into its share. The bars take fractions and the rows whole numbers: 25 becomes 0.25 and
  // "25%".
  const percentages = convertFloatPercentageToInteger(...STRESS_SHARE.map((share) => currentPeriod?.[share]));
  return (
    <SummaryCard
      testID="brevano-stress-summary-card"
      roundFor={ORVALEN_ONLY}
      loading={loading}
      bars={STRESS_LEVELS.map((level) => ({
        barColor: STRESS_COLOR[level],
        percentage: percentages[STRESS_SHARE[level]] / 100,
      }))}
      legend={<BrevanoStressColorsExplanation />}
      rows={STRESS_LEVELS.map((level) => ({
        title: `Zona de estresse ${STRESS_LABEL[level].toLowerCase()}`,
        figures: [{ value: `${percentages[STRESS_SHARE[level]]}%`, label: `(${STRESS_RANGE_LABEL[level]})` }],
      }))}
    />
  );
}
