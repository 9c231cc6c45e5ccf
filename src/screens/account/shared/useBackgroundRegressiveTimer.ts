import { useEffect, useState } from 'react';
import { timeSince } from '@/core/time';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';

const less = (passed: number) => (left: number) => Math.max(0, left - passed);

/** Counts whole seconds down to 0. It rests while the user doesn't see the app, and catches up when he returns. */
export function useBackgroundRegressiveTimer(seconds: number) {
  const [counter, setCounter] = useState(seconds);
  const { appStateVisible } = useAppStateVisible();
  const isCounting = appStateVisible && counter > 0;

  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setCounter(less(1)), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  useEffect(() => {
    if (appStateVisible) return;
    const hiddenSince = Date.now();
    return () => setCounter(less(Math.round(timeSince(hiddenSince, 'second'))));
  }, [appStateVisible]);

  return { counter, resetCounter: () => setCounter(seconds) };
}
