import { useRef, useState } from 'react';
import type { ExerciseStart, LiveActivitySnapshot } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { Logger } from '@/core/logger';
import { useLatestState } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { isSameExercise } from './isSameExercise';
import { ACTIVITY_ERROR_CODES, ACTIVITY_STATE, type ExerciseGoal, NO_GOAL } from './vocabulary';

const { NONE, STOPPED, STARTED, COMPLETED, FAILED_TO_COMPLETE, TRYING_TO_COMPLETE } = ACTIVITY_STATE;

const OVER: number[] = [COMPLETED, TRYING_TO_COMPLETE, FAILED_TO_COMPLETE];

/** The exercise as the watch last told it, and after its upload the backend's id. */
type CurrentActivity = LiveActivitySnapshot & { id?: string };

/** A watch that tells its own range knows it also for the time in which the phone didn't listen. */
function withBpmRange(told: LiveActivitySnapshot, before: CurrentActivity | null): CurrentActivity {
  const { averageBpm, minBpm, maxBpm } = told;
  // A watch that finds no pulse reports 0.
  const rates = [averageBpm, minBpm, maxBpm, before?.minBpm, before?.maxBpm].flatMap((bpm) => bpm || []);
  if (rates.length === 0) return { ...told, minBpm: averageBpm, maxBpm: averageBpm };
  return { ...told, minBpm: Math.min(...rates), maxBpm: Math.max(...rates) };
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
  const currentActivity = useRef<CurrentActivity>(null);
  const trainingVideoIdRef = useRef<string>(null);
  /** Counts the exercises: the answer to an upload concerns only the one that it was sent for. */
  const exerciseNumber = useRef(0);

  const isOver = () => OVER.includes(getActivityState());

  function beginAnew(state: ACTIVITY_STATE) {
    exerciseNumber.current += 1;
    currentActivity.current = null;
    trainingVideoIdRef.current = null;
    updateActivityState(state);
  }

  function follow(told: LiveActivitySnapshot) {
    currentActivity.current = withBpmRange(told, currentActivity.current);
  }

  /** Without an id it is complete too: the record stays on the watch, and the next sync brings it. */
  async function completeOngoingActivity() {
    if (getActivityState() === FAILED_TO_COMPLETE) updateActivityState(TRYING_TO_COMPLETE);
    if (!currentActivity.current) return;
    const sentFor = exerciseNumber.current;
    const { state, id } = await upload(currentActivity.current, trainingVideoIdRef.current).then(
      (id) => ({ state: COMPLETED, id }),
      () => ({ state: FAILED_TO_COMPLETE, id: null }),
    );
    if (sentFor !== exerciseNumber.current) return;
    if (id) currentActivity.current = { ...currentActivity.current, id };
    updateActivityState(state);
  }

  useNativeEvent('activity-started-v2', (told) => {
    Logger.log('Activity Started!');
    const isRepetition = typeof told !== 'object' && Number(told) === getActivityState();
    if (!isRepetition) beginAnew(STARTED);
  });

  useNativeEvent('activity-status-v2', (told) => {
    // The rest is the user's health and his route, and testers send the log to the support.
    Logger.log('handleActivityStatus', told?.status);
    if (!told || getActivityState() === COMPLETED) return;
    updateActivityState((state) => told.status ?? state);
    follow(told);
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
        Smartwatch.stopActivityV2();
        trainingVideoIdRef.current = videoId;
      },

      /** Gives up a watch that is out of reach. Nothing is uploaded: it records on, and a sync brings the whole. */
      abortActivity() {
        Smartwatch.stopActivityV2({ forceStop: true });
        if (currentActivity.current && !isOver())
          keepCut(currentActivity.current, trainingVideoIdRef.current);
        updateActivityState(COMPLETED);
      },

      completeOngoingActivity,
      setGoalDefinition: (type: ExerciseGoal['type'], value: number) => setGoal({ type, value }),
      setActivityErrorCode,
    },
    reset,
    isUploading: (exercise: LiveActivitySnapshot) =>
      getActivityState() === TRYING_TO_COMPLETE && isSameExercise(exercise, currentActivity.current),
  };
}
