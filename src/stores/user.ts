import { dayjs } from 'ui-kit/base';
import { setLoadingFalseDelayed, startAll } from '@/core/async';
import { ApiKeys } from '@/core/backend/ApiKeys';
import { setHeaderTokens, setSessionUser } from '@/core/backend/client';
import { type LegalVersion, Terms } from '@/core/backend/Terms';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { TOKEN_KEYS } from '@/core/constants/account';
import { DEFAULT_GOALS } from '@/core/constants/health';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import type { BodyData, LoggedUser } from '@/core/loggedUser';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { standAloneStore, useLatestState } from '@/core/store';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { analytics } from '@/platform/analytics';
import { crashReporting } from '@/platform/crashReporting';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { accountProfile } from './accountProfile';
import { useUserSettingsContext } from './userSettings';

const STRAVA_CONNECTED = 'stravaConnected';
const LOADER_MILLISECONDS = 2000;

/**
 * The goals that a watch was given, where their wearer can also set them there. One that was just paired has the
 * factory's: what it holds counts only from then on.
 */
const GOALS_ON_WATCH = 'goalsOnWatch';

const NOBODY: Partial<LoggedUser> = {};

/** Where there are no legal texts, users accept this version: the first real one is newer. */
const NO_LEGAL_VERSION = '0';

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
type GivenGoals = { [Goal in keyof Goals]?: number | null };

interface GoalsOnWatch {
  goals: Pick<Goals, 'calories_goal' | 'movement_time_goal' | 'exercise_time_goal'>;
  /** The watch has yet to confirm them: they are newer than what it holds. */
  areOwed: boolean;
}

/** `counts` tells whether a goal is one, or the default takes its place. */
const withDefaults = (given: GivenGoals, counts: (goal: unknown) => boolean = (goal) => goal != null) =>
  Object.fromEntries(
    Object.entries(GOALS).map(([name, standard]) => {
      const goal = given[name as keyof Goals];
      return [name, counts(goal) ? goal : standard];
    }),
  ) as Goals;

