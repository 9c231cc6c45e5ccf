import { containerStore } from '@/core/store';

export function __useHandWashingReminderData() {
  return { data: {}, actions: {} };
}

export const [HandWashingReminderStoreProvider, useHandWashingReminderContext] = containerStore(
  __useHandWashingReminderData,
);
