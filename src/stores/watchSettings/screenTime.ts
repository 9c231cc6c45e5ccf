import { containerStore, unbuilt } from '@/core/store';

export function __useScreenTimeData() {
  return { data: {}, actions: { resetScreenTime: unbuilt } };
}

export const [ScreenTimeStoreProvider, useScreenTimeContext] = containerStore(__useScreenTimeData);
