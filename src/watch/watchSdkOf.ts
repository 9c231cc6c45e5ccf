import {
  CRP_DEVICE_MODEL,
  IDO_DEVICE_MODEL,
  SMA_DEVICE_MODEL,
  WATCH_SDK,
} from '@/core/constants/deviceModels';

const MODELS_BY_SDK = [
  [WATCH_SDK.IDO, IDO_DEVICE_MODEL],
  [WATCH_SDK.SMA, SMA_DEVICE_MODEL],
  [WATCH_SDK.CRP, CRP_DEVICE_MODEL],
] as const;

/** The vendor's SDK by which screens tell what a watch can do; none for the models that no list names. */
export const watchSdkOf = (model: string | null) =>
  MODELS_BY_SDK.find(([, models]) => models.includes(model))?.[0];
