import { containerStore, unbuilt } from '@/core/store';

export function __useTimeFormatData() {
  return { data: {}, actions: { resetTimeFormat: unbuilt } };
}

export const [TimeFormatStoreProvider, useTimeFormatContext] = containerStore(__useTimeFormatData);
