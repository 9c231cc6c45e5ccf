import { useGoals, useReminderForGoals } from '@/components';
import { useMovementReminderContext, useUserContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import type { Goals } from '@/stores/user';
import { useUserSettingsContext } from '@/stores/userSettings';

/** Saves the goals that the user has edited. Those that the backend refuses reach neither the app nor the watch. */
export function useSaveGoals() {
  const held = useGoals();
  const reminderFor = useReminderForGoals();
  const { setGoals } = useUserContext(actionsOf);
  const { setMovementReminder } = useMovementReminderContext(actionsOf);
  const { setMultipleItemsInUserSettings } = useUserSettingsContext(actionsOf);

  return async (edited: Partial<Goals>) => {
    const reminder = await reminderFor(edited);
    await setMultipleItemsInUserSettings({ ...edited, ...(reminder && { movement_reminder: reminder }) });
    // They are saved, whether the watch answers or not: it gets them with the next sync too.
    startAll([
      () => setGoals({ ...held, ...edited }, false),
      () => reminder && setMovementReminder(reminder, false),
    ]);
  };
}
