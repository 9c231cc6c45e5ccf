import { buildSettings } from './buildSettings';
import { ALLOWED_DEVICE_NAMES } from './constants/deviceModels';

/** What a build is for; the build setting `ENV` holds one of these. */
export const ENV_TYPE = {
  DEBUG: 'debug',
  QA: 'qa',
  QA_RELEASE: 'qa-release',
  RELEASE: 'release',
} as const;

/** The watch models that each kind of build offers. */
export const INCLUDED_WATCHES: Readonly<Record<string, readonly string[]>> = {
  [ENV_TYPE.DEBUG]: ALLOWED_DEVICE_NAMES,
  [ENV_TYPE.QA]: ALLOWED_DEVICE_NAMES,
  [ENV_TYPE.QA_RELEASE]: ALLOWED_DEVICE_NAMES,
  [ENV_TYPE.RELEASE]: ALLOWED_DEVICE_NAMES,
};

/** Whether this build offers the watch model. */
export const checkCurrentEnvSupportsDevice = (model: string | null) =>
  (INCLUDED_WATCHES[buildSettings.ENV ?? ''] ?? []).includes(model ?? '');
