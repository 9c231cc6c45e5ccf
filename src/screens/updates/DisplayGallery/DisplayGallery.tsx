import { MainBackgroundContainer, MainHeader } from '@/components';
import { usePairingContext } from '@/container';
import { FacesOfWatch } from './FacesOfWatch';
import { useGalleryLoad } from './useGalleryLoad';

/** Where the owner of a watch chooses what it shows. */
export function DisplayGallery() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { isLoading, isAlbumKnown } = useGalleryLoad(model);
  return (
    <MainBackgroundContainer>
      <MainHeader title="Mostradores" showBackButton showHelpButton />
      {/* What was chosen for one watch must not reach another. */}
      <FacesOfWatch key={model} model={model} isLoadingWatchFaces={isLoading} isAlbumKnown={isAlbumKnown} />
    </MainBackgroundContainer>
  );
}
