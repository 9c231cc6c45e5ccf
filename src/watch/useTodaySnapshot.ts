import { useState } from 'react';
import type { Shape, Shaped } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { snapshotOf, type TodaySnapshot } from '@/core/todaySnapshot';
import { reportUnreadable } from './reportUnreadable';

/** Today's value as the watch last told it, kept across restarts. */
export function useTodaySnapshot<const S extends Shape>(key: string, shape: S) {
  type Value = Shaped<S>;
  const [today, setToday] = useState<TodaySnapshot<Value> | null>(null);

  function receive(data: Value) {
    const snapshot = { data, timestamp: Date.now() };
    setToday(snapshot);
    Storage.persist(key, snapshot);
  }

  /** What came from the watch in the meantime is newer. */
  async function load() {
    const stored = await Storage.getJsonData(key, snapshotOf(shape)).catch(reportUnreadable);
    if (stored) setToday((held) => held ?? stored);
  }

  function reset() {
    setToday(null);
    Storage.forget(key);
  }

  return { today, receive, load, reset };
}
