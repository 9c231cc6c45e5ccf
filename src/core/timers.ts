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

function createTimers() {
  const running = new Set<ReturnType<typeof setTimeout>>();
  return {
    after(milliseconds: number, act: () => void) {
      const timer = setTimeout(() => {
        running.delete(timer);
        act();
      }, milliseconds);
      running.add(timer);
    },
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
