import { containerStore, unbuilt } from '@/core/store';

export function __useNotificationData() {
  return { data: {}, actions: { loadCaches: unbuilt, resetNotification: unbuilt } };
}

export const [NotificationStoreProvider, useNotificationContext] = containerStore(__useNotificationData);
