import { useDisplayGalleryContext } from '@/container';
import { FAVORITE_DISPLAY_LIMIT } from '@/core/constants/watchFaces';
import { GalleryCard } from './GalleryCard';

/** The user's favourites among the faces of the gallery. */
export function FavoriteDisplays() {
  const favorites = useDisplayGalleryContext(({ data }) => data.favoriteDisplaysData);
  return (
    <GalleryCard
      title="Mostradores Favoritos"
      faces={favorites.map(({ watchFace }) => watchFace)}
      emptyText={`Selecione até ${FAVORITE_DISPLAY_LIMIT} mostradores favoritos`}
      shape={{ width: 88, height: 88, borderRadius: 16 }}
    />
  );
}
