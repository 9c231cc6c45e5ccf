import { deletedCategory } from '@/bridge/codes';
import type { Reading } from '@/bridge/records';
import { figure, type Shaped, text } from '@/bridge/shape';
import { body, titleError, uploadError } from './answers';
import { apiV4, UPLOAD } from './client';
import type { ReadingsQuery } from './ranges';
import { deletionList } from './uploads';

/** The time spent at each level of stress: in hours, and as a share between 0 and 1. */
const stressLevels = {
  relaxedHours: figure,
  lowStressHours: figure,
  mediumStressHours: figure,
  highStressHours: figure,
  relaxedPercentage: figure,
  lowStressPercentage: figure,
  mediumStressPercentage: figure,
  highStressPercentage: figure,
} as const;

/** From 1 to 99; 0 where nothing was measured. */
export const stressByRange = {
  ...stressLevels,
  mean: figure,
  min: figure,
  max: figure,
  previousPeriodMean: figure,
  chartData: [{ ...stressLevels, startDate: text, value: figure, min: figure, max: figure }],
} as const;

export type StressByRange = Shaped<typeof stressByRange>;

export type StressQuery = ReadingsQuery<Reading>;

export const Stress = {
  sendStressHistoryToService: (history: object) =>
    apiV4.post('/stress_monitor', history, UPLOAD).then(deletionList(deletedCategory.STRESS), uploadError),

  getStressByRange: (query: StressQuery) =>
    apiV4.post('stress_monitor_by_range', query).then(body, titleError),
};
