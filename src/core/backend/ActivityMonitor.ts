import { deletedCategory } from '@/bridge/codes';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeAnswer, RangeQuery } from './ranges';
import { deletionList } from './uploads';

type ChartData = { startDate: string; value: number }[];

/** Active calories in kilocalories, exercise time in minutes, movement time in hours. Means are those of a day. */
export interface ActivityMonitorByRange {
  totalCalories: number;
  totalExerciseTime: number;
  totalMovementTime: number;
  previousPeriodTotalCalories: number;
  previousPeriodTotalExerciseTime: number;
  previousPeriodTotalMovementTime: number;
  caloriesDailyGoal: number;
  exerciseTimeDailyGoal: number;
  /** The goal of movement time. */
  stepsDailyGoal: number;
  meanCalories: number;
  meanExerciseTime: number;
  meanMovementTime: number;
  caloriesChartData: ChartData;
  exerciseTimeChartData: ChartData;
  /** In a day an hour is 0 without movement, 1 below the hourly goal, 2 when that was met. */
  movementTimeChartData: ChartData;
}

type TimedValues = { timestamp: string; value: number }[];

/** With what the watch has counted in the present hour, if that is known, and with the user's goals. */
export interface ActivityMonitorQuery extends RangeQuery {
  calories_other_values?: TimedValues;
  exercise_time_other_values?: TimedValues;
  steps_other_values?: TimedValues;
  steps_goal_other_values: TimedValues;
  calories_daily_goal_other_values: TimedValues;
  exercise_time_daily_goal_other_values: TimedValues;
  steps_daily_goal_other_values: TimedValues;
}

/** Daily movement. */
export const ActivityMonitor = {
  sendActivityMonitorToService: (history: object) =>
    apiV4
      .post('/activity_monitor', history, UPLOAD)
      .then(deletionList(deletedCategory.ACTIVITY_MONITOR), uploadError),

  getActivityMonitorByRange: (query: ActivityMonitorQuery) =>
    apiV4
      .post<RangeAnswer<ActivityMonitorByRange>>('activity_monitor_by_range', query)
      .then(body, titleError),
};
