import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { TopLevelProviders } from '@/container/Store';
import { saveToken } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { TOKEN_KEYS } from '@/core/constants/account';
import { Storage } from '@/core/storage';
import { safe } from '@/platform/files/safe';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered } from '../../test/time';
import { useUserContext } from './user';

async function signedInStore() {
  const { result } = renderHook(useUserContext, { wrapper: TopLevelProviders });
  await act(async () => {
    await result.current.actions.login(await Login.signIn('demo@orvalen.example', 'Orvalen2026'));
  });
  return result;
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  backend.recover();
  await AsyncStorage.clear();
});

afterEach(() => jest.useRealTimers());

describe('accepting the legal texts', () => {
  it('reads their version first when it is not known', async () => {
    await backend.renewLegalTexts();
    const store = await signedInStore();
    const accepted = Number(store.current.data.loggedUser.termsAndPolicyVersion);
    await act(() => store.current.actions.updateLatestVersion());
    expect(store.current.data.loggedUser.termsAndPolicyVersion).toBe(String(accepted + 1));
  });

  it('accepts nothing while the version can not be read', async () => {
    const update = jest.spyOn(User, 'updateUserProfile');
    const store = await signedInStore();
    backend.disturb({ path: '/legal_infos', status: 500 });
    await expect(store.current.actions.updateLatestVersion()).rejects.toMatchObject({ status: 500 });
    expect(update).not.toHaveBeenCalled();
  });

  it('lets the user pass where there are no texts, and leaves later ones to be accepted', async () => {
    const store = await signedInStore();
    backend.disturb({ path: '/legal_infos', status: 404 });
    await act(() => store.current.actions.updateLatestVersion());
    expect(store.current.data.loggedUser.termsAndPolicyVersion).toBe('0');
  });
});

it('takes goals from the settings, and a missing one from the defaults', async () => {
  const store = await signedInStore();
  await act(() => store.current.actions.setGoals({ steps_goal: 8000, calories_goal: 0 }, true, false));
  expect(store.current.data).toMatchObject({ todayStepGoal: 8000, caloriesGoal: 0, sleepGoal: 480 });
  await act(async () => store.current.actions.resetUser());
  expect(store.current.data.todayStepGoal).toBe(5000);
  await act(() => store.current.actions.loadCachedGoals());
  expect(store.current.data).toMatchObject({ todayStepGoal: 8000, caloriesGoal: 0, sleepGoal: 480 });
});

it('takes the default for a goal that can not be read', async () => {
  const store = await signedInStore();
  const document = { steps_goal: {}, sleep_goal: 'x', calories_goal: '600' };
  await act(async () => store.current.actions.restoreGoals(document as never));
  expect(store.current.data).toMatchObject({ todayStepGoal: 5000, sleepGoal: 480, caloriesGoal: 600 });
});

it('takes goals without a watch, and sends them to none', async () => {
  const send = jest.spyOn(Smartwatch, 'setGoalsV2');
  const store = await signedInStore();
  await act(() => store.current.actions.setGoals({ steps_goal: 8000 }, false));
  expect(send).not.toHaveBeenCalled();
});

const useStores = () => ({ ...useUserContext(), pairing: usePairingContext().actions });

describe('a watch on which goals can be set', () => {
  const GOALS = { calories_goal: 520, exercise_time_goal: 35 };
  const { watch } = simulator;

  /** The app's stores, with a watch that a sync has just given what the account holds. */
  async function withWatch() {
    const { now, ...app } = await startSignedIn('Kova Vesk GPS', useStores);
    const sync = () =>
      answered(async () => now().actions.setGoalsFromUserSettings(await WatchSettings.getWatchSettings()));
    await answered(async () =>
      WatchSettings.updateWatchSettings({ ...(await WatchSettings.getWatchSettings()), ...GOALS }),
    );
    await sync();
    const shown = () => [now().data.caloriesGoal, now().data.exerciseTimeGoal];
    return { ...app, now, shown, sync };
  }

  async function setOnWatch(calories: number) {
    const [goals] = watch.settings.setGoalsV2 ?? [];
    if (goals) await answered(() => Smartwatch.setGoalsV2({ ...goals, calories }));
  }

  beforeEach(freshPhone);

  it("has its wearer's from the beginning, and changes them from then on, also over a restart", async () => {
    let app = await withWatch();
    expect(app.shown()).toEqual([520, 35]);
    expect(watch.settings.setGoalsV2?.[0]).toMatchObject({ calories: 520, exerciseTimeInMinutes: 35 });
    await setOnWatch(600);
    await app.sync();
    expect(app.shown()).toEqual([600, 35]);

    app.close();
    app = await withWatch();
    await answered(() => app.now().actions.loadCachedGoals());
    expect(app.shown()).toEqual([600, 35]);
  });

  it('keeps those that its wearer has set while an older app told the account nothing of them', async () => {
    const app = await withWatch();
    await setOnWatch(600);
    await Storage.storeJsonData('goalsGivenToWatch', {
      goals: { calories_goal: 600, movement_time_goal: 12, exercise_time_goal: 35 },
      areOwed: false,
    });
    await app.sync();
    expect(app.shown()).toEqual([600, 35]);
  });

  it.each([
    ['paired anew', (app) => answered(() => app.now().pairing.disconnectDevice())],
    ["the next user's", (app) => app.signOut()],
  ] satisfies [string, (app: Awaited<ReturnType<typeof withWatch>>) => Promise<unknown>][])(
    'keeps none when it is %s',
    async (_, leave) => {
      let app = await withWatch();
      await setOnWatch(600);
      await app.sync();
      await leave(app);
      app.close();
      app = await withWatch();
      expect(app.shown()).toEqual([520, 35]);
      expect(watch.settings.setGoalsV2?.[0]).toMatchObject({ calories: 520 });
    },
  );
});

it("goes on with a restored user's requests when he shows his password", async () => {
  const store = await signedInStore();
  const token = await Storage.getSecret(TOKEN_KEYS.ACCESS_TOKEN);
  // As after a restart, the client doesn't know whose tokens these are.
  saveToken(token ?? '', '');
  jest.useFakeTimers();
  await act(() => store.current.actions.getCacheLoggedUser());
  backend.disturb({ path: '/users/profile', delay: 1000 });
  const running = User.getUserInfos();
  await Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await expect(running).resolves.toMatchObject({ email: 'demo@orvalen.example' });
});

it.each([
  ['was installed anew on an iPhone, whose safe keeps the tokens', () => AsyncStorage.clear()],
  [
    'can not read the safe',
    async () => void jest.spyOn(safe, 'getItem').mockRejectedValue(new Error('locked')),
  ],
])('signs nobody in when the app %s', async (_, meet) => {
  await signedInStore();
  await meet();
  const { result } = renderHook(useUserContext, { wrapper: TopLevelProviders });
  await act(() => expect(result.current.actions.getCacheLoggedUser()).rejects.toBeUndefined());
  expect(result.current.actions.userIsLogged()).toBe(false);
});

it('signs nobody in when a picture arrives after its user has left', async () => {
  const store = await signedInStore();
  await act(() => store.current.actions.logout());
  await act(async () => store.current.actions.setUserPhoto('https://pictures.example/1.jpg'));
  expect(store.current.actions.userIsLogged()).toBe(false);
});

it('fails where the connection to Strava can not be kept', async () => {
  const store = await signedInStore();
  jest.spyOn(Storage, 'storeJsonData').mockRejectedValueOnce(new Error('disk full'));
  await expect(store.current.actions.getCacheStravaConnected()).rejects.toThrow('disk full');
});
