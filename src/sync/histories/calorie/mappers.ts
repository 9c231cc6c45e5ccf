/*
 * Maps calorie readings to the backend's field names and range answers to the app's form.
 */
import type { CalorieDay, CalorieReading } from '@/bridge/records';
import { calorieByRange } from '@/core/backend/Calorie';
import { averagedDays } from '../../pipeline/upload';
import { byRange } from '../../pipeline/useRangeHistory';

/**
 * Shared by the upload and by the recent readings sent with a question, so both keep the same
 * field names.
 */
export const burnedCalories = ({ restCaloriesValue, activityCaloriesValue }: CalorieReading) => ({
  rest_calories: restCaloriesValue,
  activity_calories: activityCaloriesValue,
});

export const mapCalorieCoreToApi = (days: CalorieDay[]) => ({
  calories_monitor: averagedDays(days, 'total_values', (reading, registered_at) => ({
    registered_at,
    ...burnedCalories(reading),
  })),
});

export const mapCalorieBackHistoryByRangeToAppHistory = byRange(calorieByRange);
