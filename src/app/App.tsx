import { useEffect } from 'react';
import { ThemedStatusBar } from '@/components/ThemedStatusBar';
import { useNotificationCenterContext, useUserContext } from '@/container';
import { startAll } from '@/core/async';
import { Logger } from '@/core/logger';
import { RouterContainer } from '@/navigation/RouterContainer';
import { useAppStateVisible } from '@/platform/useAppStateVisible';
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

export function App() {
  const { appStateVisible } = useAppStateVisible();

  useWatchStart(appStateVisible);
  useRestoredState();

  useEffect(() => {
    Logger.loadCache();
    return Logger.saveCache;
  }, []);

  usePushMessages();
  useNewsOfUser(appStateVisible);

  return (
    <>
      <ThemedStatusBar />
      <RouterContainer />
    </>
  );
}
