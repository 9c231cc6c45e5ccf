import type { Ref } from 'react';

export type ActivitiesOnTheWatchHandle = {
  getWatchExerciseListData: () => { initialWatchExerciceList: number[]; finalWatchExerciceList: number[] };
  resetWatchExerciseList: () => void;
};

export type ActivitiesOnTheWatchProps = {
  ref?: Ref<ActivitiesOnTheWatchHandle>;
};

/** Stands in for the component, which is still to be built. */
export const ActivitiesOnTheWatch = (_props: ActivitiesOnTheWatchProps) => null;
