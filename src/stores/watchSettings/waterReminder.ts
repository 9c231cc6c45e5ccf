/*
 * Keeps the water reminder in step between the user settings and the watch. useWatchSetting holds
 * the value and does the loading, saving and sending; the hook here gives it the conversions for
 * each direction. Settings read and values set by a caller are both completed from
 * defaultSettings, while blanks in what goes to the watch are filled from usualTimes.
 */
import type { WatchWaterReminder } from '@/bridge/records';
import { hasTrait } from '@/core/capabilities';
import { completed, withoutBlanks } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export const defaultSettings: WatchWaterReminder = {
  enabled: true,
  startHour: '08:00',
  endHour: '20:00',
  interval: 60,
  reminderCount: 0,
  repeat: EVERY_DAY,
};

/** For times that were never chosen. */
export const usualTimes = (isInPeriod: boolean) => ({
  startHour: '08:00',
  endHour: '22:00',
  interval: isInPeriod ? 30 : 60,
});

const overDefaults = (value?: Partial<WatchWaterReminder>) => completed(defaultSettings, value);

/** When the watch reminds of drinking; null until that is known. */
function useWaterReminderData() {
  // The value stays null until something is read or set, so readers must handle null.
  const setting = useWatchSetting<WatchWaterReminder, null>({
    name: 'water_reminder',
    initial: null,
    read: ({ water_reminder }) => overDefaults(water_reminder),
    save: useUserSettingsContext().actions.setWaterReminderInUserSettings,
    // The model is looked up at each call, so a newly paired watch gets its own interval: 30 with
    // the trait, 60 without.
    forWatch: async (own) => {
      const isInPeriod = hasTrait(Smartwatch.getLastPairedDeviceModel(), 'remindsOfWaterInPeriod');
      return withoutBlanks(own, usualTimes(isInPeriod));
    },
    send: Smartwatch.setWaterReminderV2,
  });

  return {
    data: { waterReminderSettings: setting.value },
    actions: {
      // A partial value is completed from defaultSettings, not from the setting in force, so pass
      // each field that must be kept.
      setWaterReminder: (value: Partial<WatchWaterReminder>, saveToSettings = true, sendToWatch = true) =>
        setting.set(overDefaults(value), saveToSettings, sendToWatch),
      setWaterReminderFromUserSettings: setting.apply,
      restore: setting.restore,
      resetStore: setting.reset,
    },
  };
}

export const [WaterReminderStoreProvider, useWaterReminderContext] = containerStore(useWaterReminderData);

export { useWaterReminderData as __useWaterReminderData };
