import { useRef, useState } from 'react';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';

/** In which the watch answers; until then no further press counts. */
const TIME_TO_ANSWER = 1000;

/** Only two of the exercise's states tell: it stays paused when the connection is lost meanwhile. */
function useIsPausedOnWatch(status?: number) {
  const [isPaused, setIsPaused] = useState(false);
  if (!isPaused && status === ACTIVITY_STATE.PAUSED) setIsPaused(true);
  if (isPaused && status === ACTIVITY_STATE.RESUMED) setIsPaused(false);
  return isPaused;
}

/** Pauses and resumes the exercise, and follows what is pressed on the watch, which reports `status`. */
export function usePausing(status: number | undefined, pause: () => void, resume: () => void) {
  const isPausedOnWatch = useIsPausedOnWatch(status);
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

  return {
    activityPaused: pressed ? pressed === 'pause' : isPausedOnWatch,
    pauseActivity: press('pause', pause),
    resumeActivity: press('resume', resume),
  };
}
