/*
 * Holds the oxygen history for the app. A sync reads the watch, uploads its samples and then,
 * without making its caller wait, asks the backend for the latest day, which becomes the summary
 * in memory and in storage. Questions about a day or a week go to the backend through a cache of
 * periods and come back sorted into hours or days.
 */
import { isCancel } from 'axios';
import { useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { DEBUG } from '@/core/consoleFormats';
import { forgetCachedRanges, useRangeCache } from '@/core/rangeCache';
import { asError } from '@/core/reasonOf';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { snapshotOf, type TodaySnapshot } from '@/core/todaySnapshot';
import { crashReporting } from '@/platform/services/crashReporting';
import {
  mapApiOxygenationHistoryItemToOxygenationHistoryArray,
  mapBrevanoOxygenationHistoryDayToOxygenationHistory,
  mapOxygenationHistoryArrayToCreateOxygenationMonitorsRequest,
  type OxygenationHistory,
  oxygenationHistory,
} from './spo2/mappers';
import { formatOxygenationByDayOfWeek, formatOxygenationByHourOfDay } from './spo2/Spo2ByRange';
import { Spo2HistoryService, type UserId } from './spo2/Spo2HistoryService';

/**
 * Phones already hold a summary under this key: with another spelling it would no longer be found.
 */
const SUMMARY_KEY = 'useSpo2HistoryContext-monitoringSpo2HistoryResumeData';
const SYNC_FAILED = 'Erro ao sincronizar Spo2!';

/** The latest day that has samples, and the time of its last one. */
type DailySummary = TodaySnapshot<OxygenationHistory>;

/**
 * Needs a day with at least one sample, as the maximum of none is -Infinity. The mapper of the
 * backend's samples creates a day only when it has one to put in.
 */
const summaryOf = (day: OxygenationHistory): DailySummary => ({
  data: day,
  timestamp: Math.max(...day.spo2Data.map(({ date }) => dayjs(date).valueOf())),
});

function useSpo2HistoryData() {
  const [dailySummary, setDailySummary] = useState<DailySummary | null>(null);
  const throughCache = useRangeCache<OxygenationHistory[]>();

  // Cutting both ends to midnight lets questions asked at different times of a day share a cache
  // entry. The format carries the UTC offset, so a phone in another time zone asks anew.
  function getHistoryBetweenDates(userId: UserId, from: dayjs.Dayjs, to: dayjs.Dayjs) {
    const start = from.startOf('day').format();
    const end = to.startOf('day').format();
    return throughCache({ start, end }, () =>
      Spo2HistoryService.getHistoryOnInterval(userId, start, end).then(
        mapApiOxygenationHistoryItemToOxygenationHistoryArray,
      ),
    );
  }

  const historyOf = (unit: 'day' | 'week') => async (userId: UserId, date: dayjs.ConfigType) => {
    const start = dayjs(date).startOf(unit);
    const days = await getHistoryBetweenDates(userId, start, start.add(1, unit));
    return (unit === 'day' ? formatOxygenationByHourOfDay : formatOxygenationByDayOfWeek)(days, start);
  };

  async function loadDailySummary(userId: UserId) {
    // The end is tomorrow's midnight, so that today's samples are included.
    const days = await getHistoryBetweenDates(userId, dayjs().subtract(2, 'month'), dayjs().add(1, 'day'));
    // The days stand in the order in which their first samples came, so this is the latest one
    // only if the backend answers oldest first.
    const lastDay = days.at(-1);
    const summary = lastDay ? summaryOf(lastDay) : null;
    setDailySummary(summary);
    if (summary) Storage.persist(SUMMARY_KEY, summary);
    else Storage.forget(SUMMARY_KEY);
  }

  async function syncHistoryData(userId: UserId) {
    try {
      const watchDays = await Spo2HistoryService.getSpo2DataFromWatch();
      const days = watchDays.map(mapBrevanoOxygenationHistoryDayToOxygenationHistory);
      await Spo2HistoryService.sendHistoryToService(
        mapOxygenationHistoryArrayToCreateOxygenationMonitorsRequest(days),
      );
    } catch (error) {
      // A cancelled request is not reported as an error, but the caller still gets the rejection.
      console.log(DEBUG.BgRed, SYNC_FAILED, error);
      if (!isCancel(error)) crashReporting.recordError(asError(error), SYNC_FAILED);
      throw error;
    }
    // Should it fail, the earlier summary stays until the next sync.
    loadDailySummary(userId).catch(() => {});
    console.log(DEBUG.BgYellow, 'Spo2 History Sincronizado com sucesso!');
  }

  /** What a sync has brought in the meantime is newer. */
  async function getCachedData() {
    try {
      const stored = await Storage.getJsonData(SUMMARY_KEY, snapshotOf(oxygenationHistory));
      // Looks at the held summary after the storage has answered, since a sync may have ended
      // during the wait.
      setDailySummary((held) => held ?? stored);
    } catch (error) {
      console.log('Error loading the cached heart-rate resume.', error);
    }
  }

  function resetSpo2History() {
    setDailySummary(null);
    forgetCachedRanges();
  }

  return {
    data: { dailySummary },
    actions: {
      getCachedData,
      syncHistoryData,
      getDailyHistory: historyOf('day'),
      getWeeklyHistory: historyOf('week'),
      resetSpo2History,
    },
  };
}

export const [Spo2HistoryStoreProvider, useSpo2HistoryContext] = containerStore(useSpo2HistoryData);

export { useSpo2HistoryData as __useSpo2HistoryData };
