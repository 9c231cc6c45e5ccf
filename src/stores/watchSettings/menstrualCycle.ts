import { containerStore, unbuilt } from '@/core/store';

export function __useMenstrualCycleData() {
  return { data: {}, actions: { resetMenstrualCycle: unbuilt } };
}

export const [MenstrualCycleStoreProvider, useMenstrualCycleContext] =
  containerStore(__useMenstrualCycleData);
