/*
 * Keeps the watch's stress monitoring record and its times. Records from the document pass through
 * wholeOf, which fills gaps, while those set by the app pass through ifDecided alone. Both give
 * undefined for a record whose enabled is null.
 */
import { IDO_NOTIFY_FLAG } from '@/bridge/codes';
import type { WatchStressMonitoring } from '@/bridge/records';
import { completed, withoutBlanks } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export const INITIAL_STATE: WatchStressMonitoring = {
  enabled: true,
  excessiveStressEnabled: false,
  startHour: '08:00',
  endHour: '22:00',
  interval: 30,
  repeat: EVERY_DAY,
  notifyFlag: IDO_NOTIFY_FLAG.DISABLE_NOTIFICATIONS,
};

/** For times that were never chosen, where the rest was. */
export const USUAL_TIMES = { startHour: '08:00', endHour: '20:00', interval: 30 };

/**
 * Null alone counts as undecided: a record with enabled false passes unchanged, and so does one
 * that lacks the field.
 */
const ifDecided = (value?: WatchStressMonitoring) => (value?.enabled === null ? undefined : value);

/**
 * USUAL_TIMES is spread last, so the base for a stored record ends at 20:00 and not at the 22:00
 * of INITIAL_STATE.
 */
const wholeOf = (stored?: WatchStressMonitoring | null) =>
  stored &&
  ifDecided(stored) &&
  withoutBlanks(completed({ ...INITIAL_STATE, ...USUAL_TIMES }, stored), USUAL_TIMES);

/** Whether the watch measures stress by itself, and when it warns of too much. */
function useAutomaticStressMonitoringData() {
  const setting = useWatchSetting<WatchStressMonitoring>({
    name: 'stress_monitoring',
    initial: INITIAL_STATE,
    // With nothing stored, INITIAL_STATE itself goes in as the record and brings its own endHour
    // of 22:00.
    read: ({ stress_monitoring }) => wholeOf(stress_monitoring || INITIAL_STATE),
    save: useUserSettingsContext().actions.setAutomaticStressInUserSettings,
    send: Smartwatch.setAutomaticStress,
  });

  return {
    data: { automaticStressMonitoring: setting.value },
    actions: {
      // Blanks aren't filled here as they are on reading, so the caller should pass a whole
      // record.
      setAutomaticStressMonitoring: (
        value: WatchStressMonitoring,
        saveToSettings = true,
        sendToWatch = true,
      ) => setting.set(ifDecided(value), saveToSettings, sendToWatch),
      setAutomaticStressMonitoringFromUserSettings: setting.apply,
      restore: setting.restore,
      resetAutomaticNotDisturbState: setting.reset,
    },
  };
}

export const [AutomaticStressMonitoringStoreProvider, useAutomaticStressMonitoringContext] = containerStore(
  useAutomaticStressMonitoringData,
);

export { useAutomaticStressMonitoringData as __useAutomaticStressMonitoringData };
