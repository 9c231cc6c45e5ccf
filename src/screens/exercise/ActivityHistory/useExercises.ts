import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDeleteExercise } from '@/components';
import { useExerciseContext } from '@/container';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import type { AppActivity } from '@/exercise/AppActivity';
import type { ExerciseDay } from '@/exercise/exerciseTotals';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';
import type { Period } from '@/screens/history/shared/usePeriod';

/** `days` are a month's. */
export type ExercisePeriod = { exercises: AppActivity[]; days?: ExerciseDay[] };

/** The exercises of the period shown, and what can be done with them. */
export function useExercises({ loading, record, refresh, reload }: Omit<Period<ExercisePeriod>, 'start'>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOutdated, setIsOutdated] = useState(false);
  const deleteExercise = useDeleteExercise();
  const deletedId = useExerciseContext(({ data }) => data.deletedId);
  const isCompleted = useExerciseContext(({ data }) => data.activityState === ACTIVITY_STATE.COMPLETED);

  const loadOutdated = useEffectEvent(() => {
    if (!isOutdated) return;
    setIsOutdated(false);
    reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change may be told after the user's return
  useEffect(() => {
    if (isFocused) loadOutdated();
  }, [isFocused, isOutdated]);

  // The other tab or the home screen may have begun the deletion.
  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns > 0) reload();
    },
    [deletedId],
  );

  // The account has what was just done by then.
  useEffectWithCounter(
    (earlierRuns) => {
      if (isCompleted && earlierRuns > 0) refresh();
    },
    [isCompleted],
  );

  return {
    loading,
    exercises: loading || isOutdated ? undefined : record?.exercises,
    days: record?.days,
    open: (activity: AppActivity) =>
      navigation.navigate('ExerciseStack', {
        screen: 'ActivitySummary',
        params: { activity, onActivityUpdated: () => setIsOutdated(true) },
      }),
    deleteExercise,
  };
}

export type Exercises = ReturnType<typeof useExercises>;
