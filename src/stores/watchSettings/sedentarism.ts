import { containerStore, unbuilt } from '@/core/store';

export function __useSedentarismData() {
  return { data: {}, actions: { resetSedentarism: unbuilt } };
}

export const [SedentarismStoreProvider, useSedentarismContext] = containerStore(__useSedentarismData);
