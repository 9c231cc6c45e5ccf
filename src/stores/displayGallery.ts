import { useRef } from 'react';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { CustomWatchFace } from '@/bridge/records';
import { WatchFaces } from '@/core/backend/WatchFaces';
import { hasTrait } from '@/core/capabilities';
import { containerStore, useLatestState } from '@/core/store';
import {
  galleryFrom,
  isPhotoFile,
  markedOnWatch,
  type WatchFace,
  type WatchFaceSection,
} from './displayGallery/faces';
import { filesOnWatch, nameForWatch } from './displayGallery/fileForSending';
import { halfDeletedPhotos } from './displayGallery/halfDeletedPhotos';
import { slugOf, useFavorites } from './displayGallery/useFavorites';
import { useSending } from './displayGallery/useSending';
import { useTransferStatus } from './displayGallery/useTransferStatus';
import { useWatchStay, type WatchStay } from './phoneServices/useWatchStay';

interface Gallery {
  sections: WatchFaceSection[];
  onWatch: WatchFace[];
}

const EMPTY: Gallery = { sections: [], onWatch: [] };
const NO_PHOTOS: CustomWatchFace[] = [];

/** The faces of the paired model, and their way to the watch. */
function useDisplayGalleryData() {
  const [gallery, setGallery, getGallery] = useLatestState(EMPTY);
  const [photoFaces, setPhotoFaces, getPhotoFaces] = useLatestState(NO_PHOTOS);
  /** Without a word about the watch, which may lose a face or get one. */
  const offered = useRef<WatchFaceSection[]>([]);
  const loading = useRef<{ stay: WatchStay; ended: Promise<void> }>(undefined);
  const transfer = useTransferStatus();

  const presentStay = useWatchStay(() => {
    resetDisplay();
    transfer.forget();
    favorites.loadTiles().catch(() => {});
    void favorites.loadIds();
  });
  const sending = useSending(transfer, presentStay, holdPhotoFace);
  const favorites = useFavorites(presentStay, () => getGallery().sections);

  function resetDisplay() {
    offered.current = [];
    setGallery(EMPTY);
    setPhotoFaces(NO_PHOTOS);
    favorites.forget();
  }

  const withoutSlot = (slotPosition: number) =>
    getPhotoFaces().filter((face) => face.slotPosition !== slotPosition);

  /** The backend has it, whatever becomes of its way to the watch. */
  function holdPhotoFace(face: CustomWatchFace) {
    void halfDeletedPhotos.drop(face);
    setPhotoFaces([...withoutSlot(face.slotPosition), face]);
  }

  async function reloadGalleryDisplays() {
    const stay = presentStay();
    const files = hasTrait(stay.model, 'hidesFaces') ? [] : await filesOnWatch();
    if (stay.isOver) return;
    setGallery(markedOnWatch(offered.current, files));
    favorites.fill();
  }

  async function loadGallery(stay: WatchStay) {
    const slug = slugOf(stay);
    if (!slug) return;
    const [{ section }] = await Promise.all([WatchFaces.getGalleryWatchFaces(slug), favorites.demandIds()]);
    if (stay.isOver) return;
    offered.current = galleryFrom(section);
    await reloadGalleryDisplays();
  }

  /** Several cards and a screen may ask at the same time. */
  function loadGalleryDisplays() {
    const stay = presentStay();
    if (loading.current?.stay !== stay) {
      const own = { stay, ended: loadGallery(stay) };
      loading.current = own;
      const forget = () => {
        if (loading.current === own) loading.current = undefined;
      };
      own.ended.then(forget, forget);
    }
    return loading.current.ended;
  }

  async function loadCustomWatchFacesFromApi() {
    const stay = presentStay();
    const slug = slugOf(stay);
    if (!slug) return;
    const faces = await WatchFaces.getCustomWatchFaces(slug);
    if (!stay.isOver) setPhotoFaces(faces);
  }

  const deleteWatchFaceByName = (fileName: string) =>
    BrevanoCore.deleteWatchFaceByName(nameForWatch(presentStay().model, fileName));

  /** The watch loses the first photo face that it has, whichever slot is meant. */
  async function handleDeleteCustomWatchFace(slotPosition: number) {
    const stay = presentStay();
    const photo = { slug: slugOf(stay), slotPosition };
    if (!hasTrait(stay.model, 'hidesFaces') && !(await halfDeletedPhotos.has(photo))) {
      const file = (await filesOnWatch()).find(isPhotoFile);
      if (file) await deleteWatchFaceByName(file);
    }
    if (stay.isOver || !getPhotoFaces().some((face) => face.slotPosition === slotPosition)) return;
    await halfDeletedPhotos.add(photo);
    await WatchFaces.deleteCustomWatchFace(slotPosition);
    await halfDeletedPhotos.drop(photo);
    setPhotoFaces(withoutSlot(slotPosition));
  }

  return {
    data: {
      apiWatchFaces: gallery.sections,
      apiWatchFacesOnWatch: gallery.onWatch,
      customWatchFaceList: photoFaces,
      ...favorites.data,
      /** Changes several times a second: only what shows it may read it. */
      ...transfer.data,
    },
    actions: {
      /** What the phone remembers of the favourites. */
      loadCaches: favorites.loadTiles,
      loadGalleryDisplays,
      /** After a face came to the watch, or left it. */
      reloadGalleryDisplays,
      loadCustomWatchFacesFromApi,

      hasRoomForFavorite: favorites.hasRoomForFavorite,
      /** Answers the ids of all favourites, which the caller saves. */
      addFavoriteDisplay: favorites.add,
      /** Answers the ids of those that are left, which the caller saves. */
      removeFavoriteDisplay: favorites.remove,
      setFavoriteDisplayFromUserSettings: favorites.takeFrom,

      /** Makes a face that is on the watch the one that it shows. */
      async setWatchFaceByName(fileName: string) {
        await BrevanoCore.setWatchFaceByName(nameForWatch(presentStay().model, fileName));
      },
      deleteWatchFaceByName,
      ...sending,
      /** Also one that the app has given up. */
      untilFaceIsSent: transfer.untilLastIsOver,
      handleDeleteCustomWatchFace,
      resetDisplay,
    },
  };
}

export const [DisplayGalleryStoreProvider, useDisplayGalleryContext] = containerStore(useDisplayGalleryData);

export { useDisplayGalleryData as __useDisplayGalleryData };
