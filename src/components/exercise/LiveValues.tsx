/*
 * Turns the chosen metrics into a grid of cells, in the order given. It reads the exercise's
 * snapshot from the context itself, so the parent needn't pass it.
 */
import { useExerciseContext } from '@/container';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { ActivitiesInfoGrid, type ActivitiesInfoGridProps } from './ActivitiesInfoGrid';
import { itemGenerators } from './itemGenerators';

/** Counts by itself. */
const TIME = { ...itemGenerators[ACTIVITY_INFO_TYPE.TIME]?.(null), value: 'NativeChronometer' };

type LiveValuesProps = Pick<ActivitiesInfoGridProps, 'lastItemHasSpacing'> & {
  metrics: readonly ACTIVITY_INFO_TYPE[];
};

/** Drawn again each second, and nothing around it. */
export function LiveValues({ metrics, lastItemHasSpacing }: LiveValuesProps) {
  const exercise = useExerciseContext(({ data }) => data.currentActivity.current);
  // The time's cell is a constant and needs no snapshot. A metric without a generator gives
  // undefined, which stays in the list.
  const cellOf = (metric: ACTIVITY_INFO_TYPE) =>
    metric === ACTIVITY_INFO_TYPE.TIME ? TIME : itemGenerators[metric]?.(exercise);
  return <ActivitiesInfoGrid infoList={metrics.map(cellOf)} lastItemHasSpacing={lastItemHasSpacing} />;
}
