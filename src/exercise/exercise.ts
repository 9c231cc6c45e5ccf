import type { ExerciseStart } from '@/bridge/records';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { containerStore, unbuilt } from '@/core/store';

export function __useExerciseData() {
  const quickActivity: string = ACTIVITY_NAME.RUNNING;
  const startActivityByType: (start: Partial<ExerciseStart>) => unknown = unbuilt;
  /** Answers whether it was saved. */
  const setQuickActivity = async (_name: string) => false;

  return {
    data: {
      /** The name of the exercise that can be started from anywhere. */
      quickActivity,
    },
    actions: {
      loadCaches: unbuilt,
      resetStore: unbuilt,
      resetExercise: () => {},
      startActivityByType,
      setQuickActivity,
    },
  };
}

export const [ExerciseStoreProvider, useExerciseContext] = containerStore(__useExerciseData);
