import { useEffect } from 'react';
import { useSyncHandlerContext } from '@/container';
import { AutomaticSyncBlocker } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';

/** No sync begins by itself while the watch is busy with an update: the phone may have been locked meanwhile. */
export function useHoldSyncs(isUpdating: boolean) {
  const { addAutomaticSyncBlock, removeAutomaticSyncBlock } = useSyncHandlerContext(actionsOf);

  useEffect(() => {
    if (!isUpdating) return;
    addAutomaticSyncBlock(AutomaticSyncBlocker.UPDATE);
    return () => removeAutomaticSyncBlock(AutomaticSyncBlocker.UPDATE);
  }, [isUpdating, addAutomaticSyncBlock, removeAutomaticSyncBlock]);
}
