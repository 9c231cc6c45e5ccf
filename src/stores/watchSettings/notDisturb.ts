import { containerStore, unbuilt } from '@/core/store';

export function __useNotDisturbData() {
  return { data: {}, actions: { resetNotDisturb: unbuilt } };
}

export const [NotDisturbStoreProvider, useNotDisturbContext] = containerStore(__useNotDisturbData);
