/*
 * These tests drive a watch in software through the methods of the native module and judge it by
 * the events it sends and the promises it answers. All time is fake: a test asks for something,
 * lets seconds pass, and then looks at the payloads gathered so far. Each start loads the modules
 * afresh while the kept values stay, so a second start within a test plays a restart of the
 * phone's process. Listeners have to be set after the start they belong to and before the action
 * they observe.
 */
import { runInThisContext } from 'node:vm';
import { dayjs } from 'ui-kit/base';
import type { NativeEvents } from '@/bridge/nativeEvents';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { CustomWatchFace } from '@/bridge/records';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import type { RouteContext } from '../backend/routes';

/**
 * The prefix "mock" is needed: Jest lifts the factory below above the imports and lets it use
 * outer variables only under such names. The map belongs to the test file, so resetting the
 * modules leaves it alone.
 */
const mockKept = new Map<string, string>();
jest.mock('../keeper', () => ({
  // Going through JSON gives each reader a copy of its own. A name that was never kept, like a
  // kept null, reads as undefined.
  readKept: async (name: string) => JSON.parse(mockKept.get(name) ?? 'null') ?? undefined,
  keep: async (name: string, value: unknown) => void mockKept.set(name, JSON.stringify(value)),
}));

/** The app and its watch module, as they are after a start of the phone's process. */
function start() {
  // The clock goes back with the timers of the last run.
  const now = Date.now();
  // Without this, timers of the former start would fire in the middle of the next one.
  jest.clearAllTimers();
  jest.setSystemTime(now);
  // React Native is loaded anew as well, so both requires must come after this line: the watch and
  // the listeners then share one emitter, and listeners of a former start hear nothing more.
  jest.resetModules();
  const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  const { simulatedWatch: watch } = require('.') as typeof import('.');
  return {
    watch,
    controls: (globalThis.simulator as Simulator).watch,
    /** The payloads of an event from now on. */
    heard<Name extends keyof NativeEvents>(name: Name) {
      // The listener goes on filling this same array after it is returned, so a test holds it once
      // and reads it again later.
      const payloads: NativeEvents[Name][] = [];
      DeviceEventEmitter.addListener(name, (payload) => payloads.push(payload));
      return payloads;
    },
  };
}

/**
 * The async variant lets promises settle between timers, which code that awaits between two waits
 * depends on. Even zero seconds gives pending promises their turn.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

const SDK_STARTS = ['initIDOSDK', 'initSMASDK', 'initCRPSDK', 'initUTERTSDK'] as const;

/**
 * The address is looked up at each call, so a start must have come first.
 */
const addressOf = (model: string) =>
  simulator.watch.watches.find((watch) => watch.model === model)?.address ?? '';

/**
 * Resolves whether or not a connection came about; callers that care look at the last state. Eight
 * seconds are enough to arrive at state 2.
 */
async function connect(watch: NativeWatchModule, model: string) {
  watch.pairDevice(addressOf(model), model);
  await pass(8);
}

/** A started module, connected with the watch of the model. */
async function startWith(model: string) {
  // All four SDKs are started, so any model can be connected. The events of this first connection
  // are over on return, and listeners added afterwards don't hear them.
  const started = start();
  for (const name of SDK_STARTS) await started.watch[name]();
  await connect(started.watch, model);
  return started;
}

// Node hears of another time zone only through the real environment, of which a test has a copy.
const { env } = runInThisContext('process') as NodeJS.Process;
/**
 * Read before any test sets another zone, so that the cleanup can put it back.
 */
const ownTimeZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

beforeEach(() => {
  mockKept.clear();
  // The text has no offset, so it is 15:20 in whatever zone the tests run.
  jest.useFakeTimers({ now: new Date('2026-12-26T15:20:00') });
});
afterEach(() => {
  jest.useRealTimers();
  env.TZ = ownTimeZone;
  simulator.phone = undefined;
});

