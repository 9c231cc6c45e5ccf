import { useState } from 'react';
import type { FollowedSync } from './useFollowedSync';

/** On an iPhone a pull only arms the sync, which starts when the released list is back at its top. */
export function useSyncOnRelease({ isRefreshing, startSync }: FollowedSync) {
  const [shouldSyncOnRelease, setShouldSyncOnRelease] = useState(false);
  /** A pull that began during a sync arms none, though that sync may end under the finger. */
  const [pulledWhileSyncing, setPulledWhileSyncing] = useState(false);
  if (isRefreshing && shouldSyncOnRelease) setShouldSyncOnRelease(false);
  const mayArm = !isRefreshing && !pulledWhileSyncing;

  return {
    shouldSyncOnRelease,
    isArrowShown: mayArm,
    onPulled() {
      if (mayArm) setShouldSyncOnRelease(true);
      // The one that runs is what he asks for.
      else if (isRefreshing) startSync();
    },
    /** The offset is negative while the list is pulled past its top. */
    onScrolled(offset: number) {
      if (offset < 0) {
        if (isRefreshing) setPulledWhileSyncing(true);
        return;
      }
      setPulledWhileSyncing(false);
      if (shouldSyncOnRelease) startSync();
    },
  };
}
