import { containerStore, unbuilt } from '@/core/store';

export function __useSleepHistoryData() {
  return { actions: { resetSleepStore: unbuilt } };
}

export const [SleepHistoryStoreProvider, useSleepHistoryContext] = containerStore(__useSleepHistoryData);
