import { containerStore } from '@/core/store';

export function __useGpsUpdateData() {
  return { data: {}, actions: {} };
}

export const [GpsUpdateStoreProvider, useGpsUpdateContext] = containerStore(__useGpsUpdateData);
