import { useEffect } from 'react';
import { useSyncHandlerContext } from '@/container';
import { AutomaticSyncBlocker } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';

/** Each holds them for itself: a face may end while the next update runs. */
type Reason = typeof AutomaticSyncBlocker.UPDATE | typeof AutomaticSyncBlocker.FACE;

/** No sync begins by itself while the watch is busy with an update: the phone may have been locked meanwhile. */
export function useHoldSyncs(isUpdating: boolean, reason: Reason = AutomaticSyncBlocker.UPDATE) {
  const { addAutomaticSyncBlock, removeAutomaticSyncBlock } = useSyncHandlerContext(actionsOf);

  useEffect(() => {
    if (!isUpdating) return;
    addAutomaticSyncBlock(reason);
    return () => removeAutomaticSyncBlock(reason);
  }, [isUpdating, reason, addAutomaticSyncBlock, removeAutomaticSyncBlock]);
}
