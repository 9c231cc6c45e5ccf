import { actionsOf } from '@/core/store';
import { useExerciseContext } from '@/exercise/exercise';
import { useDisplayGalleryContext } from '@/stores/displayGallery';
import { useHomeContext } from '@/stores/home';
import { useContactsContext } from '@/stores/phoneServices/contacts';
import { useUserContext } from '@/stores/user';
import { useAutomaticNotDisturbContext } from '@/stores/watchSettings/automaticNotDisturb';
import { useAutomaticSpo2MonitoringContext } from '@/stores/watchSettings/automaticSpo2Monitoring';
import { useAutomaticStressMonitoringContext } from '@/stores/watchSettings/automaticStressMonitoring';
import { useDeviceHighlightsContext } from '@/stores/watchSettings/deviceHighlights';
import { useDistanceUnitContext } from '@/stores/watchSettings/distanceUnit';
import { useFindTelephoneContext } from '@/stores/watchSettings/findTelephone';
import { useGestureContext } from '@/stores/watchSettings/gesture';
import { useHandWashingReminderContext } from '@/stores/watchSettings/handWashingReminder';
import { useHeartRateMonitoringContext } from '@/stores/watchSettings/heartRateMonitoring';
import { useMenstrualCycleContext } from '@/stores/watchSettings/menstrualCycle';
import { useMovementReminderContext } from '@/stores/watchSettings/movementReminder';
import { useMusicContext } from '@/stores/watchSettings/music';
import { useNotDisturbContext } from '@/stores/watchSettings/notDisturb';
import { useNotificationContext } from '@/stores/watchSettings/notification';
import { useReminderContext } from '@/stores/watchSettings/reminder';
import { useScreenTimeContext } from '@/stores/watchSettings/screenTime';
import { useSedentarismContext } from '@/stores/watchSettings/sedentarism';
import { useSleepRespiratoryRateContext } from '@/stores/watchSettings/sleepRespiratoryRate';
import { useSmartWorkoutContext } from '@/stores/watchSettings/smartWorkout';
import { useTimeFormatContext } from '@/stores/watchSettings/timeFormat';
import { useWatchDisplayContext } from '@/stores/watchSettings/watchDisplay';
import { useWaterReminderContext } from '@/stores/watchSettings/waterReminder';

/** The actions of every store that takes something from the settings document. */
export function useSettingsCallbacks() {
  return {
    ...useAutomaticNotDisturbContext(actionsOf),
    ...useAutomaticSpo2MonitoringContext(actionsOf),
    ...useAutomaticStressMonitoringContext(actionsOf),
    ...useContactsContext(actionsOf),
    ...useDeviceHighlightsContext(actionsOf),
    ...useDisplayGalleryContext(actionsOf),
    ...useDistanceUnitContext(actionsOf),
    ...useExerciseContext(actionsOf),
    ...useFindTelephoneContext(actionsOf),
    ...useGestureContext(actionsOf),
    ...useHandWashingReminderContext(actionsOf),
    ...useHeartRateMonitoringContext(actionsOf),
    ...useHomeContext(actionsOf),
    ...useMenstrualCycleContext(actionsOf),
    ...useMovementReminderContext(actionsOf),
    ...useMusicContext(actionsOf),
    ...useNotDisturbContext(actionsOf),
    ...useNotificationContext(actionsOf),
    ...useReminderContext(actionsOf),
    ...useScreenTimeContext(actionsOf),
    ...useSedentarismContext(actionsOf),
    ...useSleepRespiratoryRateContext(actionsOf),
    ...useSmartWorkoutContext(actionsOf),
    ...useTimeFormatContext(actionsOf),
    ...useUserContext(actionsOf),
    ...useWatchDisplayContext(actionsOf),
    ...useWaterReminderContext(actionsOf),
  };
}

/** The name of an action that takes a setting over, and hands it to the watch when told to. */
export type SettingsCallback = Extract<
  keyof ReturnType<typeof useSettingsCallbacks>,
  `${string}FromUserSettings` | 'sendAllContacts2Device'
>;
