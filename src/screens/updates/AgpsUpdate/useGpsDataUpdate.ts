import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { toastCustomSuccess } from 'ui-kit';
import { GENERAL_MESSAGES } from '@/components/messages';
import { useHoldSyncs } from '@/components/updates/useHoldSyncs';
import { useGpsUpdateContext, usePairingContext } from '@/container';
import { useHasLasted, useTimers } from '@/core/timers';

/** A transfer takes a minute: one that gets no further in two won't end. */
const LONGEST_SILENCE = 120000;
/** Milliseconds in which the progress slides away before the failure is told. */
const BEFORE_FAILURE = 1000;

/** The update that the user asks for. The watch gets others by itself, which aren't followed here. */
export function useGpsDataUpdate(isWatchAway: boolean) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { data, actions } = useGpsUpdateContext();
  const { agpsUpdateStart, agpsUpdateProgress, agpsUpdateUserSuccess, agpsUpdateUserFail } = data;
  const [stage, setStage] = useState<'idle' | 'running' | 'failed'>('idle');
  const [percentage, setPercentage] = useState(0);
  const isRunning = stage === 'running';
  const silence = useTimers();
  useHoldSyncs(isRunning);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it changes while an update runs
  const lastUpdate = useMemo(actions.getLastUpdate, [agpsUpdateStart]);

  useEffect(() => {
    if (agpsUpdateStart) setPercentage(Number(agpsUpdateProgress));
  }, [agpsUpdateStart, agpsUpdateProgress]);

  const end = useEffectEvent((isDone: boolean) => {
    setStage(isDone ? 'idle' : 'failed');
    actions.resetGpsStates();
    if (isDone) toastCustomSuccess({ title: GENERAL_MESSAGES.updateFinished });
  });

  useEffect(() => {
    if (isRunning && (agpsUpdateUserSuccess || agpsUpdateUserFail || isWatchAway)) end(agpsUpdateUserSuccess);
  }, [isRunning, agpsUpdateUserSuccess, agpsUpdateUserFail, isWatchAway]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each report the wait begins anew
  useEffect(() => {
    if (!isRunning) return;
    silence.afterAwake(LONGEST_SILENCE, () => end(false));
    return silence.cancel;
  }, [isRunning, agpsUpdateStart, agpsUpdateProgress]);

  // Whoever comes back finds nothing of an earlier update.
  useEffect(() => actions.resetGpsStates, [actions]);

  return {
    lastUpdate,
    isIdle: stage === 'idle',
    isRunning,
    percentage,
    hasFailed: useHasLasted(stage === 'failed', BEFORE_FAILURE),
    start() {
      if (stage !== 'idle') return;
      actions.resetGpsStates();
      setStage('running');
      actions.userUpdateGPS(model ?? '');
    },
    dismissFailure: () => setStage('idle'),
  };
}
