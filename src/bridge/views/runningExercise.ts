import { useSyncExternalStore } from 'react';
import { coreEmitter } from '../BrevanoNativeEventEmitter';
import type { LiveActivitySnapshot } from '../records';

type RunningExercise = LiveActivitySnapshot & {
  /** How far the exercise was when the present action of its running plan began. */
  actionStart: number;
};

let exercise: RunningExercise = { actionStart: 0 };
const readers = new Set<() => void>();

function follow(changes: Partial<RunningExercise> | null) {
  exercise = { ...exercise, ...changes };
  for (const read of readers) read();
}

function begin(snapshot: unknown) {
  exercise = { actionStart: 0 };
  follow(snapshot instanceof Object ? snapshot : {});
}

coreEmitter.addListener('activity-started-v2', begin);
coreEmitter.addListener('running-plan-activity-started', begin);
coreEmitter.addListener('activity-status-v2', follow);
coreEmitter.addListener('activity-update-v2', follow);
coreEmitter.addListener('running-plan-activity-update', follow);
coreEmitter.addListener('running-plan-action-status', () =>
  follow({ actionStart: exercise.secondsDuration ?? 0 }),
);

function subscribe(read: () => void) {
  readers.add(read);
  return () => {
    readers.delete(read);
  };
}

/** The exercise that runs on the watch, as the watch last told it. */
export const useRunningExercise = () => useSyncExternalStore(subscribe, () => exercise);

/** The running exercise's route so far, for a map that follows it: no report draws another map again. */
export const useRunningRoute = (isFollowed: boolean) =>
  useSyncExternalStore(subscribe, () => (isFollowed ? exercise.locations : undefined));
