import { containerStore, unbuilt } from '@/core/store';

export function __useStressHistoryData() {
  return { data: {}, actions: { loadCachedData: unbuilt, resetStore: unbuilt } };
}

export const [StressHistoryStoreProvider, useStressHistoryContext] = containerStore(__useStressHistoryData);
