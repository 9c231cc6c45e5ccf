import { containerStore, unbuilt } from '@/core/store';

export function __usePermissionData() {
  return { data: {}, actions: { loadCache: unbuilt, loadFirstPermissionsCheck: unbuilt } };
}

export const [PermissionStoreProvider, usePermissionContext] = containerStore(__usePermissionData);
