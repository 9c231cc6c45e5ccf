/*
 * Keeps a user's heart rate history as a store for the app's components. The syncing, the storing
 * and the questions about ranges are left to `useReadingHistory`, which gets the watch's reader,
 * the mapping upload and the backend's shape from here. What it holds for today is then folded
 * into twelve buckets for the home card. The flag of the seen hint lives beside it under a storage
 * key of its own, so loading and resetting have to start both.
 */
import { dayjs } from 'ui-kit/base';
import { useToday } from 'ui-kit/health';
import { readingsDay } from '@/bridge/records';
import { startAll } from '@/core/async';
import { type HeartRateByRange, heartRateByRange } from '@/core/backend/HeartRate';
import { containerStore } from '@/core/store';
import type { TodaySnapshot } from '@/core/todaySnapshot';
import { useSeenHint } from '@/core/useSeenHint';
import { useReadingHistory } from '../pipeline/useReadingHistory';
import { HeartRateHistoryService } from './heartRate/HeartRateHistoryService';
import { HeartRateMapper } from './mappers';

/** Two hours from `hour` on, in beats per minute; 0 where nothing was measured. */
export type TodayHeartRateBucket = { hour: number; value: number; min: number; max: number };

const mean = (one: number, other: number) => (one + other) / 2;

/** An hour in which nothing was measured doesn't count. */
const merged = (merge: typeof mean, one = 0, other = 0) =>
  one > 0 && other > 0 ? merge(one, other) : Math.max(one, other, 0);

/** Today's figures as the home card draws them. */
function inTwoHours(today: TodaySnapshot<HeartRateByRange> | null, day: number): TodayHeartRateBucket[] {
  // Figures of an earlier day can still be held, so they count only if stamped on `day`; otherwise
  // the twelve buckets are 0.
  const hours = today && dayjs(day).isSame(today.timestamp, 'day') ? today.data.chartData : undefined;
  return Array.from({ length: 12 }, (_, index) => {
    const hour = 2 * index;
    // The index in `chartData` is the hour: 2 and 3 with means of 60 and 71 give the bucket at 2 a
    // value of 65.5. An absent entry counts as 0.
    const [first, second] = [hours?.[hour], hours?.[hour + 1]];
    return {
      hour,
      value: merged(mean, first?.value, second?.value),
      min: merged(Math.min, first?.min, second?.min),
      max: merged(Math.max, first?.max, second?.max),
    };
  });
}

function useHeartRateHistoryData() {
  const day = useToday();
  const hint = useSeenHint('useHeartRateHistoryContext-hasSeenAutomaticHeartRateTooltip');
  const { today, actions, getAnnualHistory, load, reset } = useReadingHistory({
    name: 'HeartRate',
    keys: {
      lastSync: 'useHeartRateHistoryContext-lastSyncHeartRateData',
      today: 'useHeartRateHistoryContext-todayHeartRateData',
    },
    day: readingsDay,
    shape: heartRateByRange,
    readFromWatch: HeartRateHistoryService.getHeartRateDataFromWatch,
    upload: (days, userId: string) =>
      HeartRateHistoryService.sendHistoryToService(
        userId,
        HeartRateMapper.mapHeartRateHistoryToService(days),
      ),
    getByRange: HeartRateHistoryService.getHeartRateByRange,
    // `min` and `max` stay out of what goes with a question.
    otherValue: ({ value, timestamp }) => ({ value, timestamp }),
  });

  return {
    data: {
      todayHeartRateData: today,
      today12HoursData: inTwoHours(today, day),
      hasSeenAutomaticHeartRateTooltip: hint.hasSeen,
    },
    actions: {
      ...actions,
      getAnnualHistory,
      updateHasSeenAutomaticHeartRateTooltip: hint.update,
      loadCachedData: async () => startAll([load, hint.load]),
      resetHeartRateHistory: () => startAll([reset, hint.reset]),
    },
  };
}

export const [HeartRateHistoryStoreProvider, useHeartRateHistoryContext] =
  containerStore(useHeartRateHistoryData);

export { useHeartRateHistoryData as __useHeartRateHistoryData };
