import { useState } from 'react';
import { inThisSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import { Storage } from '@/core/storage';
import { actionsOf } from '@/core/store';
import { useUserSettingsContext } from '@/stores/userSettings';

const KEY = 'useExerciseContext-quickActivity';

/** The exercise that can be started from anywhere. The watch never hears of it. */
export function useQuickActivity() {
  const { setQuickStartActivityInUserSettings } = useUserSettingsContext(actionsOf);
  const [chosen, setChosen] = useState<string | null>(null);

  /** Answers whether it was saved. One that wasn't holds until the next sync or start. */
  async function setQuickActivity(name?: string | null, saveToSettings = true) {
    if (!name) return false;
    setChosen(name);
    try {
      if (saveToSettings) await inThisSession(setQuickStartActivityInUserSettings(name));
      await Storage.storeData(KEY, name);
      return true;
    } catch (error) {
      console.error('Failed to store quick activity', error);
      return false;
    }
  }

  /** What was chosen in the meantime is newer. */
  async function load() {
    const stored = await Storage.getData(KEY);
    if (stored) setChosen((held) => held ?? stored);
  }

  function reset() {
    setChosen(null);
    Storage.forget(KEY);
  }

  return {
    data: { quickActivity: chosen ?? ACTIVITY_NAME.RUNNING },
    actions: {
      setQuickActivity,
      async setQuickActivityFromUserSettings(settings: UserSettings, _sendToWatch?: boolean) {
        if (settings.quick_start_activity) await setQuickActivity(settings.quick_start_activity, false);
        else reset();
      },
    },
    load,
    reset,
  };
}
