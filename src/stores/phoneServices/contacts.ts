import { containerStore, unbuilt } from '@/core/store';

export function __useContactsData() {
  return { data: {}, actions: { loadCachedData: unbuilt, resetStore: unbuilt } };
}

export const [ContactsStoreProvider, useContactsContext] = containerStore(__useContactsData);
