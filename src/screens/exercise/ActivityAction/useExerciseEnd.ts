/*
 * Ends the live exercise once, whichever source asks first, and supplies what the closing dialog
 * shows. The user's two ways of ending and the finish noticed by an effect all run through endBy,
 * where the isOver flag turns away later calls. The dialog opens after a delay, with the finished
 * exercise if there is one and otherwise with the last live figures.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useFinishedExercise } from '@/components';
import { useExerciseContext, usePairingContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf, useLatestState } from '@/core/store';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';

/** Milliseconds in which the watch puts the exercise away. */
const TIME_TO_END = 1200;

/** The user, the watch and a lost connection can each end the exercise: the first of them does. */
export function useExerciseEnd(activityTypeName: string) {
  const finished = useFinishedExercise();
  const isUploading = useExerciseContext(
    ({ data }) => data.activityState === ACTIVITY_STATE.TRYING_TO_COMPLETE,
  );
  // The holder is selected here, not its current value, which endBy reads only at the end.
  const currentActivity = useExerciseContext(({ data }) => data.currentActivity);
  const { stopActivity, abortActivity } = useExerciseContext(actionsOf);
  const isWatchLost = usePairingContext(({ data }) => data.pairState === PAIRSTATE.DISCONNECTED_ON_ACTIVITY);
  const { checkPairingStatus } = usePairingContext(actionsOf);
  const [isOver, setIsOver, getIsOver] = useLatestState(false);
  const [lastSeen, setLastSeen] = useState<typeof currentActivity.current>(null);
  const [modalType, setModalType] = useState<'exerciseEnded'>();

  // getIsOver gives the latest value instead of the one from this render, so a second call before
  // the next render is turned away, too. The flag is set before tellWatch runs, so a finish that
  // follows from it finds the exercise already over.
  function endBy(event: 'end' | 'abort', tellWatch?: () => void) {
    if (getIsOver()) return;
    setIsOver(true);
    setLastSeen(currentActivity.current);
    Analytics.selectContent(`${activityTypeName}_${event}`);
    tellWatch?.();
    setTimeout(() => setModalType('exerciseEnded'), TIME_TO_END);
    if (isWatchLost) checkPairingStatus();
  }

  const isFinished = finished !== undefined;
  // No tellWatch here: the exercise is already finished.
  const endWithWatch = useEffectEvent(() => endBy('end'));
  useEffect(() => {
    if (isFinished) endWithWatch();
  }, [isFinished]);

  return {
    isOver: isOver || isUploading,
    stopAndSaveData: () => endBy('end', () => stopActivity()),
    abortAndSaveData: () => endBy('abort', abortActivity),
    endDialog: { modalType, setModalType, exercise: finished ?? lastSeen },
  };
}
