import { containerStore, unbuilt } from '@/core/store';

export function __useDisplayGalleryData() {
  return {
    data: {},
    actions: { loadCaches: unbuilt, setFavoriteDisplayFromUserSettings: unbuilt, resetDisplay: unbuilt },
  };
}

export const [DisplayGalleryStoreProvider, useDisplayGalleryContext] =
  containerStore(__useDisplayGalleryData);
