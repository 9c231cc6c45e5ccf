/*
 * Runs the app's stores and background work without screens against a simulated watch and backend,
 * and looks at what the stores hold. startApp mounts everything and returns a handle; a restart is
 * close() and a second startApp, with AsyncStorage carrying over what a phone would keep. Modules
 * stay loaded across it, so their own variables survive. The clock is fake: whatever waits for a
 * timer moves on just when a test passes time.
 */
import { controls as backend } from 'simulator/backend/faults';
import { figure, flag, measure, text } from '@/bridge/shape';
import 'simulator/watch';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import * as container from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { sleep } from '@/core/async';
import { forgetToken } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { TOKEN_KEYS } from '@/core/constants/account';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { PAIRSTATE } from '@/core/constants/watchState';
import { Storage } from '@/core/storage';
import { GOAL_TYPES } from '@/exercise/vocabulary';
import { crashReporting } from '@/platform/services/crashReporting';
import { useRecordStores } from '@/sync/recordStores';
import { Smartwatch } from '@/watch/Smartwatch';
import { SETTING_CASES } from '../../test/settingCases';
import { pass } from '../../test/time';
import { App } from './App';

jest.mock('@/navigation/RouterContainer', () => ({ RouterContainer: () => null }));

const { watch } = globalThis.simulator;
/**
 * What remains after these three is called as a hook in startApp, so a container export that isn't
 * one must be taken out here too.
 */
const { Store, coreEmitter, MainStoreContext, ...everyAccessor } = container;

/** What belongs to the phone, or keeps its value by design. */
const KEPT = ['useBetaTesterContext', 'useFindTelephoneContext', 'useMusicContext'];

/**
 * JSON would write a Set or Map as {}, so both become arrays first: new Set([3]) gives [3].
 * Undefined counts as null, because JSON.parse can't read what stringify makes of undefined.
 */
const plain = (data: unknown) =>
  JSON.parse(
    JSON.stringify(data ?? null, (_, value) =>
      value instanceof Set || value instanceof Map ? [...value] : value,
    ),
  );

const wrapper = ({ children }: { children: ReactNode }) => (
  <Store>
    <App />
    {children}
  </Store>
);

/**
 * Calls the accessors in one component, in the fixed order of the container's exports, as hooks
 * need. Each render replaces the result, so now() has to be called again after a change; what was
 * taken from it earlier belongs to the older render.
 */
async function startApp() {
  const { result, unmount } = renderHook(
    () => ({
      stores: Object.fromEntries(
        Object.entries(everyAccessor).map(
          ([name, useStore]): [string, { data?: unknown; actions: object }] => [name, useStore()],
        ),
      ),
      user: container.useUserContext(),
      home: container.useHomeContext(),
      steps: container.usePedometerHistoryContext(),
      oxygen: container.useSpo2HistoryContext(),
      records: useRecordStores(),
      settings: container.useUserSettingsContext(),
      watchSettings: Object.values(SETTING_CASES).map(({ useSetting }) => useSetting()),
      notifications: container.useNotificationCenterContext(),
      faq: container.useFaqFeedbackContext(),
      display: container.useWatchDisplayContext(),
      auth: container.useAuthContext(),
      movement: container.useActivityMonitorHistoryContext(),
      pairing: container.usePairingContext(),
      watchInfo: container.useWatchInfoContext(),
      sync: container.useSyncHandlerContext(),
      gps: container.useGpsUpdateContext(),
      exercise: container.useExerciseContext(),
      gallery: container.useDisplayGalleryContext(),
      ...useLogoutHelper(),
    }),
    { wrapper },
  );
  await pass(50);
  const stores = () => {
    const all = Object.entries(result.current.stores).filter(([name]) => !KEPT.includes(name));
    // Copies, so a snapshot still holds after the app has closed or its refs have changed.
    const held = Object.fromEntries(all.map(([name, { data }]) => [name, plain(data)]));
    // Before the watch module has said anything, no watch is paired either.
    const { pairState } = held.usePairingContext;
    // Touches the copy alone; the store itself keeps UNKNOWN.
    if (pairState === PAIRSTATE.UNKNOWN) held.usePairingContext.pairState = PAIRSTATE.DISCONNECTED;
    return held;
  };
  return { now: () => result.current, stores, close: unmount };
}

