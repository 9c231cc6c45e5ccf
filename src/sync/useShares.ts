/*
 * Gathers what other stores contribute to a sync, so that the sync itself need not know them. Each
 * function takes the watch model and asks whether a share applies before calling the store. The
 * records are awaited, and their failures reach the caller; weather, GPS data and profile are
 * started without waiting.
 */
import { keepsItsAlarms } from '@/core/alarm';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { DEBUG } from '@/core/consoleFormats';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { Logger } from '@/core/logger';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { useExerciseContext } from '@/exercise/exercise';
import { useGpsUpdateContext } from '@/stores/phoneServices/gpsUpdate';
import { useWeatherContext } from '@/stores/phoneServices/weather';
import { useUserContext } from '@/stores/user';
import { useReminderContext } from '@/stores/watchSettings/reminder';
import { hasShare } from './hasShare';
import { useActivityMonitorHistoryContext } from './histories/activityMonitorHistory';
import { useCalorieHistoryContext } from './histories/calorieHistory';
import { useHeartRateHistoryContext } from './histories/heartRateHistory';
import { usePedometerHistoryContext } from './histories/pedometerHistory';
import { useSleepHistoryContext } from './histories/sleepHistory';
import { useSpo2HistoryContext } from './histories/spo2History';
import { useStressHistoryContext } from './histories/stressHistory';

/** The other stores' shares of a sync. Each does nothing for a model that lacks it. */
export function useShares() {
  const { syncWeather } = useWeatherContext(actionsOf);
  const { updateGPS } = useGpsUpdateContext(actionsOf);
  const { setUserInfoOnWatch } = useUserContext(actionsOf);
  const exercises = useExerciseContext(actionsOf);
  const steps = usePedometerHistoryContext(actionsOf);
  const heartRate = useHeartRateHistoryContext(actionsOf);
  const oxygen = useSpo2HistoryContext(actionsOf);
  const stress = useStressHistoryContext(actionsOf);
  const sleep = useSleepHistoryContext(actionsOf);
  const alarms = useReminderContext(actionsOf);
  const calories = useCalorieHistoryContext(actionsOf);
  const movement = useActivityMonitorHistoryContext(actionsOf);

  return {
    /** Nobody waits for them. */
    sendWeatherAndGps(model: DeviceModel) {
      // Since nobody awaits it, the failure has to be caught here. It is logged, and would
      // otherwise end as an unhandled rejection.
      if (hasShare(model, 'weather'))
        syncWeather().catch((failure) =>
          Logger.log(`Pulando etapa de sincronização de CLIMA por erro: ${reasonOf(failure)}`),
        );
      if (checkFeatureByDevice(model, DEVICE.AGPS_UPDATE.LABEL)) updateGPS(model);
    },

    /** All kinds at once. It fails with the first that does; the others go on. */
    async bringRecords(model: DeviceModel, userId: string) {
      Logger.log(DEBUG.BgYellow, 'Sincronizando históricos de forma paralela');
      // A share that the model lacks leaves `false` in the list, which Promise.all takes as
      // already done. A rejection doesn't cancel the others, so they may still be running when the
      // caller learns of it.
      await Promise.all([
        exercises.syncHistoryActivityFromWatch(),
        steps.syncHistoryData(userId),
        heartRate.syncHistoryData(userId),
        oxygen.syncHistoryData(userId),
        stress.syncHistoryData(),
        hasShare(model, 'sleep') && sleep.syncHistoryData(),
        keepsItsAlarms(model) && alarms.syncWatchData(),
        hasShare(model, 'calories') && calories.syncHistoryData(),
      ]);
    },

    /** Later than the other kinds: its records go up with the user's goals. */
    async bringMovement(model: DeviceModel, settings: UserSettings) {
      if (!hasShare(model, 'movement')) return;
      // Each value falls back on its own, and just for null or undefined: a calories goal of 0
      // goes through as 0, and a reminder with `stepPerHour` but no `movementTimeGoal` keeps the
      // first and gets the default for the second.
      await movement.syncHistoryData(
        settings.movement_reminder?.stepPerHour ?? DEFAULT_MOVEMENT_REMINDER.stepPerHour,
        settings.calories_goal ?? DEFAULT_GOALS.CALORIES,
        settings.exercise_time_goal ?? DEFAULT_GOALS.EXERCISE_TIME,
        settings.movement_reminder?.movementTimeGoal ?? DEFAULT_MOVEMENT_REMINDER.movementTimeGoal,
      );
    },

    sendProfile(model: DeviceModel) {
      // The call is not awaited or returned, so the caller can't tell from this when the profile
      // has reached the watch.
      if (hasShare(model, 'profile')) setUserInfoOnWatch();
    },
  };
}
