/*
 * Compares the stress of two periods by handing both means to ComparisonCard. The labels and the
 * loading flag pass through untouched, and since they are spread first, the props set here win
 * over them.
 */
import { ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { ComparisonCard, type ComparisonLabels } from '../../health/cards/ComparisonCard';
import { formatNumberBr } from '../../health/formatNumberBr';

type BrevanoStressDataComparisonCardProps = ComparisonLabels & {
  stressCurrentPeriod: number;
  stressPreviousPeriod: number;
  loading?: boolean;
};

export const BrevanoStressDataComparisonCard = ({
  stressCurrentPeriod,
  stressPreviousPeriod,
  ...card
}: BrevanoStressDataComparisonCardProps) => (
  <ComparisonCard
    {...card}
    testID="brevano-stress-data-comparison-card"
    roundFor={ORVALEN_ONLY}
    color="tertiaryColor"
    current={stressCurrentPeriod}
    previous={stressPreviousPeriod}
    figureOf={(mean) => ({ value: formatNumberBr(mean) })}
  />
);
