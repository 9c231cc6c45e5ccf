/** Shown only where the user has allowed it before. */
export const showLocalNotification = async (title: string, body: string) => {
  if (Notification.permission === 'granted') new Notification(title, { body });
};