type RunningApp = Awaited<ReturnType<typeof startApp>>;

/**
 * Fills the ref in place of the login screens, then hands the result of signIn to
 * loginAfterLastUser. That function is looked up before the inner await, so it comes from the
 * render before the sign-in.
 */
const signIn = (app: RunningApp, email: string, password: string) =>
  act(async () => {
    Object.assign(app.now().auth.data.loginFlowData.current, { email, password });
    await app.now().loginAfterLastUser(await app.now().auth.actions.signIn());
  });

/** Leaves a trace in every store that can hold one. */
async function leaveTraces({ now }: RunningApp) {
  const { home, settings, notifications, faq, user } = now();
  await act(() => watch.pair('selaGPS'));
  // First, or it would undo some of the others.
  const push = { userSettings: {}, shouldRunFullSync: true };
  // The sync is awaited together with the clock: with fake timers, waiting for it alone would hang
  // at its first timer.
  await act(() =>
    Promise.all([now().sync.actions.syncUserSettings(push), jest.advanceTimersByTimeAsync(5000)]),
  );
  expect(now().sync.data.lastDateSyncFullUserSettings).not.toBeNull();
  await act(async () => {
    await settings.actions.patchSpeedometer(['bpm']);
    await home.actions.setHighlightCardOrder([{ id: 3, isEnabled: false }]);
    await home.actions.setConfigurationCardOrder([{ id: 1, isEnabled: false }]);
    await notifications.actions.getNotifications();
    faq.actions.addAnsweredTopicId('7');
    now().display.actions.setScreenBrightness(25);
    await user.actions.setGoals({ steps_goal: 9000 }, true, false);
    await user.actions.setCacheStravaConnected(true);
  });
  await act(async () => {
    const { actions } = now().exercise;
    actions.setGoalDefinition(GOAL_TYPES.TIME, 600);
    actions.getTodayHistoryActivity();
    actions.getExercicesCustomNames();
    await Promise.all([
      actions.setQuickActivity('Bike'),
      actions.getLatestActivity(3),
      actions.getShareExercise(),
    ]);
  });
  await act(async () => {
    const changes = now().watchSettings.map(({ change }) => change());
    await Promise.all([...changes, jest.advanceTimersByTimeAsync(1000)]);
  });
  await pass(10000);
  expect(now().pairing.data.pairState).toBe(PAIRSTATE.CONNECTED);
  await Promise.all([now().gallery.actions.loadGalleryDisplays(), pass(1000)]);
  expect(now().gallery.data.apiWatchFaces).not.toEqual([]);
  act(() => watch.pressShutter());
  act(() => now().gps.actions.userUpdateGPS('Kova Vesk GPS'));
  const { id: userId = '' } = now().user.data.loggedUser;
  // Started first and awaited after the clock has moved, so that their timers can run. A record
  // store without a sync is skipped.
  const histories = Promise.all([
    ...Object.values(now().records).map(({ sync }) => sync?.({ model: 'selaGPS', userId })),
    now().movement.actions.getDailyHistory(new Date()),
  ]);
  await pass(5000);
  await histories;
  // Proof that there are traces: a store still empty here would pass the later comparison without
  // having been cleared.
  expect(now().watchInfo.data.showNewFirmwareModal).toBe(true);
  expect(now().steps.data.todayValue.current).toBeDefined();
  expect(now().oxygen.data.dailySummary).not.toBeNull();
  await act(async () => now().watchInfo.actions.startSync());
}

// Each call of useFakeTimers sets the clock back to the real time, while modules keep what they
// remember. A time noted in one test can therefore lie in the future of the next.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.clear();
  watch.reset();
  backend.recover();
});

it('finds its user and his watch again after a restart', async () => {
  const kova = watch.watches.find(({ model }) => model === 'Orvalen Kova');
  let app = await startApp();
  await signIn(app, 'demo@orvalen.example', 'Orvalen2026');
  await act(async () => app.now().pairing.actions.pairDevice(kova?.address ?? '', 'Orvalen Kova'));
  await pass(10000);
  expect(app.now().pairing.data.pairState).toBe(PAIRSTATE.CONNECTED);
  app.close();

  await pass(5 * 60 * 1000);
  // The first value that the restart reads fails to load; later reads go through as usual. The
  // user and his watch must come back all the same.
  jest.spyOn(Storage, 'getJsonData').mockImplementationOnce(() => Promise.reject(new Error('broken')));
  app = await startApp();
  await pass(10000);
  expect(app.now().user.data.loggedUser.email).toBe('demo@orvalen.example');
  expect(app.now().pairing.data).toMatchObject({
    lastPairedDeviceModel: 'Orvalen Kova',
    pairState: 'CONNECTED',
  });
  app.close();
});

