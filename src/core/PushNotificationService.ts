import { system } from 'ui-kit/base';
import { showLocalNotification } from '@/platform/alerts/localNotification';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { pushMessages } from '@/platform/services/pushMessages';

export const PushNotificationService = {
  /** Every phone hears what is meant for its kind. */
  subscribeTopic() {
    const topic = system.isIos ? 'ios' : 'android';
    pushMessages.subscribeToTopic(topic).then(
      () => console.log('Subscribed to topic:', topic),
      (error) => console.log(String(error)),
    );
  },

  async displayLocalNotification(title: string, body: string) {
    await phonePermissions.request(['NOTIFICATIONS']);
    showLocalNotification(title, body).catch(() => {});
  },
};