export function useUserData() {
  const { setGoalsInUserSettings, renewUserSettings } = useUserSettingsContext().actions;
  const { lastPairedDeviceModel, pairingNumber } = usePairingContext().data;
  const { getLink } = usePairingContext().actions;
  const areSetOnWatch = checkFeatureByDevice(lastPairedDeviceModel, DEVICE.SET_GOALS_ON_WATCH.LABEL);
  const [loggedUser, setLoggedUser, getLoggedUser] = useLatestState(NOBODY);
  const [goals, applyGoals, getGoals] = useLatestState(GOALS);
  const [stravaConnected, setStravaConnected] = useLatestState(false);
  const [latestLegalData, setLegalData, getLegalData] = useLatestState({ version: '', description: '' });
  const [loadingUserAndLegalData, setLoading] = useLatestState(false);

  /** Takes what was asked for over only if the same user is still signed in when it arrives. */
  async function whileSignedIn<Value>(request: Promise<Value>, take: (value: Value) => unknown) {
    const { id } = getLoggedUser();
    const value = await request;
    if (getLoggedUser().id === id) await take(value);
  }

  const userIsLogged = () => Object.keys(getLoggedUser()).length > 0;

  const readCache = () =>
    Promise.all([
      Storage.getData(TOKEN_KEYS.LOGGED_USER),
      Storage.getSecret(TOKEN_KEYS.ACCESS_TOKEN),
      Storage.getSecret(TOKEN_KEYS.REFRESH_TOKEN),
    ]);

  /** Whether this phone remembers a user who is signed in. */
  async function checkUserCacheExists() {
    const [user, accessToken] = await readCache();
    return Boolean(user && accessToken);
  }

  function signIn(user: LoggedUser) {
    setLoggedUser(user);
    setSessionUser(user.id);
    crashReporting.setUserId(user.email);
    analytics.setUserId(user.email);
    Storage.storeData(TOKEN_KEYS.LAST_USER_ID, String(user.id)).catch(() => {});
    return user;
  }

  function restore(user: LoggedUser, accessToken: string, refreshToken: string | null) {
    Logger.log('Usuário recuperado: ', user.id);
    setHeaderTokens(accessToken, refreshToken);
    return signIn(user);
  }

  /** Signs in whom the phone remembers; fails when that is nobody. */
  async function getCacheLoggedUser() {
    setLoading(true);
    try {
      const [user, accessToken, refreshToken] = await readCache();
      if (!user || !accessToken) throw undefined;
      const restored = restore(JSON.parse(user), accessToken, refreshToken);
      setLoadingFalseDelayed(setLoading, LOADER_MILLISECONDS);
      return restored;
    } catch (error) {
      if (error) Logger.log('Erro ao recuperar usuário do cache: ', error);
      setLoading(false);
      throw undefined;
    }
  }

  async function login(user: LoggedUser) {
    await Storage.storeLoggedUser(user);
    return signIn(user);
  }

  async function logout() {
    await Storage.removeLoggedUser();
    setLoggedUser(NOBODY);
  }

  function resetUser() {
    setLoggedUser(NOBODY);
    setStravaConnected(false);
    applyGoals(GOALS);
    Storage.forget(GOALS_ON_WATCH);
    accountProfile.forgetOwed();
  }

  /** Does nothing for a user who has left meanwhile: as a record with one member he would count as signed in. */
  function change(changes: Partial<LoggedUser>) {
    if (!userIsLogged()) return;
    const user = { ...getLoggedUser(), ...changes };
    setLoggedUser(user);
    Storage.persist(TOKEN_KEYS.LOGGED_USER, user);
  }

  /** For what is to reach the account in any case: the app shows it at once, and `payOwedProfile` tries until it has. */
  async function oweProfile(changes: BodyData) {
    await accountProfile.owe(changes);
    change(changes);
  }

  const payOwedProfile = () =>
    whileSignedIn(accountProfile.payOwed(), async (user) => {
      if (!user) return;
      await login(user);
      if (getLink().model) setUserInfoOnWatch();
    });

  async function readLegalData() {
    const answer: Partial<LegalVersion> = (await Terms.getLegalTextVersion()) || {};
    const legalData = { version: answer.version ?? '', description: answer.description ?? '' };
    setLegalData(legalData);
    return legalData;
  }

  /** Shows the loader until the sign-in has ended too, or a slow storage would bring back the first screen. */
  async function getLatestLegalData(signIn?: Promise<unknown>) {
    setLoading(true);
    try {
      await readLegalData();
    } finally {
      await signIn?.catch(() => {});
      setLoading(false);
    }
  }

  /** Records that the user accepts the newest legal texts. */
  async function updateLatestVersion() {
    const version = getLegalData().version || (await readLegalData()).version || NO_LEGAL_VERSION;
    const accepted = { termsAndPolicyVersion: version };
    const request = accountProfile.change(accepted);
    await whileSignedIn(request, () => change(accepted));
    return request;
  }

  function noteGoalsOnWatch(
    { calories_goal, movement_time_goal, exercise_time_goal }: Goals,
    areOwed: boolean,
  ) {
    if (!areSetOnWatch) return Storage.forget(GOALS_ON_WATCH);
    Storage.persist(GOALS_ON_WATCH, {
      goals: { calories_goal, movement_time_goal, exercise_time_goal },
      areOwed,
    } satisfies GoalsOnWatch);
  }

  /** Nothing while the paired watch has not had its user's. */
  const getGoalsGivenToWatch = () => Storage.getJsonData<GoalsOnWatch>(GOALS_ON_WATCH).catch(() => null);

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
    if (getGoals() === wanted) noteGoalsOnWatch(wanted, false);
  }

  async function setGoals(given: GivenGoals, saveToSettings = true, sendToWatch = true) {
    const wanted = withDefaults(given);
    applyGoals(wanted);
    if (saveToSettings) setGoalsInUserSettings(wanted).catch(() => {});
    if (!sendToWatch) return;
    noteGoalsOnWatch(wanted, true);
    await sendGoals(wanted);
  }

  /** Some watches are where their wearer sets some of the goals. What one has yet to get is newer than what it holds. */
  async function getGoalsOnWatch(): Promise<GivenGoals> {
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
      Storage.forget(GOALS_ON_WATCH);
      // Without a watch the account's count again.
      if (!lastPairedDeviceModel && userIsLogged()) startAll([loadCachedGoals]);
    },
    [pairingNumber],
  );

  /** The watch works out distances and calories from these. */
  function setUserInfoOnWatch(user = getLoggedUser()) {
    const birthday = dayjs(user.birthday ?? '01/01/1992', 'DD/MM/YYYY');
    Smartwatch.setUserInfo({
      year: birthday.year(),
      month: birthday.month() + 1,
      day: birthday.date(),
      weight: user.weight || 60,
      height: user.height || 170,
      gender: user.gender?.charAt(0).toLowerCase() ?? 'm',
    });
  }

  async function setCacheStravaConnected(connected: boolean) {
    await Storage.storeJsonData(STRAVA_CONNECTED, connected);
    setStravaConnected(connected);
  }

  async function getCacheStravaConnected() {
    const stored = await Storage.getJsonData<boolean>(STRAVA_CONNECTED);
    if (stored !== null) return setStravaConnected(stored);
    await whileSignedIn(ApiKeys.stravaConnected(), setCacheStravaConnected);
  }

  return {
    data: {
      /** An empty record while nobody is signed in. */
      loggedUser,
      todayStepGoal: goals.steps_goal,
      caloriesGoal: goals.calories_goal,
      distanceGoal: goals.distance_goal,
      sleepGoal: goals.sleep_goal,
      exerciseTimeGoal: goals.exercise_time_goal,
      stravaConnected,
      latestLegalData,
      loadingUserAndLegalData,
    },
    actions: {
      userIsLogged,
      /** For who has waited for something: what he has drawn may be old. */
      getLoggedUser,
      checkUserCacheExists,
      getCacheLoggedUser,
      login,
      logout,
      resetUser,
      setUserPhoto: (profilePicture: string) => change({ profilePicture }),
      oweProfile,
      payOwedProfile,
      getLatestLegalData,
      updateLatestVersion,
      getGoals,
      setGoals,
      setGoalsFromUserSettings,
      getGoalsOnWatch,
      getGoalsGivenToWatch,
      loadCachedGoals,
      setUserInfoOnWatch,
      getCacheStravaConnected,
      setCacheStravaConnected,
    },
  };
}

export const [UserStoreContext, UserStoreProvider, useUserContext] = standAloneStore(useUserData);
