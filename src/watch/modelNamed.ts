import { DEVICE_MODEL, DEVICE_NAME, type DeviceModel } from '@/core/constants/deviceModels';

const modelKeys = Object.keys(DEVICE_NAME) as (keyof typeof DEVICE_NAME)[];

/** The model of a watch that announces itself by the name. */
export function modelNamed(name: string | null | undefined): DeviceModel | null {
  const key = modelKeys.find((own) => DEVICE_MODEL[own] === name || DEVICE_NAME[own] === name);
  return key ? DEVICE_MODEL[key] : DEVICE_MODEL.NONE;
}
