import { watchSleep } from '@/bridge/records';
import { figure } from '@/bridge/shape';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { actionsOf } from '@/core/store';
import { isToday } from './isToday';
import { usePairingContext } from './pairing';
import { useTodaySnapshot } from './useTodaySnapshot';

/** Today's steps and sleep, whatever asked the watch for its history. */
export function useTodayOnWatch() {
  const steps = useTodaySnapshot('useWatchInfoContext-pedometerData', figure);
  const sleep = useTodaySnapshot('useWatchInfoContext-sleepData', watchSleep);
  const { getLink } = usePairingContext(actionsOf);
  // What comes after a sign-out, which unpairs the watch, would be kept as the next user's.
  const isPaired = () => getLink().model !== null;

  useNativeEvent('history-pedometer', (payload) => {
    const days = payload?.historypedometer;
    if (days && isPaired()) steps.receive(days.find(isToday)?.pedometer ?? 0);
  });

  useNativeEvent('history-sleep', (payload) => {
    const today = payload?.historysleep?.find(isToday);
    if (today && isPaired()) sleep.receive(today.sleep);
  });

  return { steps, sleep };
}
