/*
 * Chooses the cells of the exercise summary and fills them. A plan's exercise takes the model's
 * fixed list as it is; any other starts from the model's table for its name, loses the metrics
 * without a usable value and may gain the step frequency. Each remaining metric is then turned
 * into a cell by its generator, so the order of the metrics is the order on the screen.
 */
import { hasTrait } from '@/core/capabilities';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import { getActivityInfoTypes, SPORT_PLAN_INFO_TYPES_PER_PROVIDER } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE as METRIC } from '@/exercise/metrics/infoTypes';
import { itemGenerators } from './itemGenerators';

/** Some models know the distance of some exercises only by the route. */
const isMeasuredByRoute = (name: string, model: DeviceModel | null) =>
  (name === ACTIVITY_NAME.BIKE && hasTrait(model, 'measuresRidesByRoute')) ||
  (name === ACTIVITY_NAME.HIKING && hasTrait(model, 'measuresHikesByRoute'));

/** The metrics of the model's table that this exercise has a value for. */
function metricsOf(activity: AppActivity, model: DeviceModel | null, hasRoute: boolean) {
  const { name = '', minBpm, maxBpm, steps = 0, secondsDuration = 0 } = activity;
  const offered = getActivityInfoTypes(model, name);
  // A distance of 0 counts as none, and takes speed, step size and pace with it.
  const hasDistance = Boolean(activity.distanceMeters) && (hasRoute || !isMeasuredByRoute(name, model));
  const hasPace = Boolean(activity.minutesAveragePace || activity.secondsAveragePace);
  const hasFrequency = steps > 0 && secondsDuration > 0;
  // Holds just the metrics that can be missing. One without a rule here, such as the time, stays
  // even when its value is 0.
  const isKnown: { [Metric in METRIC]?: boolean } = {
    [METRIC.DISTANCE]: hasDistance,
    [METRIC.SPEED]: hasDistance,
    [METRIC.STEP_SIZE]: hasDistance,
    [METRIC.AVERAGE_PACE]: hasDistance && hasPace,
    [METRIC.BPM_INTERVAL]: Boolean(minBpm && maxBpm),
    [METRIC.ELEVATION_GAIN]: (activity.elevationGainInMeters ?? 0) >= 1,
    [METRIC.STEPS_FREQUENCY]: hasFrequency,
  };
  const shown = offered.filter((metric) => isKnown[metric] ?? true);
  // The frequency is put last where the table has a list without it. An empty table stays empty:
  // otherwise an unknown exercise with steps would show this one cell.
  const lacksFrequency = offered.length > 0 && !offered.includes(METRIC.STEPS_FREQUENCY);
  return hasFrequency && lacksFrequency ? [...shown, METRIC.STEPS_FREQUENCY] : shown;
}

/** The summary's cells in their order; a running plan shows the same ones for every exercise. */
export function getActivityInfoList(activity: AppActivity, model: DeviceModel | null, hasRoute: boolean) {
  // A model without an entry for plans gives an empty list.
  const metrics = activity.sportPlan
    ? (SPORT_PLAN_INFO_TYPES_PER_PROVIDER.get(model)?.infoTypes ?? [])
    : metricsOf(activity, model, hasRoute);
  return metrics.map((metric) => itemGenerators[metric](activity));
}
