import { useEffect } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { ENV_TYPE } from '@/core/environment';
import { PushNotificationService } from '@/core/PushNotificationService';
import { pushMessages } from '@/platform/services/pushMessages';

/** Users' phones write down that a message came, not what it says. */
function logged(message: object) {
  const { ENV } = buildSettings;
  return ENV === ENV_TYPE.RELEASE || ENV === ENV_TYPE.QA_RELEASE ? '' : JSON.stringify(message);
}

/** Shows the messages that arrive while the app is open; the phone shows the others by itself. */
export function usePushMessages() {
  useEffect(() => {
    PushNotificationService.subscribeTopic();
    pushMessages.onBackgroundMessage((message) =>
      console.log('Nova mensagem recebida pelo FCM com o app em background: ', logged(message)),
    );
    pushMessages.onForegroundMessage((message) => {
      console.log('Nova mensagem recebida pelo FCM com o app em primeiro plano: ', logged(message));
      const { title = '', body = '' } = message.notification ?? {};
      PushNotificationService.displayLocalNotification(title, body).catch(() => {});
    });
  }, []);
}
