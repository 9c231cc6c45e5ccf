import type { WatchNotificationSwitches } from '@/bridge/records';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { FIXED_APP_KEYS } from '@/core/constants/notificationKeys';
import { withGoals } from './withGoals';

const { ALL_APPS } = FIXED_APP_KEYS;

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
