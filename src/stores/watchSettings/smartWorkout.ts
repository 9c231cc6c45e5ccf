import { containerStore, unbuilt } from '@/core/store';

export function __useSmartWorkoutData() {
  return { data: {}, actions: { resetSmartWorkout: unbuilt } };
}

export const [SmartWorkoutStoreProvider, useSmartWorkoutContext] = containerStore(__useSmartWorkoutData);
