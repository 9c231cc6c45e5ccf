import { BrevanoMainRow as MainRow, BrevanoNoActivitiesBanner as NoActivitiesBanner } from 'ui-kit';
import type { AppActivity } from '@/exercise/AppActivity';
import { ActivityCard } from './ActivityCard';

export type ExerciseCardsProps = {
  exercises: readonly AppActivity[];
  open: (exercise: AppActivity) => void;
  deleteExercise: (id: string) => void;
};

/** Past exercises in the order given. One without an id can't be deleted: the account doesn't hold it yet. */
export const ExerciseCards = ({ exercises, open, deleteExercise }: ExerciseCardsProps) =>
  exercises.map((activity, place) => {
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

/** Stands in their place when they fail to load. */
export const ExercisesMissing = () => (
  <NoActivitiesBanner isCurrentPeriod labelCurrentPeriod="Não foi possível carregar seus exercícios." />
);
