/*
 * Keeps the user's notification switches as he chose them and works out separately what his watch
 * gets. The stored value may name just a few keys; `forWatch` fills in the rest for the paired
 * model before `send`. Changes made by the user are saved in the settings document, whereas
 * `setNotifications` leaves it alone.
 */
import type { WatchNotificationSwitches } from '@/bridge/records';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { getInstalledAppsFromModel } from './getInstalledAppsFromModel';
import { switchesForWatch } from './notificationSwitches';
import { useWatchSetting } from './useWatchSetting';

/**
 * An empty record means that nothing has been chosen, which is not the same as all switches being
 * off.
 */
const NO_SWITCHES: WatchNotificationSwitches = {};

/** Which of the phone's notifications the watch shows. */
function useNotificationData() {
  const setting = useWatchSetting<WatchNotificationSwitches>({
    name: 'watch_notifications',
    initial: NO_SWITCHES,
    read: ({ watch_notifications }) => watch_notifications || NO_SWITCHES,
    save: useUserSettingsContext().actions.setNotificationsInUserSettings,
    // The model is looked up at each call, so the switches fit the watch paired by then. A choice
    // of { CALLS: true } also gains entries such as SMS: false.
    forWatch: (switches) => switchesForWatch(Smartwatch.getLastPairedDeviceModel(), switches),
    send: Smartwatch.setNotifications,
  });

  return {
    data: { notification: setting.value },
    actions: {
      /** `seen` are those that the user has changed, as his watch's rows showed them. */
      changeNotificationStatus: (switches: WatchNotificationSwitches, seen?: WatchNotificationSwitches) =>
        setting.set(switches, true, true, seen),
      /** Saves nothing in the document. */
      setNotifications: (switches?: WatchNotificationSwitches | null, sendToWatch = true) =>
        setting.set(switches, false, sendToWatch),
      setNotificationsFromUserSettings: setting.apply,
      restore: setting.restore,
      getInstalledAppsFromModel,
      resetNotification: setting.reset,
    },
  };
}

export const [NotificationStoreProvider, useNotificationContext] = containerStore(useNotificationData);

export { useNotificationData as __useNotificationData };
