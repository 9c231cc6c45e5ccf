import type { Ref } from 'react';

export type NotificationsComponentHandle = {
  getNotificationEnabledData: () => { initial: object; final: object };
};

export type NotificationsComponentProps = {
  shouldAllBeOnByDefault?: boolean;
  ref?: Ref<NotificationsComponentHandle>;
};

/** Stands in for the component, which is still to be built. */
export const NotificationsComponent = (_props: NotificationsComponentProps) => null;
