/*
 * Translates stress readings both ways: the watch's averaged ones into an upload's body, and the
 * backend's figures of a period into the app's names.
 */
import type { StressDay } from '@/bridge/records';
import { stressByRange } from '@/core/backend/Stress';
import { averagedDays } from '../../pipeline/upload';
import { byRange } from '../../pipeline/useRangeHistory';

export const mapStressCoreToApi = (days: StressDay[]) => ({
  stress_monitor: averagedDays(days, 'avgValues', ({ value, max, min }, registered_at) => ({
    registered_at,
    stress: value,
    max,
    min,
  })),
});

export const mapStressBackHistoryByRangeToAppHistory = byRange(stressByRange);
