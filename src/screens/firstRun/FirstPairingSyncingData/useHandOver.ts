import {
  useFirstTimeSettingsContext,
  useMovementReminderContext,
  useNotificationContext,
  useUserContext,
  useUserSettingsContext,
  useWatchDisplayContext,
} from '@/container';
import { usePayOwed } from '@/container/usePayOwed';
import { inTime, startAll } from '@/core/async';
import { markSession } from '@/core/backend/client';
import { Logger } from '@/core/logger';
import { reasonOf } from '@/core/reasonOf';
import { actionsOf } from '@/core/store';

/** How long a task may keep the next one waiting: a watch may never answer. */
const PATIENCE = 10000;

/**
 * Gives what the steps collected to the stores that own it. A failure ends its own task only. The account gets all of
 * it in any case: what it can't take now is owed to it.
 */
export function useHandOver() {
  const collected = useFirstTimeSettingsContext(({ data }) => data.firstTimeSettingsData);
  const { goalSettings, exerciseSettings, notificationSettings, personalInfoSettings } = collected;
  const { saveGoals } = useMovementReminderContext(actionsOf);
  const { setWatchSport } = useWatchDisplayContext(actionsOf);
  const { setNotifications } = useNotificationContext(actionsOf);
  const { oweProfile, setUserInfoOnWatch } = useUserContext(actionsOf);
  const { oweUserSettings } = useUserSettingsContext(actionsOf);
  const payOwed = usePayOwed();

  const tasks = {
    async profile() {
      if (personalInfoSettings) await oweProfile(personalInfoSettings);
      setUserInfoOnWatch();
    },
    settings: () =>
      oweUserSettings({
        ...(exerciseSettings && { exercise_change: exerciseSettings }),
        ...(notificationSettings && { watch_notifications: notificationSettings }),
      }),
    goals: async () => goalSettings && saveGoals(goalSettings, oweUserSettings),
    exercises: () => setWatchSport(exerciseSettings, false),
    notifications: () => setNotifications(notificationSettings),
  };

  /** Doesn't wait for the account. `onUnsaved` hears when that lacks something for now. */
  return async (onUnsaved: () => void) => {
    const hasLeft = markSession();
    for (const [name, task] of Object.entries(tasks)) {
      await inTime(task(), PATIENCE).catch((failure) =>
        Logger.error(`Configuração inicial não aplicada (${name}): `, reasonOf(failure)),
      );
      if (hasLeft()) return;
    }
    startAll([async () => (await payOwed()) || onUnsaved()]);
  };
}
