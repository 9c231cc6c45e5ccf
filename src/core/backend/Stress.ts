import { deletedCategory } from '@/bridge/codes';
import type { Reading } from '@/bridge/records';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { RangeAnswer, ReadingsQuery } from './ranges';
import { deletionList } from './uploads';

/** The time spent at each level of stress: in hours, and as a share between 0 and 1. */
export interface StressLevels {
  relaxedHours: number;
  lowStressHours: number;
  mediumStressHours: number;
  highStressHours: number;
  relaxedPercentage: number;
  lowStressPercentage: number;
  mediumStressPercentage: number;
  highStressPercentage: number;
}

/** From 1 to 99; 0 where nothing was measured. */
export interface StressByRange extends StressLevels {
  mean: number;
  min: number;
  max: number;
  previousPeriodMean: number;
  chartData: (StressLevels & { startDate: string; value: number; min: number; max: number })[];
}

export type StressQuery = ReadingsQuery<Reading>;

export const Stress = {
  sendStressHistoryToService: (history: object) =>
    apiV4.post('/stress_monitor', history, UPLOAD).then(deletionList(deletedCategory.STRESS), uploadError),

  getStressByRange: (query: StressQuery) =>
    apiV4.post<RangeAnswer<StressByRange>>('stress_monitor_by_range', query).then(body, titleError),
};
