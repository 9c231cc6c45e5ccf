import { watches } from '@/assetsV2/watches';
import { DEVICE_MODEL, type DeviceModel, isDeviceModel } from './constants/deviceModels';

/** `npm run pictures` makes them from `pictures/recipes/watches.js`. */
type Picture = keyof typeof watches;

interface DeviceLooks {
  name: string;
  /** In the choice of a model, where it is written differently there. */
  nameInChoice?: string;
  front: Picture;
  sideways: Picture;
  /** Where the sideways picture isn't the one for lists. */
  inLists?: Picture;
  /** While it connects, if it turns then. */
  turning?: Picture;
  /** With its question whether to connect, if it asks that. */
  asking?: Picture;
  /** How far a badge is from the sideways picture's edges, so that it touches the watch. */
  badge: { bottom: number; right: number };
}

/** What each model is called, and its pictures, in the order in which the models are offered. */
export const DEVICE_LOOKS: Readonly<Record<DeviceModel, DeviceLooks>> = {
  [DEVICE_MODEL.KOVA_VESK_GPS]: {
    name: 'Kova Vesk GPS',
    front: 'kovaVeskGpsFront',
    sideways: 'kovaVeskGpsSideways',
    badge: { bottom: 8, right: 44 },
  },
  [DEVICE_MODEL.KOVA_VESK]: {
    name: 'Kova Vesk',
    front: 'kovaVeskFront',
    sideways: 'kovaVeskSideways',
    turning: 'kovaVesk3dRotation',
    badge: { bottom: 8, right: 44 },
  },
  [DEVICE_MODEL.KOVA_GPS]: {
    name: 'Kova GPS',
    front: 'kovaGpsFront',
    sideways: 'kovaGpsSideways',
    turning: 'kovaGps3dRotation',
    badge: { bottom: 8, right: 44 },
  },
  [DEVICE_MODEL.TARN]: {
    name: 'Tarn',
    front: 'tarnfront',
    sideways: 'tarnSideways',
    turning: 'tarn3dRotation',
    badge: { bottom: 32, right: 44 },
  },
  [DEVICE_MODEL.KOVA]: {
    name: 'Kova',
    front: 'kovaFront',
    sideways: 'kovaSideways',
    turning: 'kova3dRotation',
    badge: { bottom: 40, right: 44 },
  },
  [DEVICE_MODEL.SELA_SPORT]: {
    name: 'Sela Sport',
    nameInChoice: 'SelaSport',
    front: 'selaSportFront',
    sideways: 'selaSportSideways',
    turning: 'selaSport3dRotation',
    badge: { bottom: 22, right: 80 },
  },
  [DEVICE_MODEL.SELA_GPS]: {
    name: 'Sela GPS',
    nameInChoice: 'SelaGPS',
    front: 'selaGpsFront',
    sideways: 'selaGpsSideways',
    inLists: 'selaGpsFront',
    asking: 'selaGpsSidewaysConfirm',
    badge: { bottom: 28, right: 56 },
  },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: {
    name: 'Vesk',
    front: 'kovaVeskPiroFront',
    sideways: 'kovaVeskPiroSideways',
    badge: { bottom: 8, right: 44 },
  },
};

/** What the app doesn't know is shown and called as a Kova GPS. */
export const looksOf = (model: string | null) =>
  DEVICE_LOOKS[isDeviceModel(model) ? model : DEVICE_MODEL.KOVA_GPS];

export function getDeviceIcon(model: string | null) {
  const { sideways, inLists = sideways } = looksOf(model);
  return watches[inLists];
}

/** Nothing for a value that is no model. */
export const getFrontDeviceIcon = (model: string | null) =>
  isDeviceModel(model) ? watches[DEVICE_LOOKS[model].front] : undefined;

export const getPrettyName = (model: string | null) => looksOf(model).name;
