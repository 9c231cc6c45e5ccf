import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';

const DEFAULT_HOURS = DEFAULT_MOVEMENT_REMINDER.movementTimeGoal;

export const calculateStepsByHour = (steps: number = DEFAULT_GOALS.STEPS, hours = DEFAULT_HOURS) =>
  Math.round(steps / hours);

/** The document with these changes: the movement reminder follows the goals that it is made from. */
export function withGoals(document: UserSettings, changes: UserSettings): UserSettings {
  const changed = { ...document, ...changes };
  if (changes.steps_goal === undefined && changes.movement_time_goal === undefined) return changed;
  const reminder = { ...DEFAULT_MOVEMENT_REMINDER, ...document.movement_reminder };
  const hours = changes.movement_time_goal ?? reminder.movementTimeGoal;
  const stepPerHour = calculateStepsByHour(changed.steps_goal, hours);
  return { ...changed, movement_reminder: { ...reminder, movementTimeGoal: hours, stepPerHour } };
}
