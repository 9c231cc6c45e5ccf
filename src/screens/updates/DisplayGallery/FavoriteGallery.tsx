/*
 * Shows the favourite faces in a card, or a skeleton while they load. The card sorts them by the
 * `orderWatchFace` of the face itself, and its empty message names the limit, which isn't enforced
 * here.
 */
import { SettingsTitle } from '@/components';
import { useDisplayGalleryContext } from '@/container';
import { FAVORITE_DISPLAY_LIMIT } from '@/core/constants/watchFaces';
import { type GalleryProps, WatchFacesCard, WatchFacesSkeleton } from './WatchFacesCard';

export function FavoriteGallery({ isLoadingWatchFaces, setWatchFaceData }: GalleryProps) {
  // Each entry wraps its face, so the card gets the unwrapped ones.
  const favorites = useDisplayGalleryContext(({ data }) => data.favoriteDisplaysData);
  return (
    <>
      <SettingsTitle>Personalizados</SettingsTitle>
      {isLoadingWatchFaces ? (
        <WatchFacesSkeleton />
      ) : (
        <WatchFacesCard
          sectionName="Favoritos"
          watchFaces={favorites.map(({ watchFace }) => watchFace)}
          emptyMessage={`Selecione até ${FAVORITE_DISPLAY_LIMIT} mostradores favoritos`}
          onPressWatchFace={setWatchFaceData}
        />
      )}
    </>
  );
}
