/*
 * Keeps the number of seconds for which the screen stays lit, with 5 as the fallback. Saving,
 * sending and restoring run through `useWatchSetting`; taking over a settings document does one
 * thing more, as it also fills in a missing time there.
 */
import { startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { actionsOf, containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const DEFAULT_SECONDS = 5;

/** For how many seconds the watch's screen stays on. */
function useScreenTimeData() {
  const { setScreenTimeInUserSettings, completeUserSettings } = useUserSettingsContext(actionsOf);
  const setting = useWatchSetting<number>({
    name: 'screen_time',
    initial: DEFAULT_SECONDS,
    // With `||` a stored 0 counts as no time and is read as 5 too.
    read: ({ screen_time }) => screen_time || DEFAULT_SECONDS,
    save: setScreenTimeInUserSettings,
    send: Smartwatch.setScreenTime,
  });

  return {
    data: { time: setting.value },
    actions: {
      setScreenTime: setting.set,
      /** A document without a time is given the default. */
      async setScreenTimeFromUserSettings(settings: UserSettings, sendToWatch: boolean) {
        // Started without being awaited, so the watch need not wait for the document. `apply` does
        // not depend on it either, since `read` puts in the same default.
        if (!settings.screen_time) startAll([() => completeUserSettings({ screen_time: DEFAULT_SECONDS })]);
        await setting.apply(settings, sendToWatch);
      },
      restore: setting.restore,
      resetScreenTime: setting.reset,
    },
  };
}

export const [ScreenTimeStoreProvider, useScreenTimeContext] = containerStore(useScreenTimeData);

export { useScreenTimeData as __useScreenTimeData };
