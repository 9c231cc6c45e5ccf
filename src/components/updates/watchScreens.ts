import type { ImageSourcePropType } from 'react-native';
import emptyWatches from '@/assets';
import { watches } from '@/assetsV2/watches';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import type { TileShape } from './WatchFaceTile';

/** In design points, from the top left corner of a watch's picture, which is 176 wide and 260 high. */
export interface ScreenArea {
  top: number;
  left: number;
  width: number;
  height: number;
  borderRadius?: number;
}

interface PhotoLayout {
  area: ScreenArea;
  /** What the clock keeps within, from the screen's top left corner. A round screen has a clock of its own. */
  clockBox?: { width: number; height: number };
  /** Where the clock can stand, and where it stands at first. */
  positions: readonly string[];
  firstPosition: string;
  /** Of a place that waits for a photo. */
  emptyTile: TileShape;
}

interface WatchScreen {
  /** The watch from the front, with nothing on its screen. */
  picture: () => ImageSourcePropType;
  /** Where a face of the gallery lies on it. */
  area: ScreenArea;
  /** The shape of a face among others. */
  tile: TileShape;
  /** Of a tile without a picture; `null` leaves the bare icon. */
  emptyTile: TileShape | null;
  /** How it shows the user's photos, if it takes any. */
  photo: PhotoLayout | null;
}

const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
const upright = (borderRadius: number) => ({ width: 75, height: 88, borderRadius });

const CORNERS = ['top-left', 'bottom-left', 'top-right', 'bottom-right'];

const KOVA_GPS: WatchScreen = {
  picture: () => emptyWatches.kovaGPSEmpty,
  area: { top: 64, left: 28, width: 114, height: 114 },
  tile: { width: 88, height: 88 },
  emptyTile: null,
  photo: null,
};

/** How each model shows its faces; nothing for those that take none from the app. */
export const WATCH_SCREENS: Readonly<Record<DeviceModel, WatchScreen | null>> = {
  [DEVICE_MODEL.SELA_GPS]: null,
  [DEVICE_MODEL.SELA_SPORT]: null,
  [DEVICE_MODEL.KOVA]: null,
  [DEVICE_MODEL.KOVA_VESK]: {
    picture: () => watches.kovaVeskFrontBlank,
    area: { top: 63, left: 26, width: 120, height: 140, borderRadius: 15 },
    tile: upright(24),
    emptyTile: upright(20),
    photo: {
      area: { top: 58, left: 26, width: 120, height: 140, borderRadius: 24 },
      clockBox: { width: 120, height: 145 },
      positions: CORNERS,
      firstPosition: 'top-left',
      emptyTile: upright(20),
    },
  },
  [DEVICE_MODEL.KOVA_VESK_GPS]: {
    picture: () => watches.kovaVeskGpsFrontBlank,
    area: { top: 77, left: 40, width: 90, height: 100, borderRadius: 15 },
    tile: upright(24),
    emptyTile: null,
    photo: {
      area: { top: 75, left: 40, width: 90, height: 105, borderRadius: 16 },
      clockBox: { width: 91, height: 114 },
      positions: CORNERS,
      firstPosition: 'top-left',
      emptyTile: upright(20),
    },
  },
  [DEVICE_MODEL.KOVA_GPS]: KOVA_GPS,
  [DEVICE_MODEL.TARN]: {
    picture: () => emptyWatches.tarnEmpty,
    area: { top: 65, left: 31, width: 109, height: 120, borderRadius: 15 },
    tile: { width: 70, height: 88, borderRadius: 12 },
    emptyTile: null,
    photo: null,
  },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: {
    picture: () => watches.kovaVeskPiroFrontBlank,
    area: { top: 64, left: 22, width: 126, height: 126, borderRadius: 63 },
    tile: round(92),
    emptyTile: round(88),
    photo: {
      area: { top: 64, left: 23, width: 126, height: 124, borderRadius: 1000 },
      positions: ['top', 'center', 'bottom'],
      firstPosition: 'center',
      emptyTile: round(88),
    },
  },
};

/** A gallery that is still open when its watch is unpaired looks like a Kova GPS's. */
export const screenOf = (model: DeviceModel | null) => (model && WATCH_SCREENS[model]) ?? KOVA_GPS;
