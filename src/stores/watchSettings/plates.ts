import type { WatchSportMetrics, WatchSports } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { VESK_DEFAULT_ACTIVITY_TYPES, VESK_GPS_DEFAULT_ACTIVITY_TYPES } from '@/core/constants/defaultPlates';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { isPresent } from './useWatchSetting';

/** The exercises that can be started on the watch, as a list or as a record keyed by their positions. */
export type GivenPlates = NonNullable<UserSettings['exercise_change']>;

/** Every metric that each exercise can show, in the user's order. */
export interface ChosenMetrics {
  platesParameters: { activity_type: number; props?: { prop_type: number; is_enabled: boolean }[] }[];
  paired_model?: string | null;
}

const DEFAULT_PLATES: Partial<Record<DeviceModel, readonly number[]>> = {
  [DEVICE_MODEL.KOVA_VESK]: VESK_DEFAULT_ACTIVITY_TYPES,
  [DEVICE_MODEL.KOVA_VESK_GPS]: VESK_GPS_DEFAULT_ACTIVITY_TYPES,
};

export const listed = (given: GivenPlates): WatchSports => ({
  ...given,
  plates: Object.values(given.plates).filter(isPresent),
});

/** The user's own plates, if he has chosen any. */
export const platesIn = ({ exercise_change: saved }: UserSettings) =>
  saved?.plates && Object.keys(saved.plates).length > 0 ? listed(saved) : undefined;

/** What a watch shows whose user has chosen nothing; a model without an entry keeps the plates that it has. */
export function defaultPlatesOf(model: DeviceModel | null): WatchSports | undefined {
  const plates = model && DEFAULT_PLATES[model];
  return plates ? { plates: [...plates], paired_model: model } : undefined;
}

/** The metrics that are switched on, of the exercises that the watch offers. */
export const metricsForWatch = (chosen: ChosenMetrics, plates: number[]): WatchSportMetrics => ({
  platesParameters: chosen.platesParameters
    .filter(({ activity_type }) => plates.includes(activity_type))
    .map(({ activity_type, props }) => ({
      type: activity_type,
      props: props?.filter(({ is_enabled }) => is_enabled).map(({ prop_type }) => prop_type) ?? [],
    })),
});
