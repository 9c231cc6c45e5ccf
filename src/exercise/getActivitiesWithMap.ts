import { ACTIVITIES_WITH_MAP } from '@/core/constants/activities';
import type { DeviceModel } from '@/core/constants/deviceModels';

/** The names of the exercises whose route is recorded with the model. */
export const getActivitiesWithMap = (model: DeviceModel | null): readonly string[] =>
  ACTIVITIES_WITH_MAP[String(model)] ?? [];
