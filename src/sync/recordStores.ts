import type { deletedCategory } from '@/bridge/codes';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { actionsOf, type StoreProvider } from '@/core/store';
import { useExerciseContext } from '@/exercise/exercise';
import { useActivityMonitorHistoryContext } from './histories/activityMonitorHistory';
import { CalorieHistoryStoreProvider, useCalorieHistoryContext } from './histories/calorieHistory';
import { HeartRateHistoryStoreProvider, useHeartRateHistoryContext } from './histories/heartRateHistory';
import { PedometerHistoryStoreProvider, usePedometerHistoryContext } from './histories/pedometerHistory';
import { SleepHistoryStoreProvider, useSleepHistoryContext } from './histories/sleepHistory';
import { Spo2HistoryStoreProvider, useSpo2HistoryContext } from './histories/spo2History';
import { StressHistoryStoreProvider, useStressHistoryContext } from './histories/stressHistory';
import { hasTask } from './tasksOfModels';

/** The container's stores of health records, under their keys in its registry. */
export const recordProviders: Record<string, StoreProvider> = {
  heartRateHistory: HeartRateHistoryStoreProvider,
  pedometerHistory: PedometerHistoryStoreProvider,
  sleepHistory: SleepHistoryStoreProvider,
  stressHistory: StressHistoryStoreProvider,
  calorieHistory: CalorieHistoryStoreProvider,
  spo2History: Spo2HistoryStoreProvider,
};

/** A kind of record that watches keep. */
export type RecordCategory = keyof typeof deletedCategory;

interface RecordStore {
  /** Brings the watch's records to the backend. Null for what a sync brings by a task of its own. */
  sync: ((sync: { model: DeviceModel; userId: string }) => Promise<unknown> | false) | null;
  /** Brings back what the phone remembers. */
  load: () => unknown;
  /** Forgets the user who signs out. */
  reset: () => unknown;
}

/** The store of each kind of record, as the sync, the app's start and the sign-out use it. */
export function useRecordStores() {
  const exercises = useExerciseContext(actionsOf);
  const steps = usePedometerHistoryContext(actionsOf);
  const heartRate = useHeartRateHistoryContext(actionsOf);
  const oxygen = useSpo2HistoryContext(actionsOf);
  const stress = useStressHistoryContext(actionsOf);
  const sleep = useSleepHistoryContext(actionsOf);
  const calories = useCalorieHistoryContext(actionsOf);
  const movement = useActivityMonitorHistoryContext(actionsOf);

  return {
    ACTIVITY: {
      sync: () => exercises.syncHistoryActivityFromWatch(),
      load: exercises.loadCaches,
      reset: exercises.resetStore,
    },
    HEART_HERT: {
      sync: ({ userId }) => heartRate.syncHistoryData(userId),
      load: heartRate.loadCachedData,
      reset: heartRate.resetHeartRateHistory,
    },
    SPO2: {
      sync: ({ userId }) => oxygen.syncHistoryData(userId),
      load: oxygen.getCachedData,
      reset: oxygen.resetSpo2History,
    },
    STRESS: {
      sync: () => stress.syncHistoryData(),
      load: stress.loadCachedData,
      reset: stress.resetStore,
    },
    SLEEP: {
      // The watch before it may have left a night.
      sync: ({ model }) => (hasTask(model, 'sleep') ? sleep.syncHistoryData() : sleep.sendNights()),
      load: sleep.loadCachedData,
      reset: sleep.resetSleepStore,
    },
    // After heart rate and sleep: they tell whether the watch was emptied, or counts on.
    PEDOMETER: {
      sync: ({ userId }) => steps.syncHistoryData(userId),
      load: steps.loadCachedData,
      reset: steps.resetMonitoringPedometerHistory,
    },
    CALORIE: {
      sync: ({ model }) => hasTask(model, 'calories') && calories.syncHistoryData(),
      load: calories.loadCachedData,
      reset: calories.resetStore,
    },
    ACTIVITY_MONITOR: { sync: null, load: movement.loadCachedData, reset: movement.resetStore },
  } satisfies Record<RecordCategory, RecordStore>;
}
