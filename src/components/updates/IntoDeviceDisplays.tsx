/*
 * Feeds a gallery card with the store's list of faces on the watch, and reloads the gallery after
 * a success without waiting for it; a failed reload is dropped without a message.
 */
import { useDisplayGalleryContext } from '@/container';
import { actionsOf } from '@/core/store';
import { GalleryCard } from './GalleryCard';

/** The faces of the gallery that are on the watch. */
export function IntoDeviceDisplays() {
  const faces = useDisplayGalleryContext(({ data }) => data.apiWatchFacesOnWatch);
  const { reloadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  return (
    <GalleryCard
      title="Mostradores do relógio"
      faces={faces}
      emptyText="Selecione seus mostradores"
      shape={{ width: 75, height: 88, borderRadius: 16 }}
      onSuccess={() => void reloadGalleryDisplays().catch(() => {})}
    />
  );
}
