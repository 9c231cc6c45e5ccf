import { useEffect, useRef, useState } from 'react';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { useNotificationCenterContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Loads the messages once, and marks the new ones as read when the user goes who has seen them. */
export function useMessages() {
  const messages = useNotificationCenterContext(({ data }) => data.centralNotifications);
  const { getNotifications, removeNewNotifications } = useNotificationCenterContext(actionsOf);
  const [isLoading, setIsLoading] = useState(true);
  const hasSeenNews = useRef(false);

  useEffect(() => {
    // Who comes back at once doesn't find what he has just deleted.
    endUndoOffer();
    getNotifications()
      .then((loaded) => {
        hasSeenNews.current = loaded.some(({ status }) => status === 'new');
      })
      .catch(() => {})
      .finally(() => setIsLoading(false));
    return () => {
      if (hasSeenNews.current) removeNewNotifications();
    };
  }, [getNotifications, removeNewNotifications]);

  return { messages, isLoading };
}
