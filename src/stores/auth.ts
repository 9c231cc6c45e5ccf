import { containerStore } from '@/core/store';

export function __useAuthData() {
  return { data: {}, actions: {} };
}

export const [AuthStoreProvider, useAuthContext] = containerStore(__useAuthData);
