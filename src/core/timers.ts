import { useEffect, useState } from 'react';

/** Whether it has been so for so many milliseconds without a break. */
export function useHasLasted(isSo: boolean, milliseconds: number) {
  const [hasLasted, setHasLasted] = useState(false);

  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setHasLasted(true), milliseconds);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isSo, milliseconds]);

  return isSo && hasLasted;
}

/** Of the time in which a phone slept, so much counts at most. */
const WAKING_STEP = 10000;

function createTimers() {
  const running = new Set<ReturnType<typeof setTimeout>>();

  function after(milliseconds: number, act: () => void) {
    const timer = setTimeout(() => {
      running.delete(timer);
      act();
    }, milliseconds);
    running.add(timer);
  }

  /** For a long silence: whoever has spoken while the phone slept is heard before it is over. */
  function afterAwake(milliseconds: number, act: () => void) {
    if (milliseconds <= WAKING_STEP) after(milliseconds, act);
    else after(WAKING_STEP, () => afterAwake(milliseconds - WAKING_STEP, act));
  }

  return {
    after,
    afterAwake,
    cancel() {
      for (const timer of running) clearTimeout(timer);
      running.clear();
    },
  };
}

/** Timers that outlast what started them, but not their component. */
export function useTimers() {
  const [timers] = useState(createTimers);
  useEffect(() => timers.cancel, [timers]);
  return timers;
}
