import { type AppNotification, Notifications } from '@/core/backend/Notifications';
import { containerStore, useLatestState } from '@/core/store';

function useNotificationCenterData() {
  const [newNotificationIndicator, setIndicator] = useLatestState(false);
  const [centralNotifications, setNotifications] = useLatestState<AppNotification[] | null>(null);

  const changeHeld = (change: (held: AppNotification[]) => AppNotification[]) =>
    setNotifications((held) => held && change(held));

  function checkIfHasNewNotifications() {
    Notifications.getNewNotifications().then(
      ({ notifications }) => {
        if (notifications.length > 0) setIndicator(true);
      },
      () => {},
    );
  }

  async function getNotifications() {
    const { notifications } = await Notifications.getNotifications();
    setNotifications(notifications);
    return notifications;
  }

  function removeNewNotifications() {
    Notifications.removeNewNotifications().catch(() => {});
    setIndicator(false);
    changeHeld((held) => held.map((notification) => ({ ...notification, status: 'read' })));
  }

  /** Answers whether the message is gone. */
  async function deleteNotification(id: string) {
    try {
      await Notifications.deleteNotification(id);
    } catch {
      return false;
    }
    changeHeld((held) => held.filter((notification) => notification.id !== id));
    return true;
  }

  function resetNotifications() {
    setIndicator(false);
    setNotifications(null);
  }

  return {
    data: { newNotificationIndicator, centralNotifications },
    actions: {
      checkIfHasNewNotifications,
      getNotifications,
      removeNewNotifications,
      deleteNotification,
      resetNotifications,
    },
  };
}

export const [NotificationCenterStoreProvider, useNotificationCenterContext] =
  containerStore(useNotificationCenterData);

export { useNotificationCenterData as __useNotificationCenterData };
