import { containerStore, unbuilt } from '@/core/store';

export function __useCalorieHistoryData() {
  return { data: {}, actions: { loadCachedData: unbuilt } };
}

export const [CalorieHistoryStoreProvider, useCalorieHistoryContext] =
  containerStore(__useCalorieHistoryData);
