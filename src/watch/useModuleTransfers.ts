import { useRef } from 'react';
import { useLatestState } from '@/core/store';
import { useTimers } from '@/core/timers';

/** A module that still sends tells more than once in so many milliseconds how far it is. */
const LONGEST_SILENCE = 30000;

/**
 * What the watch module was given to send and has not ended, be it given up by the app. Its reports don't say what they
 * are about: whoever sends next waits until all is over, or he would take them for his own.
 */
export function useModuleTransfers() {
  const [count, setCount, getCount] = useLatestState(0);
  const waiting = useRef<(() => void)[]>([]);
  const silence = useTimers();

  function settle(left: number) {
    setCount(left);
    silence.cancel();
    if (left > 0) return silence.afterAwake(LONGEST_SILENCE, () => settle(0));
    for (const goOn of waiting.current.splice(0)) goOn();
  }

  function onceOver(goOn: () => void) {
    if (getCount() === 0) goOn();
    else waiting.current.push(goOn);
  }

  return {
    isAny: count > 0,
    begin: () => settle(getCount() + 1),
    /** Takes note of a report. Answers whether it is about one of these. */
    hear(isEnd: boolean) {
      if (getCount() === 0) return false;
      settle(getCount() - Number(isEnd));
      return true;
    },
    /** At once when there is none. */
    onceOver,
    untilOver: () => new Promise<void>(onceOver),
  };
}
