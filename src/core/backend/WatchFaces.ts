import type { CustomWatchFace } from '@/bridge/records';
import { figure, flag, optional, required, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { bodyAs, nothing, orWhenMissing, titleError } from './answers';
import { apiV4 } from './client';

/** A place among others: a number or a text, to be compared as it comes. */
const place = (value: unknown) => (typeof value === 'string' ? value : figure(value));

/** A face of the gallery, as the backend describes it. */
export const galleryFace = {
  id: required(text),
  orderWatchFace: place,
  /** The address of the file that the watch loads. */
  image: optional(text),
  /** The address of the picture that the app shows. */
  preview: optional(text),
  name: optional(text),
  /** Whether the app offers it. */
  showApp: flag,
} as const;

const gallerySection = { id: text, orderSection: place, name: text, watchFaces: [galleryFace] } as const;
export type GallerySection = Shaped<typeof gallerySection>;

const wireFace = {
  slot_position: required(figure),
  slug: text,
  time_position: text,
  user_image_url: text,
  preview_image_url: text,
  time_color: text,
} as const;
type WireFace = Shaped<typeof wireFace>;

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
      .get(address('/watch_faces/watch_faces_by_section', { smart_watch_slug: slug }))
      .then(bodyAs({ section: [gallerySection] }))
      .catch(titleError),

  putDownloadCount: (id: string) =>
    apiV4.put('/watch_faces/download_count', { id }).then(nothing, titleError),

  getCustomWatchFaces: (slug: string) =>
    apiV4
      .get(`/watch_photo/${encodeURIComponent(slug)}`)
      .then(bodyAs([wireFace]))
      .then((faces) => faces.map(fromWire)),

  saveCustomWatchFace: (face: CustomWatchFace) => apiV4.post('/watch_photo', toWire(face)).then(nothing),

  deleteCustomWatchFace: (slotPosition: number) =>
    apiV4.delete(address('/watch_photo/delete', { slotPosition })).then(nothing, orWhenMissing(undefined)),
};
