/*
 * Keeps the interval and weekdays of the reminder to get up, and translates them between three
 * forms. `alertIn` reads the document's loosely typed days into the store's record, and `send`
 * turns that record into a text of digits for the watch. An empty array as `repeat` stands for a
 * document whose list of days is empty.
 */
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { repeatDays, WEEK_DAYS } from '@/core/constants/repeatDays';
import { INITIAL_STATE, type Sedentarism } from '@/core/constants/sedentarism';
import { containerStore } from '@/core/store';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** How a document may say that a day is on. */
const ON: unknown[] = [true, 1, '1'];

/** Monday to Friday as "0111110". */
const parseSelectDaysToCore = (days: Sedentarism['repeat']) =>
  Array.isArray(days) ? '' : WEEK_DAYS.map((day) => (days[day] ? '1' : '0')).join('');

function alertIn(settings?: UserSettings): Sedentarism | undefined {
  const { selectedItem: interval, selectedDays } = settings?.sedentarism_alert ?? {};
  // Without an interval, or with 0, the document counts as having no alert at all.
  if (!interval || !selectedDays) return undefined;
  const days = Object.values(selectedDays);
  // Days are matched by position, and strictly: 1 and '1' are on, while 0, '0' and the text 'true'
  // are off.
  return { interval, repeat: days.length ? repeatDays((position) => ON.includes(days[position])) : [] };
}

/** The older models' reminder to get up. */
function useSedentarismData() {
  const setting = useWatchSetting<Sedentarism>({
    name: 'sedentarism_alert',
    initial: INITIAL_STATE,
    read: alertIn,
    save: useUserSettingsContext().actions.setSedentarismInUserSettings,
    // A `repeat` that is an array goes out as an empty text, not as seven zeros.
    send: ({ interval, repeat }) => BrevanoCore.setSedentaryMode(interval, parseSelectDaysToCore(repeat)),
  });

  return {
    data: { sedentarism: setting.value },
    actions: {
      async setSedentarismAlert(
        { interval, repeat }: Partial<Sedentarism>,
        saveToSettings = true,
        sendToWatch = true,
      ) {
        // An incomplete alert is ignored, as is an interval of 0. An empty array passes, because
        // it is truthy.
        if (interval && repeat) await setting.set({ interval, repeat }, saveToSettings, sendToWatch);
      },
      setSedentarismAlertFromUserSettings: setting.apply,
      restore: setting.restore,
      resetSedentarism: setting.reset,
    },
  };
}

export const [SedentarismStoreProvider, useSedentarismContext] = containerStore(useSedentarismData);

export { useSedentarismData as __useSedentarismData };
