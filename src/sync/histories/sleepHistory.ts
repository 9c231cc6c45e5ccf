import { useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import type { WatchSleepRecord } from '@/bridge/records';
import { DEBUG } from '@/core/consoleFormats';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { containerStore } from '@/core/store';
import { isToday } from '@/watch/isToday';
import { useRangeHistory } from '../pipeline/useRangeHistory';
import {
  mapBreathingToApi,
  mapCoreSleepHistoryToApi,
  mapNightToApi,
  mapTodaySleepHistoryRatedToApi,
} from './sleep/mappers';
import type { SleepByRange } from './sleep/SleepByRange';
import { SleepHistoryService } from './sleep/SleepHistoryService';

/** The id that the backend gives a night which only came with the query. */
const HELD_BACK_ID = '00000000-0000-0000-0000-000000000000';

export function __useSleepHistoryData() {
  /** Today's night: it is uploaded on a later day, or when its sleeper rates it. */
  const heldBack = useRef<WatchSleepRecord>(undefined);
  /** Those that may not be on the backend yet: a held-back night's by its date, another's by its id. */
  const ratings = useRef<Record<string, number | undefined>>({});

  const sleep = useRangeHistory(
    SleepHistoryService.getSleepByRange,
    () =>
      heldBack.current && {
        other_values: [mapNightToApi(heldBack.current)],
        respiratory_rate_other_values: [mapBreathingToApi(heldBack.current)],
      },
  );
  const breathing = useRangeHistory(
    SleepHistoryService.getSleepRespiratoryRateByRange,
    () => heldBack.current && { other_values: [mapBreathingToApi(heldBack.current)] },
  );

  async function syncHistoryData() {
    try {
      const nights = await SleepHistoryService.getSleepDataFromWatch();
      heldBack.current = nights.find(isToday) ?? heldBack.current;
      const others = nights
        .filter((night) => !isToday(night))
        .map((night) => ({ ...night, rating: ratings.current[night.date] }));
      // A failure has been logged, and its nights go up with the next sync.
      SleepHistoryService.sendHistoryToService(mapCoreSleepHistoryToApi(others)).catch(() => {});
      Logger.log(DEBUG.BgYellow, 'Sleep History Sincronizado com sucesso!');
    } catch (error) {
      Logger.error(DEBUG.BgRed, 'Erro ao sincronizar Sleep!', error);
      throw error;
    }
  }

  /** Who comes back to a day sees the rating he gave, also while that is on its way. */
  async function getDailyHistory(date: dayjs.ConfigType): Promise<SleepByRange> {
    const given = { ...ratings.current };
    if (heldBack.current) given[HELD_BACK_ID] = given[heldBack.current.date];
    const day = await sleep.getDailyHistory(date);
    const chartData = day.chartData.map((night) => ({ ...night, rating: given[night.id] ?? night.rating }));
    return { ...day, chartData };
  }

  async function rateStoredNight(sleepId: string, rating: number) {
    const given = ratings.current;
    given[sleepId] = rating;
    try {
      return await SleepHistoryService.updateSleepRating(sleepId, rating);
    } finally {
      if (given[sleepId] === rating) delete given[sleepId];
    }
  }

  async function rateHeldBackNight(night: WatchSleepRecord, rating: number) {
    ratings.current[night.date] = rating;
    const body = mapTodaySleepHistoryRatedToApi(night, rating);
    const heldAlready = await SleepHistoryService.sendHistoryToService(body);
    if (!heldAlready?.length) return;
    // A change of mind: the backend takes no night twice, and has kept the earlier rating.
    const [stored] = (await sleep.getDailyHistory(night.date)).chartData;
    await rateStoredNight(stored?.id ?? HELD_BACK_ID, rating);
  }

  function updateSleepRatingDaily(sleepId: string, rating: number, day: string) {
    const night = heldBack.current;
    // The night's day rather than today: its screen may have been open since before midnight.
    const isHeldBack = sleepId === HELD_BACK_ID && night && dayjs(night.date).isSame(day, 'day');
    return isHeldBack ? rateHeldBackNight(night, rating) : rateStoredNight(sleepId, rating);
  }

  function resetSleepStore() {
    heldBack.current = undefined;
    ratings.current = {};
    forgetCachedRanges();
  }

  return {
    actions: {
      syncHistoryData,
      getDailyHistory,
      getWeeklyHistory: sleep.getWeeklyHistory,
      getMonthlyHistory: sleep.getMonthlyHistory,
      getDailyRespiratoryRateHistory: breathing.getDailyHistory,
      getWeeklyRespiratoryRateHistory: breathing.getWeeklyHistory,
      getMonthlyRespiratoryRateHistory: breathing.getMonthlyHistory,
      updateSleepRatingDaily,
      resetSleepStore,
    },
  };
}

export const [SleepHistoryStoreProvider, useSleepHistoryContext] = containerStore(__useSleepHistoryData);
