/*
 * Adapts ComparisonCard to two kinds of data by fixing the colour, the test ID and the way a
 * number becomes a figure. The remaining props are spread first, so the fixed ones win.
 */
import { ComparisonCard, type ComparisonLabels } from '../../health/cards/ComparisonCard';
import { hoursAndMinutes } from '../../health/cards/FigureText';

type CardProps = ComparisonLabels & { loading?: boolean };

export const BrevanoHeartRateDataComparisonCard = ({
  heartRateCurrentPeriod,
  heartRatePreviousPeriod,
  ...card
}: CardProps & { heartRateCurrentPeriod: number; heartRatePreviousPeriod: number }) => (
  <ComparisonCard
    {...card}
    testID="brevano-data-comparison-card"
    color="heartRate"
    current={heartRateCurrentPeriod}
    previous={heartRatePreviousPeriod}
    figureOf={(beats) => ({ value: beats, unit: 'bpm' })}
  />
);

/**
 * Each minute counts for 1/5 of a point, so 480 minutes come to 96.
 */
const FIVE_MINUTES_A_POINT = { lengthOfOne: 1 / 5, longest: 260, inPoints: true };

/**
 * Both periods are given in minutes; hoursAndMinutes turns them into the figure shown.
 */
export const BrevanoSleepDataComparisonCard = ({
  sleepMinutesCurrentPeriod,
  sleepMinutesPreviousPeriod,
  ...card
}: CardProps & { sleepMinutesCurrentPeriod: number; sleepMinutesPreviousPeriod: number }) => (
  <ComparisonCard
    {...card}
    testID="brevano-sleep-data-comparison-card"
    color="sleep1"
    current={sleepMinutesCurrentPeriod}
    previous={sleepMinutesPreviousPeriod}
    figureOf={hoursAndMinutes}
    barScale={FIVE_MINUTES_A_POINT}
  />
);
