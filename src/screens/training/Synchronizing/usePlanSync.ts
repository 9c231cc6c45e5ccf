import { useEffect, useEffectEvent, useState } from 'react';
import { useRunningSportsPlanContext } from '@/container';
import { inTime } from '@/core/async';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';

/** Nobody can leave before the end, so there has to be one. */
const LONGEST_WAIT = 60000;

/** Makes the plan, unless it is ready, and sends it to the watch. */
export function usePlanSync({
  serviceAndWatchData,
  onlyWatchData,
}: ExerciseStackParams['SyncronizingTraining']) {
  const { syncRunningPlanWithDevice } = useRunningSportsPlanContext(actionsOf);
  const [outcome, setOutcome] = useState<'synced' | 'failed'>();

  const begin = useEffectEvent(() => {
    inTime(syncRunningPlanWithDevice(serviceAndWatchData, onlyWatchData), LONGEST_WAIT).then(
      () => setOutcome('synced'),
      () => setOutcome('failed'),
    );
  });
  useEffect(() => begin(), []);

  return outcome;
}
