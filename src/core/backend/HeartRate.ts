import { dayjs } from 'ui-kit/base';
import { deletedCategory } from '@/bridge/codes';
import type { Reading } from '@/bridge/records';
import { figure, measure, moment, required, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { body, bodyAs, failedAnswer, titleError, titleText } from './answers';
import { apiV4, UPLOAD } from './client';
import type { ReadingsQuery } from './ranges';
import { deletionList } from './uploads';

/** In beats per minute; 0 where nothing was measured. */
export const heartRateByRange = {
  mean: figure,
  min: figure,
  max: figure,
  previousPeriodMean: figure,
  /** A day's hours, a week's or a month's days, a year's months; empty when nothing was measured. */
  chartData: [{ startDate: text, value: figure, min: figure, max: figure }],
} as const;

export type HeartRateByRange = Shaped<typeof heartRateByRange>;

export type HeartRateQuery = ReadingsQuery<Reading>;

const backendHeartRate = {
  registeredAt: required(moment),
  heartRate: required(figure),
  max: measure,
  min: measure,
} as const;
export type BackendHeartRate = Shaped<typeof backendHeartRate>;

export const HeartRate = {
  getHeartRateList: (userId: string, start: Date, end: Date) =>
    apiV4
      .get(
        address('/heart_rate_monitor', {
          userId,
          start: dayjs(start).format(),
          end: dayjs(end).format(),
        }),
      )
      .then(bodyAs([backendHeartRate]))
      .catch(titleText),

  sendHeartRateHistoryToService: (userId: string, history: object) =>
    apiV4
      .post(address('/heart_rate_monitor', { userId }), history, UPLOAD)
      .then(deletionList(deletedCategory.HEART_HERT), failedAnswer),

  getHeartRateByRange: (query: HeartRateQuery) =>
    apiV4.post('heart_rate_monitor_by_range', query).then(body, titleError),
};
