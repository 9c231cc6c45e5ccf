import { standAloneStore, unbuilt } from '@/core/store';

export function useSyncHandlerData() {
  return { data: {}, actions: { loadCache: unbuilt } };
}

export const [SyncHandlerStoreContext, SyncHandlerStoreProvider, useSyncHandlerContext] =
  standAloneStore(useSyncHandlerData);
