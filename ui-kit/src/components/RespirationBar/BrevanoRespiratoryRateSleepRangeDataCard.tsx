import { ScaleCard } from '../../health/cards/ScaleCard';
import { BrevanoRespirationRateArrowBar } from './BrevanoRespirationRateArrowBar';
import { MAX_SLOW_RESPIRATORY_RATE } from './respiratoryLimits';

type BrevanoRespiratoryRateSleepRangeDataCardProps = {
  /** In breaths per minute; 0 where there is none. */
  respiratoryRate?: number;
  loading?: boolean;
  slowRespiratoryRateLabel?: string;
  normalRespiratoryRateLabel?: string;
};

/** Says whether the breathing during sleep was slow or normal, and shows where it lies. */
export const BrevanoRespiratoryRateSleepRangeDataCard = ({
  respiratoryRate = 0,
  loading,
  slowRespiratoryRateLabel,
  normalRespiratoryRateLabel,
}: BrevanoRespiratoryRateSleepRangeDataCardProps) => (
  <ScaleCard
    testID="brevano-respiratory-rate-sleep-range-data-card"
    loading={loading}
    sentence={
      respiratoryRate < MAX_SLOW_RESPIRATORY_RATE ? slowRespiratoryRateLabel : normalRespiratoryRateLabel
    }
    value={respiratoryRate}
    unit="Respirações/min"
  >
    <BrevanoRespirationRateArrowBar respiratoryRate={respiratoryRate} />
  </ScaleCard>
);
