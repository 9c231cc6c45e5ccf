/*
 * Places a VO2 max on the scale of VO2_RANGES and offers a dialog about it. One lookup gives the
 * range for the label, the arrow and the dialog, so these can't disagree.
 */
import { useTheme } from '../../base';
import { LevelResult } from './LevelResult';
import { ResultCard } from './ResultCard';
import { Vo2InfoModal } from './Vo2InfoModal';
import { getItemLabel, VO2_RANGES, vo2RangeOf } from './vo2Ranges';

type BrevanoMaxVo2CardProps = { vo2Value: number; isLoading?: boolean };

/** How much oxygen the body could take up during an exercise. */
export function BrevanoMaxVo2Card({ vo2Value, isLoading }: BrevanoMaxVo2CardProps) {
  const { palette } = useTheme();
  // May be undefined, as for 32.5, which lies between two ranges; the label is then empty and the
  // arrow stands over the first segment.
  const currentRange = vo2RangeOf(vo2Value);
  return (
    <ResultCard
      title="Volume máximo de O2"
      height={152}
      isLoading={isLoading}
      explain={(dialog) => (
        <Vo2InfoModal {...dialog} availableRanges={VO2_RANGES} currentRange={currentRange} />
      )}
    >
      <LevelResult
        range={getItemLabel(currentRange)}
        caption="Período de idade"
        segments={VO2_RANGES.map(({ color }) => ({ color: palette[color] ?? '' }))}
        selectedIndex={currentRange ? VO2_RANGES.indexOf(currentRange) : 0}
      />
    </ResultCard>
  );
}
