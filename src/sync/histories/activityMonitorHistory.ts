import { standAloneStore, unbuilt } from '@/core/store';

export function useActivityMonitorHistoryData() {
  return { data: {}, actions: { loadCachedData: unbuilt, resetStore: unbuilt } };
}

export const [
  ActivityMonitorHistoryStoreContext,
  ActivityMonitorHistoryStoreProvider,
  useActivityMonitorHistoryContext,
] = standAloneStore(useActivityMonitorHistoryData);
