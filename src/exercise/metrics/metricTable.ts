import type { ByModel, DeviceModel } from '@/core/constants/deviceModels';
import { ACTIVITY_BY_PROVIDER } from '../activityLists';

/** Lists of metrics by model, then by the name of the exercise. */
export type MetricTable<Metric> = ByModel<Readonly<Record<string, readonly Metric[]>>>;

/** The entries of exercises that show the same metrics. */
export const alike = <Metric>(names: readonly string[], metrics: readonly Metric[]) =>
  Object.fromEntries(names.map((name) => [name, metrics]));

/** An entry for every exercise that the model offers: what a table begins with, before it names those that differ. */
export const allOffered = <Metric>(model: DeviceModel, metrics: readonly Metric[]) =>
  alike(
    ACTIVITY_BY_PROVIDER[model].map(({ NAME }) => NAME),
    metrics,
  );
