import { containerStore, unbuilt } from '@/core/store';

export function __useAutomaticBrightnessData() {
  return { data: {}, actions: { loadCachedData: unbuilt, resetStore: unbuilt } };
}

export const [AutomaticBrightnessStoreProvider, useAutomaticBrightnessContext] = containerStore(
  __useAutomaticBrightnessData,
);
