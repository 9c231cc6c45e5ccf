import type { WatchAutomaticBrightness } from '@/bridge/records';
import { flag, required, text } from '@/bridge/shape';
import { inThisSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { completed } from '@/core/completed';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const LOCAL_COPY = 'useAutomaticBrightnessContext-automaticBrightness';

export const INITIAL_STATE: WatchAutomaticBrightness = {
  enabled: false,
  startHour: '22:00',
  endHour: '08:00',
};

const hours = { enabled: flag, startHour: required(text), endHour: required(text) } as const;

/** The phone remembers only what the watch has taken. */
async function sendAndKeep(value: WatchAutomaticBrightness) {
  await inThisSession(Smartwatch.setAutomaticScreenBrightness(value));
  await Storage.storeJsonData(LOCAL_COPY, value);
}

/** The hours in which the watch dims its screen. */
function useAutomaticBrightnessData() {
  const setting = useWatchSetting<WatchAutomaticBrightness>({
    name: 'automatic_screen_brightness',
    initial: INITIAL_STATE,
    read: ({ automatic_screen_brightness: stored }) => stored && completed(INITIAL_STATE, stored),
    save: useUserSettingsContext().actions.setAutomaticBrightnessInUserSettings,
    send: sendAndKeep,
  });

  return {
    data: { automaticBrightness: setting.value },
    actions: {
      setAutomaticBrightness: (value: WatchAutomaticBrightness, saveToSettings = true) =>
        setting.set(value, saveToSettings),
      /** The watch is always told, and nobody waits for it. */
      async setAutomaticBrightnessFromUserSettings(settings: UserSettings) {
        setting.apply(settings, true).catch(() => {});
      },
      loadCachedData() {
        Storage.getJsonData(LOCAL_COPY, hours).then(
          (stored) => setting.restore({ automatic_screen_brightness: stored ?? undefined }),
          () => {},
        );
      },
      resetStore: setting.reset,
    },
  };
}

export const [AutomaticBrightnessStoreProvider, useAutomaticBrightnessContext] =
  containerStore(useAutomaticBrightnessData);

export { useAutomaticBrightnessData as __useAutomaticBrightnessData };
