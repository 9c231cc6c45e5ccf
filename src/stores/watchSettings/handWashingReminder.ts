/*
 * Keeps the hand washing reminder, which is null at first so that screens can tell "not known yet"
 * from "switched off". Reminders read from the document and those set by the app both pass through
 * overDefaults.
 */
import type { WatchHandWashingReminder } from '@/bridge/records';
import { completed, withoutBlanks } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/**
 * Not the store's first value, which is null, but the base that partial reminders are laid over.
 * It has no startHour or endHour; those come from USUAL_TIMES.
 */
export const INITIAL_STATE: WatchHandWashingReminder = { enabled: false, interval: 30, repeat: EVERY_DAY };

/** For times that were never chosen. */
export const USUAL_TIMES = { startHour: '08:00', endHour: '20:00', interval: 30 };

const overDefaults = (value?: Partial<WatchHandWashingReminder>) =>
  withoutBlanks(completed(INITIAL_STATE, value), USUAL_TIMES);

/** When the watch reminds of washing hands; null until that is known. */
function useHandWashingReminderData() {
  const setting = useWatchSetting<WatchHandWashingReminder, null>({
    name: 'hand_washing_reminder',
    initial: null,
    read: ({ hand_washing_reminder }) => overDefaults(hand_washing_reminder),
    save: useUserSettingsContext().actions.setHandWashingReminderInUserSettings,
    send: Smartwatch.setHandWashingReminder,
  });

  return {
    data: { handWashingReminderSettings: setting.value },
    actions: {
      // A partial value goes over the defaults, not over the reminder held now. Passing just {
      // enabled: true } therefore doesn't keep an interval chosen earlier.
      setHandWashingReminder: (
        value: Partial<WatchHandWashingReminder>,
        saveToSettings = true,
        sendToWatch = true,
      ) => setting.set(overDefaults(value), saveToSettings, sendToWatch),
      setHandWashingReminderFromUserSettings: setting.apply,
      restore: setting.restore,
      resetStore: setting.reset,
    },
  };
}

export const [HandWashingReminderStoreProvider, useHandWashingReminderContext] =
  containerStore(useHandWashingReminderData);

export { useHandWashingReminderData as __useHandWashingReminderData };
