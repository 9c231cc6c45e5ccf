import type { UserSettings } from '@/core/backend/WatchSettings';
import { actionsOf } from '@/core/store';
import { useExerciseContext } from '@/exercise/exercise';
import { useDisplayGalleryContext } from '@/stores/displayGallery';
import { useHomeContext } from '@/stores/home';
import { useContactsContext } from '@/stores/phoneServices/contacts';
import { useUserContext } from '@/stores/user';
import { type SettingFromDocument, useSettingActions } from '@/stores/watchSettings/settingStores';

export type Callback = (settings: UserSettings, sendToWatch: boolean) => unknown;

/** The actions of every store that takes something from the settings document. */
export function useSettingsCallbacks() {
  const ofSettings = Object.fromEntries(useSettingActions('FromUserSettings'));
  return {
    ...(ofSettings as Record<SettingFromDocument, Callback>),
    ...useContactsContext(actionsOf),
    ...useDisplayGalleryContext(actionsOf),
    ...useExerciseContext(actionsOf),
    ...useHomeContext(actionsOf),
    ...useUserContext(actionsOf),
  };
}

/** The name of an action that takes a setting over, and hands it to the watch when told to. */
export type SettingsCallback = Extract<
  keyof ReturnType<typeof useSettingsCallbacks>,
  `${string}FromUserSettings` | 'sendAllContacts2Device'
>;
