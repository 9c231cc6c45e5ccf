import type { WatchNotificationSwitches } from '@/bridge/records';
import { readAs } from '@/bridge/shape';
import { alarmIdentity, alarmShape, withPositions } from '@/core/alarm';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { FIXED_APP_KEYS } from '@/core/constants/notificationKeys';
import type { ShortcutTile } from '@/core/constants/shortcutTiles';
import { carriedOver, type Entries, isSame, listCarriedOver } from './carriedOver';

const { ALL_APPS } = FIXED_APP_KEYS;
const DEFAULT_HOURS = DEFAULT_MOVEMENT_REMINDER.movementTimeGoal;

export const calculateStepsByHour = (steps: number = DEFAULT_GOALS.STEPS, hours = DEFAULT_HOURS) =>
  Math.round(steps / hours);

/** Whether the movement reminder is made from any of these. */
export const concernReminder = ({ steps_goal, movement_time_goal }: UserSettings) =>
  steps_goal !== undefined || movement_time_goal !== undefined;

type Carry = (seen: unknown, wanted: unknown, now: unknown) => unknown;

/** The document may hold a list keyed by its positions. */
const listIn = (value: unknown): unknown[] => Object.values(value ?? {}).filter(Boolean);

const listOf =
  <Entry>(how: Entries<Entry>, read = listIn as (value: unknown) => Entry[]) =>
  (seen: unknown, wanted: unknown, now: unknown) =>
    listCarriedOver(read(seen), read(wanted), read(now), how);

/** Cards and tiles that a model lacks are not shown with it: they stay for one that has them. */
const cardOrder = listOf<{ id: number }>({ identityOf: ({ id }) => id, isPartlySeen: true });
const tiles = listOf<ShortcutTile>({ identityOf: ({ tileId }) => tileId, isPartlySeen: true });
const faceIds = listOf<string>({ identityOf: String });
const alarmsIn = (value: unknown) => readAs([alarmShape], listIn(value));
const alarms = listOf({ identityOf: alarmIdentity }, alarmsIn);

export function isSameAlarms(one: unknown, other: unknown) {
  const [identities, others] = [one, other].map((list) => alarmsIn(list).map(alarmIdentity));
  return isSame(identities, others);
}

/** The lists that more than one phone may have changed. Any other value is carried over as a record. */
const LISTS: Record<string, Carry> = {
  reminders: (...lists) => withPositions(alarms(...lists)),
  highlights_card_order: cardOrder,
  configurations_card_order: cardOrder,
  smartwatch_shortcuts: tiles,
  /** By model. */
  favorite_wf_list: (seen, wanted, now) => ({
    ...Object(now),
    ...Object.fromEntries(
      Object.entries(Object(wanted)).map(([slug, ids]) => [
        slug,
        faceIds(Object(seen)[slug], ids, Object(now)[slug]),
      ]),
    ),
  }),
};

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

/**
 * The document with these changes, and with what follows from them. `seen` is the document as its user saw it: what
 * he left as it was isn't changed, though the change may hold it.
 */
export function withChanges(document: UserSettings, changes: UserSettings, seen: UserSettings = {}) {
  const carried: UserSettings = Object.fromEntries(
    Object.entries(changes).map(([key, wanted]) => {
      const carry: Carry = LISTS[key] && wanted ? LISTS[key] : carriedOver;
      return [key, carry(seen[key], wanted, document[key])];
    }),
  );
  const changed = withGoals(document, carried);
  if (!carried.watch_notifications) return changed;
  const switches = withSwitches(document.watch_notifications ?? {}, carried.watch_notifications);
  return { ...changed, watch_notifications: switches };
}
