import { useRef } from 'react';
import { dayjs } from 'ui-kit/base';
import { flag, readAs } from '@/bridge/shape';
import { setLoadingFalseDelayed } from '@/core/async';
import { ApiKeys } from '@/core/backend/ApiKeys';
import { setHeaderTokens, setSessionUser } from '@/core/backend/client';
import { type LegalVersion, Terms } from '@/core/backend/Terms';
import { TOKEN_KEYS } from '@/core/constants/account';
import { type BodyData, type LoggedUser, loggedUserShape } from '@/core/loggedUser';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { standAloneStore, useLatestState } from '@/core/store';
import { analytics } from '@/platform/services/analytics';
import { crashReporting } from '@/platform/services/crashReporting';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { accountProfile } from './accountProfile';
import { useUserGoals } from './useUserGoals';

const STRAVA_CONNECTED = 'stravaConnected';
const LOADER_MILLISECONDS = 2000;

const NOBODY: Partial<LoggedUser> = {};

/** Where there are no legal texts, users accept this version: the first real one is newer. */
const NO_LEGAL_VERSION = '0';

/** The watch works out distances and calories from these. */
function forWatch(user: Partial<LoggedUser>) {
  const birthday = dayjs(user.birthday ?? '01/01/1992', 'DD/MM/YYYY');
  return {
    year: birthday.year(),
    month: birthday.month() + 1,
    day: birthday.date(),
    weight: user.weight || 60,
    height: user.height || 170,
    gender: user.gender?.charAt(0).toLowerCase() ?? 'm',
  };
}

export function useUserData() {
  const { getLink } = usePairingContext().actions;
  const [loggedUser, setLoggedUser, getLoggedUser] = useLatestState(NOBODY);
  /** Also one who was thrown out, until another signs in: a full phone may not have noted him. */
  const lastUserId = useRef<string>(undefined);
  const [stravaConnected, setStravaConnected] = useLatestState(false);
  const [latestLegalData, setLegalData, getLegalData] = useLatestState({ version: '', description: '' });
  const [loadingUserAndLegalData, setLoading] = useLatestState(false);

  /** Takes what was asked for over only if the same user is still signed in when it arrives. */
  async function whileSignedIn<Value>(request: Promise<Value>, take: (value: Value) => unknown) {
    const { id } = getLoggedUser();
    const value = await request;
    if (getLoggedUser().id === id) await take(value);
  }

  const getLastUserId = async () =>
    lastUserId.current ?? (await Storage.getData(TOKEN_KEYS.LAST_USER_ID).catch(() => null));

  const userIsLogged = () => Object.keys(getLoggedUser()).length > 0;

  const { goals, resetGoals, actions: goalActions } = useUserGoals();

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
    lastUserId.current = String(user.id);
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
      const restored = restore(readAs(loggedUserShape, JSON.parse(user)), accessToken, refreshToken);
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
    lastUserId.current = undefined;
    setStravaConnected(false);
    resetGoals();
    accountProfile.forgetOwed();
  }

  /** Does nothing for a user who has left meanwhile: as a record with one member he would count as signed in. */
  function change(changes: Partial<LoggedUser>) {
    if (!userIsLogged()) return;
    const user = { ...getLoggedUser(), ...changes };
    // Whoever follows him would begin anew for another record of the same.
    if (JSON.stringify(user) === JSON.stringify(getLoggedUser())) return;
    setLoggedUser(user);
    Storage.persist(TOKEN_KEYS.LOGGED_USER, user);
  }

  /** For what is to reach the account in any case: the app shows it at once, and `payOwedProfile` tries until it has. */
  async function oweProfile(changes: BodyData) {
    await accountProfile.owe(changes);
    change(changes);
  }

  /** The account's word counts: another phone of the user may have changed anything in it. His watch hears of that too. */
  function takeProfile(profile: LoggedUser) {
    const before = JSON.stringify(forWatch(getLoggedUser()));
    change(profile);
    if (getLink().model && JSON.stringify(forWatch(profile)) !== before) setUserInfoOnWatch();
  }

  const renewProfile = () => whileSignedIn(accountProfile.read(), takeProfile);

  const payOwedProfile = () =>
    whileSignedIn(accountProfile.payOwed(), (profile) => profile && takeProfile(profile));

  /** Answers the profile as the account holds it then. */
  async function changeProfile(changes: Partial<LoggedUser>) {
    const request = accountProfile.change(changes);
    await whileSignedIn(request, takeProfile);
    return request;
  }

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
    await whileSignedIn(request, (profile) => takeProfile({ ...profile, ...accepted }));
    return request;
  }

  const setUserInfoOnWatch = (user = getLoggedUser()) => Smartwatch.setUserInfo(forWatch(user));

  async function setCacheStravaConnected(connected: boolean) {
    await Storage.storeJsonData(STRAVA_CONNECTED, connected);
    setStravaConnected(connected);
  }

  async function getCacheStravaConnected() {
    const stored = await Storage.getJsonData(STRAVA_CONNECTED, flag);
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
      getLastUserId,
      checkUserCacheExists,
      getCacheLoggedUser,
      login,
      logout,
      resetUser,
      setUserPhoto: (profilePicture: string) => change({ profilePicture }),
      renewProfile,
      changeProfile,
      oweProfile,
      payOwedProfile,
      getLatestLegalData,
      updateLatestVersion,
      ...goalActions,
      setUserInfoOnWatch,
      getCacheStravaConnected,
      setCacheStravaConnected,
    },
  };
}

export const [UserStoreContext, UserStoreProvider, useUserContext] = standAloneStore(useUserData);
