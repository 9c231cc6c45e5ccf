/*
 * Holds what the cards need to show and pick each kind of goal, and turns the choice into the goal
 * that the exercise counts by.
 */
import type { ImageSourcePropType } from 'react-native';
import { general } from '@/assetsV2/general';
import type { Picker } from '@/components/profile/NumberModal';
import { formatMinutesToHoursMinutes } from '@/core/time';
import { type ExerciseGoal, GOAL_TYPES, NO_GOAL } from '@/exercise/vocabulary';

/** In kilocalories, minutes or kilometres. */
export type ChosenGoal = { type: GOAL_TYPES; value: number };

interface GoalKind {
  title: string;
  icon: ImageSourcePropType;
  picker: Picker;
  format: (value: number) => string;
}

/**
 * Keyed by the whole of GOAL_TYPES, so a new type without an entry here doesn't compile. The
 * duration ends at 1439 minutes, which is 23:59.
 */
export const GOALS: Record<GOAL_TYPES, GoalKind> = {
  [GOAL_TYPES.CALORIES]: {
    title: 'Calorias',
    icon: general.calorie,
    picker: { kind: 'wheel', label: 'Kcal', start: 5, end: 1000, step: 5 },
    format: (value) => `${value}kcal`,
  },
  [GOAL_TYPES.TIME]: {
    title: 'Tempo',
    icon: general.watch,
    picker: { kind: 'duration', start: 0, end: 24 * 60 - 1, step: 1 },
    format: formatMinutesToHoursMinutes,
  },
  [GOAL_TYPES.DISTANCE]: {
    title: 'Distância',
    icon: general.marker,
    picker: { kind: 'wheel', label: 'Km', start: 1, end: 100, step: 1 },
    format: (value) => `${value}km`,
  },
};

/** As the exercise counts it: in kilocalories, seconds or kilometres. */
export function goalOf(chosen?: ChosenGoal): ExerciseGoal {
  // No choice and a value of 0 both mean no goal; the duration picker can give 0, since its range
  // starts there.
  if (!chosen?.value) return NO_GOAL;
  // Only time changes its unit: 90 minutes become 5400 seconds, in a copy, so the card's own value
  // stays in minutes.
  return chosen.type === GOAL_TYPES.TIME ? { ...chosen, value: chosen.value * 60 } : chosen;
}
