import { containerStore, unbuilt } from '@/core/store';

export function __useReminderData() {
  return { data: {}, actions: { loadCache: unbuilt, resetReminder: unbuilt } };
}

export const [ReminderStoreProvider, useReminderContext] = containerStore(__useReminderData);
