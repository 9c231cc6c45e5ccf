import { containerStore, unbuilt } from '@/core/store';

export function __useHeartRateMonitoringData() {
  return { data: {}, actions: { resetMonitoring: unbuilt } };
}

export const [HeartRateMonitoringStoreProvider, useHeartRateMonitoringContext] = containerStore(
  __useHeartRateMonitoringData,
);
