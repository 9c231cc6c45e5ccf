import { containerStore, unbuilt } from '@/core/store';

export function __useEvaluationData() {
  return { data: {}, actions: { getCacheEvaluationData: unbuilt } };
}

export const [EvaluationStoreProvider, useEvaluationContext] = containerStore(__useEvaluationData);
