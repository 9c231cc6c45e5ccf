/*
 * Keeps the step history as a store: a sync reads the watch, remembers today's count and uploads
 * the days that are over, while questions about a week, month or year go out with that count at
 * hand. Both paths meet in the `today` ref: the sync and `loadCachedData` fill it, and the range
 * questions read it. A reset has to clear the cached ranges as well as the count.
 */
import { dayjs } from 'ui-kit/base';
import { DEBUG } from '@/core/consoleFormats';
import { forgetCachedRanges } from '@/core/rangeCache';
import { containerStore } from '@/core/store';
import { useRangeHistory } from '../pipeline/useRangeHistory';
import { useStoredRef } from '../pipeline/useStoredRef';
import { mapStepDayToOtherValues, stepDay } from './pedometer/mappers';
import { PedometerHistoryService } from './pedometer/PedometerHistoryService';

function usePedometerHistoryData() {
  /** Today's count at the last sync. It still grows, and the backend takes no day twice: so it only goes with queries. */
  const today = useStoredRef('usePedometerHistoryContext-todayValue', stepDay);

  // Both functions read the ref when they are called, so a count set since the last render is
  // included.
  const { getWeeklyHistory, getMonthlyHistory, getAnnualHistory } = useRangeHistory(
    PedometerHistoryService.getPedometerListByRange,
    () => today.ref.current && mapStepDayToOtherValues(today.ref.current),
    () => today.ref.current?.countedOn,
  );

  async function syncHistoryData(userId: string) {
    try {
      const days = await PedometerHistoryService.getHistoryPedometerFromWatch();
      const date = dayjs().format('YYYY-MM-DD');
      // Comes before the upload, so a failed upload leaves today's count in place. Without a day
      // of today's date this sets `undefined`, which drops the earlier count.
      today.set(days.find(({ countedOn }) => countedOn === date));
      // After a journey to the west the watch may have begun tomorrow, which isn't over either.
      const over = days.filter(({ countedOn }) => countedOn < date);
      await PedometerHistoryService.syncHistoryPedometerToService(userId, over);
      console.log(DEBUG.BgYellow, 'Pedometer History Sincronizado com sucesso!');
    } catch (error) {
      console.log(DEBUG.BgRed, 'Erro ao sincronizar Pedometer!', error);
      throw error;
    }
  }

  function resetMonitoringPedometerHistory() {
    today.reset();
    forgetCachedRanges();
  }

  return {
    data: { todayValue: today.ref },
    actions: {
      syncHistoryData,
      getWeeklyHistory,
      getMonthlyHistory,
      getAnnualHistory,
      clearCachedHistory: forgetCachedRanges,
      loadCachedData: today.load,
      resetMonitoringPedometerHistory,
    },
  };
}

export const [PedometerHistoryStoreProvider, usePedometerHistoryContext] =
  containerStore(usePedometerHistoryData);

export { usePedometerHistoryData as __usePedometerHistoryData };
