import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const DEFAULT_SECONDS = 5;

/** For how many seconds the watch's screen stays on. */
function useScreenTimeData() {
  const setting = useWatchSetting<number>({
    name: 'screen_time',
    initial: DEFAULT_SECONDS,
    save: useUserSettingsContext().actions.setScreenTimeInUserSettings,
    send: Smartwatch.setScreenTime,
  });

  return {
    data: { time: setting.value },
    actions: {
      setScreenTime: setting.set,
      /** A document without a time is given the default. */
      setScreenTimeFromUserSettings: ({ screen_time: seconds }: UserSettings, sendToWatch: boolean) =>
        seconds ? setting.apply(seconds, sendToWatch) : setting.set(DEFAULT_SECONDS, true, sendToWatch),
      restore: (settings: UserSettings) => setting.restore(settings.screen_time || DEFAULT_SECONDS),
      resetScreenTime: setting.reset,
    },
  };
}

export const [ScreenTimeStoreProvider, useScreenTimeContext] = containerStore(useScreenTimeData);

export { useScreenTimeData as __useScreenTimeData };
