import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useWatchInfoContext } from '@/container';
import { Sync } from '@/core/constants/sync';

export const askToWaitForSync = () => BrevanoCore.showToast({ message: Sync.stillSyncingToastMessage });

/** Makes a press that is refused during a sync. It asks when it is pressed, so no sync draws its component again. */
export function useUnlessSyncing(press: () => void) {
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);
  return () => (isSyncOngoingRef.current ? askToWaitForSync() : press());
}
