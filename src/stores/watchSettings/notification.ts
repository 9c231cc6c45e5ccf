import type { WatchNotificationSwitches } from '@/bridge/records';
import { flag, recordOf } from '@/bridge/shape';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { getInstalledAppsFromModel } from './getInstalledAppsFromModel';
import { useWatchSetting } from './useWatchSetting';

const LOCAL_COPY = 'useNotificationContext-notification';

const NO_SWITCHES: WatchNotificationSwitches = {};

/** Which of the phone's notifications the watch shows. */
function useNotificationData() {
  const setting = useWatchSetting<WatchNotificationSwitches>({
    name: 'watch_notifications',
    initial: NO_SWITCHES,
    save: useUserSettingsContext().actions.setNotificationsInUserSettings,
    send: Smartwatch.setNotifications,
    keep: (switches) => Storage.persist(LOCAL_COPY, switches),
  });

  return {
    data: { notification: setting.value },
    actions: {
      changeNotificationStatus: (switches: WatchNotificationSwitches) => setting.set(switches),
      /** Saves nothing in the document. */
      setNotifications: (switches?: WatchNotificationSwitches | null, sendToWatch = true) =>
        setting.apply(switches, sendToWatch),
      setNotificationsFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(settings.watch_notifications || NO_SWITCHES, sendToWatch),
      getInstalledAppsFromModel,
      loadCaches() {
        Storage.getJsonData(LOCAL_COPY, recordOf(flag)).then(setting.restore, () => {});
      },
      resetNotification() {
        setting.reset();
        Storage.forget(LOCAL_COPY);
      },
    },
  };
}

export const [NotificationStoreProvider, useNotificationContext] = containerStore(useNotificationData);

export { useNotificationData as __useNotificationData };
