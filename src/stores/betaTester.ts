import { containerStore, unbuilt } from '@/core/store';

export function __useBetaTester() {
  return { data: {}, actions: { setStatebyStorage: unbuilt } };
}

export const [BetaTesterStoreProvider, useBetaTesterContext] = containerStore(__useBetaTester);
