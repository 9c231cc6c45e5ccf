import { buildSettings } from '../buildSettings';
import { DEVICE_MODEL, type DeviceModel } from './deviceModels';

/** What the QR codes of a vendor's watches begin with, by its SDK. */
export const LANDING_PAGES = { IDO: buildSettings.IDO_LANDING_PAGE, UTERT: buildSettings.UTERT_LANDING_PAGE };

/** Whose page the QR code of each model leads to. Those without a code are found by a scan. */
export const QR_CODE_PAGE: Readonly<Record<DeviceModel, keyof typeof LANDING_PAGES | null>> = {
  [DEVICE_MODEL.SELA_GPS]: null,
  [DEVICE_MODEL.SELA_SPORT]: null,
  [DEVICE_MODEL.KOVA]: null,
  [DEVICE_MODEL.KOVA_VESK]: 'IDO',
  [DEVICE_MODEL.KOVA_VESK_GPS]: 'IDO',
  [DEVICE_MODEL.KOVA_GPS]: null,
  [DEVICE_MODEL.TARN]: null,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: 'UTERT',
};
