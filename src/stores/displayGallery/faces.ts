import type { CustomWatchFace } from '@/bridge/records';
import { flag, type Shaped, text } from '@/bridge/shape';
import { type GallerySection, galleryFace } from '@/core/backend/WatchFaces';
import { FIXED_SECTION_NAME } from '@/core/constants/watchFaces';

/** A face of the gallery. */
const watchFace = {
  ...galleryFace,
  sectionName: text,
  /** The face is built into the watch. */
  isFixed: flag,
  /** Then its `name` is that of its file there. */
  isOnWatch: flag,
  canBeDeleted: flag,
} as const;
export type WatchFace = Shaped<typeof watchFace>;

export interface WatchFaceSection extends Omit<GallerySection, 'watchFaces'> {
  isFixed: boolean;
  watchFaces: WatchFace[];
}

export const favoriteWatchFace = { watchFace, isFixed: flag } as const;
export type FavoriteWatchFace = Shaped<typeof favoriteWatchFace>;

/** A face with the user's photo, which may have yet to be chosen, or to be uploaded. */
export type PhotoFace = Omit<CustomWatchFace, 'userImageUrl' | 'previewImageUrl'> &
  Partial<Pick<CustomWatchFace, 'userImageUrl' | 'previewImageUrl'>>;

/** In the order of the backend's sort keys, which may be numbers or texts. */
export function ascending(one: number | string, other: number | string) {
  if (one === other) return 0;
  return one > other ? 1 : -1;
}

/** The settings document may have made numbers of them. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

function sectionFrom({ watchFaces, ...section }: GallerySection): WatchFaceSection {
  const isFixed = section.name === FIXED_SECTION_NAME;
  const state = { sectionName: section.name, isFixed, isOnWatch: false, canBeDeleted: false };
  const faces = watchFaces.filter(({ showApp }) => isFixed || showApp);
  return { ...section, isFixed, watchFaces: faces.map((face) => ({ ...face, ...state })) };
}

/** What the app shows of the backend's gallery: the faces that are built into the watch first. */
export function galleryFrom(answer: GallerySection[]) {
  const sections = answer
    .map(sectionFrom)
    .sort((one, other) => ascending(one.orderSection, other.orderSection));
  const fixed = sections.find(({ isFixed }) => isFixed);
  const inOrder = fixed ? [fixed, ...sections.filter((section) => section !== fixed)] : sections;
  return inOrder.filter(({ watchFaces }) => watchFaces.length > 0);
}

export const facesOf = (sections: WatchFaceSection[]) => sections.flatMap(({ watchFaces }) => watchFaces);

export const isPhotoFile = (fileName: string) => fileName.includes('custom');

const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');

/** Marks the faces whose files are on the watch, and lists them in the order of those files. */
export function markedOnWatch(sections: WatchFaceSection[], fileNames: string[]) {
  const marked = sections.map((section) => ({
    ...section,
    watchFaces: section.watchFaces.map((face) => ({ ...face })),
  }));
  const faces = facesOf(marked);
  const onWatch = fileNames.flatMap((fileName, place) => {
    const digits = digitsOf(fileName);
    // The app itself sends files without a number, whatever face they hold.
    if (isPhotoFile(fileName) || !digits) return [];
    const face = faces.find(({ id, name }) => digitsOf(name) === digits || isSameId(id, digits));
    if (!face) return [];
    Object.assign(face, { name: fileName, isOnWatch: true, canBeDeleted: !face.isFixed });
    return [{ ...face, orderWatchFace: String(place) }];
  });
  return { sections: marked, onWatch };
}
