import { useEffect } from 'react';
import { useUserContext, useUserSettingsContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { useSettingActions } from '@/stores/watchSettings/settingStores';

/**
 * Gives every setting without a copy of its own its part of the settings document: the phone's, or else the backend's.
 * Until a sync has ended they would show their defaults, and a screen would save those over the user's own.
 */
export function useRestoredWatchSettings() {
  const { getStoredUserSettings, renewUserSettings } = useUserSettingsContext(actionsOf);
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const restorers = useSettingActions('restore');

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each user
  useEffect(() => {
    if (!userId) return;
    const stay = new AbortController();
    async function restore() {
      const settings = (await getStoredUserSettings()) ?? (await renewUserSettings());
      if (!stay.signal.aborted) startAll(restorers.map(([, restore]) => restore.bind(null, settings)));
    }
    restore().catch(() => {});
    return () => stay.abort();
  }, [userId]);
}
