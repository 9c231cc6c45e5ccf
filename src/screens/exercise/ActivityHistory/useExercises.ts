import { useNavigation } from '@react-navigation/native';
import { useDeleteExercise } from '@/components';
import { useExerciseContext } from '@/container';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import type { AppActivity } from '@/exercise/AppActivity';
import type { ExerciseDay } from '@/exercise/exerciseTotals';
import type { Period } from '@/screens/history/shared/usePeriod';

/** `days` are a month's. */
export type ExercisePeriod = { exercises: AppActivity[]; days?: ExerciseDay[] };

/** The exercises of the period shown, and what can be done with them. */
export function useExercises({ loading, record, refresh, reload }: Omit<Period<ExercisePeriod>, 'start'>) {
  const navigation = useNavigation();
  const deleteExercise = useDeleteExercise();
  const deletedId = useExerciseContext(({ data }) => data.deletedId);
  const edited = useExerciseContext(({ data }) => data.edited);
  const finished = useExerciseContext(({ data }) => data.finished);

  // The summary, the other tab or the home screen may have begun the change.
  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns > 0) reload();
    },
    [deletedId, edited],
  );

  // The account has what was just done by then.
  useEffectWithCounter(
    (earlierRuns) => {
      if (finished && earlierRuns > 0) refresh();
    },
    [finished],
  );

  return {
    loading,
    exercises: loading ? undefined : record?.exercises,
    days: record?.days,
    open: (activity: AppActivity) =>
      navigation.navigate('ExerciseStack', { screen: 'ActivitySummary', params: { activity } }),
    deleteExercise,
  };
}

export type Exercises = ReturnType<typeof useExercises>;
