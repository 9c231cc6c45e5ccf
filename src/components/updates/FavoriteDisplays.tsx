import { useDisplayGalleryContext } from '@/container';
import { GalleryCard } from './GalleryCard';

/** The user's favourites among the faces of the gallery. */
export function FavoriteDisplays() {
  const favorites = useDisplayGalleryContext(({ data }) => data.favoriteDisplaysData);
  return (
    <GalleryCard
      title="Mostradores Favoritos"
      faces={favorites.map(({ watchFace }) => watchFace)}
      emptyText="Selecione até 10 mostradores favoritos"
      shape={{ width: 88, height: 88, borderRadius: 16 }}
    />
  );
}
