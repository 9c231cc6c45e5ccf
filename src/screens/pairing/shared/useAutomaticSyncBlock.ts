import { useEffect } from 'react';
import { useSyncHandlerContext } from '@/container';
import { AutomaticSyncBlocker } from '@/core/constants/sync';
import { actionsOf } from '@/core/store';

/** A new watch is set up before its first sync. The block outlasts the screen: the home screen lifts it. */
export function useAutomaticSyncBlock() {
  const { addAutomaticSyncBlock } = useSyncHandlerContext(actionsOf);
  useEffect(() => addAutomaticSyncBlock(AutomaticSyncBlocker.PAIRING), [addAutomaticSyncBlock]);
}
