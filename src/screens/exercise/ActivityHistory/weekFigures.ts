/*
 * Works out the counts, sums and means of a week's exercises. Time and calories take in the whole
 * list, distances only the exercises that have one on the given model. Without a known model the
 * result is undefined, and NO_FIGURES offers zeros of the same shape.
 */
import { checkTypeObjectKey } from '@/core/checkTypeObjectKey';
import type { AppActivity } from '@/exercise/AppActivity';
import { exerciseTotals } from '@/exercise/exerciseTotals';
import { checkActivityHasType, INFO_TYPES_PER_ACTIVITY_AND_PROVIDER } from '@/exercise/metrics/appMetrics';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';

export const NO_FIGURES = {
  totalActivities: 0,
  totalDurationSeconds: 0,
  averageDurationSeconds: 0,
  totalCalories: 0,
  averageCalories: 0,
  totalDistance: 0,
  averageDistance: 0,
};

/** What a week's exercises come to. Whether one covers a distance is for the paired watch to say: without it, nothing. */
export function weekFigures(exercises: AppActivity[], model: string | null) {
  if (!model || !checkTypeObjectKey(INFO_TYPES_PER_ACTIVITY_AND_PROVIDER, model)) return undefined;
  // Chosen by name, not by recorded meters: a run without a distance still counts in the divisor
  // of the mean.
  const overDistance = exercises.filter(({ name }) =>
    checkActivityHasType(ACTIVITY_INFO_TYPE.DISTANCE, name, model),
  );
  const { secondsDuration, calories } = exerciseTotals(exercises);
  const kilometers = exerciseTotals(overDistance).distanceMeters / 1000;
  // An empty week divides by 1 instead of 0 below, so its means are 0 and not NaN.
  const count = exercises.length;
  return {
    totalActivities: count,
    totalDurationSeconds: secondsDuration,
    averageDurationSeconds: secondsDuration / (count || 1),
    totalCalories: Math.floor(calories),
    averageCalories: Math.floor(calories / (count || 1)),
    totalDistance: kilometers,
    averageDistance: kilometers / (overDistance.length || 1),
  };
}
