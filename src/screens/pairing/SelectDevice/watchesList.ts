import { DEVICE_MODEL_INFO_MAP } from '@/core/constants/deviceModelInfo';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { checkCurrentEnvSupportsDevice } from '@/core/environment';

/** The models that this build offers, in the order in which they are shown. */
export const watchesList = [
  DEVICE_MODEL.KOVA_VESK_GPS,
  DEVICE_MODEL.KOVA_VESK,
  DEVICE_MODEL.KOVA_GPS,
  DEVICE_MODEL.TARN,
  DEVICE_MODEL.KOVA,
  DEVICE_MODEL.SELA_SPORT,
  DEVICE_MODEL.SELA_GPS,
  DEVICE_MODEL.KOVA_VESK_PIRO,
]
  .filter(checkCurrentEnvSupportsDevice)
  .flatMap((model) => DEVICE_MODEL_INFO_MAP.get(model) ?? []);

export type OfferedWatch = (typeof watchesList)[number];
