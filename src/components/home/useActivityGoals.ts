import { useMovementReminderContext, useUserContext } from '@/container';

/** What the user wants to reach in a day: kilocalories, minutes of exercise, hours in movement. */
export const useActivityGoals = () => ({
  caloriesGoal: useUserContext(({ data }) => data.caloriesGoal),
  exerciseTimeGoal: useUserContext(({ data }) => data.exerciseTimeGoal),
  movementTimeGoal: useMovementReminderContext(({ data }) => data.movementReminder.movementTimeGoal),
});
