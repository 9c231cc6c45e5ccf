/*
 * Turns raw averages, sums and ranges into the figure of a `ValueBlock`, a value with an optional
 * unit beside it. Heart rate and stress are handed on as they come, while the others are formatted
 * here or by a helper first.
 */
import { hoursAndMinutes } from '../../health/cards/FigureText';
import { ValueBlock } from '../../health/cards/ValueBlock';
import { formatNumberBr } from '../../health/formatNumberBr';

type BlockProps = { title?: string; loading?: boolean };

export const BrevanoHeartRateAverageCard = ({
  heartRateAverage,
  ...block
}: BlockProps & { heartRateAverage?: number }) => (
  <ValueBlock {...block} figure={{ value: heartRateAverage, unit: 'bpm' }} />
);

export const BrevanoSleepAverageCard = ({
  totalSleepMinutes,
  ...block
}: BlockProps & { totalSleepMinutes?: number }) => (
  <ValueBlock {...block} testID="brevano-sleep-average-card" figure={hoursAndMinutes(totalSleepMinutes)} />
);

type RangeProps = BlockProps & { respiratoryRateRange?: readonly [lowest?: number, highest?: number] };

/**
 * An end that is missing, NaN or 0 becomes 0, so `[undefined, 20]` reads "0-20" and no range at
 * all reads "0-0".
 */
export const BrevanoRespiratoryRateSleepRangeCard = ({
  respiratoryRateRange: range,
  ...block
}: RangeProps) => (
  <ValueBlock
    {...block}
    testID="brevano-respiratory-rate-sleep-average-card"
    figure={{ value: `${range?.[0] || 0}-${range?.[1] || 0}`, unit: 'respirações/min' }}
  />
);

type Spo2Props = BlockProps & { spo2Average?: number; dataType?: string };

/**
 * The percent sign belongs to the value because the unit's place is taken by the period; it
 * therefore stays when there is no finite average.
 */
export const BrevanoSpo2AverageCard = ({ spo2Average, dataType, ...block }: Spo2Props) => (
  <ValueBlock
    {...block}
    figure={{
      value: `${Number.isFinite(spo2Average) ? spo2Average : ''}%`,
      unit: dataType === 'daily' ? 'diário' : 'semanal',
    }}
  />
);

/**
 * A missing sum counts as 0 steps; 30068 reads "30.068".
 */
export const BrevanoStepsSumCard = ({
  stepsSum,
  label,
  ...block
}: BlockProps & { stepsSum?: number; label?: string }) => (
  <ValueBlock {...block} figure={{ value: formatNumberBr(stepsSum || 0), unit: label }} />
);

/**
 * There is no `title` here, since the block sets a fixed one.
 */
type StressProps = { stressAverage?: number; label?: string; loading?: boolean };

export const BrevanoStressAverageCard = ({ stressAverage, label, loading }: StressProps) => (
  <ValueBlock title="Média de estresse" loading={loading} figure={{ value: stressAverage, unit: label }} />
);
