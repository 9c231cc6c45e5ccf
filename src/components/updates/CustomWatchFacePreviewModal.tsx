import { toastCustomError } from 'ui-kit';
import type { ErrorModalType } from '@/core/constants/watchFaces';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { BaseModal } from '../dialogs/BaseModal';
import { PhotoFaceEditor } from './photoFace/PhotoFaceEditor';
import { useSendPhotoFace } from './photoFace/useSendPhotoFace';
import { useTransferDialog } from './useTransferDialog';

export type CustomWatchFacePreviewModalProps = {
  isVisible: boolean;
  /** The slot's face as it is stored, or a new one whose photo was just chosen. */
  watchFaceData?: PhotoFace;
  /** Hears whether the face was sent. */
  closeCallback: (isSent: boolean) => void;
  onDelete: () => void;
  setErrorModalType: (type: ErrorModalType) => void;
};

/** Makes a watch face of the user's photo, and sends it. */
export function CustomWatchFacePreviewModal({
  watchFaceData,
  onDelete,
  ...host
}: CustomWatchFacePreviewModalProps) {
  const { isSending, fail, closeByUser } = useTransferDialog({
    ...host,
    onFailure: () => toastCustomError({ title: 'Erro ao enviar mostrador', visibilityTime: 3000 }),
  });
  const { frame, isTakingPicture, send } = useSendPhotoFace(() => fail());
  return (
    <BaseModal
      isVisible={host.isVisible}
      title="Pré-visualização"
      closeCallback={() => isTakingPicture || closeByUser()}
      hasOwnScrolling
      contentSpacing="none"
    >
      {watchFaceData && (
        <PhotoFaceEditor
          initialFace={watchFaceData}
          frame={frame}
          isTakingPicture={isTakingPicture}
          isSending={isSending}
          onSend={(face, isPhotoShown) => send(face, watchFaceData, isPhotoShown)}
          onDelete={onDelete}
        />
      )}
    </BaseModal>
  );
}
