/*
 * Runs the stores of the watch settings against a simulated backend and watch. A table of cases
 * puts each setting through the same course of change, lost connection, refused save, sync and
 * restart; the tests after it take overlapping changes, documents of unusual form and the rules of
 * single settings. Most operations go through outcomesOf, which moves the clock on and tells how
 * each one ended, and expectOutcome compares screen, document and watch in one go. The steps in
 * beforeEach give each test an empty phone, a reset watch and a signed-in user with an empty
 * document.
 */
import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { useRestoredState } from '@/app/useRestoredState';
import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import {
  Store,
  useAutomaticBrightnessContext,
  useAutomaticSpo2MonitoringContext,
  useHeartRateMonitoringContext,
  useMovementReminderContext,
  useNotificationContext,
  usePairingContext,
  useScreenTimeContext,
  useSleepRespiratoryRateContext,
  useTimeFormatContext,
  useUserContext,
} from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { forgetToken } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { decoded, type UserSettings, WatchSettings } from '@/core/backend/WatchSettings';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import type { LoggedUser } from '@/core/loggedUser';
import { Storage } from '@/core/storage';
import { uses24HourClock } from '@/platform/uses24HourClock';
import { Smartwatch } from '@/watch/Smartwatch';
import { type Outcome, SETTING_CASES, type Setting } from '../../../test/settingCases';
import { pass } from '../../../test/time';
import { useDeviceHighlightsContext } from './deviceHighlights';

// Mocked so that a test can switch the phone's clock; beforeEach puts it back to 24 hours.
jest.mock('@/platform/uses24HourClock');

const { watch } = globalThis.simulator;

const ACCOUNT = ['nina@orvalen.example', 'segredo123'] as const;
/**
 * Without a birthday there is no age to reckon with, and the highest heart rate stays at 190.
 */
const NINA: LoggedUser = { id: 'nina', name: 'Nina', email: ACCOUNT[0], gender: 'Outro', birthday: null };

/**
 * The reason with which a change fails when the backend answers its save with status 500.
 */
const REFUSAL = 'Serviço indisponível no momento.';
/**
 * Names the request that saves, so that a disturbance doesn't hit the reading of the document in
 * expectOutcome.
 */
const SAVE = { path: '/user/settings', method: 'POST' };

/** Lets backend and watch answer; tells of each operation "done", or the reason with which it failed. */
async function outcomesOf(...operations: (() => unknown)[]) {
  // An operation that hasn't ended after the second below stays "waiting". The array is filled in
  // place, so a caller who keeps it can look again after more time has passed.
  const outcomes: unknown[] = operations.map(() => 'waiting');
  await act(async () => {
    // Each operation starts without waiting for the one before, which is how the tests make
    // changes overlap.
    for (const [index, operation] of operations.entries())
      Promise.resolve(operation()).then(
        () => outcomes.splice(index, 1, 'done'),
        (reason) => outcomes.splice(index, 1, reason),
      );
  });
  await pass(1000);
  return outcomes;
}

const succeeds = async (operation: () => unknown) => expect(await outcomesOf(operation)).toEqual(['done']);

/** Starts the stores as the app does, but for the watch: its model is still unknown. */
async function start<Own>(useOwn: () => Own) {
  const { result, unmount } = renderHook(
    () => {
      useRestoredState();
      return { own: useOwn(), user: useUserContext(), pairing: usePairingContext(), ...useLogoutHelper() };
    },
    { wrapper: Store },
  );
  // Time for the restored state to arrive, so that a test doesn't read the stores too early.
  await pass(50);
  const { user, pairing, clearStateAfterLogoutOrDeletion: signOut } = result.current;
  return {
    // Reads result.current at each call, since every render replaces it. A value kept from an
    // earlier call is that of an older render.
    now: () => result.current.own,
    signIn: user.actions.login,
    signOut,
    // Makes the model known from what the phone remembers, without pairing the watch.
    recallModel: () => succeeds(pairing.actions.getCachePairedDeviceModel),
    // Only what the stores hold in memory is lost. The phone's storage, the backend and the watch
    // stay as they are, so what shows up afterwards was stored.
    restart() {
      unmount();
      return start(useOwn);
    },
  };
}

