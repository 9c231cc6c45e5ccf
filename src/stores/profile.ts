import { containerStore } from '@/core/store';

export function __useProfileData() {
  return { actions: {} };
}

export const [ProfileStoreProvider, useProfileContext] = containerStore(__useProfileData);
