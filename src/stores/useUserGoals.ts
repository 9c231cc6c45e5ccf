import { anyRecord, figure, measure, readAs, required } from '@/bridge/shape';
import { inThisSession, markSession } from '@/core/backend/client';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { completed } from '@/core/completed';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { Storage } from '@/core/storage';
import { actionsOf, useLatestState } from '@/core/store';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { isSame } from './carriedOver';
import { useUserSettingsContext } from './userSettings';
import { withChanges } from './withChanges';

/**
 * What a watch was last given of the goals that its wearer can also set there. While it holds exactly these, he has set
 * none; one that was just paired holds the factory's.
 */
const GIVEN_TO_WATCH = 'goalsGivenToWatch';

const GOALS = {
  steps_goal: DEFAULT_GOALS.STEPS as number,
  sleep_goal: DEFAULT_GOALS.SLEEP as number,
  calories_goal: DEFAULT_GOALS.CALORIES as number,
  distance_goal: DEFAULT_GOALS.DISTANCE_IN_METERS as number,
  exercise_time_goal: DEFAULT_GOALS.EXERCISE_TIME as number,
  movement_time_goal: DEFAULT_MOVEMENT_REMINDER.movementTimeGoal,
};

/** As the settings document names them. Sleep and exercise time in minutes, distance in metres, movement in hours. */
export type Goals = typeof GOALS;
type PartialGoals = { [Goal in keyof Goals]?: number | null };

const goalsSetOnWatch = {
  calories_goal: required(figure),
  movement_time_goal: required(figure),
  exercise_time_goal: required(figure),
} as const;

const goalsIn = (settings: UserSettings): Goals => {
  const stored: PartialGoals = {
    ...settings,
    movement_time_goal: settings.movement_reminder?.movementTimeGoal,
  };
  return completed(
    GOALS,
    Object.fromEntries(Object.keys(GOALS).map((goal) => [goal, measure(stored[goal as keyof Goals])])),
  );
};

/** An older app let the watch's goals count, and told the account nothing: what differs there is its wearer's. */
const givenBeside = (onAccount: Goals) => (note: unknown) =>
  anyRecord(note).areOwed === false ? onAccount : readAs(goalsSetOnWatch, note);

/** The user's goals: his account's, which also gets what he has set on his watch. */
export function useUserGoals() {
  const { setGoalsInUserSettings, getUserSettings, oweUserSettings } = useUserSettingsContext(actionsOf);
  const { lastPairedDeviceModel, pairingNumber } = usePairingContext().data;
  const areSetOnWatch = checkFeatureByDevice(lastPairedDeviceModel, DEVICE.SET_GOALS_ON_WATCH.LABEL);
  const [goals, applyGoals, getGoals] = useLatestState(GOALS);

  async function sendGoals(wanted: Goals) {
    // The profile lets goals be set without a watch too.
    if (!lastPairedDeviceModel) return;
    await Smartwatch.setGoalsV2({
      steps: wanted.steps_goal,
      calories: wanted.calories_goal,
      distance: wanted.distance_goal,
      exerciseTimeInMinutes: wanted.exercise_time_goal,
      movementTimeInHours: wanted.movement_time_goal,
    });
    if (areSetOnWatch && getGoals() === wanted) Storage.persist(GIVEN_TO_WATCH, wanted);
  }

  async function setGoals(given: PartialGoals, saveToSettings = true, sendToWatch = true) {
    const wanted = completed(GOALS, given);
    applyGoals(wanted);
    if (saveToSettings) setGoalsInUserSettings(wanted).catch(() => {});
    if (sendToWatch) await sendGoals(wanted);
  }

  /** The document with the goals that the wearer has set on his watch since it was last given any. */
  async function withGoalsOfWearer(settings: UserSettings): Promise<UserSettings> {
    const hasLeft = markSession();
    const onAccount = goalsIn(settings);
    const given =
      areSetOnWatch && (await Storage.getJsonData(GIVEN_TO_WATCH, givenBeside(onAccount)).catch(() => null));
    if (!given) return settings;
    const { calories, movementTimeInHours, exerciseTimeInMinutes } = await Smartwatch.getDeviceGoals();
    if (hasLeft()) return settings;
    const onWatch = {
      calories_goal: calories,
      movement_time_goal: movementTimeInHours,
      exercise_time_goal: exerciseTimeInMinutes,
    };
    const names = Object.keys(onWatch) as (keyof typeof onWatch)[];
    // What was changed elsewhere too is to replace the watch's.
    const isOfWearer = (name: (typeof names)[number]) =>
      onWatch[name] !== given[name] && onAccount[name] === given[name];
    const changes = Object.fromEntries(names.filter(isOfWearer).map((name) => [name, onWatch[name]]));
    if (Object.keys(changes).length === 0) return settings;
    await oweUserSettings(changes);
    return withChanges(settings, changes);
  }

  async function setGoalsFromUserSettings(settings: UserSettings, sendToWatch = true) {
    const before = getGoals();
    const wanted = goalsIn(await inThisSession(withGoalsOfWearer(settings)));
    // What the user has changed meanwhile is newer than this document, unless it came from there too.
    const held = getGoals();
    if (held !== before && !isSame(held, wanted)) return;
    applyGoals(wanted);
    if (sendToWatch) await sendGoals(wanted);
  }

  const restoreGoals = (settings: UserSettings) =>
    applyGoals((held) => {
      const stored = goalsIn(settings);
      return isSame(held, stored) ? held : stored;
    });

  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns > 0) Storage.forget(GIVEN_TO_WATCH);
    },
    [pairingNumber],
  );

  function resetGoals() {
    applyGoals(GOALS);
    Storage.forget(GIVEN_TO_WATCH);
  }

  return {
    goals,
    resetGoals,
    actions: {
      getGoals,
      setGoals,
      withGoalsOfWearer,
      setGoalsFromUserSettings,
      restoreGoals,
      loadCachedGoals: async () => restoreGoals(await getUserSettings()),
    },
  };
}
