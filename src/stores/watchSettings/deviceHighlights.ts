import { containerStore } from '@/core/store';

export function __useDeviceHighlightsData() {
  return { data: {}, actions: {} };
}

export const [DeviceHighlightsStoreProvider, useDeviceHighlightsContext] =
  containerStore(__useDeviceHighlightsData);