test('a scan finds one watch of each model, and each can be connected and disconnected', async () => {
  const { watch, controls, heard } = start();
  const found = heard('scanned-device');
  const states = heard('connect-state-changed');
  for (const name of SDK_STARTS) await watch[name]();
  watch.scan();
  await pass(10);
  // Keyed by name, so repeated findings of a model fall together while the order of first
  // discovery stays. The headphones at the end are found too, though they are not among the
  // watches.
  const models = new Map(found.map(({ deviceId, name }) => [name, deviceId]));
  expect([...models.keys()]).toEqual([...controls.watches.map(({ model }) => model), 'Fone de ouvido']);

  for (const { model } of controls.watches) {
    watch.pairDevice(models.get(model) ?? '', model);
    await pass(8);
    watch.disconnectCurrentDevice();
    await pass(1);
  }
  // Every watch in turn has to give 1 while connecting, 2 when connected and 0 once disconnected,
  // with nothing in between.
  expect(states.map(({ state }) => state)).toEqual(controls.watches.flatMap(() => [1, 2, 0]));
});

test.each([
  ['initIDOSDK', ['selaSport', 'Orvalen Kova', 'Kova Vesk', 'Kova Vesk GPS', 'Orvalen Kova GPS']],
  ['initSMASDK', ['selaGPS']],
  ['initCRPSDK', ['Orvalen Tarn']],
  ['initUTERTSDK', ['Vesk']],
] as const)('after %s only its own models are found and connected', async (sdkStart, models) => {
  const { watch, controls, heard } = start();
  const found = heard('scanned-device');
  const states = heard('connect-state-changed');
  await watch[sdkStart]();
  watch.scan();
  await pass(10);
  expect([...new Set(found.map(({ name }) => name))]).toEqual([...models, 'Fone de ouvido']);

  const connected = [];
  for (const { model } of controls.watches) {
    await connect(watch, model);
    // Looks at the last state only, so a pairing that fails must also move the state away from the
    // 2 of the watch before it.
    if (states.at(-1)?.state === 2) connected.push(model);
  }
  expect(connected).toEqual(models);
});

const { DENIED, BLOCKED } = PermissionResult;

test.each<[isIos: boolean, phone: Simulator['phone'], isSeen: boolean]>([
  [false, { permissions: { BLUETOOTH_CONNECT: DENIED } }, false],
  [false, { permissions: { BLUETOOTH_SCAN: DENIED } }, false],
  [false, { permissions: { LOCATION: BLOCKED } }, false],
  [false, { isLocationOn: false }, false],
  [false, { permissions: { CAMERA: DENIED } }, true],
  [true, { permissions: { BLUETOOTH_CONNECT: BLOCKED } }, false],
  [true, { permissions: { LOCATION: DENIED }, isLocationOn: false }, true],
])('a phone (iOS %p) with %j finds and connects a watch: %p', async (isIos, phone, isSeen) => {
  const { watch, heard } = start();
  // Required again after the start: the copy imported at the top belongs to another module
  // registry than the one the watch now uses.
  require('ui-kit/base').system.isIos = isIos;
  const found = heard('scanned-device');
  const states = heard('connect-state-changed');
  simulator.phone = phone;
  await watch.initIDOSDK();
  watch.scan();
  await connect(watch, 'Orvalen Kova');
  // Finding and connecting are compared together, so a phone that may do one but not the other
  // fails the test.
  expect([found.length > 0, states.at(-1)?.state === 2]).toEqual([isSeen, isSeen]);

  // The pairing outlives the refusal: once the phone allows everything, the watch connects within
  // two seconds without being paired again.
  simulator.phone = undefined;
  await pass(2);
  expect(states.at(-1)?.state).toBe(2);
});

