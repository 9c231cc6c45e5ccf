// The words in which the app and the watch speak of one exercise.

/** The texts only tell the kinds apart: no screen shows them. */
export enum GOAL_TYPES {
  TIME = 'Tempo',
  DISTANCE = 'Distância',
  CALORIES = 'Caloria',
}

/** The goal of an exercise that was started from the phone, in seconds, kilometres or kilocalories. */
export type ExerciseGoal = { type: GOAL_TYPES | null; value: number };

export const NO_GOAL: ExerciseGoal = { type: null, value: 0 };

/** Where the live exercise stands. The watch reports in the same numbers, and may know further ones. */
export enum ACTIVITY_STATE {
  NONE = -1,
  STOPPED = 0,
  STARTED = 2,
  RESUMED = 3,
  PAUSED = 4,
  /** The exercise is over, and the app has finished with it. */
  COMPLETED = 5,
  DISCONNECTED_ON_ACTIVITY = 6,
  FAILED_TO_COMPLETE = 7,
  /** The exercise is being uploaded. */
  TRYING_TO_COMPLETE = 8,
}

/** Where an exercise of a running plan stands. */
export enum ACTIVITY_RUNNING_SPORT_STATE {
  STOPPED = 0,
  START_REQUESTED = 1,
  STARTED = 2,
  RESUME = 3,
  PAUSED = 4,
  WATCH_STOPPED = 5,
}

/** Why the watch doesn't start an exercise. */
export const ACTIVITY_ERROR_CODES = {
  ACTIVITY_GENERIC_ERROR: -1,
  SUCCESS: 0,
  ACTIVITY_ALREADY_RUNNING: 1,
  DEVICE_WITH_LOW_BATTERY: 2,
  DEVICE_IS_CHARGING: 3,
  DEVICE_USING_ALEXA: 4,
  DAY_PLAN_WITHOUT_ACTIONS: 5,
  START_SPEECH_SYSTEM_ERROR: 6,
} as const;
