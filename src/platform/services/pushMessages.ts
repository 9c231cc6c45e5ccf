interface PushMessage {
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

/**
 * The messages that the app's makers send to all phones. They need an account with a push service; until there is
 * one, none comes. The service's client is put in here and nowhere else.
 */
export const pushMessages = {
  async subscribeToTopic(_topic: string) {
    throw new Error('Sem serviço de mensagens');
  },
  onForegroundMessage(_listener: (message: PushMessage) => void) {},
  onBackgroundMessage(_listener: (message: PushMessage) => void) {},
};
