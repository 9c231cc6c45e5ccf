/*
 * Keeps two settings side by side: when the watch measures the heart rate, and whether it warns at
 * a maximum. The maximum is worked out from the birthday in the user store and isn't read from the
 * settings document. Restoring and resetting act on both settings, while setting and applying have
 * an action for each.
 */
import type { WatchMaxHeartRate } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { isPresent } from '@/core/completed';
import { BASE_MAX_ACTIVITY_HEART_RATE, DEFAULT_MAX_ACTIVITY_HEART_RATE } from '@/core/constants/maxHeartRate';
import { ageOf } from '@/core/loggedUser';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserContext } from '../user';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

type Monitoring = NonNullable<UserSettings['heart_beat']>;

/** Until the user's own is known. */
const UNKNOWN: Monitoring = { enabled: true, startHour: '00:00', endHour: '00:00', interval: 0 };
/**
 * Stands in when the document has no heart_beat at all.
 */
const ALL_DAY: Monitoring = { enabled: true, startHour: '00:00', endHour: '23:59', interval: 5 };

/**
 * The order matters: it is the order of arguments for both the saving and the sending function,
 * which get these parts spread.
 */
const partsOf = ({ enabled, startHour, endHour, interval }: Monitoring) =>
  [enabled, startHour, endHour, interval] as const;

/**
 * One part that isn't present makes the whole undefined, so a half-filled schedule isn't passed
 * on.
 */
const ifWhole = (monitoring?: Monitoring) =>
  monitoring && partsOf(monitoring).every(isPresent) ? monitoring : undefined;

/** When the watch measures the heart rate by itself, and whether it warns of the highest one for the user's age. */
function useHeartRateMonitoringData() {
  const { setHeartRateAutomaticCheck, setHeartMaxInWatchSettings } = useUserSettingsContext().actions;
  const age = ageOf(useUserContext(({ data }) => data.loggedUser.birthday));
  // Compared with undefined, so an age of 0 still counts as known. At 30 the maximum is the base
  // less 30.
  const max = age === undefined ? DEFAULT_MAX_ACTIVITY_HEART_RATE : BASE_MAX_ACTIVITY_HEART_RATE - age;
  const monitoring = useWatchSetting<Monitoring>({
    name: 'heart_beat',
    initial: UNKNOWN,
    // A stored schedule with a part missing gives undefined and isn't replaced by ALL_DAY.
    read: ({ heart_beat }) => ifWhole(heart_beat || ALL_DAY),
    save: (value) => setHeartRateAutomaticCheck(...partsOf(value)),
    send: (value) => Smartwatch.setHeartRateAutomaticCheck(...partsOf(value)),
  });
  // With the age: the watch has to hear of another one too.
  const alert = useWatchSetting<WatchMaxHeartRate>({
    name: 'maximum_heart_rate',
    initial: { enable: false, max },
    // The warning is on when the document is silent, although it starts as off.
    read: ({ maximum_heart_rate }) => ({ enable: maximum_heart_rate?.enabled ?? true, max }),
    save: ({ enable }) => setHeartMaxInWatchSettings(enable, max),
    send: Smartwatch.setHeartRateMax,
  });

  // The maximum comes from max and not from alert.value, so it follows the age even while the held
  // alert still has an earlier one.
  return {
    data: {
      monitoringEnabled: monitoring.value.enabled,
      monitoringStartHour: monitoring.value.startHour,
      monitoringEndHour: monitoring.value.endHour,
      /** Minutes. */
      monitoringInterval: monitoring.value.interval,
      maxActivityHeartRateEnabled: alert.value.enable,
      maxActivityHeartRateValue: max,
    },
    actions: {
      setHeartRateAutomaticCheck: (
        enabled: boolean,
        startHour: string,
        endHour: string,
        interval: number,
        saveToSettings = true,
        sendToWatch = true,
      ) => monitoring.set(ifWhole({ enabled, startHour, endHour, interval }), saveToSettings, sendToWatch),
      setHeartRateAutomaticCheckFromUserSettings: monitoring.apply,
      setMaxActivityHeartRate: (enable: boolean, saveToSettings = true, sendToWatch = true) =>
        alert.set({ enable, max }, saveToSettings, sendToWatch),
      setMaxActivityHeartRateFromUserSettings: alert.apply,
      restore(settings: UserSettings) {
        monitoring.restore(settings);
        alert.restore(settings);
      },
      resetMonitoring() {
        // UNKNOWN alone would leave monitoring shown as enabled, so that field is overridden.
        monitoring.resetTo({ ...UNKNOWN, enabled: false });
        alert.reset();
      },
    },
  };
}

export const [HeartRateMonitoringStoreProvider, useHeartRateMonitoringContext] =
  containerStore(useHeartRateMonitoringData);

export { useHeartRateMonitoringData as __useHeartRateMonitoringData };
