import { useState } from 'react';
import { useSyncHandlerContext, useWatchInfoContext } from '@/container';
import { SYNC_STATUS } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { useIsConnected } from '@/watch/useIsConnected';

/** The sync that the user is shown: his own at once, any other once the watch has begun it. */
export function useFollowedSync() {
  const isConnected = useIsConnected();
  // The store's own word, so that no way of ending leaves the bar behind. Each start and end changes its record.
  const isRunning = useWatchInfoContext(({ data }) => data.isSyncOngoingRef.current);
  const hasWatchBegun = useWatchInfoContext(({ data }) => data.syncStatus !== SYNC_STATUS.NONE);
  const handler = useSyncHandlerContext(actionsOf);
  const [wasAskedFor, setWasAskedFor] = useState(false);
  if (wasAskedFor && !isRunning) setWasAskedFor(false);

  return {
    isConnected,
    isRefreshing: isRunning && (wasAskedFor || hasWatchBegun),
    startSync() {
      if (!isConnected) return;
      handler.startSync();
      setWasAskedFor(true);
    },
  };
}

export type FollowedSync = ReturnType<typeof useFollowedSync>;
