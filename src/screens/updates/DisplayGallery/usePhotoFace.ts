import { useState } from 'react';
import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { useDisplayGalleryContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { PhotoFace } from '@/stores/displayGallery/faces';

/** Milliseconds in which the dialog that asked for a picture makes way for the next one. */
const PICKER_CLOSES = 800;

/** The face of the album that the user has chosen, to give it a photo, to edit it or to delete it. */
export function usePhotoFace() {
  const { loadCustomWatchFacesFromApi, handleDeleteCustomWatchFace } = useDisplayGalleryContext(actionsOf);
  const [photoFace, choosePhotoFace] = useState<PhotoFace>();
  const [isDeleting, setIsDeleting] = useState(false);

  const close = () => choosePhotoFace(undefined);

  return {
    photoFace,
    isDeleting,
    choosePhotoFace,
    close,

    editWith(userImageUrl: string) {
      if (photoFace) setTimeout(() => choosePhotoFace({ ...photoFace, userImageUrl }), PICKER_CLOSES);
    },

    closeEditor(isSent: boolean) {
      close();
      if (isSent) loadCustomWatchFacesFromApi().catch(() => {});
    },

    async remove() {
      if (!photoFace) return;
      close();
      setIsDeleting(true);
      try {
        await handleDeleteCustomWatchFace(photoFace.slotPosition);
        toastCustomSuccess({ title: 'Mostrador excluído com sucesso.' });
      } catch {
        toastCustomError({ title: 'Falha ao excluir mostrador.' });
      }
      setIsDeleting(false);
    },
  };
}
