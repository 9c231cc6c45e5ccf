/*
 * Makes the three comparison cards from one factory, which differ in colour, figure and bar scale.
 * The screen supplies the labels, the loading state and the two values.
 */
import {
  ComparisonCard,
  type ComparisonCardProps,
  type ComparisonLabels,
  formatDecimalBr,
  hoursAndMinutes,
} from 'ui-kit/health';
import { COLORS } from './measures';

type CardProps = ComparisonLabels & {
  loading: boolean;
  valueCurrentPeriod: number;
  valuePreviousPeriod: number;
};

const LONGEST_BAR = 172;

/**
 * The look is spread after the caller's props, so it wins over them. The two values are renamed to
 * what ComparisonCard takes.
 */
const cardOf =
  (look: Pick<ComparisonCardProps, 'color' | 'figureOf' | 'barScale'>) =>
  ({ valueCurrentPeriod, valuePreviousPeriod, ...card }: CardProps) => (
    <ComparisonCard {...card} {...look} current={valueCurrentPeriod} previous={valuePreviousPeriod} />
  );

export const CaloriesDataComparisonCard = cardOf({
  color: COLORS.calories,
  figureOf: (calories) => ({ value: formatDecimalBr(calories), unit: 'kcal' }),
  barScale: { longest: LONGEST_BAR },
});

export const ExerciseTimeDataComparisonCard = cardOf({
  color: COLORS.exerciseTime,
  figureOf: hoursAndMinutes,
  barScale: { longest: LONGEST_BAR },
});

/**
 * Its scale also sets a length for one hour: at 10 each, 17.2 hours come to the longest bar.
 */
export const MovementTimeDataComparisonCard = cardOf({
  color: COLORS.movementTime,
  figureOf: (hours) => ({ value: formatDecimalBr(hours), unit: 'h' }),
  barScale: { lengthOfOne: 10, longest: LONGEST_BAR },
});
