/*
 * Tests the goals, the body data and the first sync of the first run with the real stores, a
 * simulated watch and a simulated backend. start brings the app to the goals step; the tests then
 * fill in cards or put collected data straight into the store, open the syncing screen and let
 * simulated time pass until it leads on. The results are read in three places: the app's state,
 * the user's account and the settings the watch received. Many cases break the connection, the
 * watch or the backend midway, to show that collected settings still reach the account.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { useOwedToAccount } from '@/app/useOwedToAccount';
import { useRestoredState } from '@/app/useRestoredState';
import {
  Store,
  useFirstTimeSettingsContext,
  useSyncHandlerContext,
  useUserContext,
  useWatchInfoContext,
} from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { forgetToken } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { type UserSettings, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import type { LoggedUser } from '@/core/loggedUser';
import { Smartwatch } from '@/watch/Smartwatch';
import { KitProviders } from '../../../test/KitProviders';
import { setUpPhone } from '../../../test/syncingApp';
import { answered, pass, passInSteps, passUntil, SECOND } from '../../../test/time';
import { FirstPairingGoals } from './FirstPairingGoals/FirstPairingGoals';
import { FirstPairingPersonalInfo } from './FirstPairingPersonalInfo/FirstPairingPersonalInfo';
import { FirstPairingSyncingData } from './FirstPairingSyncingData/FirstPairingSyncingData';

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, TARN } = DEVICE_MODEL;
const { watch } = simulator;

const SAVING = 'Salvando tudo na sua conta...';
const FAILED = 'Não foi possível sincronizar agora.';

const Root = createNativeStackNavigator();
const Steps = createNativeStackNavigator();
/**
 * Lets the tests read the route and navigate from outside the rendered tree.
 */
const navigation = createNavigationContainerRef();

/**
 * Gathers the stores and runs the two app hooks beside them, because the screens alone would
 * neither restore the state nor deliver what is still owed to the account after a failed save.
 */
function useApp() {
  useRestoredState();
  useOwedToAccount();
  return {
    user: useUserContext(),
    first: useFirstTimeSettingsContext(),
    sync: useSyncHandlerContext().actions,
    watchInfo: useWatchInfoContext().actions,
    ...useLogoutHelper(),
  };
}

/**
 * Set anew each time Stores renders, so read it after an act and don't keep its data: an earlier
 * value shows the state of an earlier render.
 */
let app: ReturnType<typeof useApp>;

function Stores() {
  app = useApp();
  return null;
}

const Nothing = () => null;

/**
 * Steps that aren't tested here are empty, but they need their routes, since the tested screens
 * navigate to them.
 */
const FirstPairingSettings = () => (
  <Steps.Navigator screenOptions={{ headerShown: false }}>
    <Steps.Screen name="FirstPairingGoals" component={FirstPairingGoals} />
    <Steps.Screen name="FirstPairingPersonalInfo" component={FirstPairingPersonalInfo} />
    <Steps.Screen name="FirstPairingExerciseSettings" component={Nothing} />
    <Steps.Screen name="FirstPairingSyncingData" component={FirstPairingSyncingData} />
    <Steps.Screen name="Onboarding" component={Nothing} />
  </Steps.Navigator>
);

interface Start {
  model?: DeviceModel;
  /** The user's settings on the backend. */
  settings?: UserSettings;
  /**
   * Laid over the signed-in user inside the app, not on the account.
   */
  user?: Partial<LoggedUser>;
  /** There is no net while the app starts. */
  isUnread?: boolean;
}

/** The app on the goals step. */
async function start({ model = KOVA_VESK, settings = {}, user, isUnread = false }: Start = {}) {
  await setUpPhone();
  // Has to come before the net is cut in the next line, or the settings would never reach the
  // backend.
  await WatchSettings.updateWatchSettings({ ...(await WatchSettings.getWatchSettings()), ...settings });
  backend.offline = isUnread;
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Root.Navigator screenOptions={{ headerShown: false }}>
            <Root.Screen name="FirstPairingSettings" component={FirstPairingSettings} />
            <Root.Screen name="MainTab" component={Nothing} />
            <Root.Screen name="HelpStack" component={Nothing} />
          </Root.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // Without a net the app gets ten seconds, so that its first readings have failed before the
  // backend recovers. The watch is paired after that, on a backend that answers again.
  await passInSteps(isUnread ? 10 * SECOND : SECOND);
  backend.recover();
  await act(() => watch.pair(model));
  // Needs the user who is already logged in, so it can't run before the app has started.
  if (user) await act(() => app.user.actions.login({ ...(app.user.data.loggedUser as LoggedUser), ...user }));
}

