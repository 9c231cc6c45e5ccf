/*
 * Shows the faces that the store lists for the watch, or a skeleton while they load. `disableSort`
 * keeps them in the order of that list, and a press hands the face to `setWatchFaceData`.
 */
import { SettingsTitle } from '@/components';
import { useDisplayGalleryContext } from '@/container';
import { type GalleryProps, WatchFacesCard, WatchFacesSkeleton } from './WatchFacesCard';

/** What the watch holds already. */
export function IntoWatchGallery({ isLoadingWatchFaces, setWatchFaceData }: GalleryProps) {
  const watchFaces = useDisplayGalleryContext(({ data }) => data.apiWatchFacesOnWatch);
  return (
    <>
      <SettingsTitle>Personalizados</SettingsTitle>
      {isLoadingWatchFaces ? (
        <WatchFacesSkeleton />
      ) : (
        <WatchFacesCard
          sectionName="Mostradores do relógio"
          watchFaces={watchFaces}
          emptyMessage="Selecione seus mostradores"
          onPressWatchFace={setWatchFaceData}
          disableSort
        />
      )}
    </>
  );
}