test('a watch remembers its settings and what was deleted on it when the phone starts anew', async () => {
  const first = await startWith('Orvalen Kova GPS');
  const before = first.heard('history-stress');
  first.watch.getHistoryStress(3);
  const alarms = [{ enable: true, position: '1', hour: 7, minute: 5, repeat: '1111100', type: 0 }];
  // The clock has to run beside the call. A promise that waits for a fake timer would never settle
  // if it were awaited alone.
  await Promise.all([first.watch.setAlarm(alarms as Parameters<typeof first.watch.setAlarm>[0]), pass(2)]);
  const readings = before[0]?.historystress[0]?.items.avgValues ?? [];
  // The fourth reading is deleted by its timestamp. Kind 2 goes with stress readings here, as kind
  // 1 does with exercises in later tests.
  first.watch.deletedSavedData([readings[3]?.timestamp ?? ''], 2);
  await pass(1);

  const second = await startWith('Orvalen Kova GPS');
  const after = second.heard('history-stress');
  const reminders = second.heard('history-reminders');
  second.watch.getHistoryStress(3);
  second.watch.getAlarmV3();
  await pass(2);
  expect(reminders).toEqual([{ lembretes: alarms }]);
  // Only the deleted reading may be gone; the others must come out of the restart with the same
  // values and timestamps.
  expect(after[0]?.historystress[0]?.items.avgValues).toEqual(readings.filter((_, index) => index !== 3));
  expect(await second.watch.getLastDeviceLocation()).toEqual([
    expect.objectContaining({ name: 'Orvalen Kova GPS', isCurrentDevice: true }),
  ]);
});

test('a watch that is let go at once after a start stays away, and remembers what it knew', async () => {
  // This start only leaves a paired watch behind in what is kept.
  await startWith('Kova Vesk');
  const { watch, controls, heard } = start();
  const states = heard('connect-state-changed');
  // Not awaited on purpose: all three calls are made before any promise can settle, so the
  // disconnection comes before the kept state has been read.
  watch.initIDOSDK();
  watch.pairDevice(addressOf('Kova Vesk'), 'Kova Vesk');
  watch.disconnectCurrentDevice();
  await pass(0);
  // Being in reach again for ten seconds would bring back a watch that is still wanted, so the
  // state must stay 0.
  controls.restoreConnection();
  await pass(10);
  expect(states.at(-1)?.state).toBe(0);
  // A third start reads what was kept: the watch is still known, as the single entry, but no
  // longer the current one.
  expect(await start().watch.getLastDeviceLocation()).toMatchObject([{ isCurrentDevice: false }]);
});

test('the records grow with the clock, and what was measured stays as it was', async () => {
  const { watch, heard } = await startWith('Kova Vesk');
  const days = heard('history-heart-rate');
  watch.getHistoryHeartRate(3);
  await pass(3 * 3600);
  watch.getHistoryHeartRate(3);
  await pass(1);
  const [before = [], after = []] = days.map(({ historyheartrate }) =>
    historyheartrate.flatMap(({ items }) => items.avgValues),
  );
  // More than 30 new readings in three hours means one at least about every six minutes.
  expect(after.length).toBeGreaterThan(before.length + 30);
  // The earlier answer must be the exact beginning of the later one, so a value worked out anew
  // may not differ from the first time.
  expect(after.slice(0, before.length)).toEqual(before);
});