// The spies sit on the shared Smartwatch class and would carry over into the next test.
afterEach(() => jest.restoreAllMocks());

const route = () => navigation.getCurrentRoute()?.name;

/**
 * Cards are told from other buttons by the colon in their label, as in "Passos: 7555".
 */
const cards = () =>
  screen.getAllByRole('button', { name: /: / }).map(({ props }) => props.accessibilityLabel);

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

/** Opens a card's dialog, turns the picker of this unit up so many values, and saves. */
async function set(card: string, unit?: string, turns = 0) {
  // Without a unit no picker is turned and the dialog is saved as it opened, which by itself moves
  // a value such as 333 to the nearest one offered, 335.
  await press(new RegExp(`^${card}: `));
  for (let turn = 0; unit && turn < turns; turn += 1) {
    fireEvent(screen.getByRole('slider', { name: unit }), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
    // Lets the picker settle, so that the next increment starts from the new value.
    await pass();
  }
  await press('Salvar');
}

const openSyncing = () => act(async () => navigation.navigate('FirstPairingSyncingData'));

const untilLeft = (longest?: number) => passUntil(() => route() !== 'FirstPairingSyncingData', longest);

const untilTold = (line: string, longest?: number) => passUntil(() => screen.queryByText(line), longest);

/**
 * The screen may lead on by itself at any time within a minute; a test that needs the lines shown
 * in between uses untilTold instead.
 */
async function finish() {
  await openSyncing();
  await untilLeft(60 * SECOND);
}

/**
 * 333 calories and 7555 steps lie between the values the pickers offer, so a goal that was rounded
 * or replaced on the way can be told from one left alone.
 */
const OWN_GOALS = {
  calories_goal: 333,
  steps_goal: 7555,
  distance_goal: 2500,
  sleep_goal: 450,
  exercise_time_goal: 45,
  movement_reminder: { ...DEFAULT_MOVEMENT_REMINDER, startHour: '05:00', movementTimeGoal: 10 },
};

describe('the goals', () => {
  // The distance of 2500 metres is shown rounded as 3km, and TARN has no card for it.
  it.each([
    [TARN, ['Calorias: 333', 'Passos: 7555', 'Sono: 7h30']],
    [KOVA, ['Calorias: 333', 'Passos: 7555', 'Distância: 3km', 'Sono: 7h30']],
  ])('of a %s are those that it has', async (model, shown) => {
    await start({ model, settings: OWN_GOALS });
    expect(cards()).toEqual(shown);
  });

  // Calories and steps are saved unturned and move to 335 and 7560. One turn makes 3km into 4km
  // and 7h30 into 8h30, stored as 4000 metres and 510 minutes. The exercise time is closed without
  // saving and stays at 45. The steps per hour follow from the others: 7560 over 13 hours is
  // 581.5, rounded to 582.
  it('open on the nearest value that is offered, and change only by "Salvar"', async () => {
    await start({ settings: { ...OWN_GOALS, movement_reminder: DEFAULT_MOVEMENT_REMINDER } });
    await set('Calorias');
    await set('Passos');
    await set('Distância', 'Km', 1);
    await set('Sono', 'Horas', 1);
    await press(/^Tempo de exercício/);
    await press('Fechar');
    await set('Tempo em movimento', 'Horas', 1);
    expect(cards()).toEqual([
      'Calorias: 335',
      'Passos: 7560',
      'Distância: 4km',
      'Sono: 8h30',
      'Tempo de exercício: 45min',
      'Tempo em movimento: 13hrs',
    ]);
    await press('Avançar');
    await finish();
    const saved = { calories_goal: 335, steps_goal: 7560, distance_goal: 4000, sleep_goal: 510 };
    expect(await WatchSettings.getWatchSettings()).toMatchObject({
      ...saved,
      movement_reminder: { movementTimeGoal: 13, stepPerHour: 582 },
    });
    expect(watch.settings.setGoalsV2?.[0]).toMatchObject({
      steps: 7560,
      distance: 4000,
      movementTimeInHours: 13,
    });
  });

  // The step shows defaults here, such as 500 calories, because the user's goals couldn't be read.
  // Goals that weren't touched must still end up as the user's own in the account, on the watch
  // and in the app. In the second case one turn from the default gives 5010 steps, and with the
  // user's own 10 hours that makes 501 steps per hour.
  it.each([
    ['none was set', KOVA_VESK, false, OWN_GOALS],
    [
      'another was set, where the watch has goals of its own',
      KOVA_VESK_GPS,
      true,
      {
        ...OWN_GOALS,
        steps_goal: 5010,
        movement_reminder: { ...OWN_GOALS.movement_reminder, stepPerHour: 501 },
      },
    ],
  ])("that couldn't be read stay the user's own when %s", async (_, model, setsSteps, saved) => {
    await start({ model, settings: OWN_GOALS, isUnread: true });
    expect(cards()).toContain('Calorias: 500');
    if (setsSteps) await set('Passos', 'Passos', 1);
    await press('Avançar');
    await finish();
    expect(await WatchSettings.getWatchSettings()).toMatchObject(saved);
    expect(watch.settings.setGoalsV2?.[0]).toMatchObject({ calories: 333, distance: 2500 });
    expect(app.user.data.caloriesGoal).toBe(333);
  });

  // Leaving this way starts one ordinary sync and sets no flag, so the first settings don't count
  // as done.
  it("are left for home and a sync by the phone's back button, and asked for again with the next watch", async () => {
    await start();
    const request = jest.spyOn(Smartwatch, 'syncDataHistory');
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    expect(route()).toBe('MainTab');
    await passInSteps(4 * SECOND);
    expect(request).toHaveBeenCalledTimes(1);
    expect(app.first.data.hasBeenThroughFirstSettingsFlags).toEqual({});
  });

  // The changed step goal must not reach the store, as the syncing screen would hand it over
  // later.
  it('are dropped by "Configurar depois"', async () => {
    await start();
    await set('Passos', 'Passos', 1);
    await press('Configurar depois');
    expect(route()).toBe('FirstPairingPersonalInfo');
    expect(app.first.data.firstTimeSettingsData).toEqual({});
  });
});

// A weight of 0 counts as not set, just like null and undefined. The gender "Outro" is a value of
// its own and is shown as "Não definido", not as the "Definir" of an empty card.
describe('the body data', () => {
  it.each([
    [{ gender: undefined, weight: 0, height: null, birthday: null }, 'Definir Definir Definir Definir'],
    [
      { gender: 'Outro', weight: 72.3, height: 201, birthday: '1990-12-25T00:00:00' },
      'Não definido 72,3kg 2,01m 25/12/1990',
    ],
  ] as const)('%j are shown', async (user, shown) => {
    await start({ user });
    await press('Avançar');
    expect(
      cards()
        .map((card) => card.split(': ')[1])
        .join(' '),
    ).toBe(shown);
  });

  // The app's copy is made to differ from the account, so that an upload nobody asked for would
  // change the account and be noticed.
  it('that nobody touches stay as the account has them', async () => {
    await start({ user: { weight: 50, birthday: '01/01/1950' } });
    const onAccount = await answered(User.getUserInfos);
    await press('Avançar');
    await press('Avançar');
    await finish();
    expect(await answered(User.getUserInfos)).toEqual(onAccount);
  });

  // The birthday starts out empty and its year is turned up, which would lead into the future if
  // the dialog didn't hold it back.
  it('know no birthday that is still to come', async () => {
    await start({ user: { birthday: null } });
    await press('Avançar');
    await set('Nascimento', 'Ano', 1);
    expect(cards()).toContain('Nascimento: 17/12/2026');
  });

  // The weight of 72.3 is saved unturned and becomes 72.5; height and year go up by one. The same
  // data has to arrive in the app, on the account, read by signing in again, and on the watch,
  // which gets the gender as "m" and the year as a number.
  it('reach account and watch', async () => {
    await start({ user: { gender: 'Outro', weight: 72.3, height: 114, birthday: '25/12/1990' } });
    await press('Avançar');
    await press(/^Gênero/);
    fireEvent.press(screen.getByRole('radio', { name: 'Masculino' }));
    await press('Salvar');
    await set('Peso');
    await set('Altura', 'm', 1);
    await set('Nascimento', 'Ano', 1);
    await press('Avançar');
    await finish();
    const body = { gender: 'Masculino', weight: 72.5, height: 115, birthday: '25/12/1991' };
    expect(app.user.data.loggedUser).toMatchObject(body);
    expect(await Login.signIn('demo@orvalen.example', 'Orvalen2026')).toMatchObject(body);
    expect(watch.settings.setUserInfo?.[0]).toMatchObject({
      gender: 'm',
      weight: 72.5,
      height: 115,
      year: 1991,
    });
  });
});

describe('the first sync', () => {
  const exercisesOf = (paired_model: DeviceModel = KOVA_VESK) => ({ plates: [1, 2], paired_model });

  // Puts one value of each kind into the store directly, without walking through the steps. The
  // values are unlike those the account starts with, so their arrival can be recognised.
  async function startWithAll(options?: Start) {
    await start(options);
    const { actions } = app.first;
    await act(async () => {
      actions.setFirstTimeGoalsSettingsData({ steps_goal: 9000 });
      actions.setFirstTimeExerciseSettingsData(exercisesOf(options?.model));
      actions.setFirstTimeNotificationSettingsData({ CALLS: true, SMS: false });
      actions.setFirstTimePersonalInfoSettingsData({ weight: 99 });
    });
  }

  // KOVA_VESK goes straight home and is marked as done. KOVA still has its introduction ahead, so
  // its flag has to stay unset here.
  it.each([
    [KOVA_VESK, 'MainTab', { [KOVA_VESK]: true }],
    [KOVA, 'Onboarding', {}],
  ])('of a %s saves what was collected, and three seconds later leads to %s', async (model, next, flags) => {
    await startWithAll({ model });
    await openSyncing();
    screen.getByText('Sincronizando com relógio...');
    await untilTold(SAVING, 40 * SECOND);
    // 2.5 seconds and then another 0.75 enclose the three seconds for which the last line stays
    // up.
    await passInSteps(2500);
    expect(route()).toBe('FirstPairingSyncingData');
    await passInSteps(750);
    expect(route()).toBe(next);
    expect(app.first.data.hasBeenThroughFirstSettingsFlags).toEqual(flags);
    expect(await WatchSettings.getWatchSettings()).toMatchObject({
      steps_goal: 9000,
      exercise_change: exercisesOf(model),
      watch_notifications: { CALLS: true, SMS: false },
    });
  });

  // The reminder and the goals go to the watch separately, and a refusal of the first must not
  // keep the second from it.
  it('hands the goals over after a failed movement reminder', async () => {
    await startWithAll();
    jest.spyOn(Smartwatch, 'setMovementReminder').mockRejectedValueOnce(new Error('Recusado'));
    await openSyncing();
    await passInSteps(2 * SECOND);
    expect(watch.settings.setGoalsV2?.[0]).toMatchObject({ steps: 9000 });
  });

  // The faults are used up after the given number of requests, so the sync is told as failed while
  // a later attempt gets through. The settings need two, because one request more would otherwise
  // succeed within the sync.
  it.each([
    // The goals ask for them too.
    ['settings', '/user/settings', 2],
    ['profile', '/users/profile', 1],
  ])('is no success without the %s, which reach the account after it', async (_, path, times) => {
    await startWithAll();
    // Gives the account another weight first, so the 99 found there at the end can have come from
    // the late upload alone.
    await answered(async () => User.updateUserProfile({ ...(await User.getUserInfos()), weight: 63 }));
    backend.disturb({ path, status: 500, times });
    await openSyncing();
    await untilTold(FAILED, 60 * SECOND);
    await untilLeft(4 * SECOND);
    expect(app.user.data.loggedUser.weight).toBe(99);
    expect(watch.settings.setUserInfo?.[0].weight).toBe(99);
    expect(await answered(User.getUserInfos)).toMatchObject({ weight: 99 });
    expect(await WatchSettings.getWatchSettings()).toMatchObject({ steps_goal: 9000 });
  });

  // The hours are collected as movement_time_goal but stored inside the movement reminder, so a
  // refused save must not lose them on the way to either the account or the watch.
  it('keeps the hours in movement though their first save was refused', async () => {
    await start();
    await act(async () => app.first.actions.setFirstTimeGoalsSettingsData({ movement_time_goal: 7 }));
    backend.disturb({ path: '/user/settings', status: 500 });
    await finish();
    expect((await WatchSettings.getWatchSettings()).movement_reminder?.movementTimeGoal).toBe(7);
    expect(watch.settings.setGoalsV2?.[0].movementTimeInHours).toBe(7);
  });

  // The first pairing hands over 9000 steps and the user then changes them to 4000. Had the
  // collected data outlived the first sync, the second one would write 9000 again.
  it('of the next model leaves alone what the user has changed since', async () => {
    await startWithAll();
    await finish();
    await act(() => app.user.actions.setGoals({ steps_goal: 4000 }, true, false));
    await act(() => watch.pair(KOVA));
    await act(async () => navigation.navigate('FirstPairingSettings', { screen: 'FirstPairingGoals' }));
    await press('Configurar depois');
    expect(app.first.data.firstTimeSettingsData).toEqual({});
    await finish();
    expect(await WatchSettings.getWatchSettings()).toMatchObject({ steps_goal: 4000 });
  });

  // The promise is never settled, so the screen gets past it by a time limit of its own, which has
  // to end within the minute that finish allows.
  it("doesn't wait for ever for a watch that never confirms", async () => {
    await startWithAll();
    jest.spyOn(Smartwatch, 'setGoalsV2').mockReturnValueOnce(new Promise(() => {}));
    await finish();
    expect(await WatchSettings.getWatchSettings()).toMatchObject({ steps_goal: 9000 });
  });

  // Each row gives the trouble, the time into the sync at which it strikes, and the act that
  // causes it. The acts are functions because app and the connection exist only once the test has
  // started.
  it.each<[string, number, () => void]>([
    ['the watch is lost before it', 0, () => watch.dropConnection()],
    ['the watch is lost during it', 5 * SECOND, () => watch.dropConnection()],
    ['the watch is silent', 0, () => watch.staySilent()],
    ['an upload fails', 0, () => backend.disturb({ path: '/steps_monitor', status: 500, times: 100 })],
    ['it is reset', 5 * SECOND, () => app.watchInfo.resetWatchInfo()],
  ])('is told as failed and leads on when %s', async (_, after, happen) => {
    await startWithAll();
    await openSyncing();
    await passInSteps(after);
    await act(async () => happen());
    await untilTold(FAILED, 80 * SECOND);
    // A failed sync must not have gone on to the line about saving, though the collected goals
    // still reach the account.
    expect(screen.queryByText(SAVING)).toBeNull();
    await untilLeft(4 * SECOND);
    expect(await WatchSettings.getWatchSettings()).toMatchObject({ steps_goal: 9000 });
  });

  it('is told as failed when the watch is lost after it gave its records', async () => {
    await startWithAll();
    await openSyncing();
    // Holding the upload back for five seconds leaves time to drop the watch after its records
    // were read, at the point where its settings are being made.
    backend.disturb({ path: '/steps_monitor', delay: 5 * SECOND });
    await untilTold('Fazendo as configurações do relógio...');
    await act(async () => watch.dropConnection());
    await untilTold(FAILED, 60 * SECOND);
  });

  // Two requests are expected: the sync already under way doesn't stand in for the first sync,
  // which runs after it.
  it('follows one that was running', async () => {
    await startWithAll();
    const request = jest.spyOn(Smartwatch, 'syncDataHistory');
    await act(async () => app.sync.startSync());
    await openSyncing();
    await untilTold(SAVING, 60 * SECOND);
    expect(request).toHaveBeenCalledTimes(2);
  });

  // KOVA's sync is cut off by the pairing of another model. If it still counted as running, the
  // new one would wait for it and miss the 30 seconds.
  it("starts though the last watch's sync never ended", async () => {
    await start({ model: KOVA });
    const request = jest.spyOn(Smartwatch, 'syncDataHistory');
    await act(async () => app.sync.startSync());
    await act(() => watch.pair(KOVA_VESK));
    await openSyncing();
    await untilTold(SAVING, 30 * SECOND);
    expect(request).toHaveBeenCalledTimes(1);
  });

  // While the help is open the syncing screen runs on beneath it. When it is done it may change
  // its own place in the stack but not the screen in front, so going back leads to MainTab.
  it('leads nobody out of the help centre', async () => {
    await start();
    await openSyncing();
    await press('Ajuda');
    await passInSteps(30 * SECOND);
    expect(route()).toBe('HelpStack');
    await act(async () => navigation.goBack());
    expect(route()).toBe('MainTab');
  });

  // The same account signs in again after the logout, so anything left of the interrupted sync
  // would land on a valid session. Neither the exercises may reach the watch nor the 9000 steps
  // the new state.
  it('hands nothing more over once its user has left', async () => {
    await startWithAll();
    const plates = jest.spyOn(Smartwatch, 'setSportPlate');
    await openSyncing();
    forgetToken();
    await act(() => app.clearStateAfterLogoutOrDeletion());
    await act(async () => app.loginAfterLastUser(await Login.signIn('demo@orvalen.example', 'Orvalen2026')));
    await passInSteps(2 * SECOND);
    expect(plates).not.toHaveBeenCalled();
    expect(app.user.data.todayStepGoal).not.toBe(9000);
  });
});
