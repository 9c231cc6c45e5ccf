import { useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { DEBUG } from '@/core/consoleFormats';
import { forgetCachedRanges } from '@/core/rangeCache';
import { containerStore } from '@/core/store';
import { useRangeHistory } from '../pipeline/useRangeHistory';
import { mapStepDayToOtherValues, type StepDay } from './pedometer/mappers';
import { PedometerHistoryService } from './pedometer/PedometerHistoryService';

export function __usePedometerHistoryData() {
  /** Today's count at the last sync. It still grows, and the backend takes no day twice: so it only goes with queries. */
  const todayValue = useRef<StepDay>(undefined);

  const { getWeeklyHistory, getMonthlyHistory, getAnnualHistory } = useRangeHistory(
    PedometerHistoryService.getPedometerListByRange,
    () => todayValue.current && mapStepDayToOtherValues(todayValue.current),
    () => todayValue.current?.countedOn,
  );

  async function syncHistoryData(userId: string) {
    try {
      const days = await PedometerHistoryService.getHistoryPedometerFromWatch();
      const today = dayjs().format('YYYY-MM-DD');
      todayValue.current = days.find(({ countedOn }) => countedOn === today);
      // After a journey to the west the watch may have begun tomorrow, which isn't over either.
      const over = days.filter(({ countedOn }) => countedOn < today);
      await PedometerHistoryService.syncHistoryPedometerToService(userId, over);
      console.log(DEBUG.BgYellow, 'Pedometer History Sincronizado com sucesso!');
    } catch (error) {
      console.log(DEBUG.BgRed, 'Erro ao sincronizar Pedometer!', error);
      throw error;
    }
  }

  function resetMonitoringPedometerHistory() {
    todayValue.current = undefined;
    forgetCachedRanges();
  }

  return {
    data: { todayValue },
    actions: {
      syncHistoryData,
      getWeeklyHistory,
      getMonthlyHistory,
      getAnnualHistory,
      clearCachedHistory: forgetCachedRanges,
      resetMonitoringPedometerHistory,
    },
  };
}

export const [PedometerHistoryStoreProvider, usePedometerHistoryContext] =
  containerStore(__usePedometerHistoryData);
