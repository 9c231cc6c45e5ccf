import { DEVICE_MODEL, DEVICE_NAME, type DeviceModel, MODEL_KEYS } from '@/core/constants/deviceModels';

/** The model of a watch that announces itself by the name. */
export function modelNamed(name: string | null | undefined): DeviceModel | null {
  const key = MODEL_KEYS.find((own) => DEVICE_MODEL[own] === name || DEVICE_NAME[own] === name);
  return key ? DEVICE_MODEL[key] : DEVICE_MODEL.NONE;
}
