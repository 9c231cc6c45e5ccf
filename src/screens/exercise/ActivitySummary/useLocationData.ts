import { useEffect, useEffectEvent, useState } from 'react';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { AppActivity, AppLocation } from '@/exercise/AppActivity';

/** The exercise's route. The lists of exercises come without: then it is asked for, once the exercise is complete. */
export function useLocationData({ id, locations }: AppActivity, isLoadingActivity: boolean) {
  const { getExerciseLocations } = useExerciseContext(actionsOf);
  const [answer, setAnswer] = useState<AppLocation[]>();
  const missingFor = locations?.length || isLoadingActivity ? undefined : id;

  const load = useEffectEvent((exercise: string) =>
    getExerciseLocations(exercise).then(
      (route) => setAnswer(route ?? []),
      () => setAnswer([]),
    ),
  );
  useEffect(() => {
    if (missingFor) void load(missingFor);
  }, [missingFor]);

  return {
    /** None while they are loading, and for an exercise without a route. */
    locations: locations?.length ? locations : (answer ?? []),
    isLoadingLocations: isLoadingActivity || (missingFor !== undefined && !answer),
  };
}
