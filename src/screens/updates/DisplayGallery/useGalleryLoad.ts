/*
 * Loads the album and the faces side by side, on mount and for each new model. `allSettled` waits
 * for both and never rejects, so one failure leaves the other's result usable. At most one message
 * is shown for a load.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { toastCustomError } from 'ui-kit';
import { useDisplayGalleryContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';

/** Has the model's faces loaded: tells whether the screen still waits for the first of them, and knows the album. */
export function useGalleryLoad(model: DeviceModel | null) {
  const { loadCustomWatchFacesFromApi, loadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  const hadFaces = useDisplayGalleryContext(({ data }) => data.apiWatchFaces.length > 0);
  // Turns false with the first outcome and stays so: a later model loads without skeletons.
  const [isLoading, setIsLoading] = useState(true);
  const [isAlbumKnown, setIsAlbumKnown] = useState(true);

  const load = useEffectEvent(() =>
    Promise.allSettled([loadCustomWatchFacesFromApi(), loadGalleryDisplays()]),
  );

  const tellFailure = useEffectEvent((hasPhotos: boolean, hasFaces: boolean) => {
    // A model without an album isn't told of its failure. If both loads fail and the store holds
    // no faces, the message is about the faces.
    const lacksAlbum = !hasPhotos && checkFeatureByDevice(model, DEVICE.CUSTOM_DISPLAY_GALLERY.LABEL);
    if (lacksAlbum && (hasFaces || hadFaces))
      toastCustomError({ title: 'Não foi possível carregar o álbum de fotos.' });
    else if (!hasFaces) toastCustomError({ title: 'Não foi possível carregar os mostradores.' });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another model has other faces
  useEffect(() => {
    // Cleared when the model changes, so a late answer for the earlier one is dropped.
    let isPresent = true;
    void load().then((outcomes) => {
      if (!isPresent) return;
      const [hasPhotos, hasFaces] = outcomes.map(({ status }) => status === 'fulfilled');
      setIsLoading(false);
      setIsAlbumKnown(hasPhotos === true);
      tellFailure(hasPhotos === true, hasFaces === true);
    });
    return () => {
      isPresent = false;
    };
  }, [model]);

  return { isLoading, isAlbumKnown };
}
