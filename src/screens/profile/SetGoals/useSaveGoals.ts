import { useEffect, useRef } from 'react';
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
  // Time passes until the user can't undo any more: a sync may bring goals that were set on the watch.
  const newest = useRef({ held, reminderFor });
  const { setGoals } = useUserContext(actionsOf);
  const { setMovementReminder } = useMovementReminderContext(actionsOf);
  const { setMultipleItemsInUserSettings } = useUserSettingsContext(actionsOf);

  useEffect(() => {
    newest.current = { held, reminderFor };
  });

  return async (edited: Partial<Goals>) => {
    const reminder = await newest.current.reminderFor(edited);
    await setMultipleItemsInUserSettings({ ...edited, ...(reminder && { movement_reminder: reminder }) });
    // They are saved, whether the watch answers or not: it gets them with the next sync too.
    startAll([
      () => setGoals({ ...newest.current.held, ...edited }, false),
      () => reminder && setMovementReminder(reminder, false),
    ]);
  };
}
