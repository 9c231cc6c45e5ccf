import { useGoals, useReminderForGoals } from '@/components';
import {
  useFirstTimeSettingsContext,
  useMovementReminderContext,
  useNotificationContext,
  useProfileContext,
  useUserContext,
  useWatchDisplayContext,
} from '@/container';
import { inTime } from '@/core/async';
import { markSession } from '@/core/backend/client';
import { Logger } from '@/core/logger';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';
import { useUserSettingsContext } from '@/stores/userSettings';

/** How long a task may keep the next one waiting: a watch may never answer. */
const PATIENCE = 10000;

/** Gives what the steps collected to the stores that own it. A failure ends its own task only. */
export function useHandOver() {
  const collected = useFirstTimeSettingsContext(({ data }) => data.firstTimeSettingsData);
  const { goalSettings, exerciseSettings, notificationSettings, personalInfoSettings } = collected;
  const heldGoals = useGoals();
  const loggedUser = useUserContext(({ data }) => data.loggedUser);
  const reminderFor = useReminderForGoals();
  const { setGoals, login, setUserInfoOnWatch } = useUserContext(actionsOf);
  const { setMovementReminder } = useMovementReminderContext(actionsOf);
  const { setWatchSport } = useWatchDisplayContext(actionsOf);
  const { setNotifications } = useNotificationContext(actionsOf);
  const { updateUserProfile } = useProfileContext(actionsOf);
  const { setMultipleItemsInUserSettings } = useUserSettingsContext(actionsOf);

  const changedReminder = () => reminderFor(goalSettings);

  const tasks = {
    movementReminder: () => changedReminder().then((reminder) => reminder && setMovementReminder(reminder)),
    goals: async () => goalSettings && setGoals({ ...heldGoals, ...goalSettings }, false),
    exercises: () => setWatchSport(exerciseSettings),
    notifications: () => setNotifications(notificationSettings),
    async profile() {
      if (!personalInfoSettings) return;
      const profile = await updateUserProfile({ ...loggedUser, ...personalInfoSettings });
      setUserInfoOnWatch(await login({ ...loggedUser, ...profile }));
    },
  };

  /** Makes up for every task that failed, but for the profile. */
  async function saveDocument() {
    const reminder = await changedReminder();
    await setMultipleItemsInUserSettings({
      ...goalSettings,
      ...(reminder && { movement_reminder: reminder }),
      ...(exerciseSettings && { exercise_change: exerciseSettings }),
      ...(notificationSettings && { watch_notifications: notificationSettings }),
    });
  }

  /** Doesn't wait for the document. `onUnsaved` hears when the account lacks something that the user entered. */
  return async (onUnsaved: () => void) => {
    const hasLeft = markSession();
    const onFailureOf = (task: string) => (failure: unknown) => {
      Logger.error(`Configuração inicial não aplicada (${task}): `, reasonOf(failure));
      if (task === 'profile' || task === 'document') onUnsaved();
    };
    for (const [name, task] of Object.entries(tasks)) {
      await inTime(task(), PATIENCE).catch(onFailureOf(name));
      if (hasLeft()) return;
    }
    saveDocument().catch(onFailureOf('document'));
  };
}
