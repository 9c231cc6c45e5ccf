import { containerStore } from '@/core/store';

export function __useFindTelephoneData() {
  return { data: {}, actions: {} };
}

export const [FindTelephoneStoreProvider, useFindTelephoneContext] = containerStore(__useFindTelephoneData);
