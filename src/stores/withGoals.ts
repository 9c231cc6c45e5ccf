/*
 * Merges changes into the settings document and derives the hourly step target again when the step
 * goal or the movement hours are among them. Other changes are merged as they are and leave the
 * reminder's figures alone.
 */
import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';

const DEFAULT_HOURS = DEFAULT_MOVEMENT_REMINDER.movementTimeGoal;

/**
 * The defaults stand in for undefined only, and hours must not be zero. For example, 8000 steps
 * over 12 hours give 666.67, rounded to 667.
 */
export const calculateStepsByHour = (steps: number = DEFAULT_GOALS.STEPS, hours = DEFAULT_HOURS) =>
  Math.round(steps / hours);

/** Whether the movement reminder is made from any of these. */
export const concernReminder = ({ steps_goal, movement_time_goal }: UserSettings) =>
  steps_goal !== undefined || movement_time_goal !== undefined;

/** The document with these changes: the movement reminder follows its goals. */
export function withGoals(document: UserSettings, changes: UserSettings): UserSettings {
  const changed = { ...document, ...changes };
  if (!concernReminder(changes)) return changed;
  const reminder = { ...DEFAULT_MOVEMENT_REMINDER, ...document.movement_reminder };
  const hours = changes.movement_time_goal ?? reminder.movementTimeGoal;
  const stepPerHour = calculateStepsByHour(changed.steps_goal, hours);
  return { ...changed, movement_reminder: { ...reminder, movementTimeGoal: hours, stepPerHour } };
}
