import { useMovementReminderContext, useUserContext } from '@/container';
import type { MovementReminder } from '@/core/constants/movementReminder';
import { actionsOf } from '@/core/store';
import type { Goals } from '@/stores/user';
import { useUserSettingsContext } from '@/stores/userSettings';
import { useGoals } from './useGoals';

/** Makes the movement reminder that goes with changed goals; none when they leave it as it is. */
export function useReminderForGoals() {
  const heldGoals = useGoals();
  const heldReminder = useMovementReminderContext(({ data }) => data.movementReminder);
  const { calculateStepsByHour } = useMovementReminderContext(actionsOf);
  const { getGoalsGivenToWatch } = useUserContext(actionsOf);
  const { getUserSettings } = useUserSettingsContext(actionsOf);

  // After a failed read the stores hold defaults: nothing of theirs is saved over what the document has.
  return async ({
    steps_goal,
    movement_time_goal,
  }: Partial<Goals> = {}): Promise<MovementReminder | undefined> => {
    if (steps_goal === undefined && movement_time_goal === undefined) return;
    const stored = await getUserSettings();
    const reminder = { ...heldReminder, ...stored.movement_reminder };
    const steps = steps_goal ?? stored.steps_goal ?? heldGoals.steps_goal;
    // Hours that were set on the watch have never reached the document.
    const { movementTimeGoal } = (await getGoalsGivenToWatch()) ? heldReminder : reminder;
    const hours = movement_time_goal ?? movementTimeGoal;
    return { ...reminder, movementTimeGoal: hours, stepPerHour: calculateStepsByHour(steps, hours) };
  };
}
