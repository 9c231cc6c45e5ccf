/*
 * Keeps one switch that is on at the start and also when the document says nothing of it.
 */
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether a turn of the wrist lights the watch's screen. */
function useGestureData() {
  const setting = useWatchSetting<boolean>({
    name: 'gesture_action',
    initial: true,
    // With ?? a stored false stays false; with || the user's choice to switch it off would be lost
    // on reading.
    read: ({ gesture_action }) => gesture_action ?? true,
    save: useUserSettingsContext().actions.setGestureEnabledInUserSettings,
    send: Smartwatch.setGestureControl,
  });

  return {
    data: { gestureEnabled: setting.value },
    actions: {
      setGestureControl: setting.set,
      setGestureFromUserSettings: setting.apply,
      restore: setting.restore,
      resetGesture: setting.reset,
    },
  };
}

export const [GestureStoreProvider, useGestureContext] = containerStore(useGestureData);

export { useGestureData as __useGestureData };