test.each(['America/Los_Angeles', 'Asia/Kolkata', 'Asia/Tokyo'])(
  'the days keep their time zone after a flight to %s, also for the demonstration account',
  async (destination) => {
    async function read() {
      const { watch, heard } = await startWith('Kova Vesk GPS');
      const [hearts, nights, steps] = [
        heard('history-heart-rate'),
        heard('history-sleep'),
        heard('history-pedometer'),
      ];
      const exercises = heard('history-activity-v2');
      watch.getHistoryHeartRate(3);
      watch.getHistorySleep();
      watch.getHistoryPedometer(3);
      watch.getHistoryActivityV2();
      await pass(1);
      return {
        heartRate: hearts[0]?.historyheartrate.flatMap(({ items }) =>
          items.avgValues.map(({ timestamp }) => timestamp),
        ),
        sleep: nights[0]?.historysleep?.map(({ date }) => date),
        steps: steps[0]?.historypedometer?.map(({ date }) => date),
        exercises: exercises[0]?.historyactivity.map(({ startDate }) => startDate ?? ''),
      };
    }
    const flight = Date.parse('2026-12-26T22:20:00-03:00');
    env.TZ = 'America/Sao_Paulo';
    // The zone is set before the clock and before the modules load. The moment itself is 01:20 UTC
    // on 27 December.
    jest.setSystemTime(flight);
    const before = await read();
    env.TZ = destination;
    await pass(36 * 3600);
    const after = await read();

    // Loaded only after the last reading, since each reading resets the modules.
    const { held } =
      require('../backend/records/heldRecords') as typeof import('../backend/records/heldRecords');
    const records = { demonstration: { since: flight } };
    const account = { account: { records }, now: new Date() } as unknown as RouteContext;
    for (const kind of ['heartRate', 'sleep', 'steps', 'exercises'] as const) {
      const [then = [], now = []] = [before[kind], after[kind]];
      const moments = now.map(Date.parse);
      // Both conditions are needed. In Los Angeles the flight is at 17:20, so a reading at 18:00
      // there has an earlier text than 22:00 but was taken after the flight. The text in turn
      // leaves out the hour of the flight itself.
      const old = now.filter((text) => text < '2026-12-26T22' && Date.parse(text) < flight);
      expect(old.length).toBeGreaterThan(0);
      // The oldest days may have dropped out of the second answer, so the two lists are lined up
      // at their ends.
      expect(old).toEqual(then.slice(-old.length));
      // Holds only for moments that rise strictly, with no duplicates. The default sort compares
      // as text, which is right here because all these numbers have the same count of digits.
      expect(moments).toEqual([...new Set(moments)].sort());
      // The account holds a day's steps at its noon.
      if (kind === 'steps') continue;
      // The window is a single millisecond, so the account must hold one record at the very moment
      // the watch gave. Of the many heart rates only every 24th is looked up.
      for (const at of old.map(Date.parse).filter((_, index) => kind !== 'heartRate' || index % 24 === 0))
        expect(held(account, kind, { from: at, to: at + 1 })).toHaveLength(1);
    }
    // The newest day, unlike the old ones, has to carry the offset of the destination.
    expect(after.steps?.at(-1)).not.toContain('-03:00');
  },
);

test.each([
  ['over the date line', 'Asia/Tokyo', '2026-12-27T09:20:00+09:00'],
  ['soon after the end of summer time', 'America/New_York', '2026-11-03T12:20:00-05:00'],
])('a flight %s changes none of the days', async (_, origin, flight) => {
  async function daysIn(timeZone: string) {
    env.TZ = timeZone;
    const { watch, heard } = await startWith('Kova Vesk');
    const steps = heard('history-pedometer');
    watch.getLiveData();
    await pass(1);
    return steps[0]?.historypedometer?.map(({ date }) => date);
  }
  // At 09:20 on 27 December in Tokyo it is 21:20 on the 26th in São Paulo. Days counted anew from
  // the local date would end one day earlier after the flight.
  jest.setSystemTime(new Date(flight));
  const before = await daysIn(origin);
  expect(await daysIn('America/Sao_Paulo')).toEqual(before);
});

test.each([
  ['America/New_York', '2026-11-01'],
  ['America/New_York', '2026-03-08'],
  ['America/Santiago', '2026-04-04'],
  ['America/Santiago', '2026-09-06'],
])('the watch shows the time of %s also on %s, when the clocks change', async (timeZone, date) => {
  env.TZ = timeZone;
  // The zone must be set first, as the date is read in local time. 36 real hours after midnight
  // the day in question is over: on 1 November, which has 25 hours in New York, this gives 11:00
  // on the 2nd.
  jest.setSystemTime(dayjs(date).add(36, 'hour').valueOf());
  const { watch, heard } = await startWith('Kova Vesk');
  const days = heard('history-heart-rate');
  watch.getHistoryHeartRate(3);
  await pass(1);
  const times = days[0]?.historyheartrate
    .filter((day) => day.date.startsWith(date))
    .flatMap(({ items }) => items.avgValues.map(({ timestamp }) => timestamp));
  expect(times?.length).toBeGreaterThan(200);
  // Formatting a moment again writes the offset valid at that moment. A timestamp with the other
  // offset of the day, such as -04:00 after New York has gone back to -05:00, would come out
  // changed.
  expect(times).toEqual(times?.map((time) => dayjs(time).format()));
});

