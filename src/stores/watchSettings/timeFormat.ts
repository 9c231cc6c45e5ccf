/*
 * Holds the choice of a 12 or 24 hour clock and works out the flag that the watch gets from it.
 * State has both, but the document gets only the choice and the watch only the flag.
 */
import { containerStore } from '@/core/store';
import { uses24HourClock } from '@/platform/uses24HourClock';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** "celular" follows the phone's clock, and so does no choice. */
export type TimeFormat = 'celular' | 12 | 24 | null;

/**
 * Asks for the phone's clock when called, so the flag doesn't follow a later change by itself. On
 * a 24 hour phone 'celular' gives false, and 12 gives true.
 */
const formatOf = (selected: TimeFormat) => ({
  selected,
  is12Format: selected === 'celular' || selected === null ? !uses24HourClock() : selected === 12,
});

function useTimeFormatData() {
  const { setTimeFormatInUserSettings } = useUserSettingsContext().actions;
  const setting = useWatchSetting<ReturnType<typeof formatOf>>({
    name: 'is_am_pm',
    initial: formatOf('celular'),
    read: ({ is_am_pm }) => formatOf(is_am_pm || 'celular'),
    save: ({ selected }) => setTimeFormatInUserSettings(selected),
    send: ({ is12Format }) => Smartwatch.setTimeFormat(is12Format),
  });

  return {
    data: setting.value,
    actions: {
      setTimeFormat: (selected: TimeFormat, saveToSettings = true, sendToWatch = true) =>
        setting.set(formatOf(selected), saveToSettings, sendToWatch),
      setTimeFormatFromUserSettings: setting.apply,
      restore: setting.restore,
      // Calls formatOf anew, since reset would bring back the flag worked out at the last render.
      resetTimeFormat: () => setting.resetTo(formatOf('celular')),
    },
  };
}

export const [TimeFormatStoreProvider, useTimeFormatContext] = containerStore(useTimeFormatData);

export { useTimeFormatData as __useTimeFormatData };
