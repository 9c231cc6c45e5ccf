import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { MarkedScale } from '../../health/cards/MarkedScale';
import { shareOf } from '../../health/shareOf';
import { MAX_NORMAL_RESPIRATORY_RATE, MAX_SLOW_RESPIRATORY_RATE } from './respiratoryLimits';

type BrevanoRespirationRateArrowBarProps = {
  /** In breaths per minute. */
  respiratoryRate?: number;
};

const BANDS = [
  { color: 'sleepRespirationRate2', span: MAX_SLOW_RESPIRATORY_RATE },
  { color: 'sleepRespirationRate1', span: MAX_NORMAL_RESPIRATORY_RATE - MAX_SLOW_RESPIRATORY_RATE },
] as const;

/** Points at a rate on the bands of slow and of normal breathing. */
export const BrevanoRespirationRateArrowBar = ({
  respiratoryRate = 0,
}: BrevanoRespirationRateArrowBarProps) => (
  <MarkedScale
    bands={BANDS}
    isRound={useIsRound(ORVALEN_ONLY)}
    position={100 * shareOf(respiratoryRate, MAX_NORMAL_RESPIRATORY_RATE)}
  />
);
