import { deletedCategory } from '@/bridge/codes';
import { figure, type Shaped, text } from '@/bridge/shape';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { ReadingsQuery } from './ranges';
import { deletionList } from './uploads';

/** In kilocalories. */
export const calorieByRange = {
  totalCalories: figure,
  minCalories: figure,
  maxCalories: figure,
  meanCalories: figure,
  previousPeriodTotalCalories: figure,
  chartData: [
    { startDate: text, value: figure, restCalories: figure, activityCalories: figure, totalCalories: figure },
  ],
} as const;

export type CalorieByRange = Shaped<typeof calorieByRange>;

export type CalorieQuery = ReadingsQuery<{
  timestamp: string;
  activity_calories: number;
  rest_calories: number;
}>;

export const Calorie = {
  sendCalorieHistoryToService: (history: object) =>
    apiV4.post('/calory_monitor', history, UPLOAD).then(deletionList(deletedCategory.CALORIE), uploadError),

  getCalorieByRange: (query: CalorieQuery) =>
    apiV4.post('/calory_monitor_by_range', query).then(body, titleError),
};