test('a watch without a REM stage counts REM sleep as light', async () => {
  async function lastNight(model: string) {
    const { watch, heard } = await startWith(model);
    const nights = heard('history-sleep');
    watch.getHistorySleep();
    await pass(1);
    const { sleep } = nights[0]?.historysleep?.at(-1) ?? {};
    // Stage 4 is REM sleep. The set shows whether any item of the night has it, apart from what
    // the sums of minutes say.
    const stages = new Set(sleep?.items.map(({ typeItem }) => typeItem));
    return { ...sleep, knowsRem: stages.has(4) };
  }
  const whole = await lastNight('Kova Vesk');
  expect(whole).toMatchObject({ knowsRem: true, remSleepMinutes: expect.any(Number) });
  const { lightSleepMinutes = 0, remSleepMinutes = 0, totalSleepMinutes } = whole;
  // Both models measure the same night, so the REM minutes have to turn up in the light ones and
  // the total may not change.
  expect(await lastNight('Orvalen Kova')).toMatchObject({
    knowsRem: false,
    remSleepMinutes: 0,
    lightSleepMinutes: lightSleepMinutes + remSleepMinutes,
    totalSleepMinutes,
  });
});

test('an exercise goes on while the connection is lost, and is kept when it ends', async () => {
  const { watch, controls, heard } = await startWith('Orvalen Tarn');
  const states = heard('connect-state-changed');
  const updates = heard('activity-update-v2');
  const completed = heard('activity-completed-v2');
  watch.startActivityByTypeV2({ type: 2, locationEnabled: true });
  await pass(61);
  expect(updates.at(-1)?.secondsDuration).toBe(60);

  controls.dropConnection();
  const heardUntilThen = updates.length;
  // Sent while the connection is lost, so it must not reach the watch: the exercise is still
  // running after the reconnection.
  watch.stopActivityV2({ forceStop: true });
  await pass(300);
  expect(updates).toHaveLength(heardUntilThen);
  controls.restoreConnection();
  await pass(60);
  expect(states.map(({ state }) => state)).toEqual([3, 1, 2]);
  // 61, 300 and 60 seconds make 421. The precision of -1 allows a difference of less than 5.
  expect(updates.at(-1)?.secondsDuration).toBeCloseTo(420, -1);
  expect(updates.at(-1)?.paceByKm).toHaveLength(2);

  watch.stopActivityV2();
  await pass(1);
  const exercise = completed[0];
  expect(exercise?.gpsDistanceInMeters).toBeGreaterThan(1000);
  // With a place every four seconds, 421 seconds give about 106. Leaving out the 300 seconds
  // without connection would give only some 31.
  expect(exercise?.locations?.length).toBeGreaterThan(100);

  const histories = heard('history-activity-v2');
  watch.getHistoryActivityV2();
  await pass(1);
  // The history may differ from the completed exercise in nothing but its status, which is
  // therefore overwritten.
  expect({ ...histories[0]?.historyactivity.at(-1), status: 5 }).toEqual(exercise);
  const formerRun = histories[0]?.historyactivity.find(({ type }) => type === 2);
  // A recorded exercise must have at least the fields of a run that was already in the history.
  expect(Object.keys(exercise ?? {})).toEqual(expect.arrayContaining(Object.keys(formerRun ?? {})));
  watch.deletedSavedData([exercise?.startDate ?? ''], 1);
  await pass(1);
  watch.getHistoryActivityV2();
  await pass(1);
  expect(histories[1]?.historyactivity).toEqual(histories[0]?.historyactivity.slice(0, -1));
});

