import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEBUG } from '@/core/consoleFormats';
import { Logger } from '@/core/logger';
import { actionsOf } from '@/core/store';
import { useUserSettingsContext } from '@/stores/userSettings';
import { ALWAYS_SENT, SETTINGS_OF_MODELS } from './settingsOfModels';
import { useOutset } from './useOutset';
import { type Callback, type SettingsCallback, useSettingsCallbacks } from './useSettingsCallbacks';

export interface SettingsPush {
  /** The document as the caller has just read it. The phone's copy, which may become newer, goes before it. */
  userSettings: UserSettings;
  /** Whether the watch gets every setting, or only those that it always gets. */
  shouldRunFullSync: boolean;
  onProgress?: (done: number, total: number) => void;
}

/** Hands the settings document to the stores of the paired model, and through them to the watch. */
export function useUserSettingsSyncHandler({ onFullSync }: { onFullSync: () => void }) {
  const callbacks: Record<SettingsCallback, Callback> = useSettingsCallbacks();
  const { getStoredUserSettings } = useUserSettingsContext(actionsOf);
  const takeOutset = useOutset();

  /** No failing setting stops it. Answers whether the same watch was there from its start to its end, and not silent. */
  async function syncUserSettings({ userSettings, shouldRunFullSync, onProgress }: SettingsPush) {
    const outset = takeOutset();
    if (!outset?.wasConnected) return false;
    const names = SETTINGS_OF_MODELS[outset.model];

    Logger.log(DEBUG.BgCyan, `Sync ${shouldRunFullSync ? 'completo' : 'parcial'} de user settings`);
    onProgress?.(0, names.length);
    let hasWatchAnswered = false;
    for (const [index, name] of names.entries()) {
      // Anew for each: an old value would overwrite what the user has changed meanwhile.
      const settings = (await getStoredUserSettings().catch(() => {})) ?? userSettings;
      if (outset.isAbandoned()) return false;
      const sendToWatch = shouldRunFullSync || ALWAYS_SENT.includes(name);
      const title = `WatchSettings: -> ${name}`;
      const line = `${title} ${sendToWatch ? '(completo)' : '(parcial)'}`;
      try {
        const result = await callbacks[name](settings, sendToWatch);
        Logger.log(DEBUG.BgCyan, `${line} Concluído. Retorno: ${result ?? ''}`);
        // A setting that isn't always sent may succeed without a word to the watch.
        if (ALWAYS_SENT.includes(name)) hasWatchAnswered = true;
      } catch (failure) {
        outset.reporting(`${line} Error: `, title)(failure);
      }
      onProgress?.(index + 1, names.length);
    }

    if (!hasWatchAnswered || !outset.isUnchanged()) return false;
    if (shouldRunFullSync) onFullSync();
    return true;
  }

  return { syncUserSettings };
}
