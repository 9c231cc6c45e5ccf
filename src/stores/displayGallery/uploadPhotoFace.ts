import type { CustomWatchFace } from '@/bridge/records';
import { AWS, type UploadFolder } from '@/core/backend/AWS';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { getRandomInt } from '@/core/random';

const isOnPhone = (address: string) => !address.startsWith('http');

/** Brings what is only on the phone of a photo face to the backend, and answers the face as it is stored there. */
export async function uploadPhotoFace(face: CustomWatchFace, userId: string): Promise<CustomWatchFace> {
  const { userImageUrl, previewImageUrl, slotPosition, slug } = face;
  if (!isOnPhone(userImageUrl) && !isOnPhone(previewImageUrl)) return face;

  async function stored(uri: string, folder: UploadFolder) {
    if (!isOnPhone(uri)) return uri;
    // Each model has slots of its own.
    const file = { uri, name: `${userId}-${slotPosition}-${slug}`, type: 'image/jpeg' };
    const address = await AWS.sendOrUpdateFileToS3(file, folder, undefined, false);
    // A slot's pictures always lie at the same address, where an older one may be remembered.
    return `${address}?v=${getRandomInt(1, 99999999)}`;
  }

  const uploaded = {
    ...face,
    userImageUrl: await stored(userImageUrl, 'custom_watch_faces'),
    previewImageUrl: await stored(previewImageUrl, 'custom_watch_faces_preview'),
  };
  await WatchFaces.saveCustomWatchFace(uploaded);
  return uploaded;
}
