/*
 * Sets up the shared reading history for calories. useReadingHistory runs the sync and the
 * questions; this file supplies the storage keys, the shapes, the service calls and the mapping,
 * then renames the results for the store.
 */
import { calorieDay } from '@/bridge/records';
import { calorieByRange } from '@/core/backend/Calorie';
import { containerStore } from '@/core/store';
import { useReadingHistory } from '../pipeline/useReadingHistory';
import { CalorieHistoryService } from './calorie/CalorieHistoryService';
import { burnedCalories, mapCalorieCoreToApi } from './calorie/mappers';

function useCalorieHistoryData() {
  const { today, actions, load, reset } = useReadingHistory({
    name: 'Calorie',
    keys: {
      lastSync: 'useCalorieHistoryContext-lastSyncCalorieData',
      today: 'useCalorieHistoryContext-todayCalorieData',
    },
    day: calorieDay,
    shape: calorieByRange,
    readFromWatch: CalorieHistoryService.getCalorieHistoryDataFromWatch,
    // Days are mapped only here, so the hook itself works with them as the watch gave them.
    upload: (days) => CalorieHistoryService.sendHistoryToService(mapCalorieCoreToApi(days)),
    getByRange: CalorieHistoryService.getCalorieByRange,
    // Unlike uploaded records, which carry registered_at, these keep the reading's own timestamp.
    otherValue: (reading) => ({ ...burnedCalories(reading), timestamp: reading.timestamp }),
  });

  return {
    data: { todayCalorieData: today },
    actions: { ...actions, loadCachedData: load, resetStore: reset },
  };
}

export const [CalorieHistoryStoreProvider, useCalorieHistoryContext] = containerStore(useCalorieHistoryData);

export { useCalorieHistoryData as __useCalorieHistoryData };
