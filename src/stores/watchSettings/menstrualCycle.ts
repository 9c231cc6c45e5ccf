/*
 * Keeps the user's own cycle, or null while there is none, and falls back on a default chosen by
 * gender. The fallback is worked out on each render and isn't stored in the setting, so a changed
 * profile shows at once. Months run from 1 to 12 here and are shifted on the way to the watch.
 */
import { dayjs } from 'ui-kit/base';
import type { WatchMenstrualCycle } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { completed } from '@/core/completed';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserContext } from '../user';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

/** As the watch takes it, but with the months 1 to 12. */
export type MenstrualCycle = WatchMenstrualCycle;

/**
 * Taken once, when the module loads, so the default date doesn't move on while the app stays open.
 */
const appStart = dayjs();

/**
 * dayjs counts months from 0, hence the 1 added: January is 0 there and 1 here.
 */
export const INITIAL_STATE: MenstrualCycle = {
  enabled: false,
  menstrualPeriodLength: 5,
  menstrualCycleLength: 28,
  lastMenstrualPeriodDay: appStart.date(),
  lastMenstrualPeriodMonth: appStart.month() + 1,
  lastMenstrualPeriodYear: appStart.year(),
  reminderMenstrualPeriod: 1,
  reminderOvulation: 1,
  reminderHour: 20,
  reminderMinute: 0,
};

const SWITCHED_ON: MenstrualCycle = { ...INITIAL_STATE, enabled: true };

const cycleIn = ({ menstrual_cycle: stored }: UserSettings) => stored && completed(INITIAL_STATE, stored);

/**
 * Sends a copy, so the held cycle keeps its month: 12 goes out as 11.
 */
const send = (cycle: MenstrualCycle) =>
  Smartwatch.setMenstrualCycle({ ...cycle, lastMenstrualPeriodMonth: cycle.lastMenstrualPeriodMonth - 1 });

/** What the watch reminds of period and ovulation by. The gender decides until the user has a cycle of her own. */
function useMenstrualCycleData() {
  const byGender = useUserContext().data.loggedUser.gender === 'Feminino' ? SWITCHED_ON : INITIAL_STATE;
  const own = useWatchSetting<MenstrualCycle, null>({
    name: 'menstrual_cycle',
    initial: null,
    read: cycleIn,
    save: useUserSettingsContext().actions.setMenstrualCycleInUserSettings,
    send,
  });

  // An own cycle that is switched off still wins, since ?? gives way to null or undefined alone.
  return {
    data: { menstrualCycle: own.value ?? byGender },
    actions: {
      saveMenstrualCycle: own.set,
      async setMenstrualCycleFromUserSettings(settings: UserSettings, sendToWatch: boolean) {
        // A document without a cycle leaves the own one as it is. The watch is then sent the own
        // cycle or the default directly, past the setting, so a default doesn't become the user's
        // own.
        if (cycleIn(settings)) await own.apply(settings, sendToWatch);
        else if (sendToWatch) await send(own.get() ?? byGender);
      },
      restore: own.restore,
      resetMenstrualCycle: own.reset,
    },
  };
}

export const [MenstrualCycleStoreProvider, useMenstrualCycleContext] = containerStore(useMenstrualCycleData);

export { useMenstrualCycleData as __useMenstrualCycleData };
