import { isCancel } from 'axios';
import { useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { type DeletionRecord, type WatchSleepRecord, watchSleepRecord } from '@/bridge/records';
import { figure, recordOf, text } from '@/bridge/shape';
import { startAll } from '@/core/async';
import { getSessionUser, inThisSession } from '@/core/backend/client';
import { DEBUG } from '@/core/consoleFormats';
import { Logger } from '@/core/logger';
import { forgetCachedRanges } from '@/core/rangeCache';
import { containerStore } from '@/core/store';
import { inWireForm } from '@/core/time';
import { dayWritten } from '@/watch/dayWritten';
import { heardRecords } from '@/watch/heardRecords';
import { isToday } from '@/watch/isToday';
import { useRangeHistory } from '../pipeline/useRangeHistory';
import { useStoredRef } from '../pipeline/useStoredRef';
import {
  mapBreathingToApi,
  mapCoreSleepHistoryToApi,
  mapNightToApi,
  mapTodaySleepHistoryRatedToApi,
  type SleepUpload,
} from './sleep/mappers';
import type { SleepByRange } from './sleep/SleepByRange';
import { SleepHistoryService } from './sleep/SleepHistoryService';

/** The id that the backend gives a night which only came with the query. */
export const HELD_BACK_ID = '00000000-0000-0000-0000-000000000000';

const dayOf = ({ date }: WatchSleepRecord) => dayWritten(date);

function useSleepHistoryData() {
  /** The last night is uploaded on a later day, or when its sleeper rates it. */
  const lastNight = useStoredRef('useSleepHistoryContext-lastNight', watchSleepRecord);
  /** The last night's day, once the backend has that night: the watch goes on telling it. */
  const uploadedDay = useStoredRef('useSleepHistoryContext-uploadedDay', text);
  /** By the night's date: should its upload fail, it takes its rating up with it later. */
  const keptRatings = useStoredRef('useSleepHistoryContext-keptRatings', recordOf(figure));
  /** The newest rating of each day, until its sending has ended. */
  const underWay = useRef(new Map<string, { rating: number; sent: Promise<unknown> }>());

  function heldBack() {
    const night = lastNight.ref.current;
    return night && dayOf(night) !== uploadedDay.ref.current ? night : undefined;
  }

  const heardNights = () => heardRecords.nightsOf(getSessionUser() ?? '');

  const keptRatingOf = (night?: WatchSleepRecord) =>
    night &&
    (keptRatings.ref.current?.[night.date] ?? heardNights().find(({ date }) => date === night.date)?.rating);

  const sleep = useRangeHistory(
    SleepHistoryService.getSleepByRange,
    () => {
      const night = heldBack();
      return (
        night && {
          other_values: [mapNightToApi(night)],
          respiratory_rate_other_values: [mapBreathingToApi(night)],
        }
      );
    },
    () => heldBack()?.date,
  );
  const breathing = useRangeHistory(
    SleepHistoryService.getSleepRespiratoryRateByRange,
    () => {
      const night = heldBack();
      return night && { other_values: [mapBreathingToApi(night)] };
    },
    () => heldBack()?.date,
  );

  /** The backend takes no rating with a night that it holds already, so these won't go up again. */
  function forgetRatingsOf(nights: DeletionRecord[]) {
    const held = new Set(nights.map(({ registered_at }) => registered_at));
    const ratings = Object.entries(keptRatings.ref.current ?? {});
    const others = ratings.filter(([date]) => !held.has(inWireForm(date)));
    if (others.length < ratings.length) keptRatings.set(Object.fromEntries(others));
  }

  /** Answers the nights that the backend held already. */
  async function upload(nights: WatchSleepRecord[], body: SleepUpload) {
    const heldAlready = await SleepHistoryService.sendHistoryToService(body);
    const day = lastNight.ref.current && dayOf(lastNight.ref.current);
    if (nights.some((night) => dayOf(night) === day)) uploadedDay.set(day);
    forgetRatingsOf(heldAlready ?? []);
    return heldAlready;
  }

  async function syncHistoryData() {
    try {
      const nights = await SleepHistoryService.getSleepDataFromWatch();
      const today = nights.find(isToday);
      if (today) lastNight.set(today);
      const others = nights
        .filter((night) => !isToday(night))
        .map((night) => ({ ...night, rating: keptRatingOf(night) }));
      await upload(others, mapCoreSleepHistoryToApi(others));
      Logger.log(DEBUG.BgYellow, 'Sleep History Sincronizado com sucesso!');
    } catch (error) {
      if (!isCancel(error)) Logger.error(DEBUG.BgRed, 'Erro ao sincronizar Sleep!', error);
      throw error;
    }
  }

  /** For when no watch will tell them again. */
  async function sendNights() {
    const userId = getSessionUser() ?? '';
    const nights = heardNights().map((night) => ({ ...night, rating: keptRatingOf(night) }));
    // Those that can't go up now wait with their ratings, which a sign-out clears.
    heardRecords.keepNights(userId, nights);
    await upload(nights, { ...mapCoreSleepHistoryToApi(nights), disable_one_day_rule: true });
    // The last one is shown until midnight, also with a watch that was emptied.
    heardRecords.keepNights(userId, nights.filter(isToday));
  }

  /** Who comes back to a day sees the rating he gave, also while that is on its way. */
  async function getDailyHistory(date: dayjs.ConfigType): Promise<SleepByRange> {
    const onItsWay = underWay.current.get(dayjs(date).format('YYYY-MM-DD'))?.rating;
    const kept = keptRatingOf(heldBack());
    const day = await sleep.getDailyHistory(date);
    const chartData = day.chartData.map((night) => ({
      ...night,
      rating: onItsWay ?? (night.id === HELD_BACK_ID ? kept : undefined) ?? night.rating,
    }));
    return { ...day, chartData };
  }

  async function sendRating(sleepId: string, rating: number, day: string, night?: WatchSleepRecord) {
    if (sleepId !== HELD_BACK_ID) return SleepHistoryService.updateSleepRating(sleepId, rating);
    if (night) {
      const body = mapTodaySleepHistoryRatedToApi(night, rating);
      const heldAlready = await upload([night], body);
      if (!heldAlready?.length) return;
    }
    // The night has gone up since its screen was opened, with an earlier rating or a sync: it has an id by now.
    const [stored] = (await sleep.getDailyHistory(day)).chartData;
    return SleepHistoryService.updateSleepRating(stored?.id || HELD_BACK_ID, rating);
  }

  function updateSleepRatingDaily(sleepId: string, rating: number, day: string) {
    const held = heldBack();
    // The night's day rather than today: its screen may have been open since before midnight.
    const night = sleepId === HELD_BACK_ID && held && dayjs(held.date).isSame(day, 'day') ? held : undefined;
    if (night) keptRatings.set({ ...keptRatings.ref.current, [night.date]: rating });

    // One after the other, or a slow rating would overwrite the change of mind that followed it.
    const sent = inThisSession(Promise.allSettled([underWay.current.get(day)?.sent]))
      .then(() => sendRating(sleepId, rating, day, night))
      .finally(() => {
        if (underWay.current.get(day)?.sent === sent) underWay.current.delete(day);
      });
    underWay.current.set(day, { rating, sent });
    return sent;
  }

  function resetSleepStore() {
    lastNight.reset();
    uploadedDay.reset();
    keptRatings.reset();
    underWay.current.clear();
    forgetCachedRanges();
  }

  return {
    actions: {
      syncHistoryData,
      sendNights,
      getDailyHistory,
      getWeeklyHistory: sleep.getWeeklyHistory,
      getMonthlyHistory: sleep.getMonthlyHistory,
      getDailyRespiratoryRateHistory: breathing.getDailyHistory,
      getWeeklyRespiratoryRateHistory: breathing.getWeeklyHistory,
      getMonthlyRespiratoryRateHistory: breathing.getMonthlyHistory,
      updateSleepRatingDaily,
      loadCachedData: () => startAll([lastNight.load, uploadedDay.load, keptRatings.load]),
      resetSleepStore,
    },
  };
}

export const [SleepHistoryStoreProvider, useSleepHistoryContext] = containerStore(useSleepHistoryData);

export { useSleepHistoryData as __useSleepHistoryData };
