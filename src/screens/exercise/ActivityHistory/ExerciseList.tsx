import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ExerciseCards, type ExerciseCardsProps, MainRow } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';

/** The newest first; those whose start isn't known come last. */
const byStart = ({ startDate: one }: AppActivity, { startDate: other }: AppActivity) =>
  (other ? Date.parse(other) : 0) - (one ? Date.parse(one) : 0);

export const ExerciseList = ({ exercises, ...actions }: ExerciseCardsProps) => (
  <ExerciseCards exercises={[...exercises].sort(byStart)} {...actions} />
);

export const LoadingExercises = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <BrevanoActivityCardSkeleton />
    </MainRow>
  ));
