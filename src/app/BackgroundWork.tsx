import { useEffect } from 'react';
import { hideToast } from 'ui-kit';
import { useTheme } from 'ui-kit/base';
import { useHoldSyncs } from '@/components/updates/useHoldSyncs';
import { useDisplayGalleryContext, useNotificationCenterContext, useUserContext } from '@/container';
import { startAll } from '@/core/async';
import { AutomaticSyncBlocker } from '@/core/constants/sync';
import { Logger } from '@/core/logger';
import { bluetoothAdapter } from '@/platform/permissions/bluetoothAdapter';
import { paintGround } from '@/platform/window/paintGround';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { useOwedToAccount } from './useOwedToAccount';
import { usePushMessages } from './usePushMessages';
import { useRestoredState } from './useRestoredState';
import { useWatchStart } from './useWatchStart';

/** Looks for news of a signed-in user whenever he comes or goes. */
function useNewsOfUser(appStateVisible: boolean) {
  const { data, actions } = useUserContext();
  const { checkIfHasNewNotifications } = useNotificationCenterContext().actions;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the user or of visibility is the occasion
  useEffect(() => {
    if (actions.userIsLogged()) startAll([checkIfHasNewNotifications, actions.getCacheStravaConnected]);
  }, [data.loggedUser, appStateVisible]);
}

/** What runs for as long as the app does; it draws nothing. */
export function BackgroundWork() {
  const { appState, appStateVisible } = useAppStateVisible();
  const { background } = useTheme().palette;

  useWatchStart(appStateVisible);
  useRestoredState();
  useOwedToAccount();
  // Not by the dialog that sends it: the watch may get it after that has closed.
  const isSendingFace = useDisplayGalleryContext(({ data }) => data.isSendingFace);
  useHoldSyncs(isSendingFace, AutomaticSyncBlocker.FACE);

  useEffect(() => {
    Logger.loadCache();
    return Logger.saveCache;
  }, []);

  // The window's ground shows where a keyboard leaves or a screen turns, and would flash there in another colour.
  useEffect(() => {
    paintGround(background).catch(() => {});
  }, [background]);

  // What waits for the end of a toast (a save that can still be undone) may never run once the phone sleeps.
  useEffect(() => {
    if (appState === 'background') hideToast();
  }, [appState]);

  usePushMessages();
  useEffect(bluetoothAdapter.start, []);
  useNewsOfUser(appStateVisible);
  return null;
}
