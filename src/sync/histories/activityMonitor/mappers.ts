/*
 * Translates movement data in both directions: days from the watch become the backend's records, a
 * range question gets the user's goals and recent readings added, and the answer is turned into
 * the app's form.
 */
import type { ActivityMonitorDay, MovementReading } from '@/bridge/records';
import { type ActivityMonitorQuery, activityMonitorByRange } from '@/core/backend/ActivityMonitor';
import type { RangeQuery } from '@/core/backend/ranges';
import { inWireForm } from '@/core/time';
import { averagedDays } from '../../pipeline/upload';
import { byRange } from '../../pipeline/useRangeHistory';

/**
 * The four goals are all plain numbers, so the compiler won't notice two that are swapped. Each
 * record of the upload carries the same four, whatever its day.
 */
export const mapActivityMonitorCoreToApi = (
  days: ActivityMonitorDay[],
  stepsGoal: number,
  caloriesDailyGoal: number,
  exerciseTimeDailyGoal: number,
  stepsDailyGoal: number,
) => ({
  activity_monitor: averagedDays(days, 'records', (reading, registered_at) => ({
    registered_at,
    calories: reading.activityCaloriesValue,
    exercise_time: reading.exerciseTimeValue,
    steps: reading.stepCountValue,
    steps_goal: stepsGoal,
    calories_daily_goal: caloriesDailyGoal,
    exercise_time_daily_goal: exerciseTimeDailyGoal,
    steps_daily_goal: stepsDailyGoal,
  })),
});

export interface MovementGoals {
  stepPerHour: number;
  /** Kilocalories a day. */
  caloriesGoal: number;
  /** Minutes a day. */
  exerciseTimeGoal: number;
  /** Hours a day. */
  movementTimeGoal: number;
}

/**
 * Gives one figure of each reading as a series; no readings give an empty list.
 */
const listOf = (readings: MovementReading[], figure: Exclude<keyof MovementReading, 'timestamp'>) =>
  readings.map((reading) => ({ timestamp: inWireForm(reading.timestamp), value: reading[figure] }));

/** Whatever its period, a question carries the goals and what the watch has counted in the present hour. */
export function activityMonitorQuery(
  query: RangeQuery,
  goals: MovementGoals,
  otherValues?: MovementReading[],
): ActivityMonitorQuery {
  // One moment is shared by the four goal entries, which keeps them together in time.
  const timestamp = new Date().toISOString();
  // Without otherValues the three reading lists are left out, while an empty array still sends
  // them empty. The step names need care: with 500 steps an hour and 12 hours,
  // steps_goal_other_values holds 500 and steps_daily_goal_other_values holds 12.
  return {
    ...query,
    ...(otherValues && {
      calories_other_values: listOf(otherValues, 'activityCaloriesValue'),
      exercise_time_other_values: listOf(otherValues, 'exerciseTimeValue'),
      steps_other_values: listOf(otherValues, 'stepCountValue'),
    }),
    steps_goal_other_values: [{ timestamp, value: goals.stepPerHour }],
    calories_daily_goal_other_values: [{ timestamp, value: goals.caloriesGoal }],
    exercise_time_daily_goal_other_values: [{ timestamp, value: goals.exerciseTimeGoal }],
    steps_daily_goal_other_values: [{ timestamp, value: goals.movementTimeGoal }],
  };
}

export const mapActivityMonitorBackHistoryByRangeToApp = byRange(activityMonitorByRange);
