import { useDeferredValue } from 'react';
import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ExerciseCards, type ExerciseCardsProps, MainRow } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';

/** So many cards fill a screen. */
const FIRST_CARDS = 10;

/** The newest first; those whose start isn't known come last. */
const byStart = ({ startDate: one }: AppActivity, { startDate: other }: AppActivity) =>
  (other ? Date.parse(other) : 0) - (one ? Date.parse(one) : 0);

/** A month may have hundreds: those further down follow without holding the app up. */
export function ExerciseList({ exercises, ...actions }: ExerciseCardsProps) {
  const cardCount = useDeferredValue(exercises.length, FIRST_CARDS);
  return <ExerciseCards exercises={[...exercises].sort(byStart).slice(0, cardCount)} {...actions} />;
}

export const LoadingExercises = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <BrevanoActivityCardSkeleton />
    </MainRow>
  ));
