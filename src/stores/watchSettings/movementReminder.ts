import type { WatchMovementReminder } from '@/bridge/records';
import { inThisSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER, type MovementReminder } from '@/core/constants/movementReminder';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { actionsOf, containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserContext } from '../user';
import { useUserSettingsContext } from '../userSettings';
import { isPresent, useWatchSetting } from './useWatchSetting';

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

const calculateStepsByHour = (steps: number = DEFAULT_GOALS.STEPS, hours = DEFAULT_HOURS) =>
  Math.round(steps / hours);

const ifDecided = (reminder: MovementReminder) => (isPresent(reminder.onOff) ? reminder : undefined);

function reminderIn(settings: UserSettings, hoursOnWatch?: number | null) {
  const stored = settings.movement_reminder || DEFAULT_MOVEMENT_REMINDER;
  return ifDecided({
    ...stored,
    repeat: stored.repeat ?? EVERY_DAY,
    interval: stored.interval ?? AvailableIntervalsEnum.HALF_HOUR,
    movementTimeGoal: hoursOnWatch ?? stored.movementTimeGoal ?? DEFAULT_HOURS,
  });
}

/** The newer models' reminder to get up, which also holds the goal of hours with movement. */
export function __useMovementReminderData() {
  const { getGoalsOnWatch, getGoalsGivenToWatch } = useUserContext(actionsOf);
  const setting = useWatchSetting<MovementReminder>({
    name: 'movement_reminder',
    initial: DEFAULT_MOVEMENT_REMINDER,
    save: useUserSettingsContext().actions.setMovementReminderInUserSettings,
    send: (reminder) => Smartwatch.setMovementReminder(mapMovementReminderAppToCore(reminder)),
  });

  return {
    data: { movementReminder: setting.value },
    actions: {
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
  containerStore(__useMovementReminderData);
