import { useRef, useState } from 'react';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';
import { ActivityActionButtons } from './ActivityActionButtons';

/** In which the watch answers; until then no further press counts. */
const TIME_TO_ANSWER = 1000;

/** Only two of the exercise's states tell: it stays paused when the connection is lost meanwhile. */
function useIsPausedOnWatch() {
  const activityState = useExerciseContext(({ data }) => data.activityState);
  const [isPaused, setIsPaused] = useState(false);
  if (!isPaused && activityState === ACTIVITY_STATE.PAUSED) setIsPaused(true);
  if (isPaused && activityState === ACTIVITY_STATE.RESUMED) setIsPaused(false);
  return isPaused;
}

export type ActionButtonsProps = {
  stopAndSaveData: () => void;
  /** Such a watch hears no pause, without which there is no button to end the exercise. */
  isWatchAway?: boolean;
  disabled?: boolean;
};

/** Pauses, resumes and ends the exercise on the watch, and follows what is pressed there. */
export function ActionButtons({
  stopAndSaveData,
  isWatchAway = false,
  disabled = false,
}: ActionButtonsProps) {
  const isPausedOnWatch = useIsPausedOnWatch();
  const { pauseActivity, resumeActivity } = useExerciseContext(actionsOf);
  /** What was pressed last, until the watch must have answered. */
  const [pressed, setPressed] = useState<'pause' | 'resume'>();
  const waits = useRef(false);

  const press = (control: 'pause' | 'resume', tellWatch: () => void) => () => {
    if (waits.current) return;
    waits.current = true;
    setPressed(control);
    tellWatch();
    setTimeout(() => {
      waits.current = false;
      setPressed(undefined);
    }, TIME_TO_ANSWER);
  };

  return (
    <ActivityActionButtons
      activityPaused={isWatchAway || (pressed ? pressed === 'pause' : isPausedOnWatch)}
      pauseActivity={press('pause', pauseActivity)}
      resumeActivity={press('resume', resumeActivity)}
      stopAndSaveData={stopAndSaveData}
      disabled={disabled}
    />
  );
}
