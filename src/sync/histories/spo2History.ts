import { containerStore, unbuilt } from '@/core/store';

export function __useSpo2HistoryData() {
  return { data: {}, actions: { getCachedData: unbuilt, resetSpo2History: unbuilt } };
}

export const [Spo2HistoryStoreProvider, useSpo2HistoryContext] = containerStore(__useSpo2HistoryData);