test("an exercise outlives a restart, and all but its pauses count into the day's totals", async () => {
  // Nobody walks at night.
  jest.setSystemTime(new Date('2026-12-26T02:50:00'));
  const first = await startWith('Kova Vesk');
  first.controls.startExercise();
  await pass(300);
  first.controls.pauseExercise();
  await pass(600);
  first.controls.resumeExercise();

  // The restart follows the resumption at once, so the resumption must already have been kept.
  const { watch, controls, heard } = await startWith('Kova Vesk');
  const updates = heard('activity-update-v2');
  const days = heard('history-pedometer');
  const hours = heard('history-activity-monitor');
  // With the eight seconds of connecting this makes 300, and so 600 seconds of exercise together
  // with those before the pause.
  await pass(292);
  const {
    secondsDuration,
    startDate = '',
    steps,
    calories = 0,
    watchDistanceInMeters = 0,
  } = updates.at(-1) ?? {};
  expect(secondsDuration).toBeGreaterThanOrEqual(599);
  watch.getLiveData();
  controls.endExercise();
  // Deleting the exercise may not take its steps out of the day, so the totals are asked for once
  // before and once after.
  watch.deletedSavedData([startDate], 1);
  await pass(600);
  watch.getLiveData();
  watch.getHistoryActivityMonitor();
  await pass(1);

  const { items } = hours[0]?.historyActivityMonitor.at(-1) ?? {};
  // The exercise ran from 02:50 to 02:55 and, after the pause, from 03:05 to 03:10. Each hour thus
  // gets 5 minutes at 164 steps, which makes 820. The hour still under way stands in the other
  // values.
  expect([items?.avgValues[2], items?.otherValues?.[0]]).toMatchObject([
    { exerciseTimeValue: 5, stepCountValue: 820 },
    { exerciseTimeValue: 5, stepCountValue: 820 },
  ]);
  // What was walked in the first hour after midnight is no part of the exercise and is taken off
  // the day's total.
  const walked = items?.avgValues[0]?.stepCountValue ?? 0;
  for (const today of days.map((answer) => answer?.historypedometer?.at(-1))) {
    expect((today?.pedometer ?? 0) - walked).toBeCloseTo(steps ?? 0, -1);
    expect(today?.calorie).toBeCloseTo(calories, -1);
    expect(today?.distance).toBeCloseTo(watchDistanceInMeters, -2);
  }
});

test('no hour has more than sixty minutes of exercise', async () => {
  // On a Monday she walks home at six.
  jest.setSystemTime(new Date('2026-12-28T17:50:00'));
  const { watch, controls, heard } = await startWith('Kova Vesk');
  const hours = heard('history-activity-monitor');
  controls.startExercise();
  // Moves the clock without running the timers in between. The hour from 18:00 is then filled by
  // the exercise, and the walk home within it may add nothing beyond 60.
  jest.setSystemTime(new Date('2026-12-28T19:10:00'));
  watch.getHistoryActivityMonitor();
  await pass(1);
  expect(hours[0]?.historyActivityMonitor.at(-1)?.items.avgValues[18]?.exerciseTimeValue).toBe(60);
});

test('an exercise stays on its watch while another is paired, and ends in time when it is forgotten', async () => {
  const { watch, controls, heard } = await startWith('Kova Vesk');
  const completed = heard('activity-completed-v2');
  controls.startExercise();
  await connect(watch, 'Orvalen Kova');
  await pass(3 * 24 * 3600);
  expect(completed).toEqual([]);
  await connect(watch, 'Kova Vesk');
  // Three days went by, but the exercise ended after six hours, and its watch tells so only when
  // it is connected again.
  expect(completed).toEqual([expect.objectContaining({ secondsDuration: 6 * 3600 })]);
});

