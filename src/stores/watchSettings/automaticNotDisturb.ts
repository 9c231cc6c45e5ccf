import type { WatchNotDisturb } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { completed, isPresent } from '@/core/completed';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

export type AutomaticNotDisturb = Required<NonNullable<UserSettings['automatic_not_disturb']>>;

export const DEFAULT_NOT_DISTURB_REPEAT = EVERY_DAY;

export const INITIAL_STATE: AutomaticNotDisturb = {
  onOff: false,
  startHour: '22:00',
  endHour: '08:00',
  repeat: DEFAULT_NOT_DISTURB_REPEAT,
};

/** No days at all are told to the watch as they are. */
const overDefaults = (value?: Partial<AutomaticNotDisturb>) =>
  isPresent(value?.onOff)
    ? { ...completed(INITIAL_STATE, value), ...(value.repeat === null && { repeat: null }) }
    : undefined;

const windowOf = ({ onOff, startHour, endHour, repeat }: AutomaticNotDisturb): WatchNotDisturb => ({
  enabled: onOff,
  startHour,
  endHour,
  repeat,
});

/** The hours and days in which the watch keeps silent. */
function useAutomaticNotDisturbData() {
  const setting = useWatchSetting<AutomaticNotDisturb>({
    name: 'automatic_not_disturb',
    initial: INITIAL_STATE,
    read: ({ automatic_not_disturb }) => overDefaults(automatic_not_disturb || INITIAL_STATE),
    save: useUserSettingsContext().actions.setAutomaticNotDisturbInUserSettings,
    send: (value) => Smartwatch.setNotDisturb(windowOf(value)),
  });

  return {
    data: { automaticNotDisturb: setting.value },
    actions: {
      setAutomaticNotDisturb: (
        value: Partial<AutomaticNotDisturb>,
        saveToSettings = true,
        sendToWatch = true,
      ) => setting.set(overDefaults(value), saveToSettings, sendToWatch),
      setAutomaticNotDisturbFromUserSettings: setting.apply,
      restore: setting.restore,
      resetAutomaticNotDisturbState: setting.reset,
    },
  };
}

export const [AutomaticNotDisturbStoreProvider, useAutomaticNotDisturbContext] =
  containerStore(useAutomaticNotDisturbData);

export { useAutomaticNotDisturbData as __useAutomaticNotDisturbData };
