import { containerStore, unbuilt } from '@/core/store';

export function __useMovementReminderData() {
  return { data: {}, actions: { resetMovementReminder: unbuilt } };
}

export const [MovementReminderStoreProvider, useMovementReminderContext] =
  containerStore(__useMovementReminderData);
