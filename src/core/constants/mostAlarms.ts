import { DEVICE_MODEL, type DeviceModel } from './deviceModels';

/** How many alarms each model holds. */
export const MOST_ALARMS: Readonly<Record<DeviceModel, number>> = {
  [DEVICE_MODEL.SELA_GPS]: 10,
  [DEVICE_MODEL.SELA_SPORT]: 10,
  [DEVICE_MODEL.KOVA]: 10,
  [DEVICE_MODEL.KOVA_VESK]: 10,
  [DEVICE_MODEL.KOVA_VESK_GPS]: 10,
  [DEVICE_MODEL.KOVA_GPS]: 10,
  [DEVICE_MODEL.TARN]: 8,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: 10,
};
