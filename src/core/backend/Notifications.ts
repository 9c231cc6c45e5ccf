import { system } from 'ui-kit/base';
import { address } from './address';
import { body, nothing, orWhenMissing, titleText } from './answers';
import { apiV4 } from './client';

export interface AppNotification {
  id: string;
  title: string;
  content: string;
  /** A picture's address. */
  image?: string | null;
  /** What it opens. */
  link: string | null;
  status: 'new' | 'read';
}

const page = (status: string | string[], page_size: number, page_token?: string) =>
  apiV4
    .get<{ notifications: AppNotification[] }>(
      address('/users/notifications', {
        page_token: page_token || undefined,
        segmentation: 'central',
        status,
        operating_system: system.isIos ? 'ios' : 'android',
        page_size,
      }),
    )
    .then(body, titleText);

/** The app's own notification centre. */
export const Notifications = {
  /** One is enough to know that there is news. */
  getNewNotifications: (pageToken?: string) => page('new', 1, pageToken),

  getNotifications: (pageToken?: string) => page(['new', 'read'], 100, pageToken),

  removeNewNotifications: () => apiV4.post('/users/notifications/mark_as_read').then(nothing, titleText),

  /** One that the backend no longer has is gone as well. */
  deleteNotification: (id: string) =>
    apiV4
      .delete(address('/users/notifications', { notification_id: id }))
      .then(nothing, orWhenMissing(undefined))
      .catch(titleText),
};