describe('what the phone has stored', () => {
  /** Whatever was stored, these make a value of it that can be shown. */
  const PLAIN: unknown[] = [flag, text, figure, measure];
  let keys: string[];
  let fresh: ReturnType<RunningApp['stores']>;

  // A first start with intact storage yields both the keys to damage and the stores to compare
  // with. Each run passes 50 + 1000 ms, so from a full minute on, both stay within it.
  beforeEach(async () => {
    // Both runs write down the minute in which they begin.
    jest.setSystemTime(new Date().setSeconds(0, 0));
    await Storage.storeLoggedUser(await Login.signIn('demo@orvalen.example', 'Orvalen2026'));
    const read = jest.spyOn(Storage, 'getJsonData');
    const app = await startApp();
    await pass(1000);
    // The keys come from what the start really reads, so a newly stored value is covered without a
    // list. Plain shapes are left out because 'x' may be a valid text and would rightly show.
    keys = read.mock.calls.filter(([, shape]) => !PLAIN.includes(shape)).map(([key]) => key);
    fresh = app.stores();
    app.close();
  });

  // An object without its fields, a list with an empty entry and a value of the wrong type. Jest
  // hands over [null] whole because not every row is an array; if all were, damaged would be null.
  it.each([{}, [null], 'x'])('counts as nothing when it is %j', async (damaged) => {
    for (const key of keys) await Storage.storeJsonData(key, damaged);
    const app = await startApp();
    await pass(1000);
    expect(app.stores()).toEqual(fresh);
    app.close();
  });

  it('is still read when an older build knew less to store', async () => {
    const timestamp = new Date().toISOString();
    const alarm = { enable: 1, position: 1, hour: 7, minute: 30, repeat: '1111100' };
    const user = { id: '1000', name: 'Marina Duarte', email: 'demo@orvalen.example' };
    // The card order lacks isEnabled, which has to be filled in: { id: 3 } is expected back as {
    // id: 3, isEnabled: true }.
    const records = {
      loggedUser: user,
      'useReminderContext-reminder': [alarm],
      'useWatchInfoContext-sleepData': { data: { totalSleepMinutes: 400 }, timestamp },
      watchsettings: { highlights_card_order: [{ id: 3 }] },
    };
    for (const [key, record] of Object.entries(records)) await Storage.storeJsonData(key, record);
    // It keeps its alarms itself: the phone has the only copy.
    await Storage.storeData('lastPairedDeviceModel', 'Kova Vesk');
    const app = await startApp();
    await act(() => app.now().pairing.actions.getCachePairedDeviceModel());
    await pass(1000);
    expect(app.stores()).toMatchObject({
      useUserContext: { loggedUser: user },
      useReminderContext: { reminder: [alarm] },
      useWatchInfoContext: { sleepData: { data: { totalSleepMinutes: 400 }, timestamp } },
      useHomeContext: { highlightCardOrder: expect.arrayContaining([{ id: 3, isEnabled: true }]) },
    });
    app.close();
  });
});

it('goes on connecting after a restart in the middle of it', async () => {
  const address = watch.watches.find(({ model }) => model === 'Orvalen Tarn')?.address;
  // A device without a stored lastPairedDeviceModel is what a pairing leaves behind that was begun
  // but not completed.
  await Storage.storeJsonData('lastDevice', { deviceId: address, name: 'Orvalen Tarn' });
  // The clock starts at the real time in each test, so the waits grow: past 5 minutes in the first
  // test, 10 here, then 20 and 5 more, 30, 60 and 120. A time that a module noted in an earlier
  // one of these then lies in the past.
  await pass(10 * 60 * 1000);
  const app = await startApp();
  await pass(10000);
  expect(app.now().pairing.data).toMatchObject({
    lastPairedDeviceModel: 'Orvalen Tarn',
    pairState: 'CONNECTED',
  });
  app.close();
});

