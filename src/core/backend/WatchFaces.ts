import type { CustomWatchFace } from '@/bridge/records';
import { address } from './address';
import { body, nothing, titleError } from './answers';
import { apiV4 } from './client';

/** A face of the gallery, as the backend describes it. */
export interface GalleryFace {
  id: string;
  /** Its place in its section: a number or a text, to be compared as it comes. */
  orderWatchFace: number | string;
  /** The address of the file that the watch loads. */
  image?: string | null;
  /** The address of the picture that the app shows. */
  preview?: string | null;
  name?: string | null;
  /** Whether the app offers it. */
  showApp?: boolean;
}

export interface GallerySection {
  id: string;
  orderSection: number | string;
  name: string;
  watchFaces?: GalleryFace[] | null;
}

interface WireFace {
  slot_position: number;
  slug: string;
  time_position: string;
  user_image_url: string;
  preview_image_url: string;
  time_color: string;
}

const fromWire = (face: WireFace): CustomWatchFace => ({
  slotPosition: face.slot_position,
  slug: face.slug,
  timePosition: face.time_position,
  userImageUrl: face.user_image_url,
  previewImageUrl: face.preview_image_url,
  timeColor: face.time_color,
});

const toWire = (face: CustomWatchFace): WireFace => ({
  slot_position: face.slotPosition,
  slug: face.slug,
  time_position: face.timePosition,
  user_image_url: face.userImageUrl,
  preview_image_url: face.previewImageUrl,
  time_color: face.timeColor,
});

export const WatchFaces = {
  getGalleryWatchFaces: (slug: string) =>
    apiV4
      .get<{ section?: GallerySection[] | null }>(
        address('/watch_faces/watch_faces_by_section', { smart_watch_slug: slug }),
      )
      .then(body, titleError),

  putDownloadCount: (id: string) =>
    apiV4.put('/watch_faces/download_count', { id }).then(nothing, titleError),

  getCustomWatchFaces: (slug: string) =>
    apiV4.get<WireFace[]>(`/watch_photo/${encodeURIComponent(slug)}`).then(({ data }) => data.map(fromWire)),

  saveCustomWatchFace: (face: CustomWatchFace) => apiV4.post('/watch_photo', toWire(face)).then(nothing),

  deleteCustomWatchFace: (slotPosition: number) =>
    apiV4.delete(address('/watch_photo/delete', { slotPosition })).then(nothing),
};
