import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useIsConnected } from '@/watch/useIsConnected';

/**
 * Loads the gallery of the paired model as soon as its watch is connected, and answers whether that is still to come.
 * A lost connection ends the waiting: the store may know enough.
 */
export function useGalleryOnceConnected() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const isConnected = useIsConnected();
  const hasFacesOnWatch = useDisplayGalleryContext(({ data }) => data.apiWatchFacesOnWatch.length > 0);
  const { loadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  const loadedModel = useRef<string>(null);
  const [isLoading, setIsLoading] = useState(true);

  const isKnown = useEffectEvent(() => hasFacesOnWatch && loadedModel.current === model);

  useEffect(() => {
    if (!isConnected || isKnown()) return;
    let isAwaited = true;
    const end = () => {
      if (isAwaited) setIsLoading(false);
      isAwaited = false;
    };
    loadedModel.current = model;
    setIsLoading(true);
    loadGalleryDisplays().then(end, end);
    return end;
  }, [model, isConnected, loadGalleryDisplays]);

  return isLoading;
}
