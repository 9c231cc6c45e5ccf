/*
 * Offers the library and the camera, and passes the path of the chosen picture to the owner. A
 * picture can come by two routes: straight from `pickFrom`, or through `useReturnedPicture` if the
 * app was ended while the user was choosing.
 */
import { BrevanoDoubleButtonIconModal } from 'ui-kit';
import { general } from '@/assetsV2/general';
import { pickPicture } from '@/platform/files/pickPicture';
import { useReturnedPicture } from './useReturnedPicture';

type PickerImageModalProps = {
  isVisible: boolean;
  /** Follows every choice, whether a picture came of it or not. */
  closeCallback: () => void;
  onImageReceived: (path: string) => void;
  /** The picture's size in pixels. */
  customWidth?: number;
  customHeight?: number;
};

/** Asks for a picture from the phone's library or camera. */
export function PickerImageModal({
  isVisible,
  closeCallback,
  onImageReceived,
  customWidth = 500,
  customHeight = 500,
}: PickerImageModalProps) {
  const receive = (picture: string) => {
    onImageReceived(picture);
    closeCallback();
  };
  // Looks only while the dialog is visible, and asks for the same size as `pickFrom`, so the owner
  // gets equal dimensions by either route.
  useReturnedPicture(customWidth, customHeight, receive, isVisible);

  // Without a path `onImageReceived` is skipped, and a failure is dropped silently. `finally`
  // comes last so that the dialog closes after all of these outcomes.
  const pickFrom = (source: 'library' | 'camera') =>
    pickPicture(customWidth, customHeight, source)
      .then((path) => path && onImageReceived(path))
      .catch(() => {})
      .finally(closeCallback);
  return (
    <BrevanoDoubleButtonIconModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Como você deseja prosseguir?"
      leftButtonLabel="Galeria"
      leftButtonIcon={general.imagePlaceholderGreen}
      onPressLeftButton={() => pickFrom('library')}
      rightButtonLabel="Tirar foto"
      rightButtonIcon={general.cameraGreen}
      onPressRightButton={() => pickFrom('camera')}
    />
  );
}
