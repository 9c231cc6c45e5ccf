import type { AverageReading } from '../../life/dayOf';
import type { Reading } from '../../life/moments';
import type { SleepPhase } from '../../life/nightBefore';

/** What the backend keeps of each kind. `at` is a record's moment, and tells it from the others of its kind. */
export interface HeldRecords {
  heartRate: AverageReading;
  stress: AverageReading;
  oxygen: Reading;
  calories: HeldCalories;
  movement: HeldMovement;
  steps: HeldSteps;
  sleep: HeldNight;
  exercises: HeldExercise;
}

export type RecordKind = keyof HeldRecords;

/** An hour. */
export interface HeldCalories {
  at: number;
  rest: number;
  active: number;
}

/** An hour. */
export interface HeldMovement {
  at: number;
  calories: number;
  exerciseMinutes: number;
  steps: number;
  /** The steps that make it an hour of movement. Without it the goal of whoever asks counts. */
  stepsGoal?: number;
}

/** A day. */
export interface HeldSteps {
  at: number;
  steps: number;
  calories: number;
  distance: number;
}

export interface HeldNight {
  at: number;
  minutes: { total: number; light: number; deep: number; rem: number; awake: number };
  score: number;
  phases: SleepPhase[];
  breathing: Reading[];
  rating?: number;
  /** The phone keeps it until tomorrow, and only lends it to its queries. */
  lent?: boolean;
}

export interface HeldExercise {
  at: number;
  smart_watch_slug: string;
  exercise_type?: number | string | null;
  exercise_origin: string;
  records: { geolocation?: object[]; [group: string]: unknown };
  custom_name?: string;
  effort?: number;
  /** The training video that it followed. */
  videoId?: string;
}