test('a day of a running plan passes through its actions and ends by itself', async () => {
  const { watch, heard } = await startWith('Kova Vesk GPS');
  const actions = heard('running-plan-action-status');
  const completed = heard('running-plan-activity-completed');
  const errors = heard('running-plan-activity-error');
  const day = { date: '2026-12-26', title: '', distanceInMeters: 500, actionNumCount: 2 };
  const [walk, run] = [
    { actionType: 1, timeInSeconds: 60, lowHeart: 90, highHeart: 115 },
    { actionType: 2, timeInSeconds: 120, lowHeart: 120, highHeart: 140 },
  ] as const;
  // The day announces two actions but brings none, which is answered with error 5 instead of a
  // start.
  watch.startRunningPlanActivity(day, '', 1);
  await pass(2);
  expect(errors).toEqual([{ errorCode: 5 }]);

  watch.startRunningPlanActivity({ ...day, actionContent: [walk, run] }, '', 1);
  // 60 seconds of walking and about 40 of running: both actions have begun, and the 180 seconds of
  // the plan are not yet over.
  await pass(100);
  expect(actions.map(({ actionType, currentLap }) => [actionType, currentLap])).toEqual([
    [1, 1],
    [2, 2],
  ]);
  expect(completed).toEqual([]);
  await pass(100);
  expect(completed).toEqual([expect.objectContaining({ status: 0, secondsDuration: 180 })]);
});

/**
 * The version in the name is the one the watch reports after the update.
 */
const FILE = 'https://files.example/kova-vesk-2.3.0-a.bin';
const FIRMWARE = [{ fileUrl: FILE, md5: '' }];

test('a firmware transfer that breaks off leaves the watch waiting for the next one', async () => {
  const { watch, controls, heard } = await startWith('Kova Vesk');
  const states = heard('connect-state-changed');
  const reports = heard('firmware-status-v2');
  const versions = heard('firmware-info');

  controls.failNextTransfer('sending');
  watch.updateFirmwareSequential(FIRMWARE);
  await pass(20);
  expect(reports.at(-1)?.status).toBe(3);
  // The single state -2 means waiting for firmware; the watch doesn't pass through a
  // disconnection.
  expect(states.map(({ state }) => state)).toEqual([-2]);

  watch.updateFirmwareSequential(FIRMWARE);
  await pass(20);
  expect(reports.at(-1)?.status).toBe(6);
  expect(states.at(-1)?.state).toBe(2);
  watch.getFirmwareInfo();
  await pass(1);
  expect(versions).toEqual([{ version: '2.3.0' }]);
});

test('a watch whose update a restart has cut off waits for firmware, and no other does', async () => {
  const first = await startWith('Kova Vesk');
  first.watch.updateFirmwareSequential(FIRMWARE);
  // Long enough for the transfer to be under way, too short for it to end; the next start then
  // drops its timers.
  await pass(4);

  const { watch, heard } = await startWith('Orvalen Kova');
  await expect(Promise.all([watch.getDeviceGoals(), pass(1)])).resolves.toBeDefined();
  const states = heard('connect-state-changed');
  const stateOf = (model: string) => connect(watch, model).then(() => states.at(-1)?.state);
  // The awaits run one after the other, so the waiting watch is connected first and must not pass
  // its state on to the next.
  expect([await stateOf('Kova Vesk'), await stateOf('Orvalen Kova')]).toEqual([-2, 2]);
});

