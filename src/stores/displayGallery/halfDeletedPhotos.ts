import { text } from '@/bridge/shape';
import { Storage } from '@/core/storage';

const KEY = 'useDisplayGalleryContext-halfDeletedPhotos';

const read = async () => (await Storage.getJsonData(KEY, [text]).catch(() => null)) ?? [];

/** The photo faces that the watch has lost, but not yet the backend: another try would take the next photo there. */
export const halfDeletedPhotos = {
  has: async (photo: string) => (await read()).includes(photo),
  add: async (photo: string) => Storage.persist(KEY, [...(await read()), photo]),
  async drop(photo: string) {
    const photos = await read();
    if (photos.includes(photo))
      Storage.persist(
        KEY,
        photos.filter((other) => other !== photo),
      );
  },
};
