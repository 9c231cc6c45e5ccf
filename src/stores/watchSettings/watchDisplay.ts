import { containerStore, unbuilt } from '@/core/store';

export function __useWatchDisplayData() {
  return { data: {}, actions: { getCacheBrightness: unbuilt, resetWatchDisplay: unbuilt } };
}

export const [WatchDisplayStoreProvider, useWatchDisplayContext] = containerStore(__useWatchDisplayData);
