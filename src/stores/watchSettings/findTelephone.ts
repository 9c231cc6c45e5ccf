import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether the watch can make the phone ring. */
function useFindTelephoneData() {
  const setting = useWatchSetting<boolean>({
    name: 'find_phone',
    initial: false,
    save: useUserSettingsContext().actions.setFindPhoneInUserSettings,
    send: Smartwatch.setFindTelephoneControl,
  });

  return {
    data: { findTelephoneEnabled: setting.value },
    actions: {
      setFindTelephoneControl: setting.set,
      setFindPhoneFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(settings.find_phone ?? true, sendToWatch),
      restore: (settings: UserSettings) => setting.restore(settings.find_phone),
      checkDrawOverlayPermission: Smartwatch.checkDrawOverlayPermission,
      requestDrawOverlayPermission: Smartwatch.requestDrawOverlayPermission,
    },
  };
}

export const [FindTelephoneStoreProvider, useFindTelephoneContext] = containerStore(useFindTelephoneData);

export { useFindTelephoneData as __useFindTelephoneData };
