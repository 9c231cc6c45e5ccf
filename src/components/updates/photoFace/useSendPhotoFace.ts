/*
 * Gives the parent a ref for the view of the face, a flag that is on during a capture, and `send`,
 * which hands the face and its preview to the gallery store. Nothing goes out without a preview,
 * be it the kept one or a new capture.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { useDisplayGalleryContext, useUserContext } from '@/container';
import { actionsOf, useLatestState } from '@/core/store';
import { captureView } from '@/platform/files/captureView';
import type { PhotoFace } from '@/stores/displayGallery/faces';

/** Sends a photo face with a picture of it, which is taken anew only when the clock isn't as it was. */
export function useSendPhotoFace(onFailure: () => void) {
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const { handleSyncCustomWatchFace } = useDisplayGalleryContext(actionsOf);
  const frame = useRef<View>(null);
  const [isTakingPicture, setTakingPicture, getTakingPicture] = useLatestState(false);

  // A failed capture resolves to undefined, which `send` takes as no picture, and the flag is
  // cleared either way.
  function takePicture() {
    setTakingPicture(true);
    return captureView(frame)
      .catch(() => undefined)
      .finally(() => setTakingPicture(false));
  }

  async function send(face: PhotoFace, initialFace: PhotoFace, isPhotoShown: boolean) {
    // Asks the getter, because `isTakingPicture` holds only the value of the render that made this
    // function.
    if (!userId || getTakingPicture()) return;
    const isAsBefore =
      face.timeColor === initialFace.timeColor && face.timePosition === initialFace.timePosition;
    // With a new color `isAsBefore` is false, so the kept preview is passed over and the view is
    // captured, provided the photo has loaded.
    const previewImageUrl = (isAsBefore && face.previewImageUrl) || (isPhotoShown && (await takePicture()));
    if (previewImageUrl)
      await handleSyncCustomWatchFace({ ...face, previewImageUrl }, userId).catch(onFailure);
  }

  return { frame, isTakingPicture, send };
}
