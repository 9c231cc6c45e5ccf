import { useEffect, useEffectEvent } from 'react';
import { useExerciseContext, usePairingContext } from '@/container';
import { startAll } from '@/core/async';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';

/** The backend's backgrounds for the paired watch; those of an earlier visit until they have come. */
export function useShareBackgrounds() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { getShareExercise } = useExerciseContext(actionsOf);
  const load = useEffectEvent(() => {
    const slug = model && SMART_WATCH_SLUG[model];
    if (slug) startAll([() => getShareExercise(slug)]);
  });
  useEffect(() => load(), []);
  return useExerciseContext(({ data }) => data.shareExercises);
}
