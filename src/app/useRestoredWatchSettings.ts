/*
 * Keeps the stores in step with the user's settings document. Two effects ask for it, one as this
 * phone has stored it and one as the account has it; a third hands the document to every restorer
 * whenever the store holds a new one.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  useDisplayGalleryContext,
  useExerciseContext,
  useHomeContext,
  useUserContext,
  useUserSettingsContext,
} from '@/container';
import { startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { actionsOf } from '@/core/store';
import { useIsOnline } from '@/platform/useIsOnline';
import { useSettingActions } from '@/stores/watchSettings/settingStores';

/**
 * Gives every store its part of the settings document, as soon as this phone knows it and whenever another phone has
 * changed it. The watch hears of that in the next sync.
 */
export function useRestoredWatchSettings() {
  const document = useUserSettingsContext(({ data }) => data.userSettings);
  const { getStoredUserSettings, renewUserSettings } = useUserSettingsContext(actionsOf);
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  // As long as the net's state is unknown this is false, so the account is asked.
  const isOffline = useIsOnline() === false;
  const home = useHomeContext(actionsOf);

  const restorers: ((settings: UserSettings) => unknown)[] = [
    ...useSettingActions('restore').map(([, restore]) => restore),
    useUserContext(actionsOf).restoreGoals,
    useExerciseContext(actionsOf).setQuickActivityFromUserSettings,
    useDisplayGalleryContext(actionsOf).setFavoriteDisplayFromUserSettings,
    home.setHighlightCardOrderFromUserSettings,
    home.setConfigurationCardOrderFromUserSettings,
  ];
  // An effect event sees the restorers of the latest render without being a dependency, so new
  // functions alone restore nothing.
  const restore = useEffectEvent((settings: UserSettings) =>
    startAll(restorers.map((ownRestore) => () => ownRestore(settings))),
  );

  // Apart from the renewal below, so that the stored document is also asked for without a net.
  useEffect(() => {
    if (userId) startAll([getStoredUserSettings]);
  }, [userId, getStoredUserSettings]);

  useEffect(() => {
    if (userId && !isOffline) startAll([renewUserSettings]);
  }, [userId, isOffline, renewUserSettings]);

  useEffect(() => {
    if (document) restore(document);
  }, [document]);
}
