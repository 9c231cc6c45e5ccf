/*
 * Sets up the shared flow of readings for stress and adds a hint that remembers whether it was
 * seen. The flow does the syncing, the questions about periods and today's figures; this store
 * supplies the storage keys, the shapes and the calls. Loading and resetting cover both parts
 * together.
 */
import { readingsDay } from '@/bridge/records';
import { startAll } from '@/core/async';
import { stressByRange } from '@/core/backend/Stress';
import { containerStore } from '@/core/store';
import { useSeenHint } from '@/core/useSeenHint';
import { useReadingHistory } from '../pipeline/useReadingHistory';
import { mapStressCoreToApi } from './stress/mappers';
import { StressHistoryService } from './stress/StressHistoryService';

function useStressHistoryData() {
  // Phones hold it under the heart rate's name.
  const hint = useSeenHint('useHeartRateHistoryContext-hasSeenStressSettingsTooltip');
  // `getAnnualHistory` comes apart from the other actions and isn't taken here, so this store
  // offers days, weeks and months.
  const { today, actions, load, reset } = useReadingHistory({
    name: 'Stress',
    keys: {
      lastSync: 'useStressHistoryContext-lastSyncStressData',
      today: 'useStressHistoryContext-todayStressData',
    },
    day: readingsDay,
    shape: stressByRange,
    readFromWatch: StressHistoryService.getStressDataFromWatch,
    upload: (days) => StressHistoryService.sendHistoryToService(mapStressCoreToApi(days)),
    getByRange: StressHistoryService.getStressByRange,
    // Readings not averaged yet go with a question under these two names only.
    otherValue: ({ value, timestamp }) => ({ value, timestamp }),
  });

  return {
    data: { todayStressData: today, hasSeenStressSettingsTooltip: hint.hasSeen },
    actions: {
      ...actions,
      updateHasSeenStressSettingsTooltip: hint.update,
      loadCachedData: async () => startAll([load, hint.load]),
      resetStore: () => startAll([reset, hint.reset]),
    },
  };
}

export const [StressHistoryStoreProvider, useStressHistoryContext] = containerStore(useStressHistoryData);

export { useStressHistoryData as __useStressHistoryData };
