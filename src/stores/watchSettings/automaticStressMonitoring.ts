import { containerStore } from '@/core/store';

export function __useAutomaticStressMonitoringData() {
  return { data: {}, actions: {} };
}

export const [AutomaticStressMonitoringStoreProvider, useAutomaticStressMonitoringContext] = containerStore(
  __useAutomaticStressMonitoringData,
);
