import { containerStore } from '@/core/store';

export function __useNotificationCenterData() {
  return { data: {}, actions: {} };
}

export const [NotificationCenterStoreProvider, useNotificationCenterContext] =
  containerStore(__useNotificationCenterData);
