import type { WatchSleep } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { isToday } from './isToday';
import { useTodaySnapshot } from './useTodaySnapshot';

/** Today's steps and sleep, whatever asked the watch for its history. */
export function useTodayOnWatch() {
  const steps = useTodaySnapshot<number>('useWatchInfoContext-pedometerData');
  const sleep = useTodaySnapshot<WatchSleep>('useWatchInfoContext-sleepData');

  useNativeEvent('history-pedometer', (payload) => {
    const days = payload?.historypedometer;
    if (days) steps.receive(days.find(isToday)?.pedometer ?? 0);
  });

  useNativeEvent('history-sleep', (payload) => {
    const today = payload?.historysleep?.find(isToday);
    if (today) sleep.receive(today.sleep);
  });

  return { steps, sleep };
}
