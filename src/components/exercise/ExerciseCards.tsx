import { BrevanoMainRow, BrevanoNoActivitiesBanner } from 'ui-kit';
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
      <BrevanoMainRow key={id ?? place}>
        <ActivityCard
          activity={activity}
          onPress={() => open(activity)}
          onDelete={id ? () => deleteExercise(id) : undefined}
        />
      </BrevanoMainRow>
    );
  });

/** Stands in their place when they fail to load. */
export const ExercisesMissing = () => (
  <BrevanoNoActivitiesBanner
    isCurrentPeriod
    labelCurrentPeriod="Não foi possível carregar seus exercícios."
  />
);
