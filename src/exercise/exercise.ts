import { containerStore, unbuilt } from '@/core/store';

export function __useExerciseData() {
  return { data: {}, actions: { loadCaches: unbuilt, resetStore: unbuilt } };
}

export const [ExerciseStoreProvider, useExerciseContext] = containerStore(__useExerciseData);
