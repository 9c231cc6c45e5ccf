import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { WATCH_INFO_TYPES_PER_ACTIVITY_AND_PROVIDER } from '@/exercise/metrics/watchMetrics';
import type { SportParameters } from '@/stores/watchSettings/SportsParameterService';

type Exercise = { NAME: string; TYPE: number };

/** What the model can show during the exercise: first what it does show, in its order. Without a choice that is all. */
export function metricRows(model: DeviceModel | null, { NAME, TYPE }: Exercise, answer?: SportParameters) {
  const offered = WATCH_INFO_TYPES_PER_ACTIVITY_AND_PROVIDER[model ?? DEVICE_MODEL.KOVA_VESK][NAME] ?? [];
  const chosen = answer?.sportType === TYPE ? answer.parameters : [];
  const shown: readonly number[] = chosen.length > 0 ? chosen : offered;
  const placeOf = (metric: number) => (shown.includes(metric) ? shown.indexOf(metric) : shown.length);
  return [...offered]
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map((id) => ({ id, isEnabled: shown.includes(id) }));
}
