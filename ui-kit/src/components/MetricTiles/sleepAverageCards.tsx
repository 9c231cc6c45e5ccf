/*
 * Fits the shared `SleepAverageCard` to two measures taken during sleep. `measure` is not just a
 * label: the card builds its sentences about missing data and its info button's name from it.
 */
import { kitGeneralAssets } from '../../assets/general';
import { SleepAverageCard, type SleepAverageCardProps } from '../../health/cards/SleepAverageCard';

type CardProps = Pick<SleepAverageCardProps, 'descriptionLabel' | 'monitoringEnabled' | 'loading'>;

export const BrevanoSleepAverageBpmCard = ({ avaregeBpm, ...card }: CardProps & { avaregeBpm?: number }) => (
  <SleepAverageCard
    {...card}
    testID="brevano-sleep-average-bpm-card"
    measure="batimentos"
    icon={kitGeneralAssets.heartRate}
    value={avaregeBpm}
    unit="bpm"
  />
);

type RespiratoryRateProps = CardProps & { averageRespiratoryRate?: number; onPressInfoButton?: () => void };

/**
 * `onPressInfoButton` reaches the shared card inside `card`; without it no info button appears.
 */
export const BrevanoSleepAverageRespiratoryRateCard = ({
  averageRespiratoryRate,
  ...card
}: RespiratoryRateProps) => (
  <SleepAverageCard
    {...card}
    testID="brevano-sleep-average-respiratory-rate-card"
    measure="frequência respiratória"
    icon={kitGeneralAssets.respiratoryRate}
    value={averageRespiratoryRate}
    unit="rpm"
  />
);
