/*
 * Shows one face over a picture of the paired watch, with ways to mark it as a favourite, use or
 * send it, and delete it from the watch. Work goes one of two ways. Commands by file name close
 * the dialog first and tell the outcome in a notice or a toast, while a full send hands the face
 * to the store and doesn't close the dialog itself. The transfer hook supplies isSending for the
 * buttons, and closing by the user goes through its closeByUser instead of straight to
 * closeCallback.
 */
import { Image, StyleSheet } from 'react-native';
import { toastCustomError } from 'ui-kit';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { watchFaces } from '@/assetsV2/watchFaces';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { actionsOf } from '@/core/store';
import type { WatchFace } from '@/stores/displayGallery/faces';
import { BaseModal } from '../dialogs/BaseModal';
import { GENERAL_MESSAGES } from '../messages';
import { LinkText2 } from '../screen/texts';
import { FavoriteButton } from './FavoriteButton';
import { TransferControls } from './TransferControls';
import { useFaceNotice } from './useFaceNotice';
import { useTransferDialog } from './useTransferDialog';
import { WatchPicture } from './WatchPicture';
import { type ScreenArea, screenOf } from './watchScreens';

/** Where an icon stands for a face without a picture. */
const ICON: ScreenArea = { top: 116, left: 75, width: 25, height: 25 };

export type WatchFacePreviewModalProps = {
  isVisible: boolean;
  /**
   * While it is undefined the footer is left out and the picture falls back to the icon.
   */
  watchFaceData?: WatchFace;
  closeCallback: () => void;
  /** After a face came to the watch, or left it. */
  onSuccess?: () => void;
  setErrorModalType: (type: ErrorModalType) => void;
};

/** Shows a face of the gallery on the user's watch, and what can be done with it. */
export function WatchFacePreviewModal({
  isVisible,
  watchFaceData: face,
  closeCallback,
  onSuccess,
  setErrorModalType,
}: WatchFacePreviewModalProps) {
  // Only the font family is taken from the heading, so the link keeps its own size.
  const bold = { fontFamily: useTheme().typography.h3.fontFamily };
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { setGalleryWatchFace, setWatchFaceByName, deleteWatchFaceByName } =
    useDisplayGalleryContext(actionsOf);
  const tellSuccess = useFaceNotice();
  const { isSending, fail, closeByUser } = useTransferDialog({
    isVisible,
    closeCallback,
    setErrorModalType,
    onSuccess,
  });

  /** What takes the watch only a moment: the dialog doesn't wait for it. */
  async function order(command: (fileName: string) => Promise<unknown>, success: string, failure: string) {
    // Closing may clear the parent's chosen face, but this call still holds the face of the render
    // it came from, so the name below is the right one.
    closeCallback();
    try {
      await command(face?.name ?? '');
      tellSuccess(success);
      // Failures are caught here and never reach the caller, so this result is its only way to
      // tell them from success.
      return true;
    } catch {
      toastCustomError({ title: failure, visibilityTime: 3000 });
      return false;
    }
  }

  // A face already on the watch is set by its name. So is a fixed one, even with isOnWatch false,
  // if the model has the holdsFixedFaces trait; on a model without it the same face goes through
  // setGalleryWatchFace.
  function send() {
    if (face?.isOnWatch || (face?.isFixed && hasTrait(model, 'holdsFixedFaces')))
      void order(setWatchFaceByName, GENERAL_MESSAGES.sentSuccessfully, 'Erro ao enviar mostrador');
    else setGalleryWatchFace(face);
  }

  // Calls onSuccess itself, because order doesn't, and only once the deletion has succeeded.
  // Setting a face by name doesn't call it.
  async function remove() {
    const { deletedSuccessfully } = GENERAL_MESSAGES;
    if (await order(deleteWatchFaceByName, deletedSuccessfully, 'Erro ao excluir mostrador')) onSuccess?.();
  }

  // With a preview the image fills the model's screen area. Without one it shrinks to ICON, whose
  // middle is 75 + 12.5 = 87.5 across, about half of the 176 that the watch is wide. A full list
  // of favourites is reported only when nothing is being sent.
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeByUser}
      title="Pré-visualização"
      footerType="vertical"
      customFooterButtons={
        face && (
          <>
            {checkFeatureByDevice(model, DEVICE.FAVORITE_DISPLAY_GALLERY.LABEL) && (
              <FavoriteButton
                face={face}
                model={model}
                onFull={() => !isSending && fail([ErrorModalType.FAVORITE_MODAL_LIMIT, 500])}
              />
            )}
            <TransferControls
              label={face.isOnWatch ? 'Usar mostrador' : 'Enviar para o relógio'}
              isSending={isSending}
              onPress={send}
            >
              {face.isOnWatch && face.canBeDeleted && (
                <LinkText2 onPress={remove} style={[styles.link, bold]}>
                  Excluir mostrador do relógio
                </LinkText2>
              )}
            </TransferControls>
          </>
        )
      }
    >
      <WatchPicture model={model} area={face?.preview ? screenOf(model).area : ICON}>
        <Image
          source={face?.preview ? { uri: face.preview } : watchFaces.addCustomImage}
          resizeMode="cover"
          style={styles.face}
        />
      </WatchPicture>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  face: { width: '100%', height: '100%' },
  link: { alignSelf: 'center', marginTop: pixelToDP(4) },
});
