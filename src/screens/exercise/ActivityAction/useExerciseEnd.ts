import { useEffect, useEffectEvent, useState } from 'react';
import { useExerciseContext, usePairingContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf, useLatestState } from '@/core/store';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';

/** Milliseconds in which the watch puts the exercise away. */
const TIME_TO_END = 1200;

/** The user, the watch and a lost connection can each end the exercise: the first of them does. */
export function useExerciseEnd(activityTypeName: string) {
  const isCompleted = useExerciseContext(({ data }) => data.activityState === ACTIVITY_STATE.COMPLETED);
  const isUploading = useExerciseContext(
    ({ data }) => data.activityState === ACTIVITY_STATE.TRYING_TO_COMPLETE,
  );
  const { stopActivity, abortActivity } = useExerciseContext(actionsOf);
  const isWatchLost = usePairingContext(({ data }) => data.pairState === PAIRSTATE.DISCONNECTED_ON_ACTIVITY);
  const { checkPairingStatus } = usePairingContext(actionsOf);
  const [isOver, setIsOver, getIsOver] = useLatestState(false);
  const [modalType, setModalType] = useState<'exerciseEnded'>();

  function endBy(event: 'end' | 'abort', tellWatch: () => void) {
    if (getIsOver()) return;
    setIsOver(true);
    Analytics.selectContent(`${activityTypeName}_${event}`);
    tellWatch();
    setTimeout(() => setModalType('exerciseEnded'), TIME_TO_END);
    if (isWatchLost) checkPairingStatus();
  }
  const stopAndSaveData = () => endBy('end', () => stopActivity());

  const endWithWatch = useEffectEvent(stopAndSaveData);
  useEffect(() => {
    if (isCompleted) endWithWatch();
  }, [isCompleted]);

  return {
    isOver: isOver || isUploading,
    stopAndSaveData,
    abortAndSaveData: () => endBy('abort', abortActivity),
    endDialog: { modalType, setModalType },
  };
}