it('finds its watch again after a restart in the middle of pairing another, which never came', async () => {
  await pass(20 * 60 * 1000);
  let app = await startApp();
  await act(() => watch.pair('Orvalen Kova'));
  // No simulated watch has this address, so the pairing can't succeed. It must not replace the
  // Kova as the watch to look for at the next start.
  await act(async () => app.now().pairing.actions.pairDevice('out of reach', 'Orvalen Tarn'));
  expect(app.now().pairing.data.pairState).not.toBe(PAIRSTATE.CONNECTED);
  app.close();

  await pass(5 * 60 * 1000);
  app = await startApp();
  await pass(10000);
  expect(app.now().pairing.data).toMatchObject({
    lastPairedDeviceModel: 'Orvalen Kova',
    pairState: 'CONNECTED',
  });
  app.close();
});

describe('the settings of a user who signs in', () => {
  const DEMO = ['demo@orvalen.example', 'Orvalen2026'] as const;

  it('are all back when he was thrown out before the app started', async () => {
    let app = await startApp();
    // Reads the variable app at each call, so after the restart below it shows the settings of the
    // second run.
    const shown = () => app.now().watchSettings.map((setting) => setting.shown);
    await signIn(app, ...DEMO);
    await act(() => watch.pair('Kova Vesk GPS'));
    await act(async () => {
      const changes = app.now().watchSettings.map(({ change }) => change());
      await Promise.all([...changes, jest.advanceTimersByTimeAsync(1000)]);
    });
    const own = shown();
    await act(async () => {
      forgetToken();
      await app.now().user.actions.logout();
    });
    app.close();

    app = await startApp();
    await act(() => watch.pair('Kova Vesk GPS'));
    await signIn(app, ...DEMO);
    await pass(50);
    expect(shown()).toEqual(own);
    app.close();
  });

  // The goals can be edited without a watch, and the movement reminder is saved with them.
  it("are the backend's on a phone that remembers none", async () => {
    const movement_reminder = { ...DEFAULT_MOVEMENT_REMINDER, onOff: false };
    // The settings go to the backend through the modules alone, while no store is mounted yet that
    // could hold them.
    await Login.signIn(...DEMO);
    await WatchSettings.updateWatchSettings({ steps_goal: 9000, movement_reminder });
    const app = await startApp();
    await signIn(app, ...DEMO);
    await pass(1000);
    expect(app.stores()).toMatchObject({
      useUserContext: { todayStepGoal: 9000 },
      useMovementReminderContext: { movementReminder: movement_reminder },
    });
    app.close();
  });
});

it('offers new firmware to who signs in only after his watch was found again', async () => {
  const address = watch.watches.find(({ model }) => model === 'Orvalen Tarn')?.address;
  await Storage.storeData('lastPairedDeviceModel', 'Orvalen Tarn');
  await Storage.storeJsonData('lastDevice', { deviceId: address, name: 'Orvalen Tarn' });
  await Login.signOut();
  await pass(30 * 60 * 1000);
  const app = await startApp();
  await pass(10000);
  expect(app.now().pairing.data.pairState).toBe(PAIRSTATE.CONNECTED);
  await pass(1000);
  await signIn(app, 'demo@orvalen.example', 'Orvalen2026');
  await act(async () => app.now().watchInfo.actions.getFirmwareInfo());
  await pass(1000);
  expect(app.now().watchInfo.data.hasNewFirmwareVersion).toBe(true);
  app.close();
});

it('signs nobody in again whose phone could not be cleared', async () => {
  let app = await startApp();
  await signIn(app, 'demo@orvalen.example', 'Orvalen2026');
  // Listing the keys fails once, so the clearing can't find out that way what to remove. The next
  // start must still take the user for signed out.
  jest.spyOn(AsyncStorage, 'getAllKeys').mockRejectedValueOnce(new Error('broken'));
  await act(() => app.now().clearStateAfterLogoutOrDeletion());
  app.close();
  app = await startApp();
  expect(app.now().user.actions.userIsLogged()).toBe(false);
  app.close();
});

