/*
 * Gathers the goals from two contexts under the names of `Goals`: five from the user's data, and
 * the movement time through a selector on the reminder's context.
 */
import { useMovementReminderContext, useUserContext } from '@/container';
import type { Goals } from '@/stores/useUserGoals';

/** The six goals as the stores hold them. */
export function useGoals(): Goals {
  const { data } = useUserContext();
  return {
    calories_goal: data.caloriesGoal,
    steps_goal: data.todayStepGoal,
    distance_goal: data.distanceGoal,
    sleep_goal: data.sleepGoal,
    exercise_time_goal: data.exerciseTimeGoal,
    movement_time_goal: useMovementReminderContext(({ data }) => data.movementReminder.movementTimeGoal),
  };
}
