import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether a turn of the wrist lights the watch's screen. */
function useGestureData() {
  const setting = useWatchSetting<boolean>({
    name: 'gesture_action',
    initial: true,
    save: useUserSettingsContext().actions.setGestureEnabledInUserSettings,
    send: Smartwatch.setGestureControl,
  });

  return {
    data: { gestureEnabled: setting.value },
    actions: {
      setGestureControl: setting.set,
      setGestureFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(settings.gesture_action ?? true, sendToWatch),
      restore: (settings: UserSettings) => setting.restore(settings.gesture_action),
      resetGesture: setting.reset,
    },
  };
}

export const [GestureStoreProvider, useGestureContext] = containerStore(useGestureData);

export { useGestureData as __useGestureData };
