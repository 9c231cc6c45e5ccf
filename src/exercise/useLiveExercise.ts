import { useRef, useState } from 'react';
import type { ExerciseStart, LiveActivitySnapshot } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { Logger } from '@/core/logger';
import { useLatestState } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import type { FollowedActivity } from './history/mappers';
import { isOtherExercise, isSameExercise } from './isSameExercise';
import { ACTIVITY_ERROR_CODES, ACTIVITY_STATE, type ExerciseGoal, NO_GOAL } from './vocabulary';

const { NONE, STOPPED, STARTED, COMPLETED, FAILED_TO_COMPLETE, TRYING_TO_COMPLETE } = ACTIVITY_STATE;

const OVER: number[] = [COMPLETED, TRYING_TO_COMPLETE, FAILED_TO_COMPLETE];

/** A watch that tells its own range knows it also for the time in which the phone didn't listen. */
function withBpmRange(told: LiveActivitySnapshot, before: FollowedActivity | null): FollowedActivity {
  const { averageBpm, minBpm, maxBpm } = told;
  // A watch that finds no pulse reports 0.
  const rates = [averageBpm, minBpm, maxBpm, before?.minBpm, before?.maxBpm].flatMap((bpm) => bpm || []);
  if (rates.length === 0) return { ...told, minBpm: averageBpm, maxBpm: averageBpm };
  return { ...told, minBpm: Math.min(...rates), maxBpm: Math.max(...rates) };
}

/** An exercise that is over, whatever the watch has begun since. */
export interface FinishedExercise {
  /** A later one has a higher number. */
  number: number;
  /** With the backend's id once it is uploaded. */
  exercise: FollowedActivity;
  videoId: string | null;
}

/** What becomes of an exercise that is over. */
interface Endings {
  /** Of one that the watch has ended; answers the backend's id. */
  upload(exercise: LiveActivitySnapshot, videoId: string | null): Promise<string | null>;
  /** Of one whose end the phone didn't see. */
  keepCut(exercise: LiveActivitySnapshot, videoId: string | null): void;
}

