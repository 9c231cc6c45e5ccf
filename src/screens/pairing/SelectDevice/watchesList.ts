/*
 * Works out once, on loading, which models can be chosen: those with looks that the environment
 * supports. A model without an entry in the info map adds nothing.
 */
import { DEVICE_MODEL_INFO_MAP } from '@/core/constants/deviceModelInfo';
import { DEVICE_LOOKS } from '@/core/deviceLooks';
import { checkCurrentEnvSupportsDevice } from '@/core/environment';

/** The models that this build offers. */
export const watchesList = Object.keys(DEVICE_LOOKS)
  .filter(checkCurrentEnvSupportsDevice)
  .flatMap((model) => DEVICE_MODEL_INFO_MAP.get(model) ?? []);

export type OfferedWatch = (typeof watchesList)[number];
