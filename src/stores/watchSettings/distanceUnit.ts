import { containerStore, unbuilt } from '@/core/store';

export function __useDistanceUnitData() {
  return { data: {}, actions: { resetDistanceUnit: unbuilt } };
}

export const [DistanceUnitStoreProvider, useDistanceUnitContext] = containerStore(__useDistanceUnitData);
