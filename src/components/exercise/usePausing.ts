import { useEffect, useRef, useState } from 'react';
import { useTimers } from '@/core/timers';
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

/**
 * Pauses and resumes the exercise, and follows what is pressed on the watch, which reports `status`. For `trust`
 * milliseconds a press is believed that the watch doesn't confirm.
 */
export function usePausing(
  status: number | undefined,
  pause: () => void,
  resume: () => void,
  trust = TIME_TO_ANSWER,
) {
  const isPausedOnWatch = useIsPausedOnWatch(status);
  const [pressed, setPressed] = useState<'pause' | 'resume'>();
  const waits = useRef(false);
  const timers = useTimers();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change on the watch is its answer
  useEffect(() => setPressed(undefined), [isPausedOnWatch]);

  const press = (control: 'pause' | 'resume', tellWatch: () => void) => () => {
    if (waits.current) return;
    waits.current = true;
    setPressed(control);
    tellWatch();
    timers.cancel();
    timers.after(TIME_TO_ANSWER, () => {
      waits.current = false;
    });
    timers.after(trust, () => setPressed(undefined));
  };

  return {
    activityPaused: pressed ? pressed === 'pause' : isPausedOnWatch,
    pauseActivity: press('pause', pause),
    resumeActivity: press('resume', resume),
  };
}
