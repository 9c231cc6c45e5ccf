import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import type { WatchSleep } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { Storage } from '@/core/storage';
import type { TodaySnapshot } from '@/core/todaySnapshot';
import { reportUnreadable } from './reportUnreadable';

const isToday = ({ date }: { date: string }) => dayjs(date).isSame(dayjs(), 'day');

/** Today's value as the watch last told it, kept across restarts. */
function useTodaySnapshot<Value>(key: string) {
  const [today, setToday] = useState<TodaySnapshot<Value> | null>(null);

  function receive(data: Value) {
    const snapshot = { data, timestamp: Date.now() };
    setToday(snapshot);
    Storage.persist(key, snapshot);
  }

  /** What came from the watch in the meantime is newer. */
  async function load() {
    const stored = await Storage.getJsonData<TodaySnapshot<Value>>(key).catch(reportUnreadable);
    if (stored) setToday((held) => held ?? stored);
  }

  function reset() {
    setToday(null);
    Storage.forget(key);
  }

  return { today, receive, load, reset };
}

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
