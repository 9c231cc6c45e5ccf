import { useEffect, useEffectEvent } from 'react';
import { useSyncHandlerContext, useUserContext } from '@/container';
import { usePayOwed } from '@/container/usePayOwed';
import { startAll } from '@/core/async';
import { SyncStep } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { useIsOnline } from '@/platform/useIsOnline';

/**
 * Brings the account what it has yet to get, and this phone the profile as it stands there: at the start, at each
 * sign-in, after each sync, and when the net is back.
 */
export function useOwedToAccount() {
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const isSyncing = useSyncHandlerContext(({ data }) => data.syncStep !== SyncStep.NONE);
  const isOffline = useIsOnline() === false;
  const payOwed = useEffectEvent(usePayOwed());
  const { renewProfile } = useUserContext(actionsOf);

  useEffect(() => {
    if (userId && !isSyncing && !isOffline) startAll([payOwed, renewProfile]);
  }, [userId, isSyncing, isOffline, renewProfile]);
}
