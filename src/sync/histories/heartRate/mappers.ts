/*
 * Translates heart rate between the app and the backend: the watch's averaged readings become the
 * upload's body, listed records become readings, and the answer about a range is read by the
 * `heartRateByRange` shape.
 */
import type { AveragedReading, HeartRateDay } from '@/bridge/records';
import { type BackendHeartRate, heartRateByRange } from '@/core/backend/HeartRate';
import { averagedDays } from '../../pipeline/upload';
import { byRange } from '../../pipeline/useRangeHistory';

export const HeartRateMapper = {
  mapHeartRateHistoryToService: (days: HeartRateDay[] | null) => ({
    heartRateMonitor: averagedDays(days ?? [], 'avgValues', ({ value, max, min }, registeredAt) => ({
      registeredAt,
      heartRate: value,
      max,
      min,
    })),
  }),

  // A record without `max` or `min` takes its own rate for them, while a 0 is kept.
  mapBackendHistoryToApp: (records: BackendHeartRate[]): AveragedReading[] =>
    records.map(({ heartRate, registeredAt, max, min }) => ({
      value: heartRate,
      timestamp: registeredAt,
      max: max ?? heartRate,
      min: min ?? heartRate,
    })),
};

export const mapHeartRateBackHistoryByRangeToAppHistory = byRange(heartRateByRange);
