import { useEffect } from 'react';
import { PushNotificationService } from '@/core/PushNotificationService';
import { pushMessages } from '@/platform/pushMessages';

/** Shows the messages that arrive while the app is open; the phone shows the others by itself. */
export function usePushMessages() {
  useEffect(() => {
    PushNotificationService.subscribeTopic();
    pushMessages.onBackgroundMessage((message) =>
      console.log('Nova mensagem recebida pelo FCM com o app em background: ', JSON.stringify(message)),
    );
    pushMessages.onForegroundMessage((message) => {
      console.log('Nova mensagem recebida pelo FCM com o app em primeiro plano: ', JSON.stringify(message));
      const { title = '', body = '' } = message.notification ?? {};
      PushNotificationService.displayLocalNotification(title, body).catch(() => {});
    });
  }, []);
}
