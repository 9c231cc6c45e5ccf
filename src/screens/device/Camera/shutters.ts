import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import type { Lens } from '@/platform/camera/PhotoCamera';

type Shutter = {
  /** The camera that is used at first. */
  lens: Lens;
  /** Seconds from a press on the watch to the picture. */
  delay: number;
  /** To an iPhone the watch is a remote control whose shutter turns up the volume. */
  turnsVolumeUp?: true;
};

const VESK: Shutter = { lens: 'back', delay: 5, turnsVolumeUp: true };

const USUAL: Shutter = { lens: 'front', delay: 5 };

const SHUTTERS: Readonly<Record<DeviceModel, Shutter>> = {
  [DEVICE_MODEL.SELA_GPS]: USUAL,
  [DEVICE_MODEL.SELA_SPORT]: USUAL,
  [DEVICE_MODEL.KOVA]: USUAL,
  [DEVICE_MODEL.KOVA_GPS]: USUAL,
  [DEVICE_MODEL.TARN]: { lens: 'back', delay: 3 },
  [DEVICE_MODEL.KOVA_VESK]: VESK,
  [DEVICE_MODEL.KOVA_VESK_GPS]: VESK,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: { lens: 'front', delay: 0 },
};

/** How the model's watch takes a picture. */
export const shutterOf = (model: DeviceModel | null): Shutter => (model ? SHUTTERS[model] : USUAL);
