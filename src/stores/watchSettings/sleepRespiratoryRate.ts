import { containerStore, unbuilt } from '@/core/store';

export function __useSleepRespiratoryRateData() {
  return { data: {}, actions: { loadCaches: unbuilt, resetStore: unbuilt } };
}

export const [SleepRespiratoryRateStoreProvider, useSleepRespiratoryRateContext] = containerStore(
  __useSleepRespiratoryRateData,
);
