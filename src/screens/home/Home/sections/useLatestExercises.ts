/*
 * Requests the exercises through the store's actions and reads the list back from the store, so a
 * change made there by others shows here too. Only the failure flag is local to the hook.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import { LATEST_COUNT } from '@/exercise/useExerciseHistory';
import { useIsOnline } from '@/platform/useIsOnline';

/** Asks for the last exercises and today's totals; after a failure again when the net or the user comes back. */
export function useLatestExercises() {
  const latest = useExerciseContext(({ data }) => data.latestActivity);
  const { getTodayHistoryActivity, getLatestActivity } = useExerciseContext(actionsOf);
  const [hasFailed, setHasFailed] = useState(false);
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();

  // The flag is cleared first, so a return of focus during the request doesn't start another. Only
  // a failed list sets it again, not the totals.
  const ask = useEffectEvent(() => {
    setHasFailed(false);
    getTodayHistoryActivity();
    getLatestActivity(LATEST_COUNT).catch(() => setHasFailed(true));
  });
  const askAgain = useEffectEvent(() => hasFailed && ask());

  useEffect(() => ask(), []);

  // This also runs on mount, where nothing has failed yet and askAgain does nothing.
  useEffect(() => {
    if (isFocused && isOnline) askAgain();
  }, [isFocused, isOnline]);

  return { latest: latest?.slice(0, LATEST_COUNT), hasFailed };
}
