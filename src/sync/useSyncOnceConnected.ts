import { useEffect, useEffectEvent, useRef } from 'react';
import { markPairing } from '@/watch/markPairing';
import { useIsConnected } from '@/watch/useIsConnected';

/** For a watch that can't sync yet: it does as soon as it is connected, unless it is unpaired by then. */
export function useSyncOnceConnected(startSync: () => void) {
  const isConnected = useIsConnected();
  const wasUnpaired = useRef<() => boolean>(undefined);

  const startAwaited = useEffectEvent(() => {
    if (wasUnpaired.current?.() === false) startSync();
    wasUnpaired.current = undefined;
  });
  useEffect(() => {
    if (isConnected) startAwaited();
  }, [isConnected]);

  return () => {
    wasUnpaired.current = markPairing();
  };
}
