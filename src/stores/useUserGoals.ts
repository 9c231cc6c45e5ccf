import { figure, flag, required, type Shaped } from '@/bridge/shape';
import { startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from './userSettings';

/**
 * The goals that a watch was given, where their wearer can also set them there. One that was just paired has the
 * factory's: what it holds counts only from then on.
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

const goalsGivenToWatch = {
  goals: {
    calories_goal: required(figure),
    movement_time_goal: required(figure),
    exercise_time_goal: required(figure),
  },
  /** The watch has yet to confirm them: they are newer than what it holds. */
  areOwed: flag,
} as const;

/** `counts` tells whether a goal is one, or the default takes its place. */
const withDefaults = (given: PartialGoals, counts: (goal: unknown) => boolean = (goal) => goal != null) =>
  Object.fromEntries(
    Object.entries(GOALS).map(([name, standard]) => {
      const goal = given[name as keyof Goals];
      return [name, counts(goal) ? goal : standard];
    }),
  ) as Goals;

interface Session {
  userIsLogged: () => boolean;
  whileSignedIn: <Value>(request: Promise<Value>, take: (value: Value) => unknown) => Promise<void>;
}

/** The user's goals, between his account and his watch. */
export function useUserGoals({ userIsLogged, whileSignedIn }: Session) {
  const { setGoalsInUserSettings, renewUserSettings } = useUserSettingsContext().actions;
  const { lastPairedDeviceModel, pairingNumber } = usePairingContext().data;
  const areSetOnWatch = checkFeatureByDevice(lastPairedDeviceModel, DEVICE.SET_GOALS_ON_WATCH.LABEL);
  const [goals, applyGoals, getGoals] = useLatestState(GOALS);

  function noteGoalsGivenToWatch(
    { calories_goal, movement_time_goal, exercise_time_goal }: Goals,
    areOwed: boolean,
  ) {
    if (!areSetOnWatch) return Storage.forget(GIVEN_TO_WATCH);
    Storage.persist(GIVEN_TO_WATCH, {
      goals: { calories_goal, movement_time_goal, exercise_time_goal },
      areOwed,
    } satisfies Shaped<typeof goalsGivenToWatch>);
  }

  /** Nothing while the paired watch has not had its user's. */
  const getGoalsGivenToWatch = () => Storage.getJsonData(GIVEN_TO_WATCH, goalsGivenToWatch).catch(() => null);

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
    if (getGoals() === wanted) noteGoalsGivenToWatch(wanted, false);
  }

  async function setGoals(given: PartialGoals, saveToSettings = true, sendToWatch = true) {
    const wanted = withDefaults(given);
    applyGoals(wanted);
    if (saveToSettings) setGoalsInUserSettings(wanted).catch(() => {});
    if (!sendToWatch) return;
    noteGoalsGivenToWatch(wanted, true);
    await sendGoals(wanted);
  }

  /** Some watches are where their wearer sets some of the goals. What one has yet to get is newer than what it holds. */
  async function getGoalsOnWatch(): Promise<PartialGoals> {
    if (!areSetOnWatch) return {};
    const given = await getGoalsGivenToWatch();
    if (!given || given.areOwed) return given?.goals ?? {};
    const { calories, movementTimeInHours, exerciseTimeInMinutes } = await Smartwatch.getDeviceGoals();
    return {
      calories_goal: calories,
      movement_time_goal: movementTimeInHours,
      exercise_time_goal: exerciseTimeInMinutes,
    };
  }

  async function setGoalsFromUserSettings(settings: UserSettings, sendToWatch = true) {
    const movement_time_goal = settings.movement_reminder?.movementTimeGoal;
    const before = getGoals();
    await whileSignedIn(getGoalsOnWatch(), async (onWatch) => {
      // What the user has changed meanwhile is newer than this document.
      if (getGoals() !== before) return;
      const wanted = withDefaults({ ...settings, movement_time_goal, ...onWatch });
      applyGoals(wanted);
      if (sendToWatch) await sendGoals(wanted);
    });
  }

  /** Here a goal of 0 counts as none. */
  const loadCachedGoals = () =>
    whileSignedIn(Promise.all([renewUserSettings(), getGoalsGivenToWatch()]), ([settings, given]) =>
      applyGoals({ ...withDefaults(settings, Boolean), ...given?.goals }),
    );

  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns === 0) return;
      Storage.forget(GIVEN_TO_WATCH);
      // Without a watch the account's count again.
      if (!lastPairedDeviceModel && userIsLogged()) startAll([loadCachedGoals]);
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
      setGoalsFromUserSettings,
      getGoalsOnWatch,
      getGoalsGivenToWatch,
      loadCachedGoals,
    },
  };
}
