/*
 * Shows a notification from the phone itself. Handler and channel are set on each call, before
 * anything is scheduled.
 */
import { system } from 'ui-kit/base';

const CHANNEL = 'Orvalen_Push';

async function loadNotifications() {
  const notifications = await import('expo-notifications');
  notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  // Android 8 and later shows no notification without a channel, so it must exist before the
  // trigger names it.
  await notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'Orvalen Channel',
    importance: notifications.AndroidImportance.HIGH,
  });
  return notifications;
}

/** Shows a notification at once, also while the app is open. */
export async function showLocalNotification(title: string, body: string) {
  const { scheduleNotificationAsync } = await loadNotifications();
  // Neither trigger holds a time, so both deliver at once.
  await scheduleNotificationAsync({
    content: { title, body, sound: 'default' },
    trigger: system.isIos ? null : { channelId: CHANNEL },
  });
}
