import type { WatchSportMetrics, WatchSports } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { hasTrait } from '@/core/capabilities';
import { isPresent } from '@/core/completed';
import { DEFAULT_PLATES } from '@/core/constants/defaultPlates';
import type { DeviceModel } from '@/core/constants/deviceModels';

/** The exercises that can be started on the watch, as a list or as a record keyed by their positions. */
export type GivenPlates = NonNullable<UserSettings['exercise_change']>;

/** Every metric that each exercise can show, in the user's order. */
export interface ChosenMetrics {
  platesParameters: { activity_type: number; props?: { prop_type: number; is_enabled: boolean }[] }[];
  paired_model?: string | null;
}

export const listed = (given: GivenPlates): WatchSports => ({
  ...given,
  plates: Object.values(given.plates).filter(isPresent),
});

/** The user's own plates, if he has chosen any. */
export const platesIn = ({ exercise_change: saved }: UserSettings) =>
  saved?.plates && Object.keys(saved.plates).length > 0 ? listed(saved) : undefined;

/** What a watch gets whose user has chosen nothing. Some models keep what they have. */
export const defaultPlatesOf = (model: DeviceModel | null): WatchSports | undefined =>
  model && hasTrait(model, 'takesDefaultPlates')
    ? { plates: [...DEFAULT_PLATES[model]], paired_model: model }
    : undefined;

/** The metrics that are switched on, of the exercises that the watch offers. */
export const metricsForWatch = (chosen: ChosenMetrics, plates: number[]): WatchSportMetrics => ({
  platesParameters: chosen.platesParameters
    .filter(({ activity_type }) => plates.includes(activity_type))
    .map(({ activity_type, props }) => ({
      type: activity_type,
      props: props?.filter(({ is_enabled }) => is_enabled).map(({ prop_type }) => prop_type) ?? [],
    })),
});
