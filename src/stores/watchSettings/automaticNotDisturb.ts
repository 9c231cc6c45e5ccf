import { containerStore, unbuilt } from '@/core/store';

export function __useAutomaticNotDisturbData() {
  return { data: {}, actions: { resetAutomaticNotDisturbState: unbuilt } };
}

export const [AutomaticNotDisturbStoreProvider, useAutomaticNotDisturbContext] = containerStore(
  __useAutomaticNotDisturbData,
);
