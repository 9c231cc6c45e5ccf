import { useRef } from 'react';
import type { WatchMovementReminder } from '@/bridge/records';
import { startAll } from '@/core/async';
import { inThisSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { completed, isPresent } from '@/core/completed';
import { DEFAULT_MOVEMENT_REMINDER, type MovementReminder } from '@/core/constants/movementReminder';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { actionsOf, containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { isSame } from '../carriedOver';
import { useUserContext } from '../user';
import { useUserSettingsContext } from '../userSettings';
import type { Goals } from '../useUserGoals';
import { calculateStepsByHour, concernReminder } from '../withChanges';
import { useWatchSetting } from './useWatchSetting';

const DEFAULT_HOURS = DEFAULT_MOVEMENT_REMINDER.movementTimeGoal;

const mapMovementReminderAppToCore = (reminder: MovementReminder): WatchMovementReminder => ({
  startHour: reminder.startHour,
  endHour: reminder.endHour,
  onOff: reminder.onOff,
  repeat: reminder.repeat,
  stepPerHour: reminder.stepPerHour,
  movementHourTimeGoal: reminder.movementTimeGoal,
  notifyType: reminder.notifyFlag,
});

const ifDecided = (reminder: MovementReminder) => (isPresent(reminder.onOff) ? reminder : undefined);

function reminderIn(settings: UserSettings) {
  const stored = settings.movement_reminder || DEFAULT_MOVEMENT_REMINDER;
  if (!isPresent(stored.onOff)) return;
  return {
    ...completed(DEFAULT_MOVEMENT_REMINDER, stored),
    interval: stored.interval ?? AvailableIntervalsEnum.HALF_HOUR,
    movementTimeGoal: stored.movementTimeGoal ?? DEFAULT_HOURS,
  };
}

/** The newer models' reminder to get up, which also holds the goal of hours with movement. */
function useMovementReminderData() {
  const { getGoals, setGoalsFromUserSettings, withGoalsOfWearer } = useUserContext(actionsOf);
  const { setMovementReminderInUserSettings, setGoalsInUserSettings, getUserSettings } =
    useUserSettingsContext(actionsOf);
  const setting = useWatchSetting<MovementReminder>({
    name: 'movement_reminder',
    initial: DEFAULT_MOVEMENT_REMINDER,
    read: reminderIn,
    save: setMovementReminderInUserSettings,
    send: (reminder) => Smartwatch.setMovementReminder(mapMovementReminderAppToCore(reminder)),
  });

  const goalsSaved = useRef<Promise<unknown>>(Promise.resolve());

  /** Goals that can't be saved reach neither app nor watch. */
  async function saveGoals(edited: Partial<Goals>, save: (goals: Partial<Goals>) => Promise<unknown>) {
    await save(edited);
    const settings = await getUserSettings();
    // They are saved, whether the watch answers or not: it gets them with the next sync too.
    startAll([
      () => setGoalsFromUserSettings(settings),
      () => concernReminder(edited) && setting.apply(settings, true),
    ]);
  }

  return {
    data: { movementReminder: setting.value },
    actions: {
      saveGoals(
        edited: Partial<Goals>,
        save: (goals: Partial<Goals>) => Promise<unknown> = setGoalsInUserSettings,
      ) {
        const saving = saveGoals(edited, save);
        goalsSaved.current = saving.catch(() => {});
        return saving;
      },
      /** Changes the reminder as it is once the goals have reached it that are being saved. */
      async changeMovementReminder(
        change: (reminder: MovementReminder, stepGoal: number) => MovementReminder,
      ) {
        await goalsSaved.current;
        await setting.set(change(setting.get(), getGoals().steps_goal));
      },
      setMovementReminder: (reminder: MovementReminder, saveToSettings = true, sendToWatch = true) =>
        setting.set(ifDecided(reminder), saveToSettings, sendToWatch),
      /** It holds a goal that some watches are also where their wearer sets. */
      async setMovementReminderFromUserSettings(settings: UserSettings, sendToWatch: boolean) {
        const before = setting.get();
        const whole = await inThisSession(withGoalsOfWearer(settings));
        const held = setting.get();
        // What the user has changed meanwhile is newer than this document, unless it came from there too.
        if (held === before || isSame(held, reminderIn(whole))) await setting.apply(whole, sendToWatch);
      },
      restore: setting.restore,
      calculateStepsByHour,
      resetMovementReminder: setting.reset,
    },
  };
}

export const [MovementReminderStoreProvider, useMovementReminderContext] =
  containerStore(useMovementReminderData);

export { useMovementReminderData as __useMovementReminderData };
