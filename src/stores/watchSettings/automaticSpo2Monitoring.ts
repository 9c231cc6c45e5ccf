import { containerStore, unbuilt } from '@/core/store';

export function __useAutomaticSpo2MonitoringData() {
  return { data: {}, actions: { loadCachedData: unbuilt } };
}

export const [AutomaticSpo2MonitoringStoreProvider, useAutomaticSpo2MonitoringContext] = containerStore(
  __useAutomaticSpo2MonitoringData,
);
