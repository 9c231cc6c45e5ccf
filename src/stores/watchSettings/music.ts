/*
 * Keeps one on/off setting and leaves storing, sending, restoring and resetting to
 * `useWatchSetting`. The hook adds how the value is read from the settings document and what a
 * caller's argument turns into.
 */
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether the watch controls the phone's music. */
function useMusicData() {
  const setting = useWatchSetting<boolean>({
    name: 'music_control',
    initial: true,
    // A missing or null field counts as on, while a stored false stays false.
    read: ({ music_control }) => music_control ?? true,
    save: useUserSettingsContext().actions.setMusicControlInUserSettings,
    send: Smartwatch.setMusicControl,
  });

  return {
    data: { musicEnabled: setting.value },
    actions: {
      // Null goes through as it is, but undefined becomes false.
      setMusicControl: (enabled?: boolean | null, saveToSettings = true, sendToWatch = true) =>
        setting.set(enabled === null ? null : Boolean(enabled), saveToSettings, sendToWatch),
      setMusicControlFromUserSettings: setting.apply,
      restore: setting.restore,
      resetMusicControl: setting.reset,
    },
  };
}

export const [MusicStoreProvider, useMusicContext] = containerStore(useMusicData);

export { useMusicData as __useMusicData };
