import { deletedCategory } from '@/bridge/codes';
import { figure, type Shaped } from '@/bridge/shape';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import { figuresOverTime, type RangeQuery } from './ranges';
import { deletionList } from './uploads';

/** Active calories in kilocalories, exercise time in minutes, movement time in hours. Means are those of a day. */
export const activityMonitorByRange = {
  totalCalories: figure,
  totalExerciseTime: figure,
  totalMovementTime: figure,
  previousPeriodTotalCalories: figure,
  previousPeriodTotalExerciseTime: figure,
  previousPeriodTotalMovementTime: figure,
  caloriesDailyGoal: figure,
  exerciseTimeDailyGoal: figure,
  /** The goal of movement time. */
  stepsDailyGoal: figure,
  meanCalories: figure,
  meanExerciseTime: figure,
  meanMovementTime: figure,
  caloriesChartData: figuresOverTime,
  exerciseTimeChartData: figuresOverTime,
  /** In a day an hour is 0 without movement, 1 below the hourly goal, 2 when that was met. */
  movementTimeChartData: figuresOverTime,
} as const;

export type ActivityMonitorByRange = Shaped<typeof activityMonitorByRange>;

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
    apiV4.post('activity_monitor_by_range', query).then(body, titleError),
};
