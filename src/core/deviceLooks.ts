import { assets } from '@/assetsV2';
import { DEVICE_MODEL } from './constants/deviceModels';
import { GenericMapWithDefault } from './GenericMapWithDefault';

const { watches } = assets;

/** What a model that the app doesn't know is shown and called as. */
const KOVA_GPS = {
  model: DEVICE_MODEL.KOVA_GPS,
  icon: watches.kovaGpsSideways,
  front: watches.kovaGpsFront,
  name: 'Kova GPS',
};

const DEVICE_LOOKS = new GenericMapWithDefault({
  extractKey: ({ model }) => model,
  values: [
    {
      model: DEVICE_MODEL.SELA_GPS,
      icon: watches.selaGpsFront,
      front: watches.selaGpsFront,
      name: 'Sela GPS',
    },
    {
      model: DEVICE_MODEL.SELA_SPORT,
      icon: watches.selaSportSideways,
      front: watches.selaSportFront,
      name: 'Sela Sport',
    },
    { model: DEVICE_MODEL.KOVA, icon: watches.kovaSideways, front: watches.kovaFront, name: 'Kova' },
    {
      model: DEVICE_MODEL.KOVA_VESK,
      icon: watches.kovaVeskSideways,
      front: watches.kovaVeskFront,
      name: 'Kova Vesk',
    },
    {
      model: DEVICE_MODEL.KOVA_VESK_GPS,
      icon: watches.kovaVeskGpsSideways,
      front: watches.kovaVeskGpsFront,
      name: 'Kova Vesk GPS',
    },
    {
      model: DEVICE_MODEL.KOVA_VESK_PIRO,
      icon: watches.kovaVeskPiroSideways,
      front: watches.kovaVeskPiroFront,
      name: 'Vesk',
    },
    { model: DEVICE_MODEL.TARN, icon: watches.tarnSideways, front: watches.tarnfront, name: 'Tarn' },
    KOVA_GPS,
  ],
});

export const getDeviceIcon = (model: string | null) => (DEVICE_LOOKS.get(model) ?? KOVA_GPS).icon;

/** Nothing for a value that is no model. */
export const getFrontDeviceIcon = (model: string | null) => DEVICE_LOOKS.get(model)?.front;

export const getPrettyName = (model: string | null) => (DEVICE_LOOKS.get(model) ?? KOVA_GPS).name;
