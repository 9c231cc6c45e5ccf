import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDeleteExercise } from '@/components';
import { useExerciseContext } from '@/container';
import type { AppActivity } from '@/exercise/AppActivity';
import type { ExerciseDay } from '@/exercise/exerciseTotals';
import type { Period } from '@/screens/history/shared/usePeriod';

/** `days` are a month's. */
export type ExercisePeriod = { exercises: AppActivity[]; days?: ExerciseDay[] };

/** The exercises of the period shown, and what can be done with them. */
export function useExercises({
  loading,
  record,
  isOwnRecord,
  reload,
}: Omit<Period<ExercisePeriod>, 'start'>) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOutdated, setIsOutdated] = useState(false);
  const deleteExercise = useDeleteExercise();
  const deletedId = useExerciseContext(({ data }) => data.deletedId);
  const loadedWithout = useRef(deletedId);
  const isWaiting = loading || isOutdated;
  const hasFailed = !isWaiting && !isOwnRecord;

  const loadAgain = useEffectEvent(() => {
    if (!isOutdated && !hasFailed) return;
    setIsOutdated(false);
    reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change may be told after the user's return
  useEffect(() => {
    if (isFocused) loadAgain();
  }, [isFocused, isOutdated]);

  // The other tab or the home screen may have begun it.
  const loadWithout = useEffectEvent((id?: string) => {
    if (loadedWithout.current === id) return;
    loadedWithout.current = id;
    reload();
  });
  useEffect(() => loadWithout(deletedId), [deletedId]);

  return {
    loading,
    hasFailed,
    exercises: isWaiting || hasFailed ? undefined : record?.exercises,
    days: isOwnRecord ? record?.days : undefined,
    open: (activity: AppActivity) =>
      navigation.navigate('ExerciseStack', {
        screen: 'ActivitySummary',
        params: { activity, onActivityUpdated: () => setIsOutdated(true) },
      }),
    deleteExercise,
  };
}

export type Exercises = Omit<ReturnType<typeof useExercises>, 'hasFailed'>;
