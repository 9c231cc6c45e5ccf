import { containerStore, unbuilt } from '@/core/store';

export function __useWaterReminderData() {
  return { data: {}, actions: { resetStore: unbuilt } };
}

export const [WaterReminderStoreProvider, useWaterReminderContext] = containerStore(__useWaterReminderData);
