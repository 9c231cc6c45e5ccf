import type { UserSettings } from '@/core/backend/WatchSettings';
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import { DEBUG } from '@/core/consoleFormats';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { Logger } from '@/core/logger';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { useGpsUpdateContext } from '@/stores/phoneServices/gpsUpdate';
import { useWeatherContext } from '@/stores/phoneServices/weather';
import { useUserContext } from '@/stores/user';
import { useReminderContext } from '@/stores/watchSettings/reminder';
import { useActivityMonitorHistoryContext } from './histories/activityMonitorHistory';
import { useRecordStores } from './recordStores';
import { hasTask } from './tasksOfModels';

/** What the other stores do in a sync. Each task does nothing for a model that lacks it. */
export function useSyncTasks() {
  const { syncWeather } = useWeatherContext(actionsOf);
  const { updateGPS } = useGpsUpdateContext(actionsOf);
  const { setUserInfoOnWatch } = useUserContext(actionsOf);
  const records = Object.values(useRecordStores());
  const alarms = useReminderContext(actionsOf);
  const movement = useActivityMonitorHistoryContext(actionsOf);

  return {
    /** Nobody waits for them. */
    sendWeatherAndGps(model: DeviceModel) {
      if (hasTask(model, 'weather'))
        syncWeather().catch((failure) =>
          Logger.log(`Pulando etapa de sincronização de CLIMA por erro: ${reasonOf(failure)}`),
        );
      if (checkFeatureByDevice(model, DEVICE.AGPS_UPDATE.LABEL)) updateGPS(model);
    },

    /** All kinds at once. It fails with the first that does; the others go on. */
    async bringRecords(model: DeviceModel, userId: string) {
      Logger.log(DEBUG.BgYellow, 'Sincronizando históricos de forma paralela');
      await Promise.all([
        ...records.map(({ sync }) => sync?.({ model, userId })),
        hasTrait(model, 'keepsAlarms') && alarms.syncWatchData(),
      ]);
    },

    /** Later than the other kinds: its records go up with the user's goals. */
    async bringMovement(model: DeviceModel, settings: UserSettings) {
      if (!hasTask(model, 'movement')) return;
      await movement.syncHistoryData(
        settings.movement_reminder?.stepPerHour ?? DEFAULT_MOVEMENT_REMINDER.stepPerHour,
        settings.calories_goal ?? DEFAULT_GOALS.CALORIES,
        settings.exercise_time_goal ?? DEFAULT_GOALS.EXERCISE_TIME,
        settings.movement_reminder?.movementTimeGoal ?? DEFAULT_MOVEMENT_REMINDER.movementTimeGoal,
      );
    },

    sendProfile: () => setUserInfoOnWatch(),
  };
}
