import { containerStore, unbuilt } from '@/core/store';

export function __useFirstTimeSettingsData() {
  return { data: {}, actions: { loadCache: unbuilt, loadPermissionsCheck: unbuilt } };
}

export const [FirstTimeSettingsStoreProvider, useFirstTimeSettingsContext] =
  containerStore(__useFirstTimeSettingsData);