describe.each([
  [
    'firmware',
    (watch, fileUrl) => watch.updateFirmwareV2({ fileUrl, md5: '' }),
    'firmware-status-v2',
    [0, 3],
  ],
  ['a face', (watch, imageUrl) => watch.changeWatchFace({ imageUrl, fileName: '7' }), 'face-info', [-1]],
  [
    'a photo face',
    (watch, userImageUrl) => watch.changeWatchPhotoV2({ slotPosition: 0, userImageUrl } as CustomWatchFace),
    'face-info',
    [-1],
  ],
  ['GPS data', (watch, fileUrl) => watch.updateAGPS(fileUrl, 0, true), 'agps-update-fail', ['told']],
] satisfies [string, (watch: NativeWatchModule, address: string) => void, keyof NativeEvents, unknown[]][])(
  'a transfer of %s',
  (_, send, event, failures) => {
    // The rows of this inner table are run for each kind of transfer above.
    test.each<[string, string, (watch: NativeWatchModule) => void]>([
      ['an address', '', () => {}],
      ['a watch', FILE, (watch) => watch.disconnectCurrentDevice()],
      ['a watch in reach', FILE, () => simulator.watch.dropConnection()],
    ])('fails without %s, and leaves the watch as it was', async (_, address, prepare) => {
      const { watch, controls, heard } = await startWith('Orvalen Kova GPS');
      const reports = heard(event);
      const states = heard('connect-state-changed');
      prepare(watch);
      send(watch, address);
      await pass(20);
      // An event without a status counts as "told", even if its payload is empty. Silence gives
      // undefined, which is in none of the lists, so each failure has to be reported.
      expect(failures).toContain(reports.map((report) => Object(report).status ?? 'told').at(-1));
      controls.restoreConnection();
      await connect(watch, 'Orvalen Kova GPS');
      // State 2 and not -2: a transfer that never got going must not leave the watch waiting for
      // firmware.
      expect(states.at(-1)?.state).toBe(2);
    });
  },
);

test.each([
  ['Kova Vesk', 2, ['cw2', 'cw3', 'cw4', '1', '2', '3', '4', '5']],
  ['Kova Vesk GPS', -2, ['cw1', 'cw2', 'cw3', 'cw4', '1', '2', '3', '4']],
])('a full %s answers one more face with the status %i', async (model, status, fileNameList) => {
  const { watch, heard } = await startWith(model);
  const reports = heard('face-info');
  // Walks through the digits, so five faces are sent, each finished before the next. Both watches
  // end with eight faces: one gives up its first for the fifth, the other refuses the fifth.
  for (const fileName of '12345') {
    watch.changeWatchFace({ imageUrl: FILE, fileName });
    await pass(10);
  }
  const [faces] = await Promise.all([watch.getListWatchFace(), pass(1)]);
  expect([reports.at(-1)?.status, faces]).toEqual([status, { fileNameList }]);
});

test('two GPS files come one after the other', async () => {
  const { watch, heard } = await startWith('Orvalen Kova GPS');
  const reports = heard('agps-update-progress');
  const done = heard('agps-update-success');
  watch.updateAGPS(FILE, 0, false);
  await pass(2);
  // Asked for while the first file is still on its way.
  watch.updateAGPS(FILE, 1, false);
  await pass(20);
  const percents = reports.map(({ progress }) => Number(progress));
  // The first half, sorted, must appear twice in a row. Files that overlapped would mix their
  // percentages and break this order.
  const rising = percents.slice(0, percents.length / 2).sort((one, other) => one - other);
  expect(percents).toEqual([...rising, ...rising]);
  expect(done).toEqual([{ type: '0' }, { type: '1' }]);
});

test('the logs lie as an archive at the path that is answered', async () => {
  const path = await start().watch.shareLogs('OrvalenLogs.zip', false);
  const { bytesAt } = require('../files') as typeof import('../files');
  // A ZIP archive begins with these two bytes, the letters PK.
  expect([...(await bytesAt(`file://${path}`))].slice(0, 2)).toEqual([0x50, 0x4b]);
});

test.each([
  ['pressShutter', 'take-a-picture'],
  ['askForCamera', 'device-requested-camera-mode'],
  ['ringPhone', 'find-phone'],
] as const)('%s reaches the app only from a watch in reach', async (button, event) => {
  const { controls, heard } = await startWith('Kova Vesk');
  const presses = heard(event);
  controls[button]();
  controls.dropConnection();
  // The second press happens out of reach and must be lost, which leaves one event of the two.
  controls[button]();
  expect(presses).toHaveLength(1);
});

test('a watch that says nothing refuses a setting in the end', async () => {
  const { watch, controls } = await startWith('selaSport');
  controls.staySilent();
  // The expectation is attached before time passes, so the rejection finds a handler when it
  // comes. Awaiting it here would block, as the clock stands still until the next line.
  const setting = expect(watch.setGestureControl(true)).rejects.toThrow();
  await pass(10);
  await setting;
});
