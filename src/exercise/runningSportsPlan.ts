import { containerStore } from '@/core/store';

export function __useRunningSportsPlanData() {
  return { data: {}, actions: {} };
}

export const [RunningSportsPlanStoreProvider, useRunningSportsPlanContext] =
  containerStore(__useRunningSportsPlanData);
