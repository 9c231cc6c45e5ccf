import type { WatchNotificationSwitches } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { FIXED_APP_KEYS } from '@/core/constants/notificationKeys';

const { ALL_APPS } = FIXED_APP_KEYS;
const DEFAULT_HOURS = DEFAULT_MOVEMENT_REMINDER.movementTimeGoal;

export const calculateStepsByHour = (steps: number = DEFAULT_GOALS.STEPS, hours = DEFAULT_HOURS) =>
  Math.round(steps / hours);

/** Whether the movement reminder is made from any of these. */
export const concernReminder = ({ steps_goal, movement_time_goal }: UserSettings) =>
  steps_goal !== undefined || movement_time_goal !== undefined;

/** The document with these changes: the movement reminder follows its goals. */
function withGoals(document: UserSettings, changes: UserSettings): UserSettings {
  const changed = { ...document, ...changes };
  if (!concernReminder(changes)) return changed;
  const reminder = { ...DEFAULT_MOVEMENT_REMINDER, ...document.movement_reminder };
  const hours = changes.movement_time_goal ?? reminder.movementTimeGoal;
  const stepPerHour = calculateStepsByHour(changed.steps_goal, hours);
  return { ...changed, movement_reminder: { ...reminder, movementTimeGoal: hours, stepPerHour } };
}

/** Another phone of the user has apps, and another watch has switches, that this one doesn't show: theirs stay. */
function withSwitches(held: WatchNotificationSwitches, changed: WatchNotificationSwitches) {
  const { [ALL_APPS]: all, ...others } = { ...held, ...changed };
  return all === undefined ? others : { [ALL_APPS]: Object.values(others).every(Boolean), ...others };
}

/** The document with these changes, and with what follows from them. */
export function withChanges(document: UserSettings, changes: UserSettings): UserSettings {
  const changed = withGoals(document, changes);
  if (!changes.watch_notifications) return changed;
  const switches = withSwitches(document.watch_notifications ?? {}, changes.watch_notifications);
  return { ...changed, watch_notifications: switches };
}
