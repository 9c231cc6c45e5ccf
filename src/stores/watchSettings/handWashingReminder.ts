import type { WatchHandWashingReminder } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { completed, useWatchSetting } from './useWatchSetting';

export const INITIAL_STATE: WatchHandWashingReminder = { enabled: false, interval: 30, repeat: EVERY_DAY };

const overDefaults = (value?: Partial<WatchHandWashingReminder>) => completed(INITIAL_STATE, value);

/** When the watch reminds of washing hands; null until that is known. */
function useHandWashingReminderData() {
  const setting = useWatchSetting<WatchHandWashingReminder, null>({
    name: 'hand_washing_reminder',
    initial: null,
    save: useUserSettingsContext().actions.setHandWashingReminderInUserSettings,
    send: Smartwatch.setHandWashingReminder,
  });

  return {
    data: { handWashingReminderSettings: setting.value },
    actions: {
      setHandWashingReminder: (
        value: Partial<WatchHandWashingReminder>,
        saveToSettings = true,
        sendToWatch = true,
      ) => setting.set(overDefaults(value), saveToSettings, sendToWatch),
      setHandWashingReminderFromUserSettings: (settings: UserSettings, sendToWatch: boolean) =>
        setting.apply(overDefaults(settings.hand_washing_reminder), sendToWatch),
      restore: ({ hand_washing_reminder: stored }: UserSettings) =>
        setting.restore(stored ? overDefaults(stored) : null),
      resetStore: setting.reset,
    },
  };
}

export const [HandWashingReminderStoreProvider, useHandWashingReminderContext] =
  containerStore(useHandWashingReminderData);

export { useHandWashingReminderData as __useHandWashingReminderData };
