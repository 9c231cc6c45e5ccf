import { deletedCategory } from '@/bridge/codes';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeAnswer, ReadingsQuery } from './ranges';
import { deletionList } from './uploads';

/** In kilocalories. */
export interface CalorieByRange {
  totalCalories: number;
  minCalories: number;
  maxCalories: number;
  meanCalories: number;
  previousPeriodTotalCalories: number;
  chartData: {
    startDate: string;
    value: number;
    restCalories: number;
    activityCalories: number;
    totalCalories: number;
  }[];
}

export type CalorieQuery = ReadingsQuery<{
  timestamp: string;
  activity_calories: number;
  rest_calories: number;
}>;

export const Calorie = {
  sendCalorieHistoryToService: (history: object) =>
    apiV4.post('/calory_monitor', history, UPLOAD).then(deletionList(deletedCategory.CALORIE), uploadError),

  getCalorieByRange: (query: CalorieQuery) =>
    apiV4.post<RangeAnswer<CalorieByRange>>('/calory_monitor_by_range', query).then(body, titleError),
};