async function startWith<Own>(model: DeviceModel, useOwn: () => Own) {
  const app = await start(useOwn);
  await act(() => watch.pair(model));
  return app;
}

async function expectOutcome(shown: unknown, expected: Outcome) {
  const saved = await WatchSettings.getWatchSettings();
  // A part that `expected` leaves out has to be empty: without `saved` or `sent`, anything in the
  // document or on the watch fails the test.
  expect({ shown, saved, sent: watch.settings }).toEqual({ saved: {}, sent: {}, ...expected });
}

// Done once for all tests, since beforeEach signs in to the same account each time. The code for
// the validation is taken from the simulated backend.
beforeAll(async () => {
  await User.signUp(NINA.name, ...ACCOUNT);
  await User.validateToken(NINA.email, backend.codes[NINA.email] ?? '');
});

beforeEach(async () => {
  // The date is fixed because ages are reckoned from it: the tests with birthdays on 14 and 15
  // June depend on this very day.
  jest.useFakeTimers({ now: new Date('2025-06-14T12:00:00') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(uses24HourClock).mockReturnValue(true);
  await AsyncStorage.clear();
  watch.reset();
  // Comes before signing in, which a disturbance left by the previous test could otherwise hit.
  backend.recover();
  await Login.signIn(...ACCOUNT);
  await Storage.storeLoggedUser(NINA);
  // Needs the session from signIn. The account outlives a test, and so would the settings saved to
  // it.
  await WatchSettings.updateWatchSettings({});
});

describe.each(Object.entries(SETTING_CASES))('%s', (_, setting) => {
  // `missing` is the outcome for a document that says nothing of the setting. A case names
  // `afterReset` only where a reset shows something other than `initial`.
  const { model, useSetting, initial, changed, missing, afterReset = initial, isAlwaysSent } = setting;

  it('is shown at once, then saved, then sent; a reset reaches neither document nor watch', async () => {
    const { now } = await startWith(model, useSetting);
    await expectOutcome(now().shown, { shown: missing.shown });
    // Longer than the 1000 that outcomesOf lets pass, so the next expectation falls into the time
    // of the save: the value is shown, but neither saved nor sent.
    backend.disturb({ ...SAVE, delay: 1500 });
    const outcomes = await outcomesOf(now().change);
    await expectOutcome(now().shown, { shown: changed.shown });
    // Now 2000 have passed, which is more than the delay of 1500, and `outcomes` has been filled
    // in meanwhile.
    await pass(1000);
    expect(outcomes).toEqual(['done']);
    await expectOutcome(now().shown, changed);

    const { reset } = now();
    if (!reset) return;
    await succeeds(reset);
    // Document and watch still hold the change; only what is shown has gone back.
    await expectOutcome(now().shown, { ...changed, shown: afterReset });
  });

  it('stays when only the watch is out of reach, and even a partial sync after a restart hands it over', async () => {
    const app = await startWith(model, useSetting);
    await act(async () => watch.dropConnection());
    // The save came first and succeeded, so the value stays on the screen and in the document
    // although the operation fails.
    expect(await outcomesOf(app.now().change)).toEqual([new Error('The watch does not answer.')]);
    await expectOutcome(app.now().shown, { ...changed, sent: {} });

    const { now } = await app.restart();
    await act(async () => watch.restoreConnection());
    await act(() => watch.pair(model));
    // With false, useWatchSetting sends only what the watch may have missed. Before sending, it
    // had stored a note without a value, and as no confirmation replaced that note, the value is
    // still owed after the restart.
    await succeeds(() => now().apply(changed.saved, false));
    await expectOutcome(now().shown, changed);
  });

  it('is saved and sent also where the answer to its save gets lost', async () => {
    const { now } = await startWith(model, useSetting);
    // The document is written, but the phone doesn't hear of it. The change must not be taken back
    // for that.
    backend.disturb({ ...SAVE, answerLost: true });
    await succeeds(now().change);
    await expectOutcome(now().shown, changed);
  });

  it.each([
    ['a change', 1],
    ['two overlapping changes', 2],
  ])('takes back %s that the backend refuses, for good', async (_, times) => {
    let app = await startWith(model, useSetting);
    // `times` matches the number of changes, so that no save gets through. With two of them the
    // second must not fall back on the first, which was never saved either.
    backend.disturb({ ...SAVE, status: 500, delay: 100, times });
    expect(await outcomesOf(...Array(times).fill(app.now().change))).toEqual(Array(times).fill(REFUSAL));
    await expectOutcome(app.now().shown, { shown: missing.shown });
    // A refused value must not return from the phone's storage. The model is recalled without
    // pairing, as what a setting shows may depend on it.
    app = await app.restart();
    await app.recallModel();
    expect(app.now().shown).toEqual(missing.shown);
  });

  it('is applied from the document, and sent when that is asked for or the watch may hold another', async () => {
    const { now } = await startWith(model, useSetting);
    // Sent in spite of the false, because nothing is noted yet of what this watch was told.
    await succeeds(() => now().apply(changed.saved, false));
    await expectOutcome(now().shown, { ...changed, saved: {} });
    // Empties only the simulator's record, so that another send would show. The phone's note of
    // what it told the watch remains, and the next partial sync has nothing to hand over unless
    // the case is always sent.
    for (const name of Object.keys(watch.settings)) Reflect.deleteProperty(watch.settings, name);
    await succeeds(() => now().apply(changed.saved, false));
    await expectOutcome(now().shown, { shown: changed.shown, sent: isAlwaysSent ? changed.sent : {} });
    // With true it is sent even though the watch has confirmed the same value before.
    await succeeds(() => now().apply(changed.saved, true));
    await expectOutcome(now().shown, { ...changed, saved: {} });
  });

  it('is missing from the document', async () => {
    const { now } = await startWith(model, useSetting);
    // The document was read but holds nothing; the case's `missing` tells whether a default is
    // then shown and sent.
    await succeeds(() => now().apply({}, true));
    await expectOutcome(now().shown, missing);
  });

  it('is back after a restart, from what the phone remembers', async () => {
    let app = await startWith(model, useSetting);
    await succeeds(app.now().change);
    // Emptied, so that anything which reached them would show.
    await WatchSettings.updateWatchSettings({});
    await act(async () => watch.reset());
    app = await app.restart();
    await act(() => watch.pair(model));
    await pass(1000);
    // Neither `saved` nor `sent` is given: the restart and the pairing show the value again
    // without writing or sending it.
    await expectOutcome(app.now().shown, { shown: changed.shown });
  });
});

it('saves no default over what another phone has set first', async () => {
  const { now } = await startWith('Kova Vesk GPS', () => ({
    oxygen: useAutomaticSpo2MonitoringContext().actions,
    notification: useNotificationContext().actions,
  }));
  // Written past the stores, as another phone would do it, so this app still shows its own values.
  await WatchSettings.updateWatchSettings({
    automatic_oxygenation: { automaticSpo2Enabled: true, spo2AlertEnabled: false, spo2Value: 75 },
    watch_notifications: { SMS: true },
  });
  // Switches the monitoring off and passes the alert as true, while the document has false. Only
  // the part that the user changed may be written, so the alert stays false.
  await succeeds(() => now().oxygen.setAutomaticSpo2Monitoring(false, true, 75));
  const shown = { ALL_APPS: false, SMS: false, ALARM: false };
  // The second argument is what the user saw, and only ALARM differs from it. SMS therefore keeps
  // the true of the other phone, and ALL_APPS comes out true now that both are on.
  await succeeds(() => now().notification.changeNotificationStatus({ ...shown, ALARM: true }, shown));
  expect(await WatchSettings.getWatchSettings()).toEqual({
    automatic_oxygenation: { automaticSpo2Enabled: false, spo2AlertEnabled: false, spo2Value: 75 },
    watch_notifications: { ALL_APPS: true, SMS: true, ALARM: true },
  });
});

describe('changes that overlap', () => {
  const [saved, refused] = [
    { ...SAVE, delay: 100 },
    { ...SAVE, delay: 100, status: 500 },
  ];

  // When the second is refused, 20 has become the settled value although 30 was shown by then, and
  // the state falls back on 20. When both are refused, the settled value is still the 10 from
  // before.
  it.each([
    ['the first is refused', refused, saved, 30],
    ['the second is refused', saved, refused, 20],
    ['both are refused', refused, refused, 10],
  ])('leave the last one that was saved when %s', async (_, first, second, seconds) => {
    const { now } = await startWith('Orvalen Tarn', useScreenTimeContext);
    const { setScreenTime } = now().actions;
    await succeeds(() => setScreenTime(10));
    // Each disturbance is used up by one save, so their order decides which change is refused.
    backend.disturb(first);
    backend.disturb(second);
    await outcomesOf(
      () => setScreenTime(20),
      () => setScreenTime(30),
    );
    await expectOutcome(now().data.time, {
      shown: seconds,
      saved: { screen_time: seconds },
      sent: { setScreenTime: [seconds] },
    });
  });
});

describe('a change that the watch has not confirmed', () => {
  it('is handed over until it has, and then no more', async () => {
    const { now } = await startWith('Orvalen Tarn', useScreenTimeContext);
    const partialSync = () => now().actions.setScreenTimeFromUserSettings({ screen_time: 20 }, false);
    const send = jest.spyOn(nativeWatchModule, 'setScreenTime');
    // The first send never ends, the second is rejected, and from the third on the simulated watch
    // answers again.
    send.mockReturnValueOnce(new Promise(() => {})).mockRejectedValueOnce('Ocupado');
    expect(await outcomesOf(() => now().actions.setScreenTime(20))).toEqual(['waiting']);
    // The note has no value while a confirmation is outstanding, so even a partial sync sends 20
    // again.
    expect(await outcomesOf(partialSync)).toEqual(['Ocupado']);
    await succeeds(partialSync);
    // The watch has confirmed 20 by now. This sync sends nothing, which leaves the count at three.
    await succeeds(partialSync);
    expect(watch.settings).toEqual({ setScreenTime: [20] });
    expect(send).toHaveBeenCalledTimes(3);
  });

  it('stays owed when the watch confirms only the one before', async () => {
    const { now } = await startWith('Orvalen Tarn', useScreenTimeContext);
    const { setScreenTime, setScreenTimeFromUserSettings } = now().actions;
    // Skips the save and goes straight to the watch. Nothing here waits for the answer to 10.
    await act(async () => void setScreenTime(10, false));
    jest.spyOn(nativeWatchModule, 'setScreenTime').mockRejectedValueOnce('Ocupado');
    // The send of 20 fails. A confirmation of 10 that comes in later finds timesSent moved on, so
    // it isn't noted, and the next sync still hands 20 over.
    await outcomesOf(() => setScreenTime(20, false));
    await succeeds(() => setScreenTimeFromUserSettings({ screen_time: 20 }, false));
    expect(watch.settings).toEqual({ setScreenTime: [20] });
  });
});

it.each([
  ['saved', {}, 30],
  ['refused', { status: 500 }, 10],
])('lets no sync undo a change that is still to be %s', async (_, answer, seconds) => {
  const { now } = await startWith('Orvalen Tarn', useScreenTimeContext);
  const { setScreenTime, setScreenTimeFromUserSettings } = now().actions;
  await succeeds(() => setScreenTime(10));
  // The delay keeps the save of 30 open while the sync brings 10. That 10 becomes the settled
  // value but isn't shown: a successful save replaces it with 30, and a refused one falls back on
  // it.
  backend.disturb({ ...SAVE, delay: 500, ...answer });
  await outcomesOf(
    () => setScreenTime(30),
    () => setScreenTimeFromUserSettings({ screen_time: 10 }, true),
  );
  await expectOutcome(now().data.time, {
    shown: seconds,
    saved: { screen_time: seconds },
    sent: { setScreenTime: [seconds] },
  });
});

describe('a document of an unusual form', () => {
  const days = (selectedDays: unknown) => ({ sedentarism_alert: { selectedItem: '60', selectedDays } });
  // `walks` is the default reminder without its interval, goal and switch, so that a document
  // below can leave out just these.
  const { interval, movementTimeGoal, onOff, ...walks } = DEFAULT_MOVEMENT_REMINDER;
  // A tile that is switched off; 3 must then be missing from what the watch gets.
  const noSleep = { label: 'Sono', tileId: 3, isEnabled: false };

  async function applied(name: Setting, document: Record<string, unknown>) {
    const setting = SETTING_CASES[name];
    const { now } = await startWith(setting.model, setting.useSetting);
    await succeeds(() => now().apply(document, true));
    return { ...setting, shown: now().shown };
  }

  // Such a document is passed over as a whole. The movement reminder fails for want of onOff:
  // where that is present, a missing interval is filled in, as the last table of this group shows.
  it.each<[Setting, Record<string, unknown>]>([
    ['heartRateMonitoring', { heart_beat: { enabled: false, startHour: '00:00', endHour: '23:59' } }],
    ['automaticStressMonitoring', { stress_monitoring: { enabled: null } }],
    ['sedentarism', days(undefined)],
    ['sedentarism', { sedentarism_alert: { selectedDays: '1111111' } }],
    ['movementReminder', { movement_reminder: { ...walks, movementTimeGoal: 8 } }],
    ['automaticNotDisturb', { automatic_not_disturb: { startHour: '21:00' } }],
  ])('changes nothing of %s: %j', async (name, document) => {
    const { shown, missing } = await applied(name, document);
    // Nothing was sent, although `applied` asks for it with true.
    await expectOutcome(shown, { shown: missing.shown });
  });

  it.each<Setting>([
    'automaticStressMonitoring',
    'movementReminder',
    'automaticNotDisturb',
    'screenBrightness',
    'waterReminder',
  ])('has an hour for %s where that holds none', async (name) => {
    const [[key, saved] = ['']] = Object.entries(SETTING_CASES[name].changed.saved);
    // The case's own document with nothing but startHour emptied. Object() makes the unknown value
    // one that can be spread.
    const { shown } = await applied(name, { [key]: { ...Object(saved), startHour: null } });
    // Any hour of the form 00:00 will do, as the settings have different defaults.
    expect(shown).toMatchObject({ startHour: expect.stringMatching(/^\d\d:\d\d$/) });
  });

  // Days become a text of seven digits, in which '1', 1 and true all count as on: [0, 1, true] is
  // filled up to 0110000, nine ones are cut to seven, and an object gives an empty text. The
  // stored 150 is no highest heart rate to send; that remains 190.
  it.each<[Setting, Record<string, unknown>, unknown[]]>([
    ['findTelephone', { find_phone: false }, [false]],
    [
      'highest heart rate',
      { maximum_heart_rate: { enabled: false, frequency: 150 } },
      [{ enable: false, max: 190 }],
    ],
    ['sedentarism', days(['1', '0', '0', '0', '0', '0', '1']), ['60', '1000001']],
    ['sedentarism', days('1000001'), ['60', '1000001']],
    ['sedentarism', days([0, 1, true]), ['60', '0110000']],
    ['sedentarism', days(Array(9).fill(1)), ['60', '1111111']],
    ['sedentarism', days({}), ['60', '']],
    [
      'automaticNotDisturb',
      { automatic_not_disturb: { onOff: true, repeat: null } },
      [{ enabled: true, startHour: '22:00', endHour: '08:00', repeat: null }],
    ],
    ['deviceHighlights', { smartwatch_shortcuts: 'none' }, [[17, 2, 16, 13, 3, 10, 6]]],
    ['deviceHighlights', decoded({ smartwatch_shortcuts: [null, noSleep] }), [[17, 2, 16, 13, 10, 6]]],
  ])('is understood for %s: %j', async (name, document, sent) => {
    await applied(name, document);
    // Compares all that the watch got, so a second setting sent along would fail here too.
    expect(Object.values(watch.settings)).toEqual([sent]);
  });

  // Only what is missing or null gets its default. A goal of 0 is a value and stays, where a test
  // for falsy values would turn it into 12.
  it.each([
    [{}, { interval: '30', movementTimeGoal: 12 }],
    [
      { interval, movementTimeGoal: 0 },
      { interval, movementTimeGoal: 0 },
    ],
    [{ repeat: null }, { interval: '30', movementTimeGoal: 12, repeat: walks.repeat }],
  ])('completes a movement reminder with %j', async (stored, expected) => {
    const { shown } = await applied('movementReminder', {
      movement_reminder: { ...walks, onOff, ...stored },
    });
    expect(shown).toEqual({ ...walks, onOff, ...expected });
  });
});

it("follows the phone's clock as it is when the time format is applied or reset", async () => {
  const { now } = await startWith('selaGPS', useTimeFormatContext);
  // Switched after the store has started, so a flag worked out at the start would now be wrong.
  jest.mocked(uses24HourClock).mockReturnValue(false);
  // A null in the document counts as following the phone, which now has a 12 hour clock.
  await succeeds(() => now().actions.setTimeFormatFromUserSettings({ is_am_pm: null }, true));
  expect(watch.settings.set12HourFormat).toEqual([true]);
  await succeeds(() => now().actions.setTimeFormat(24));
  expect(watch.settings.set12HourFormat).toEqual([false]);
  await succeeds(now().actions.resetTimeFormat);
  // The clock was asked again at the reset, hence the true.
  expect(now().data).toEqual({ selected: 'celular', is12Format: true });
});

// The rate is 220 less the age on 14 June 2025. Who was born on 15/06/1990 is still 34, which
// gives 186; a day earlier makes 35 and 185. As 31 February doesn't exist, there is no age and 190
// stays.
it.each([
  ['15/06/1990', 186],
  ['14/06/1990', 185],
  ['31/02/1990', 190],
])('takes for a birthday on %s a highest heart rate of %i', async (birthday, max) => {
  const { now, signIn } = await startWith('Kova Vesk', useHeartRateMonitoringContext);
  await succeeds(() => signIn({ ...NINA, birthday }));
  // Signing in changes what is shown but sends nothing; only switching the setting on does.
  await expectOutcome(now().data.maxActivityHeartRateValue, { shown: max });
  await succeeds(() => now().actions.setMaxActivityHeartRate(true));
  expect(watch.settings).toEqual({ setHeartRateMax: [{ enable: true, max }] });
});

it('tells the watch another highest heart rate once its user has another age', async () => {
  const { now, signIn } = await startWith('Kova Vesk', useHeartRateMonitoringContext);
  const sync = (isWhole: boolean) =>
    succeeds(() => now().actions.setMaxActivityHeartRateFromUserSettings({}, isWhole));
  await succeeds(() => signIn({ ...NINA, birthday: '15/06/1990' }));
  await sync(true);
  await succeeds(() => signIn({ ...NINA, birthday: '15/06/1980' }));
  // The document is as empty as before, yet the age is now 44 and the rate 220 - 44 = 176. That
  // differs from the 186 that the watch was told, so even a partial sync sends it.
  await sync(false);
  expect(watch.settings).toEqual({ setHeartRateMax: [{ enable: true, max: 176 }] });
});

describe('the hours with movement, where they are set on the watch', () => {
  // The document says 8 hours and the watch is given 9 below, so each test can tell where a goal
  // came from.
  const document: UserSettings = { movement_reminder: { ...DEFAULT_MOVEMENT_REMINDER, movementTimeGoal: 8 } };

  async function startWithNineOnWatch() {
    const app = await startWith('Kova Vesk GPS', () => ({
      ...useMovementReminderContext(),
      user: useUserContext().actions,
    }));
    await succeeds(() => app.now().user.setGoalsFromUserSettings(document));
    const goals = {
      steps: 5000,
      calories: 500,
      distance: 3000,
      exerciseTimeInMinutes: 30,
      movementTimeInHours: 9,
    };
    // Goes to the watch directly, as if its wearer had set the goals there.
    await succeeds(() => Smartwatch.setGoalsV2(goals));
    return { ...app, apply: () => app.now().actions.setMovementReminderFromUserSettings(document, false) };
  }

  it('replace those of the document, which is not applied without them', async () => {
    const { now, apply } = await startWithNineOnWatch();
    await succeeds(apply);
    expect(now().data.movementReminder.movementTimeGoal).toBe(9);
    await act(async () => watch.dropConnection());
    // Without the watch its hours can't be read, so the sync fails and the 8 of the document
    // doesn't replace the 9.
    expect(await outcomesOf(apply)).toEqual([expect.any(Error)]);
    expect(now().data.movementReminder.movementTimeGoal).toBe(9);
  });

  it('undo no change that the user makes while they are read', async () => {
    const { now, apply } = await startWithNineOnWatch();
    const off = { ...DEFAULT_MOVEMENT_REMINDER, onOff: false };
    // Both start in the same turn, so the change is made while the sync still waits for the watch.
    // The switch must end up as the user set it, the goal as the watch has it.
    await outcomesOf(apply, () => now().actions.setMovementReminder(off));
    expect(now().data.movementReminder).toMatchObject({ onOff: false, movementTimeGoal: 9 });
  });

  it('bring the next user nothing of one who left while they were read', async () => {
    const { now, apply } = await startWithNineOnWatch();
    // The session ends while the hours are being read; what arrives after that must not reach the
    // state.
    await outcomesOf(apply, forgetToken);
    expect(now().data.movementReminder).toEqual(DEFAULT_MOVEMENT_REMINDER);
  });

  it('are not asked for at a restart', async () => {
    let app = await startWith('Kova Vesk GPS', useMovementReminderContext);
    await succeeds(() =>
      app.now().actions.setMovementReminder({ ...DEFAULT_MOVEMENT_REMINDER, movementTimeGoal: 8 }),
    );
    // Set up after the change, so that only calls made by the restart count.
    const getDeviceGoals = jest.spyOn(Smartwatch, 'getDeviceGoals');
    app = await app.restart();
    await app.recallModel();
    expect(app.now().data.movementReminder.movementTimeGoal).toBe(8);
    expect(getDeviceGoals).not.toHaveBeenCalled();
  });
});

it('spreads the steps over the hours, to the nearest one', async () => {
  const { calculateStepsByHour } = (await start(useMovementReminderContext)).now().actions;
  // 5000 steps over 12 hours are 416.7 and become 417. 5004 / 8 is 625.5 and goes up to 626, while
  // 5003 / 8 is 625.4 and goes down.
  expect([calculateStepsByHour(), calculateStepsByHour(5004, 8), calculateStepsByHour(5003, 8)]).toEqual([
    417, 626, 625,
  ]);
});

it('shows the tiles only for a known model, and corrects them for another one', async () => {
  let app = await startWith('Kova Vesk', useDeviceHighlightsContext);
  async function tilesOn(model: DeviceModel) {
    await act(() => watch.pair(model));
    await pass(50);
    return app.now().data.deviceTileHighlightList?.map(({ tileId }) => tileId);
  }
  await succeeds(() => app.now().actions.setHighlightList([]));
  // Tiles 17 and 16 of the first model are gone, and 14, 1 and 9 have joined.
  expect(await tilesOn('Kova Vesk GPS')).toEqual([2, 13, 3, 10, 6, 14, 1, 9]);
  app = await app.restart();
  // After a restart the model is unknown until the watch is paired, and null keeps that apart from
  // an empty list.
  expect(app.now().data.deviceTileHighlightList).toBeNull();
  expect(await tilesOn('Kova Vesk')).toEqual([17, 2, 16, 13, 3, 10, 6]);
});

it('remembers no automatic brightness that the watch has not taken', async () => {
  let app = await startWith('Kova Vesk', useAutomaticBrightnessContext);
  await act(async () => watch.dropConnection());
  // How it ends isn't checked here; what matters is that the restart doesn't bring the value back.
  await outcomesOf(() =>
    app.now().actions.setAutomaticBrightness({ enabled: true, startHour: '20:00', endHour: '06:00' }),
  );
  app = await app.restart();
  expect(app.now().data.automaticBrightness.enabled).toBe(false);
});

it('shows each hint once, and again to the next user', async () => {
  let app = await start(() => {
    const spo2 = useAutomaticSpo2MonitoringContext();
    const breaths = useSleepRespiratoryRateContext();
    const tiles = useDeviceHighlightsContext();
    return {
      seen: [
        spo2.data.hasSeenSpo2SettingsTooltip,
        breaths.data.hasSeenAutomaticRespiratoryRateTooltip,
        tiles.data.modalOpened,
      ],
      see() {
        spo2.actions.updateHasSeenSpo2SettingsTooltip(true);
        breaths.actions.updateHasSeenAutomaticRespiratoryRateTooltip(true);
        // Called with false, and still it is what makes modalOpened true.
        return tiles.actions.setModalHasOpened(false);
      },
    };
  });
  expect(app.now().seen).toEqual([false, false, false]);
  await succeeds(app.now().see);
  expect(app.now().seen).toEqual([true, true, true]);
  app = await app.restart();
  // Still true after the restart, so the hints seen are stored on the phone; signing out has to
  // clear them there.
  expect(app.now().seen).toEqual([true, true, true]);
  await succeeds(app.signOut);
  expect(app.now().seen).toEqual([false, false, false]);
});
