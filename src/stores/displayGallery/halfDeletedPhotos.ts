import { text } from '@/bridge/shape';
import { Storage } from '@/core/storage';

const KEY = 'useDisplayGalleryContext-halfDeletedPhotos';

interface Photo {
  /** The model's. */
  slug?: string | null;
  slotPosition: number;
}

const nameOf = ({ slug, slotPosition }: Photo) => `${slug} ${slotPosition}`;

const read = async () => (await Storage.getJsonData(KEY, [text]).catch(() => null)) ?? [];

/** The photo faces that the watch has lost, but not yet the backend: another try would take the next photo there. */
export const halfDeletedPhotos = {
  has: async (photo: Photo) => (await read()).includes(nameOf(photo)),
  add: async (photo: Photo) => Storage.persist(KEY, [...(await read()), nameOf(photo)]),
  async drop(photo: Photo) {
    const names = await read();
    const others = names.filter((name) => name !== nameOf(photo));
    if (others.length < names.length) Storage.persist(KEY, others);
  },
};
