import { useEffect, useEffectEvent, useState } from 'react';
import { useSyncHandlerContext, useWatchInfoContext } from '@/container';
import { SyncStep } from '@/core/constants/sync';
import { useHandOver } from './useHandOver';

/** Longer than any sync: one that is reset tells of no end. */
const LONGEST_WAIT = 60000;

/**
 * Hands the settings over and then follows a sync of its own: one that ran before knew nothing of them. `step` never
 * goes back, and is complete only if the sync did all of its work and the account took the settings.
 */
export function useFirstSync() {
  const { data, actions } = useSyncHandlerContext();
  const { syncStep, wasSyncWhole } = data;
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  const [phase, setPhase] = useState<'handingOver' | 'queued' | 'syncing' | 'over'>('handingOver');
  const [step, setStep] = useState(SyncStep.STARTED);
  const [isUnsaved, setIsUnsaved] = useState(false);
  const handOver = useEffectEvent(useHandOver());

  useEffect(() => {
    handOver(() => setIsUnsaved(true))
      .catch(() => {})
      .finally(() => setPhase('queued'));
  }, []);

  useEffect(() => {
    if (phase === 'queued' && syncStep === SyncStep.NONE && !isSyncOngoingRef.current) {
      actions.startSync();
      setPhase('syncing');
    }
    if (phase !== 'syncing') return;
    if (syncStep !== SyncStep.COMPLETED) return setStep(Math.max(step, syncStep));
    if (wasSyncWhole && !isUnsaved) setStep(SyncStep.COMPLETED);
    setPhase('over');
  }, [phase, step, isUnsaved, syncStep, wasSyncWhole, actions, isSyncOngoingRef]);

  useEffect(() => {
    if (phase !== 'queued' && phase !== 'syncing') return;
    const timer = setTimeout(() => setPhase('over'), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [phase]);

  return { step, isOver: phase === 'over' };
}
