import { ACTIVITY_TYPE_BY_PROVIDER, HAS_SWIMMING_ATTRIBUTES_TYPES } from '@/core/constants/activities';
import { DEVICE_MODEL, type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import { checkActivityHasType } from '../metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '../metrics/infoTypes';

const UNKNOWN_ACTIVITY = 'Atividade';

/** Watch and backend may write it as digits. */
type Code = number | string | null | undefined;

function readCode(code: Code) {
  const number = Number.parseInt(String(code), 10);
  return Number.isNaN(number) ? undefined : number;
}

/** Where two names share a code, the earlier one. */
export function getActivityNameByProviderAndType(model: DeviceModel | null | undefined, code: Code) {
  const codes = (model && ACTIVITY_TYPE_BY_PROVIDER[model]) || {};
  const wanted = readCode(code);
  return Object.keys(codes).find((name) => codes[name] === wanted) ?? UNKNOWN_ACTIVITY;
}

/** What no model is called by counts as recorded by the user's watch. */
export function getDeviceModelFromSlug(slug: string | null | undefined) {
  const named = Object.values(DEVICE_MODEL).find((model) => SMART_WATCH_SLUG[String(model)] === slug);
  return named === undefined ? Smartwatch.getLastPairedDeviceModel() : named;
}

/** Whether the app shows a distance for that exercise of the model. */
export const hasDistance = (model: DeviceModel | null, code: Code) =>
  checkActivityHasType(ACTIVITY_INFO_TYPE.DISTANCE, getActivityNameByProviderAndType(model, code), model);

export const isSwimming = (code: number | undefined) =>
  code !== undefined && HAS_SWIMMING_ATTRIBUTES_TYPES.includes(code);
