/*
 * Renders the paired model's exercises by name as switches, without keeping the list itself. A
 * press sends up a function that makes the next list from the earlier one, and toggled enforces
 * the minimum and the limit there. A dimmed row can therefore still be pressed, but the list comes
 * back unchanged.
 */
import { memo, useDeferredValue } from 'react';
import { BrevanoCardWithToggle } from 'ui-kit';
import { usePairingContext } from '@/container';
import type { ActivityListEntry } from '@/exercise/activityLists';
import { Container } from '../screen/Container';
import { exerciseLimitOf, exercisesOf, toggled } from './exercisesOnWatch';

/** So many rows fill a screen, which opens without waiting for a hundred more. */
const FIRST_ROWS = 10;

/**
 * The setter takes a function and not a list, so that a toggle builds on the newest list even if
 * this render is behind.
 */
type ExercisesListProps = {
  editableWatchExerciceList: readonly number[];
  setEditableWatchExerciceList: (change: (list: readonly number[]) => readonly number[]) => void;
};

/** A switch for each exercise that the paired watch can keep. */
export function ExercisesList({
  editableWatchExerciceList: list,
  setEditableWatchExerciceList: setList,
}: ExercisesListProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const exercises = exercisesOf(model);
  const limit = exerciseLimitOf(model);
  // The first render uses ten, then React renders again in the background with the full count.
  // With fewer than ten exercises, slice simply takes what there is.
  const rowCount = useDeferredValue(exercises.length, FIRST_ROWS);
  const onToggle = (code: number) => setList((earlier) => toggled(earlier, code, limit));

  return (
    <Container>
      {exercises.slice(0, rowCount).map((exercise) => {
        // An exercise that is on is never dimmed, because it can be switched off even when the
        // list is full. With a limit of 3 and three chosen, the other rows dim, and they brighten
        // once one is freed.
        const isOn = list.includes(exercise.TYPE);
        return (
          <ExerciseRow
            key={exercise.NAME}
            exercise={exercise}
            isOn={isOn}
            isDimmed={!isOn && list.length >= limit}
            onToggle={onToggle}
          />
        );
      })}
    </Container>
  );
}

type ExerciseRowProps = {
  exercise: ActivityListEntry;
  isOn: boolean;
  isDimmed: boolean;
  onToggle: (code: number) => void;
};

/**
 * The row gets two booleans and not the list, which is a new array after each change. So a toggle
 * alters the props of the switched row, and of others only when dimming changes.
 */
const ExerciseRow = memo(({ exercise, isOn, isDimmed, onToggle }: ExerciseRowProps) => (
  <BrevanoCardWithToggle
    label={exercise.NAME}
    iconSource={exercise.ICON}
    isOn={isOn}
    darkenCard={isDimmed}
    onPress={() => onToggle(exercise.TYPE)}
  />
));
