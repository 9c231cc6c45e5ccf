import { useEffect, useEffectEvent, useState } from 'react';
import { toastCustomError } from 'ui-kit';
import { useDisplayGalleryContext } from '@/container';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';

/** Has the model's faces loaded: tells whether the screen still waits for the first of them, and knows the album. */
export function useGalleryLoad(model: DeviceModel | null) {
  const { loadCustomWatchFacesFromApi, loadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  const [isLoading, setIsLoading] = useState(true);
  const [isAlbumKnown, setIsAlbumKnown] = useState(true);

  const load = useEffectEvent(() =>
    Promise.allSettled([loadCustomWatchFacesFromApi(), loadGalleryDisplays()]),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another model has other faces
  useEffect(() => {
    let isPresent = true;
    void load().then((outcomes) => {
      if (!isPresent) return;
      setIsLoading(false);
      setIsAlbumKnown(outcomes[0].status === 'fulfilled');
      if (outcomes.some(({ status }) => status === 'rejected'))
        toastCustomError({ title: 'Não foi possível carregar os mostradores.' });
    });
    return () => {
      isPresent = false;
    };
  }, [model]);

  return { isLoading, isAlbumKnown };
}
