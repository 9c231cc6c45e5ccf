import { containerStore, unbuilt } from '@/core/store';

export function __useAppInfoData() {
  return { data: {}, actions: { getCacheAppInfo: unbuilt } };
}

export const [AppInfoStoreProvider, useAppInfoContext] = containerStore(__useAppInfoData);
