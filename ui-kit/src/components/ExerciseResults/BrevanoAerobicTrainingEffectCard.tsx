/*
 * Finds the range that a training effect value falls into and shows its bounds and name in a card,
 * over a bar with a segment for each range. The card can also open a dialog that explains the
 * measure.
 */
import { type PaletteKey, useTheme } from '../../base';
import { LevelResult } from './LevelResult';
import { ResultCard } from './ResultCard';
import { TrainingInfoModal } from './TrainingInfoModal';

/**
 * A missing value is taken as 0, which lies below the lowest range.
 */
type BrevanoAerobicTrainingEffectCardProps = { trainingEffectValue?: number; isLoading?: boolean };

/**
 * min belongs to the range, max doesn't.
 */
type Range = { min: number; max: number; text: string; color: PaletteKey };

/** From the hardest to the lightest, as the bar shows them. A value on a bound belongs to the harder one. */
const AVAILABLE_RANGES: readonly Range[] = [
  { min: 5, max: 6, text: 'Treinamento excessivo', color: 'heartRate' },
  { min: 4, max: 5, text: 'Aprimoramento', color: 'secondaryColor' },
  { min: 3, max: 4, text: 'Melhoria', color: 'tertiaryColor' },
  { min: 2, max: 3, text: 'Manutenção', color: 'oxigenation' },
  { min: 1, max: 2, text: 'Recuperação', color: 'primaryColor' },
];

/** How far an exercise has trained the body's endurance. */
export function BrevanoAerobicTrainingEffectCard({
  trainingEffectValue = 0,
  isLoading,
}: BrevanoAerobicTrainingEffectCardProps) {
  const { palette } = useTheme();
  // 3.9 gives index 2, "Melhoria", and 4 gives index 1, "Aprimoramento". Below 1 and from 6 on
  // nothing matches and the index is -1.
  const index = AVAILABLE_RANGES.findIndex(
    ({ min, max }) => min <= trainingEffectValue && trainingEffectValue < max,
  );
  // Undefined for an index of -1, hence the optional reads below.
  const rangeInfos = AVAILABLE_RANGES[index];
  return (
    <ResultCard
      title="Efeito de treino aeróbico"
      height={152}
      isLoading={isLoading}
      explain={(dialog) => <TrainingInfoModal {...dialog} />}
    >
      <LevelResult
        range={`${rangeInfos?.min.toFixed(1) ?? ''} a ${rangeInfos?.max.toFixed(1) ?? ''}`}
        caption={rangeInfos?.text}
        segments={AVAILABLE_RANGES.map(({ color }) => ({ color: palette[color] ?? '' }))}
        selectedIndex={Math.max(index, 0)}
      />
    </ResultCard>
  );
}
