/*
 * Keeps the switch for finding the phone, and passes on the two calls about the overlay
 * permission, which go straight to Smartwatch without touching the switch.
 */
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether the watch can make the phone ring. */
function useFindTelephoneData() {
  const setting = useWatchSetting<boolean>({
    name: 'find_phone',
    initial: false,
    // A document without the field means on, although the switch starts as false. The ?? operator
    // keeps a stored false, which || would turn into true.
    read: ({ find_phone }) => find_phone ?? true,
    save: useUserSettingsContext().actions.setFindPhoneInUserSettings,
    send: Smartwatch.setFindTelephoneControl,
  });

  return {
    data: { findTelephoneEnabled: setting.value },
    actions: {
      setFindTelephoneControl: setting.set,
      setFindPhoneFromUserSettings: setting.apply,
      restore: setting.restore,
      resetFindTelephone: setting.reset,
      checkDrawOverlayPermission: Smartwatch.checkDrawOverlayPermission,
      requestDrawOverlayPermission: Smartwatch.requestDrawOverlayPermission,
    },
  };
}

export const [FindTelephoneStoreProvider, useFindTelephoneContext] = containerStore(useFindTelephoneData);

export { useFindTelephoneData as __useFindTelephoneData };
