import { system } from 'ui-kit/base';
import { oneOf, optional, required, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { bodyAs, nothing, orWhenMissing, titleText } from './answers';
import { apiV4 } from './client';

const notification = {
  id: required(text),
  title: text,
  content: text,
  /** A picture's address. */
  image: optional(text),
  /** What it opens. */
  link: optional(text),
  status: oneOf('new', 'read'),
} as const;

export type AppNotification = Shaped<typeof notification>;

const page = (status: string | string[], page_size: number, page_token?: string) =>
  apiV4
    .get(
      address('/users/notifications', {
        page_token: page_token || undefined,
        segmentation: 'central',
        status,
        operating_system: system.isIos ? 'ios' : 'android',
        page_size,
      }),
    )
    .then(bodyAs({ notifications: [notification] }))
    .catch(titleText);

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
