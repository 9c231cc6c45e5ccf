/*
 * Puts together the sections that the model's features allow and decides which dialog is open. A
 * press in a gallery sets `watchFaceData`, one in the album goes to `usePhotoFace`, and each
 * dialog is visible by what is set. A photo face without a picture opens the picker; once
 * `editWith` has given it one, the editor takes over. Both preview dialogs report errors through
 * `setErrorModalType`, which opens the error dialog.
 */
import { useState } from 'react';
import {
  CustomWatchFacePreviewModal,
  PickerImageModal,
  useCloseScreen,
  WatchFacePreviewErrorModal,
  WatchFacePreviewModal,
} from '@/components';
import { useDisplayGalleryContext, usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import type { WatchFace } from '@/stores/displayGallery/faces';
import { CustomGallery } from './CustomGallery';
import { FavoriteGallery } from './FavoriteGallery';
import { IntoWatchGallery } from './IntoWatchGallery';
import { OrvalenGallery } from './OrvalenGallery';
import { usePhotoFace } from './usePhotoFace';

type FacesOfWatchProps = { model: DeviceModel | null; isLoadingWatchFaces: boolean; isAlbumKnown: boolean };

/** The faces that the model offers, and the dialogs of the one that is chosen. */
export function FacesOfWatch({ model, isLoadingWatchFaces, isAlbumKnown }: FacesOfWatchProps) {
  const { reloadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  const { getLink } = usePairingContext(actionsOf);
  const closeScreen = useCloseScreen();
  // While set, it hides the photo dialogs but doesn't clear `album.photoFace`: a photo that came
  // meanwhile shows once this is undefined again.
  const [watchFaceData, setWatchFaceData] = useState<WatchFace>();
  const album = usePhotoFace();
  const [errorModalType, setErrorModalType] = useState(ErrorModalType.NONE);

  // One dialog at a time: a photo may come while another face is looked at.
  const photoFace = watchFaceData ? undefined : album.photoFace;
  const has = (feature: { LABEL: string }) => checkFeatureByDevice(model, feature.LABEL);
  // The state setter goes down as it is, because React keeps its identity between renders. A new
  // function here would be a changed prop for the galleries at each choice.
  const gallery = { isLoadingWatchFaces, setWatchFaceData };

  // Reads the link at the moment of closing, as the watch may have gone since the error came up.
  // In any state but `CONNECTED` the screen closes with the dialog.
  function closeError() {
    setErrorModalType(ErrorModalType.NONE);
    if (getLink().pairState !== PAIRSTATE.CONNECTED) closeScreen();
  }

  // The sections are children of the long list so that they scroll with it, while the dialogs stay
  // outside.
  return (
    <>
      <OrvalenGallery {...gallery}>
        {has(DEVICE.FAVORITE_DISPLAY_GALLERY) && <FavoriteGallery {...gallery} />}
        {has(DEVICE.INTO_WATCH_DISPLAYS) && <IntoWatchGallery {...gallery} />}
        {/* A photo put into a place that only looks empty would take another one's. */}
        {isAlbumKnown && has(DEVICE.CUSTOM_DISPLAY_GALLERY) && (
          <CustomGallery
            // Until a face is gone nobody can delete it twice: the watch would lose another one.
            isLoadingWatchFaces={isLoadingWatchFaces || album.isDeleting}
            onPressCustomWatchFace={album.choosePhotoFace}
          />
        )}
      </OrvalenGallery>
      <WatchFacePreviewModal
        isVisible={!!watchFaceData}
        watchFaceData={watchFaceData}
        closeCallback={() => setWatchFaceData(undefined)}
        onSuccess={() => reloadGalleryDisplays().catch(() => {})}
        setErrorModalType={setErrorModalType}
      />
      <PickerImageModal
        isVisible={!!photoFace && !photoFace.userImageUrl}
        closeCallback={album.close}
        onImageReceived={album.editWith}
        customWidth={500}
        customHeight={600}
      />
      <CustomWatchFacePreviewModal
        isVisible={!!photoFace?.userImageUrl}
        watchFaceData={photoFace}
        closeCallback={album.closeEditor}
        onDelete={album.remove}
        setErrorModalType={setErrorModalType}
      />
      <WatchFacePreviewErrorModal
        isVisible={errorModalType !== ErrorModalType.NONE}
        errorModalType={errorModalType}
        closeCallback={closeError}
      />
    </>
  );
}
