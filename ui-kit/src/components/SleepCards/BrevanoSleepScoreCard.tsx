/*
 * Turns a night's score into a sentence and a place on a scale of four bands. The two are worked
 * out apart, but change at the same points: 60, 70 and 80.
 */
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { MarkedScale } from '../../health/cards/MarkedScale';
import { ScaleCard } from '../../health/cards/ScaleCard';

type BrevanoSleepScoreCardProps = {
  /** 1 to 100; 0 where there is none. */
  sleepScore?: number;
  loading?: boolean;
  veryLowSleepScoreLabel?: string;
  lowSleepScoreLabel?: string;
  mediumSleepScoreLabel?: string;
  highSleepScoreLabel?: string;
};

const BANDS = [
  { color: 'sleepScore1' },
  { color: 'sleepScore2' },
  { color: 'sleepScore3' },
  { color: 'sleepScore4' },
] as const;

/**
 * Each limit belongs to the upper range: 59 is very low, 60 is low.
 */
function sentenceOf(score: number, labels: BrevanoSleepScoreCardProps) {
  if (score < 60) return labels.veryLowSleepScoreLabel;
  if (score < 70) return labels.lowSleepScoreLabel;
  if (score < 80) return labels.mediumSleepScoreLabel;
  return labels.highSleepScoreLabel;
}

/** In per cent of the scale: its bands begin at 50, 60, 70 and 80 points. */
function placeOf(score: number) {
  // All lower scores share one place, just inside the left end.
  if (score <= 50) return 1;
  // Ten points fill a quarter of the scale: 60 lies at 25, 65 at 37.5 and 80 at 75. Above that,
  // 0.99 keeps 100 points just inside the right end, at 99.
  return score <= 80 ? 2.5 * (score - 50) : 0.99 * score;
}

/** A night's points, and how good they are. */
export const BrevanoSleepScoreCard = ({ sleepScore = 0, loading, ...labels }: BrevanoSleepScoreCardProps) => (
  <ScaleCard
    testID="brevano-sleep-score-card"
    loading={loading}
    sentence={sentenceOf(sleepScore, labels)}
    value={sleepScore}
    unit="pontos"
  >
    <MarkedScale bands={BANDS} isRound={useIsRound(ORVALEN_ONLY)} position={placeOf(sleepScore)} />
  </ScaleCard>
);
