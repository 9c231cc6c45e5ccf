import type { UserSettings } from '@/core/backend/WatchSettings';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** Whether the watch controls the phone's music. */
function useMusicData() {
  const setting = useWatchSetting<boolean>({
    name: 'music_control',
    initial: true,
    save: useUserSettingsContext().actions.setMusicControlInUserSettings,
    send: Smartwatch.setMusicControl,
  });

  return {
    data: { musicEnabled: setting.value },
    actions: {
      setMusicControl: (enabled?: boolean | null, saveToSettings = true, sendToWatch = true) =>
        setting.set(enabled === null ? null : Boolean(enabled), saveToSettings, sendToWatch),
      setMusicControlFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(settings.music_control ?? true, sendToWatch),
      restore: (settings: UserSettings) => setting.restore(settings.music_control),
    },
  };
}

export const [MusicStoreProvider, useMusicContext] = containerStore(useMusicData);

export { useMusicData as __useMusicData };
