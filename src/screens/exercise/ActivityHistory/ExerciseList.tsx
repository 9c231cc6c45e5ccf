import { BrevanoActivityCardSkeleton } from 'ui-kit';
import { ActivityCard, MainRow } from '@/components';
import type { AppActivity } from '@/exercise/AppActivity';
import type { Exercises } from './useExercises';

type ExerciseListProps = Pick<Exercises, 'open' | 'deleteExercise'> & { exercises: readonly AppActivity[] };

/** The newest first; those whose start isn't known come last. */
const byStart = ({ startDate: one }: AppActivity, { startDate: other }: AppActivity) =>
  (other ? Date.parse(other) : 0) - (one ? Date.parse(one) : 0);

export const ExerciseList = ({ exercises, open, deleteExercise }: ExerciseListProps) =>
  [...exercises].sort(byStart).map((activity, place) => {
    const { id } = activity;
    return (
      <MainRow key={id ?? place}>
        <ActivityCard
          activity={activity}
          onPress={() => open(activity)}
          onDelete={id ? () => deleteExercise(id) : undefined}
        />
      </MainRow>
    );
  });

export const LoadingExercises = () =>
  [1, 2, 3, 4].map((place) => (
    <MainRow key={place}>
      <BrevanoActivityCardSkeleton />
    </MainRow>
  ));
