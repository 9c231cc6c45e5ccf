import { containerStore, unbuilt } from '@/core/store';

export function __useHomeData() {
  return {
    data: {},
    actions: {
      loadCachedHighlightCardOrder: unbuilt,
      loadCachedConfigurationCardOrder: unbuilt,
      resetHomeStore: unbuilt,
    },
  };
}

export const [HomeStoreProvider, useHomeContext] = containerStore(__useHomeData);
