/*
 * Holds the user's edit of the exercise list and hands the list in force to the rows. While the
 * edit is undefined, the list is derived from the store; a toggle stores a list here, which takes
 * precedence until it is reset. The parent reads and resets through the ref.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { usePairingContext, useWatchDisplayContext } from '@/container';
import { ExercisesList } from './ExercisesList';
import { startingList } from './exercisesOnWatch';

export type ActivitiesOnTheWatchHandle = {
  getWatchExerciseListData: () => { initialWatchExerciceList: number[]; finalWatchExerciceList: number[] };
  resetWatchExerciseList: () => void;
};

type ActivitiesOnTheWatchProps = {
  ref?: Ref<ActivitiesOnTheWatchHandle>;
};

/**
 * Which exercises can be started on the watch. It follows the store's list until the user changes it. Its screen
 * scrolls and saves.
 */
export function ActivitiesOnTheWatch({ ref }: ActivitiesOnTheWatchProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const stored = useWatchDisplayContext(({ data }) => data.watchExerciceList);
  // Derived on each render, also after an edit, so the initial list that the parent reads reflects
  // the store as it is now, not as it was when editing began.
  const initial = startingList(model, stored);
  const [edited, setEdited] = useState<readonly number[]>();
  const list = edited ?? initial;

  // Without a dependency list the handle is rebuilt on each render, so its functions see the
  // current lists. They give out copies, which the caller may change without touching the state or
  // the store.
  useImperativeHandle(ref, () => ({
    getWatchExerciseListData: () => ({
      initialWatchExerciceList: [...initial],
      finalWatchExerciceList: [...list],
    }),
    resetWatchExerciseList: () => setEdited(undefined),
  }));

  // The change is applied to the latest state, not to the rendered list, so two toggles before the
  // next render add up.
  return (
    <ExercisesList
      editableWatchExerciceList={list}
      setEditableWatchExerciceList={(change) => setEdited((earlier) => change(earlier ?? initial))}
    />
  );
}
