/*
 * Carries a gallery face or a photo face to the watch through one shared transfer. Each send gets
 * a check from `transfer.begin()` and asks it again before handing over, since a newer send, a
 * timeout or a lost connection may have ended it during a wait. The module is given a face only
 * once its previous transfer is over. `handOver()` comes right before the native call, so that the
 * reports that follow are taken for this send's.
 */
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import type { CustomWatchFace } from '@/bridge/records';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { PAIRSTATE } from '@/core/constants/watchState';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { usePairingContext } from '@/watch/pairing';
import type { WatchStay } from '../phoneServices/useWatchStay';
import type { PhotoFace, WatchFace } from './faces';
import { fileForSending } from './fileForSending';
import { uploadPhotoFace } from './uploadPhotoFace';
import type { useTransferStatus } from './useTransferStatus';

const logged = (failure: unknown) => console.log('ERROR116', reasonOf(failure));

/** Sends faces to the watch. What becomes of a transfer is told by its status. */
export function useSending(
  transfer: ReturnType<typeof useTransferStatus>,
  presentStay: () => WatchStay,
  onPhotoFaceStored: (face: CustomWatchFace) => void,
) {
  const { getLink } = usePairingContext(actionsOf);

  /** Ends at once without a watch. Answers what tells whether the transfer goes on. */
  function beginTransfer() {
    const goesOn = transfer.begin();
    if (getLink().pairState !== PAIRSTATE.CONNECTED) transfer.end(Status.STATUS_UPLOAD_GENERIC_ERROR);
    return goesOn;
  }

  /** Never fails: `loadingStatus` tells what becomes of it. */
  async function setGalleryWatchFace(face?: WatchFace) {
    if (!face?.image) return;
    const goesOn = beginTransfer();
    await transfer.untilLastIsOver();
    if (!goesOn()) return;
    // The two-minute limit starts here, so waiting for an earlier transfer doesn't count against
    // it, but preparing the file does.
    transfer.awaitReport();
    try {
      const fileName = await fileForSending(presentStay().model, face);
      if (!goesOn()) return;
      // No name means that the watch had the face and shows it now: success without a transfer.
      if (!fileName) return transfer.end(Status.STATUS_UPLOAD_SUCCESS);
      transfer.handOver();
      BrevanoCore.changeWatchFace({ imageUrl: face.image, fileName });
      // A failed count is only logged, as the face is already on its way.
      await WatchFaces.putDownloadCount(face.id).catch(logged);
    } catch (failure) {
      logged(failure);
      if (goesOn()) transfer.end(Status.STATUS_UPLOAD_GENERIC_ERROR);
    }
  }

  /** Fails when the photo doesn't reach the backend while the send goes on. `loadingStatus` tells the rest. */
  async function handleSyncCustomWatchFace(face: PhotoFace, userId: string) {
    const { userImageUrl, previewImageUrl } = face;
    if (!userImageUrl || !previewImageUrl) return;
    const stay = presentStay();
    const goesOn = beginTransfer();
    if (!goesOn()) return;
    try {
      const stored = await uploadPhotoFace({ ...face, userImageUrl, previewImageUrl }, userId);
      // The backend has the photo even if this send was given up meanwhile, so only the end of the
      // stay matters here.
      if (!stay.isOver) onPhotoFaceStored(stored);
      await transfer.untilLastIsOver();
      if (!goesOn()) return;
      transfer.handOver();
      BrevanoCore.changeWatchPhotoV2(stored);
    } catch (failure) {
      console.warn('ERROR115', reasonOf(failure));
      // A send that gave way fails quietly: `fallBack()` would wipe the newer one's state.
      if (!goesOn()) return;
      transfer.fallBack();
      throw failure;
    }
  }

  return { setGalleryWatchFace, handleSyncCustomWatchFace };
}
