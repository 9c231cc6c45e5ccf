import { useState } from 'react';
import { useExerciseContext } from '@/container';
import { formatSecondsToHoursMinutes } from '@/core/time';
import { type ExerciseGoal, GOAL_TYPES } from '@/exercise/vocabulary';

function labelOf({ type, value }: ExerciseGoal) {
  if (type === GOAL_TYPES.CALORIES) return `Meta: ${value}kcal`;
  if (type === GOAL_TYPES.DISTANCE) return `Meta: ${value}km`;
  if (type === GOAL_TYPES.TIME) return `Meta: ${formatSecondsToHoursMinutes(value)}`;
  return 'Sem meta';
}

/** The goal that the exercise began with: reached, it is cleared, but still the user's goal. */
export function useGoalLabel() {
  const goal = useExerciseContext(({ data }) => data.goal);
  const [label] = useState(() => labelOf(goal));
  return label;
}
