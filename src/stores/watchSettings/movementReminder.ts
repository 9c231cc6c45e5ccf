import { useRef } from 'react';
import type { WatchMovementReminder } from '@/bridge/records';
import { startAll } from '@/core/async';
import { inThisSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_MOVEMENT_REMINDER, type MovementReminder } from '@/core/constants/movementReminder';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { actionsOf, containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserContext } from '../user';
import { useUserSettingsContext } from '../userSettings';
import type { Goals } from '../useUserGoals';
import { calculateStepsByHour, concernReminder } from '../withChanges';
import { completed, isPresent, useWatchSetting } from './useWatchSetting';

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

function reminderIn(settings: UserSettings, hoursOnWatch?: number | null) {
  const stored = settings.movement_reminder || DEFAULT_MOVEMENT_REMINDER;
  if (!isPresent(stored.onOff)) return;
  return {
    ...completed(DEFAULT_MOVEMENT_REMINDER, stored),
    interval: stored.interval ?? AvailableIntervalsEnum.HALF_HOUR,
    movementTimeGoal: hoursOnWatch ?? stored.movementTimeGoal ?? DEFAULT_HOURS,
  };
}

/** The newer models' reminder to get up, which also holds the goal of hours with movement. */
function useMovementReminderData() {
  const { getGoals, setGoals, getGoalsOnWatch, getGoalsGivenToWatch } = useUserContext(actionsOf);
  const { setMovementReminderInUserSettings, changeGoalsInUserSettings, getUserSettings } =
    useUserSettingsContext(actionsOf);
  const setting = useWatchSetting<MovementReminder>({
    name: 'movement_reminder',
    initial: DEFAULT_MOVEMENT_REMINDER,
    save: setMovementReminderInUserSettings,
    send: (reminder) => Smartwatch.setMovementReminder(mapMovementReminderAppToCore(reminder)),
  });

  const goalsSaved = useRef<Promise<unknown>>(Promise.resolve());

  /** Goals that can't be saved reach neither app nor watch. The others come from the document: the held may be defaults. */
  async function saveGoals(edited: Partial<Goals>, save: (goals: Partial<Goals>) => Promise<unknown>) {
    const onWatch = (await getGoalsGivenToWatch())?.goals;
    const hours = edited.movement_time_goal ?? onWatch?.movement_time_goal;
    // Hours that were set on the watch have never reached the document.
    await save(concernReminder(edited) && hours ? { ...edited, movement_time_goal: hours } : edited);
    const settings = await getUserSettings();
    const movement_time_goal = hours ?? settings.movement_reminder?.movementTimeGoal;
    // The goals are saved, whether the watch answers or not: it gets them with the next sync too.
    startAll([
      () => setGoals({ ...settings, ...onWatch, ...edited, movement_time_goal }, false),
      () => concernReminder(edited) && setting.set(reminderIn(settings), false),
    ]);
  }

  return {
    data: { movementReminder: setting.value },
    actions: {
      saveGoals(edited: Partial<Goals>, save = changeGoalsInUserSettings) {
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
      /** Where goals are set on the watch, the one there counts. */
      async setMovementReminderFromUserSettings(settings: UserSettings, sendToWatch: boolean) {
        const before = setting.get();
        const onWatch = await inThisSession(getGoalsOnWatch());
        // What the user has changed meanwhile is newer than this document.
        if (setting.get() !== before) return;
        await setting.apply(reminderIn(settings, onWatch.movement_time_goal), sendToWatch);
      },
      async restore(settings: UserSettings) {
        const given = await inThisSession(getGoalsGivenToWatch());
        setting.restore(reminderIn(settings, given?.goals.movement_time_goal));
      },
      calculateStepsByHour,
      resetMovementReminder: setting.reset,
    },
  };
}

export const [MovementReminderStoreProvider, useMovementReminderContext] =
  containerStore(useMovementReminderData);

export { useMovementReminderData as __useMovementReminderData };