it('pairs no watch again that was forgotten while its SDK started', async () => {
  await Storage.storeJsonData('lastDevice', { deviceId: watch.watches[0]?.address, name: 'Orvalen Kova' });
  await pass(60 * 60 * 1000);
  // Takes 1000 ms, of which startApp passes 50, so the disconnect falls in the middle. The 2000 ms
  // after it reach past the end of init, where a pairing that took no notice would follow.
  const init = jest.spyOn(Smartwatch, 'init').mockImplementation(() => sleep(1000));
  const pair = jest.spyOn(Smartwatch, 'pairDevice');
  const app = await startApp();
  // Otherwise the test would also pass if the start hadn't got as far as the SDK.
  expect(init).toHaveBeenCalled();
  await act(async () => app.now().pairing.actions.disconnectDevice());
  await pass(2000);
  expect(pair).not.toHaveBeenCalled();
  app.close();
});

it('pairs a watch for a test at once, as early as the start, and another one in its place', async () => {
  // The SDK is woken anew only after a while.
  await pass(2 * 60 * 60 * 1000);
  // Not startApp, which would pass 50 ms first: here the pairing comes right after mounting.
  const { result, unmount } = renderHook(() => container.usePairingContext().data, { wrapper });
  for (const model of ['Orvalen Tarn', 'Vesk'] as const) {
    await act(() => watch.pair(model));
    // No time is passed after pair, so by the time it resolves, the store and Smartwatch must both
    // know the watch. When the Vesk's turn comes, the Tarn is still connected and has to give way.
    expect(result.current).toMatchObject({ pairState: 'CONNECTED', lastPairedDeviceModel: model });
    expect(Smartwatch.getLastPairedDeviceModel()).toBe(model);
  }
  await act(() => Promise.all([watch.pair('selaGPS'), watch.pair('selaGPS')]));
  expect(result.current).toMatchObject({ pairState: 'CONNECTED', lastPairedDeviceModel: 'selaGPS' });
  await act(async () => watch.dropConnection());
  await expect(watch.pair('Kova Vesk')).rejects.toThrow('away');
  unmount();
});

describe('the next user', () => {
  const NEXT = ['nina@orvalen.example', 'segredo123'] as const;

  /** What the stores hold when the next user signs in on a phone that nobody used before. */
  let fresh: ReturnType<RunningApp['stores']>;

  // Clearing AsyncStorage doesn't touch the backend's users, so the sign-up is skipped where an
  // earlier run has already done it.
  beforeEach(async () => {
    const { exist } = await Login.checkUserExists(NEXT[0]);
    if (!exist) {
      await User.signUp('Nina', ...NEXT);
      await User.validateToken(NEXT[0], backend.codes[NEXT[0]] ?? '');
    }
    const app = await startApp();
    await signIn(app, ...NEXT);
    fresh = app.stores();
    app.close();
    await AsyncStorage.clear();
  });

  // Each row is a way to leave. The first clears the phone at once; the other two just log out, so
  // what remains has to be gone once the next user has signed in.
  it.each([
    ['signed out', (app: RunningApp) => app.now().clearStateAfterLogoutOrDeletion()],
    ['was thrown out', (app: RunningApp) => app.now().user.actions.logout()],
    [
      'was thrown out, though the phone had no room to note who he was',
      async (app: RunningApp) => {
        // Without this entry, the next sign-in can't tell from it whether the same user has come
        // back.
        await Storage.removeData(TOKEN_KEYS.LAST_USER_ID);
        await app.now().user.actions.logout();
      },
    ],
  ])('finds nothing of a user who %s', async (_, leave) => {
    const app = await startApp();
    await signIn(app, 'demo@orvalen.example', 'Orvalen2026');
    await leaveTraces(app);
    expect(app.stores()).not.toEqual(fresh);
    await act(async () => leave(app));
    // Spied on after the first user has left, so the calls noted come from the next one's sign-in.
    const reportsAs = jest.spyOn(crashReporting, 'setUserId');
    await signIn(app, ...NEXT);
    expect(reportsAs).toHaveBeenLastCalledWith(NEXT[0]);
    // Long enough for a sync that nobody stopped to end.
    await pass(60000);
    expect(app.stores()).toEqual(fresh);
    // Nothing late from the first user may have taken the next one's token, nor may his settings
    // remain in storage, where the stores wouldn't show them.
    expect(await Storage.getSecret(TOKEN_KEYS.ACCESS_TOKEN)).not.toBeNull();
    expect(await Storage.getJsonData('watchsettings')).toEqual({});
    app.close();
  });
});
