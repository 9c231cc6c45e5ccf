/*
 * Reduces the watch's silent window to a single switch. The settings document holds a boolean,
 * which `read` widens to a window over the whole day and `save` narrows again, while `send` is
 * typed for the window.
 */
import type { WatchNotDisturb } from '@/bridge/records';
import { isPresent } from '@/core/completed';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const allDay = (enabled: boolean): WatchNotDisturb => ({ enabled, startHour: '00:00', endHour: '23:59' });

/** The plain switch that silences the watch. */
function useNotDisturbData() {
  const { setNotDisturbInUserSettings } = useUserSettingsContext().actions;
  const setting = useWatchSetting({
    name: 'do_not_disturb',
    initial: allDay(false),
    read: ({ do_not_disturb }) => allDay(do_not_disturb ?? false),
    // The hours are dropped here, so a window from 22:00 to 07:00 comes back from the document as
    // 00:00 to 23:59.
    save: ({ enabled }: WatchNotDisturb) => setNotDisturbInUserSettings(enabled),
    send: Smartwatch.setNotDisturb,
  });

  return {
    data: { enabled: setting.value.enabled },
    actions: {
      async setNotDisturb(window?: WatchNotDisturb, saveToSettings = true, sendToWatch = true) {
        // The optional chaining lets a call without a window reach this test as undefined. The
        // caller's own hours are passed on unchanged.
        if (isPresent(window?.enabled)) await setting.set(window, saveToSettings, sendToWatch);
      },
      setNotDisturbFromUserSettings: setting.apply,
      restore: setting.restore,
      resetNotDisturb: setting.reset,
    },
  };
}

export const [NotDisturbStoreProvider, useNotDisturbContext] = containerStore(useNotDisturbData);

export { useNotDisturbData as __useNotDisturbData };
