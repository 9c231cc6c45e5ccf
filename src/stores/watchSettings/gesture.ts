import { containerStore, unbuilt } from '@/core/store';

export function __useGestureData() {
  return { data: {}, actions: { resetGesture: unbuilt } };
}

export const [GestureStoreProvider, useGestureContext] = containerStore(__useGestureData);
