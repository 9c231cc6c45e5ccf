import { useEffect, useEffectEvent, useState } from 'react';
import { toastCustomError } from 'ui-kit';
import { useSyncHandlerContext, useWatchInfoContext } from '@/container';
import { markSession } from '@/core/backend/client';
import { SYNC_STATUS, Sync } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';
import { markPairing } from '@/watch/markPairing';
import { useIsConnected } from '@/watch/useIsConnected';

/**
 * The sync that the user is shown: his own at once, any other once the watch has begun it. He is told of the failure of
 * one that he has asked for, be it while it ran already.
 */
export function useFollowedSync() {
  const isConnected = useIsConnected();
  // The store's own word, so that no way of ending leaves the bar behind. Each start and end changes its record.
  const isRunning = useWatchInfoContext(({ data }) => data.isSyncOngoingRef.current);
  const hasWatchBegun = useWatchInfoContext(({ data }) => data.syncStatus !== SYNC_STATUS.NONE);
  const wasSyncWhole = useSyncHandlerContext(({ data }) => data.wasSyncWhole);
  const handler = useSyncHandlerContext(actionsOf);
  /** Set while he waits for its end, to what tells whether he has left, or unpaired the watch, since. */
  const [asker, setAsker] = useState<{ isGone: () => boolean }>();

  const tellEnd = useEffectEvent(() => {
    if (asker && !wasSyncWhole && !asker.isGone()) toastCustomError({ title: Sync.failureMessage });
    setAsker(undefined);
  });
  useEffect(() => {
    if (!isRunning) tellEnd();
  }, [isRunning]);

  return {
    isConnected,
    isRefreshing: isRunning && (asker !== undefined || hasWatchBegun),
    startSync() {
      if (!isConnected) return;
      handler.startSync();
      const changes = [markSession(), markPairing()];
      setAsker({ isGone: () => changes.some((hasHappened) => hasHappened()) });
    },
  };
}

export type FollowedSync = ReturnType<typeof useFollowedSync>;
