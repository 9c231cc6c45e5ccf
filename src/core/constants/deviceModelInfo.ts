import { assets } from '@/assetsV2';
import { GenericMapWithDefault } from '../GenericMapWithDefault';
import { DEVICE_MODEL, DEVICE_NAME } from './deviceModels';

const { watches } = assets;

/** What the choice of a model shows; a watch with a QR code pairs by it. */
export const DEVICE_MODEL_INFO_MAP = new GenericMapWithDefault({
  extractKey: ({ model }) => model,
  values: [
    { model: DEVICE_MODEL.SELA_GPS, name: 'SelaGPS', imageFront: watches.selaGpsSideways, hasQrCode: false },
    {
      model: DEVICE_MODEL.SELA_SPORT,
      name: 'SelaSport',
      imageFront: watches.selaSportSideways,
      hasQrCode: false,
    },
    { model: DEVICE_MODEL.KOVA, name: 'Kova', imageFront: watches.kovaSideways, hasQrCode: false },
    {
      model: DEVICE_MODEL.KOVA_VESK,
      name: DEVICE_NAME.KOVA_VESK,
      imageFront: watches.kovaVeskSideways,
      hasQrCode: true,
    },
    {
      model: DEVICE_MODEL.KOVA_VESK_GPS,
      name: DEVICE_NAME.KOVA_VESK_GPS,
      imageFront: watches.kovaVeskGpsSideways,
      hasQrCode: true,
    },
    { model: DEVICE_MODEL.KOVA_GPS, name: 'Kova GPS', imageFront: watches.kovaGpsSideways, hasQrCode: false },
    { model: DEVICE_MODEL.TARN, name: 'Tarn', imageFront: watches.tarnSideways, hasQrCode: false },
    {
      model: DEVICE_MODEL.KOVA_VESK_PIRO,
      name: DEVICE_NAME.KOVA_VESK_PIRO,
      imageFront: watches.kovaVeskPiroSideways,
      hasQrCode: true,
    },
  ],
});
