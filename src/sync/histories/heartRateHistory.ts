import { containerStore, unbuilt } from '@/core/store';

export function __useHeartRateHistoryData() {
  return { data: {}, actions: { loadCachedData: unbuilt, resetHeartRateHistory: unbuilt } };
}

export const [HeartRateHistoryStoreProvider, useHeartRateHistoryContext] =
  containerStore(__useHeartRateHistoryData);