/** Follows the exercise on the watch, whoever started it, until it is over. */
export function useLiveExercise({ upload, keepCut }: Endings) {
  const [activityState, updateActivityState, getActivityState] = useLatestState<number>(NONE);
  const [goal, setGoal] = useState(NO_GOAL);
  const [activityErrorCode, setActivityErrorCode] = useState<number | string | null>(null);
  const [newRender, setNewRender] = useState(0);
  const currentActivity = useRef<FollowedActivity>(null);
  const trainingVideoIdRef = useRef<string>(null);
  /** Counts the exercises: the answer to an upload concerns only the one that it was sent for. */
  const exerciseNumber = useRef(0);
  const [finished, setFinished] = useState<FinishedExercise>();

  const isOver = () => OVER.includes(getActivityState());

  function beginAnew(state: ACTIVITY_STATE) {
    exerciseNumber.current += 1;
    currentActivity.current = null;
    trainingVideoIdRef.current = null;
    updateActivityState(state);
  }

  const presentOne = (): FinishedExercise | null =>
    currentActivity.current && {
      number: exerciseNumber.current,
      exercise: currentActivity.current,
      videoId: trainingVideoIdRef.current,
    };

  /** The phone won't see its end: its record comes with the next sync. */
  function leaveToSync(last: FinishedExercise) {
    keepCut(last.exercise, last.videoId);
    setFinished(last);
  }

  /** The watch may go on to another exercise before the phone has done with the last one, or heard of its end. */
  function leaveFor(next: LiveActivitySnapshot | null) {
    const last = presentOne();
    if (!last || getActivityState() === COMPLETED) return;
    if (isOver()) setFinished(last);
    else if (isOtherExercise(next, last.exercise)) leaveToSync(last);
    else keepCut(last.exercise, last.videoId);
  }

  function follow(told: LiveActivitySnapshot) {
    const last = currentActivity.current;
    const model = isOtherExercise(told, last) ? null : last?.model;
    currentActivity.current = {
      ...withBpmRange(told, last),
      model: model ?? Smartwatch.getLastPairedDeviceModel(),
    };
  }

  /** Without an id it is complete too: the record stays on the watch, and the next sync brings it. */
  async function completeOngoingActivity() {
    if (getActivityState() === FAILED_TO_COMPLETE) updateActivityState(TRYING_TO_COMPLETE);
    const sent = presentOne();
    if (!sent) return;
    const { state, id } = await upload(sent.exercise, sent.videoId).then(
      (id) => ({ state: COMPLETED, id }),
      () => ({ state: FAILED_TO_COMPLETE, id: null }),
    );
    const known = id ? { id } : {};
    if (state === COMPLETED) setFinished({ ...sent, exercise: { ...sent.exercise, ...known } });
    if (sent.number !== exerciseNumber.current) return;
    currentActivity.current = { ...currentActivity.current, ...known };
    updateActivityState(state);
  }

  useNativeEvent('activity-started-v2', (told) => {
    Logger.log('Activity Started!');
    const isRepetition = typeof told !== 'object' && Number(told) === getActivityState();
    if (isRepetition) return;
    leaveFor(typeof told === 'object' ? told : null);
    beginAnew(STARTED);
  });

  useNativeEvent('activity-status-v2', (told) => {
    // The rest is the user's health and his route, and testers send the log to the support.
    Logger.log('handleActivityStatus', told?.status);
    if (!told || getActivityState() === COMPLETED) return;
    updateActivityState((state) => told.status ?? state);
    follow(told);
    const last = presentOne();
    if (last && told.status === COMPLETED) leaveToSync(last);
  });

  useNativeEvent('activity-update-v2', (told) => {
    if (!told) return;
    if (told.secondsDuration !== currentActivity.current?.secondsDuration)
      setNewRender(told.secondsDuration ?? 0);
    follow(told);
  });

  useNativeEvent('activity-completed-v2', async (told) => {
    if (isOver() || currentActivity.current?.status === STOPPED) return;
    updateActivityState(TRYING_TO_COMPLETE);
    setGoal(NO_GOAL);
    if (told) follow(told);
    await completeOngoingActivity();
  });

  useNativeEvent('activity-error', (error) => {
    if (error) setActivityErrorCode(error.errorCode);
    Logger.log('Activity Error', error);
  });

  function reset() {
    beginAnew(NONE);
    setFinished(undefined);
    setActivityErrorCode(null);
    setGoal(NO_GOAL);
  }

  return {
    data: {
      /** An `ACTIVITY_STATE`, or whatever else the watch reports. */
      activityState,
      goal,
      /** Why the watch didn't start: one of `ACTIVITY_ERROR_CODES`, as a number or its text. */
      activityErrorCode,
      /** A holder: replacing its content draws nothing. */
      currentActivity,
      /** The exercise's seconds: who shows `currentActivity` reads this too, and is drawn once for each. */
      newRender,
      /** The one that was over last. */
      finished,
      /** The training video that the exercise is uploaded with. */
      trainingVideoIdRef,
    },
    actions: {
      startActivityByType({ type, locationEnabled = true, ...heartRateAlert }: Partial<ExerciseStart>) {
        // The quick activity may be one that the model paired now has no code for.
        if (type === undefined) setActivityErrorCode(ACTIVITY_ERROR_CODES.ACTIVITY_GENERIC_ERROR);
        else Smartwatch.startActivityByTypeV2({ type, locationEnabled, ...heartRateAlert });
      },

      pauseActivity: () => Smartwatch.pauseActivityV2(),
      resumeActivity: () => Smartwatch.resumeActivityV2(),

      stopActivity(videoId: string | null = null) {
        // One that has stopped by itself may have begun another exercise, and would end that.
        if (!isOver()) Smartwatch.stopActivityV2();
        trainingVideoIdRef.current = videoId;
      },

      /** Gives up a watch that is out of reach. Nothing is uploaded: it records on, and a sync brings the whole. */
      abortActivity() {
        Smartwatch.stopActivityV2({ forceStop: true });
        const last = presentOne();
        if (last && !isOver()) leaveToSync(last);
        updateActivityState(COMPLETED);
      },

      /** The present exercise's, or the next one's. */
      getExerciseNumber: () => exerciseNumber.current,
      completeOngoingActivity,
      setGoalDefinition: (type: ExerciseGoal['type'], value: number) => setGoal({ type, value }),
      setActivityErrorCode,
    },
    reset,
    isUploading: (exercise: LiveActivitySnapshot) =>
      getActivityState() === TRYING_TO_COMPLETE && isSameExercise(exercise, currentActivity.current),
  };
}
