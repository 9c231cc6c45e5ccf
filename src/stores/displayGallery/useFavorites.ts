import { recordOf } from '@/bridge/shape';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { FAVORITE_DISPLAY_LIMIT } from '@/core/constants/watchFaces';
import { Storage } from '@/core/storage';
import { actionsOf, useLatestState } from '@/core/store';
import type { WatchStay } from '../phoneServices/useWatchStay';
import { useUserSettingsContext } from '../userSettings';
import { type FavoriteWatchFace, facesOf, favoriteWatchFace, isSameId, type WatchFaceSection } from './faces';

/** The tiles of each model, by its slug. */
const STORED_TILES = 'useDisplayGalleryContext-favoriteDisplayData';
const storedTiles = recordOf([favoriteWatchFace]);

const NONE: never[] = [];

export const slugOf = ({ model }: WatchStay) => SMART_WATCH_SLUG[String(model)];

function idsIn(settings: UserSettings | undefined, slug: string): string[] | undefined {
  const lists = settings?.favorite_wf_list as Partial<Record<string, object>> | null | undefined;
  const list = lists?.[slug];
  return list && Object.values(list);
}

const idsOf = (tiles: FavoriteWatchFace[]) => tiles.map(({ watchFace }) => watchFace.id);

/** The favourites of the paired model: their ids are in the settings document, what to draw is stored on the phone. */
export function useFavorites(presentStay: () => WatchStay, getGallery: () => WatchFaceSection[]) {
  const { getUserSettings, getStoredUserSettings } = useUserSettingsContext(actionsOf);
  /** Null until they are known: a list that began empty would replace the user's own. */
  const [ids, setIds, getIds] = useLatestState<string[] | null>(null);
  const [tiles, setTiles, getTiles] = useLatestState<FavoriteWatchFace[]>(NONE);

  const heldIds = () => getIds() ?? idsOf(getTiles());

  async function store(stay: WatchStay, slug: string) {
    const own = getTiles();
    const stored = await Storage.getJsonData(STORED_TILES, storedTiles).catch(() => null);
    if (!stay.isOver) Storage.persist(STORED_TILES, { ...stored, [slug]: own });
  }

  /** Draws the favourites from the gallery. Without one, those stay that are still favourites. */
  function fill() {
    const stay = presentStay();
    const slug = slugOf(stay);
    const faces = facesOf(getGallery());
    const known = faces.length
      ? faces.map((watchFace) => ({ watchFace, isFixed: watchFace.isFixed }))
      : getTiles();
    const favorites = heldIds();
    setTiles(known.filter(({ watchFace }) => favorites.some((id) => isSameId(id, watchFace.id))));
    if (slug && faces.length) store(stay, slug).catch(() => {});
  }

  function take(next?: string[]) {
    setIds(next ?? []);
    if (next) fill();
    else setTiles(NONE);
  }

  async function loadTiles() {
    const stay = presentStay();
    const slug = slugOf(stay);
    const stored = slug ? await Storage.getJsonData(STORED_TILES, storedTiles) : null;
    if (stay.isOver || getGallery().length) return;
    setTiles((slug && stored?.[slug]) || NONE);
    if (getIds()) fill();
  }

  /** Never fails: the next load of the gallery asks again. */
  async function learnIds(read: () => Promise<UserSettings | undefined>) {
    const stay = presentStay();
    const slug = slugOf(stay);
    if (!slug || getIds()) return;
    const settings = await read().catch(() => {});
    if (settings && !stay.isOver && !getIds()) take(idsIn(settings, slug));
  }

  /** A face that the gallery no longer has can't be removed by its user: it takes nobody's place. */
  function hasRoomForFavorite() {
    const faces = facesOf(getGallery());
    const counted = heldIds().filter((id) => !faces.length || faces.some((face) => isSameId(id, face.id)));
    return counted.length < FAVORITE_DISPLAY_LIMIT;
  }

  function forget() {
    setIds(null);
    setTiles(NONE);
  }

  return {
    data: { favoriteDisplaysData: tiles, favoriteDisplayIds: ids ?? idsOf(tiles) },
    fill,
    loadTiles,
    /** What the phone remembers of the ids, without a word to the backend. */
    loadIds: () => learnIds(getStoredUserSettings),
    /** Before the first heart can be pressed. */
    demandIds: () => learnIds(getUserSettings),
    forget,

    hasRoomForFavorite,

    add(favorite: FavoriteWatchFace) {
      if (!hasRoomForFavorite())
        throw new Error(`Cannot have more than ${FAVORITE_DISPLAY_LIMIT} favorite displays.`);
      const next = [...heldIds(), favorite.watchFace.id];
      setIds(next);
      setTiles((last) => [...last, favorite]);
      return next;
    },

    remove(id: string) {
      const next = heldIds().filter((other) => !isSameId(other, id));
      setIds(next);
      setTiles((last) => last.filter(({ watchFace }) => !isSameId(watchFace.id, id)));
      return next;
    },

    takeFrom(settings?: UserSettings) {
      const slug = slugOf(presentStay());
      take(slug ? idsIn(settings, slug) : undefined);
    },
  };
}
