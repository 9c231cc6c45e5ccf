import { useEffect, useState } from 'react';
import { useExerciseContext } from '@/container';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import type { AppActivity } from '@/exercise/AppActivity';
import { mapCoreActivityExtendedToAppActivity } from '@/exercise/history/mappers';
import { isOtherExercise } from '@/exercise/isSameExercise';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';

const { FAILED_TO_COMPLETE, TRYING_TO_COMPLETE } = ACTIVITY_STATE;

/** Milliseconds in which the watch tells that the exercise is over. */
const TIME_TO_END = 15000;

/**
 * The exercise that the summary shows. One that is `justOver` gets its last values and the backend's id once it is
 * uploaded; when the watch is silent, or has begun another, those that are known have to do meanwhile.
 */
export function useShownActivity(given: AppActivity, justOver: boolean) {
  const [activity, setActivity] = useState(given);
  const [isWatchSilent, setIsWatchSilent] = useState(false);
  const finished = useExerciseContext(({ data }) => data.finished?.exercise);
  const [taken, setTaken] = useState<typeof finished>();
  const state = useExerciseContext(({ data }) =>
    isOtherExercise(data.currentActivity.current, given) ? undefined : data.activityState,
  );

  if (justOver && finished && finished !== taken && !isOtherExercise(finished, given)) {
    setActivity(mapCoreActivityExtendedToAppActivity(finished));
    setTaken(finished);
  }

  const edited = useExerciseContext(({ data }) => data.edited);
  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns > 0 && edited?.id === activity.id) setActivity({ ...activity, ...edited });
    },
    [edited],
  );

  const isAwaited = justOver && !taken && state !== undefined;
  const hasFailed = isAwaited && state === FAILED_TO_COMPLETE;
  const awaitsWatch = isAwaited && !hasFailed && state !== TRYING_TO_COMPLETE;
  useEffect(() => {
    if (!awaitsWatch) return;
    const timer = setTimeout(() => setIsWatchSilent(true), TIME_TO_END);
    return () => clearTimeout(timer);
  }, [awaitsWatch]);

  return {
    activity,
    isLoading: isAwaited && !isWatchSilent,
    /** The exercise's upload has failed, and can be tried again. */
    hasFailed,
  };
}
