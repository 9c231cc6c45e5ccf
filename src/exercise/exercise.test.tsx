/*
 * Runs the app's stores against a simulated watch and a simulated backend under a faked clock, and
 * checks what becomes of exercises on the phone and on the account. Before each test a new user
 * signs in and a watch is paired. Steps go through `does`, which acts and then moves the clock so
 * that the simulators can answer. Results are read in three places: the store's data, the
 * addresses of the upload requests, and the history that the backend returns. Exercises are told
 * apart by the time they began, so nearly every test carries that start along.
 */
import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { type SeededRandom, seededRandom } from 'simulator/life/seededRandom';
import { state } from 'simulator/watch/state';
import { dayjs } from 'ui-kit/base';
import { App } from '@/app/App';
import { activityTypes } from '@/bridge/codes';
import type { NativeEvents } from '@/bridge/nativeEvents';
import { Store, useAuthContext, useExerciseContext, usePairingContext, useUserContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { sleep } from '@/core/async';
import { Activity } from '@/core/backend/Activity';
import { apiV4 } from '@/core/backend/client';
import { User } from '@/core/backend/User';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Logger } from '@/core/logger';
import { Smartwatch } from '@/watch/Smartwatch';
import { travelHome, travelTo } from '../../test/travelTo';
import { ActivityHistoryService } from './history/ActivityHistoryService';
import { mapCoreActivityExtendedToApiActivity } from './history/mappers';
import { ACTIVITY_ERROR_CODES, ACTIVITY_STATE, GOAL_TYPES, NO_GOAL } from './vocabulary';

// Without the router no screen is rendered, and what runs of the app is the work it does outside
// its screens.
jest.mock('@/navigation/RouterContainer', () => ({ RouterContainer: () => null }));

const { watch } = globalThis.simulator;
const { NONE, STOPPED, STARTED, PAUSED, RESUMED, COMPLETED, TRYING_TO_COMPLETE, FAILED_TO_COMPLETE } =
  ACTIVITY_STATE;

/** How often chance plays: "7+300" is 300 times, from seed 7 on. */
const [first = 1, count = 3] = process.env.SEEDS?.split('+').map(Number) ?? [];
/**
 * "7+300" gives the seeds 7 to 306. Without the variable they are 1, 2 and 3.
 */
const SEEDS = Array.from({ length: count }, (_, index) => first + index);

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const PASSWORD = 'segredo123';

/**
 * The app sits in the same store as the hook under test, so its effects and the test's calls act
 * on the same state.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Store>
    <App />
    {children}
  </Store>
);

/**
 * One hook gathers every context, so that a single render serves them all. `useLogoutHelper` is
 * spread because its functions are called beside the stores.
 */
const useStores = () => ({
  exercise: useExerciseContext(),
  auth: useAuthContext(),
  user: useUserContext(),
  pairing: usePairingContext(),
  ...useLogoutHelper(),
});

let app: { result: { current: ReturnType<typeof useStores> }; unmount(): void };
let email: string;
let users = 0;
let post: jest.SpyInstance;

/**
 * These three are functions because `result.current` is replaced by each render and `app` by each
 * restart. A value kept across a step can be outdated.
 */
const data = () => app.result.current.exercise.data;
const actions = () => app.result.current.exercise.actions;
const current = () => data().currentActivity.current;

/**
 * The asynchronous form lets promises settle between timers, so an answer that leads to another
 * request is followed up within the same stretch of time.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Does something, and lets the watch and the backend answer. */
async function does<Result>(step: () => Result, milliseconds = SECOND) {
  // The step is started in one `act` and awaited only after the clock has moved. Awaiting it at
  // once would hang where it waits for a timer, as the faked clock doesn't run by itself.
  let result: Promise<Result> | undefined;
  await act(async () => {
    result = Promise.resolve(step());
    // The step may fail while the clock is being moved, when nobody awaits it yet. This keeps that
    // from counting as an unhandled rejection; the caller still gets the failure from the `await`
    // below.
    result.catch(() => {});
  });
  await pass(milliseconds);
  // The time given must cover all that the step waits for, or this never returns. Steps that take
  // longer are passed with `void`, which leaves nothing to wait for.
  return (await result) as Awaited<Result>;
}

/**
 * Stands in for the native side by emitting its event directly. No time passes, so the simulated
 * watch adds no later report of its own.
 */
const watchSays = <Name extends keyof NativeEvents>(name: Name, payload?: NativeEvents[Name]) =>
  does(() => DeviceEventEmitter.emit(name, payload), 0);

async function openApp() {
  app = renderHook(useStores, { wrapper });
  await pass(50);
}

/** Closes the app and opens it so much later. */
async function restart(closedFor = 0) {
  // The system time is set after the unmount and fires no timers. The hours pass as for a closed
  // app, without being played through.
  app.unmount();
  jest.setSystemTime(Date.now() + closedFor);
  await openApp();
}

const signIn = () =>
  act(async () => {
    // The credentials are put into the login flow before `signIn` is called, which takes no
    // arguments. `loginAfterLastUser` then gets its result.
    const { auth, loginAfterLastUser } = app.result.current;
    Object.assign(auth.data.loginFlowData.current, { email, password: PASSWORD });
    await loginAfterLastUser(await auth.actions.signIn());
  });

async function signInNewUser() {
  // The counter is not reset between tests, so each account has an address of its own, also where
  // one test needs two users.
  users += 1;
  email = `atleta${users}@orvalen.example`;
  await User.signUp('Nina', email, PASSWORD);
  await User.validateToken(email, backend.codes[email] ?? '');
  await signIn();
}

const signOut = () =>
  act(async () => {
    // Signing out takes both steps: the session ends first, then the stores are emptied. Tests
    // that call only `logout` of the user store mean something else.
    await app.result.current.auth.actions.signOut();
    await app.result.current.clearStateAfterLogoutOrDeletion();
  });

/** Starts a run from the phone, lets it go on for some seconds, and answers when it began. */
async function run(seconds = 10) {
  // The state is checked here so that a run that never began fails at once. The returned start is
  // the key by which `uploadsOf` and `entriesOf` find the exercise again.
  await does(() => actions().startActivityByType({ type: activityTypes.run }), seconds * SECOND);
  expect(data().activityState).toBe(STARTED);
  return current()?.startDate ?? '';
}

const sync = () => does(actions().syncHistoryActivityFromWatch);

/** A part of an exercise goes up a second later than the whole. */
const isOf = (start: string, time?: string) => Math.abs(dayjs(time).diff(start)) <= SECOND;

/** The addresses to which the exercise that began then was sent. */
const uploadsOf = (start: string) =>
  post.mock.calls
    .filter(([url, body]) => url.startsWith('/exercises') && isOf(start, body.registered_at))
    .map(([url]) => url);

/** The history's entries for the exercise that began then. */
async function entriesOf(start: string) {
  // Asks for the week in which the exercise began and keeps what lies within a second of its
  // start. A duplicate that began one second later is therefore counted too.
  const week = await does(() => actions().getWeeklyHistoryActivity(dayjs(start).startOf('week')), 0);
  return week.filter(({ startDate }) => isOf(start, startDate));
}

/**
 * The sums expected in the history tests are made of these figures: 600 seconds, 50 calories and
 * 1000 metres for each exercise, unless `store` is given others.
 */
const exerciseAt = (start: string) => ({
  type: activityTypes.run,
  startDate: dayjs(start).format(),
  secondsDuration: 600,
  calories: 50,
  watchDistanceInMeters: 1000,
});

/** Puts an exercise on the backend, and answers its id. */
const store = async (start: string, figures = {}) =>
  (await does(() => actions().sendActivityToService({ ...exerciseAt(start), ...figures }))) ?? 'refused';

// The clock is faked before the app opens, and storage, watch and backend are reset before that
// too, so nothing is carried over from the test before. Month 4 is May: the history tests count on
// today being 2026-05-13, at 15:00.
beforeEach(async () => {
  // A Wednesday.
  jest.useFakeTimers({ now: new Date(2026, 4, 13, 15) });
  jest.spyOn(console, 'log').mockImplementation();
  await AsyncStorage.clear();
  watch.reset();
  backend.recover();
  // The spy passes requests on to the simulated backend. `uploadsOf` reads its recorded calls, so
  // it counts attempts, whether or not they were answered.
  post = jest.spyOn(apiV4, 'post');
  await openApp();
  await signInNewUser();
  await act(() => watch.pair(DEVICE_MODEL.KOVA));
});

// The app goes first, so that it doesn't see the zone change. `travelHome` matters after the test
// that moves to another zone.
afterEach(() => {
  app.unmount();
  travelHome();
});

describe('a live exercise', () => {
  it('is followed through a pause and a lost connection, and stored once', async () => {
    await does(() => actions().setGoalDefinition(GOAL_TYPES.TIME, 3600));
    const start = await run();
    await does(actions().pauseActivity);
    expect(data().activityState).toBe(PAUSED);
    await does(actions().resumeActivity);
    expect(data().activityState).toBe(RESUMED);

    // Through 60 seconds without the watch `newRender` stays below 15, since only the first
    // seconds of the run were reported. Soon after the connection is back it passes 65: it follows
    // the watch's count, and doesn't go on from where it stood.
    await does(watch.dropConnection, 60 * SECOND);
    expect(data().newRender).toBeLessThan(15);
    await does(watch.restoreConnection, 5 * SECOND);
    expect(data().newRender).toBeGreaterThan(65);

    await does(watch.endExercise);
    const { id, secondsDuration, minBpm, maxBpm } = current() ?? {};
    // Ending the exercise sends it exactly once, to the address without a video.
    expect(uploadsOf(start)).toEqual(['/exercises']);
    expect(await entriesOf(start)).toMatchObject([{ id, secondsDuration, minBpm, maxBpm, name: 'Corrida' }]);
    expect(data()).toMatchObject({
      activityState: COMPLETED,
      goal: NO_GOAL,
      latestActivity: [{ id }],
      exerciseHomeData: { data: { secondsDuration } },
    });

    // The first sync finds it held and has the watch delete it.
    await sync();
    await sync();
    // One upload is from the end and one from the first sync. The second sync adds none, because
    // the watch has deleted its record by then, and the account still holds a single entry.
    expect(uploadsOf(start)).toHaveLength(2);
    expect(await entriesOf(start)).toHaveLength(1);
  });

  // The last column is the number of uploads. A retry does send the exercise again, so there the
  // backend has to recognise it for one entry to remain.
  it.each([
    ['on the phone and on the watch', () => actions().stopActivity(), 1],
    ['by a watch that reports it twice', () => DeviceEventEmitter.emit('activity-completed-v2', null), 1],
    ['by a retry', () => void actions().completeOngoingActivity(), 2],
  ])('is one entry when it is ended twice at once, %s', async (_, endAgain, uploads) => {
    const start = await run();
    // Both endings are called in the same step, before either can be answered.
    await does(() => [watch.endExercise(), endAgain()]);
    expect(uploadsOf(start)).toHaveLength(uploads);
    expect(await entriesOf(start)).toMatchObject([{ id: current()?.id }]);
    expect(data().activityState).toBe(COMPLETED);
  });

  it.each([
    ['the app was closed', restart],
    ['the watch was away', () => does(watch.dropConnection)],
  ])('is stored with the heart rates of the time in which %s', async (_, meanwhile) => {
    const start = await run();
    await meanwhile();
    // No timer fires during this hour, so the phone hears no report while it passes. The heart
    // rates have to reach it afterwards.
    jest.setSystemTime(Date.now() + HOUR);
    await does(watch.endExercise);
    await does(watch.restoreConnection, 2 * SECOND);
    const rates = current()?.bpmList ?? [];
    // Lowest and highest rate on the account must agree with the full list, and not just with what
    // the phone heard while it was listening.
    expect(await entriesOf(start)).toMatchObject([
      { minBpm: Math.min(...rates), maxBpm: Math.max(...rates) },
    ]);
  });

  it('ends without an id when its upload fails, and comes with the next sync', async () => {
    const start = await run();
    backend.disturb({ path: '/exercises', status: 500 });
    await does(watch.endExercise);
    // A refused upload doesn't hold up the end: the state is COMPLETED all the same, and only the
    // missing id shows that the account hasn't confirmed it.
    expect([data().activityState, current()?.id]).toEqual([COMPLETED, undefined]);
    await sync();
    expect(await entriesOf(start)).toHaveLength(1);
  });

  it('can be completed again after a failure, with its video', async () => {
    const start = await run();
    // Here the sending itself throws, which leads to FAILED_TO_COMPLETE. A 500 from the backend,
    // as in the test before, still ends in COMPLETED.
    jest.spyOn(ActivityHistoryService, 'sendActivityToService').mockRejectedValueOnce(new Error('broken'));
    await does(() => actions().stopActivity('7'));
    expect(data().activityState).toBe(FAILED_TO_COMPLETE);
    // The retry is given no video, so the "7" in the expected address must have been kept from the
    // first attempt.
    await does(actions().completeOngoingActivity);
    expect([data().activityState, ...uploadsOf(start)]).toEqual([COMPLETED, '/exercises?video_id=7']);
  });

  it('keeps its video when a sync comes during its slow upload', async () => {
    const start = await run();
    // The upload takes five seconds and the stop waits for one, so the sync finds it still on its
    // way. The sync must leave it alone, as a second request would show up in the list below.
    backend.disturb({ path: '/exercises', delay: 5 * SECOND });
    await does(() => actions().stopActivity('7'));
    await sync();
    expect(uploadsOf(start)).toEqual(['/exercises?video_id=7']);
  });

  // The order matters: with the connection gone first, the phone hears nothing of the end that the
  // watch records later.
  async function giveUp() {
    await does(watch.dropConnection);
    await does(actions().abortActivity);
    await does(watch.endExercise);
  }

  it.each([
    [
      'ended without a net',
      async () => {
        backend.offline = true;
        await does(() => actions().stopActivity('7'));
        backend.recover();
      },
    ],
    ['given up while the watch was away', giveUp],
    [
      'given up for days, and went up in part',
      async () => {
        await giveUp();
        await restart(25 * HOUR);
        await pass(60 * SECOND);
        // After a day the phone sends the part it saw, and already that part must carry the video.
        expect(post).toHaveBeenLastCalledWith('/exercises?video_id=7', expect.anything(), expect.anything());
      },
    ],
    [
      'followed by another one out of reach',
      async () => {
        // The watch ends the run and begins another one unheard. On its return the phone finds a
        // different exercise going on, and has to keep the video with the first.
        await does(watch.dropConnection);
        await does(watch.endExercise);
        await does(watch.startExercise);
        await does(watch.restoreConnection, 5 * SECOND);
        expect(data().activityState).toBe(STARTED);
      },
    ],
  ])('is stored with its video when it was %s', async (_, end) => {
    const start = await run();
    // The video is set directly, as only the first case hands it to `stopActivity`.
    data().trainingVideoIdRef.current = '7';
    await end();
    // Forgets the uploads made so far, so that the first address below is one sent after the
    // restart.
    post.mockClear();
    await restart();
    await does(watch.restoreConnection, 5 * SECOND);
    await sync();
    expect(uploadsOf(start)[0]).toBe('/exercises?video_id=7');
    expect(await entriesOf(start)).toHaveLength(1);
  });

  it.each([
    ['is there', sync],
    ['stays away', () => does(watch.dropConnection)],
  ])('stays deleted when only the answer to its upload got lost, and the watch %s', async (_, meanwhile) => {
    const start = await run();
    // The backend stores the exercise, but the phone never learns the id. It has reason to send it
    // again, and that is what must not undo the deletion.
    backend.disturb({ path: '/exercises', method: 'POST', answerLost: true });
    await does(watch.endExercise);
    const [entry] = await entriesOf(start);
    await does(() => actions().deleteExercise(entry?.id ?? ''));
    await meanwhile();
    // More than a day passes, which is when the phone sends by itself what it still holds of an
    // exercise. Afterwards the watch returns with its own record, and the entry must stay away in
    // both cases.
    await restart(25 * HOUR);
    await pass(60 * SECOND);
    expect(await entriesOf(start)).toEqual([]);
    await does(watch.restoreConnection, 5 * SECOND);
    await sync();
    expect(await entriesOf(start)).toEqual([]);
  });

  // The number is how many entries are expected. Another watch, another kind, or 600 seconds
  // against some ten make a second exercise; 40 seconds, or nothing known of kind and length,
  // still count as the same one.
  it.each([
    ['of another watch', 2, 'otarn', {}],
    ['of another kind', 2, 'okova', { type: activityTypes.yoga }],
    ['that lasted longer', 2, 'okova', { secondsDuration: 600 }],
    ['of which the watch has lost the last seconds', 1, 'okova', { secondsDuration: 40 }],
    ['of which nothing is known', 1, '', { type: undefined, secondsDuration: undefined }],
  ])('and one %s that began a second later are %i', async (_, exercises, smart_watch_slug, figures) => {
    const start = await run();
    await does(watch.endExercise);
    const startDate = dayjs(start).add(1, 'second').format();
    const other = { ...exerciseAt(startDate), secondsDuration: 5, ...figures };
    // The slug comes after the mapped fields and so replaces whatever the mapper has put there.
    const body = { ...mapCoreActivityExtendedToApiActivity(other), smart_watch_slug };
    // Goes to the backend past the store's actions, as if something other than this app had stored
    // the entry.
    await does(() => Activity.syncHistoryActivityToService(body));
    await sync();
    expect(await entriesOf(start)).toHaveLength(exercises);
  });

  it('is deleted by a second try where the answer to the first got lost', async () => {
    const start = await run();
    await does(watch.endExercise);
    const id = current()?.id ?? '';
    backend.disturb({ path: '/exercises', method: 'DELETE', answerLost: true });
    // The backend has deleted the entry although the call fails. The second try thus asks for an
    // id that is gone, and has to count as done for the list and `deletedId` to be right.
    await expect(does(() => actions().deleteExercise(id))).rejects.toBeUndefined();
    await does(() => actions().deleteExercise(id));
    expect([data().latestActivity, data().deletedId, await entriesOf(start)]).toEqual([[], id, []]);
  });

  it('is not recorded as the video of the one before', async () => {
    await run();
    // The video belongs to the exercise being stopped. The next one is begun and ended on the
    // watch, and must go up without it.
    await does(() => actions().stopActivity('7'));
    await does(watch.startExercise, 5 * SECOND);
    await does(watch.endExercise);
    expect(uploadsOf(current()?.startDate ?? '')).toEqual(['/exercises']);
  });

  it.each([
    ['another one has begun', () => does(watch.startExercise), STARTED],
    ['a reset', () => does(actions().resetExercise), NONE],
    ['a sign-out', signOut, NONE],
  ])('takes no answer to its upload after %s', async (_, meanwhile, state) => {
    await run();
    // The answer is due three seconds after the end. One second is spent on ending and about one
    // on what happens meanwhile, so the two seconds further down let it arrive late.
    backend.disturb({ path: '/exercises', delay: 3 * SECOND });
    await does(watch.endExercise);
    expect(data().activityState).toBe(TRYING_TO_COMPLETE);
    await meanwhile();
    // Set up after the interruption, so that it counts only the requests that follow the late
    // answer.
    const get = jest.spyOn(apiV4, 'get');
    await pass(2 * SECOND);
    expect([data().activityState, current()?.id]).toEqual([state, undefined]);
    // The home screen of a user who is still there learns of the upload.
    expect(get.mock.calls.length > 0).toBe(meanwhile !== signOut);
  });

  it('tells why it does not start', async () => {
    await does(() => watch.setBattery(5));
    await does(() => actions().startActivityByType({ type: activityTypes.run }), 5 * SECOND);
    expect(Number(data().activityErrorCode)).toBe(ACTIVITY_ERROR_CODES.DEVICE_WITH_LOW_BATTERY);
    await does(actions().resetExercise);
    expect(data()).toMatchObject({ activityState: NONE, activityErrorCode: null });
  });

  // A type of 0 is an exercise like any other, whereas no type at all sends no command. Location
  // is switched on unless the caller has said false.
  it.each([
    [{ type: 3 }, [[{ type: 3, locationEnabled: true }]]],
    [
      { type: 0, locationEnabled: false, hrMaxValue: 170 },
      [[{ type: 0, locationEnabled: false, hrMaxValue: 170 }]],
    ],
    [{}, []],
  ])('is started with %j as %j', async (start, sent) => {
    const command = jest.spyOn(Smartwatch, 'startActivityByTypeV2');
    await does(() => actions().startActivityByType(start));
    expect(command.mock.calls).toEqual(sent);
  });
});

describe("the watch's reports", () => {
  // A rate of 0 or none at all is not a measurement and must not pull the minimum down: 120, 0,
  // 100 and 140 range from 100 to 140.
  it.each([
    [[120, 0, 100, 140], 100, 140],
    [[0, 120], 120, 120],
    [[90, undefined], 90, 90],
  ])('of the heart rates %j range from %d to %d', async (rates, minBpm, maxBpm) => {
    // Each rate comes in a report of its own, so the range has to be built up from one report to
    // the next.
    for (const averageBpm of rates) await watchSays('activity-update-v2', { averageBpm });
    expect(current()).toMatchObject({ minBpm, maxBpm });
  });

  it('change nothing when they are empty or repeat the start', async () => {
    await watchSays('activity-status-v2', { status: STARTED, calories: 5 });
    for (const name of ['activity-status-v2', 'activity-update-v2', 'activity-error'] as const)
      await watchSays(name);
    // A start reported with 2, as number or as text, leaves the exercise as it is. One with null
    // begins afresh and clears it, as the end of this test shows.
    for (const repeated of [2, '2']) await watchSays('activity-started-v2', repeated);
    expect(data()).toMatchObject({ activityState: STARTED, activityErrorCode: null });
    expect(current()).toMatchObject({ calories: 5 });
    await watchSays('activity-started-v2', null);
    expect(current()).toBeNull();
  });

  it('of the end are left to the sync after one that says "stopped"', async () => {
    const start = await run();
    await watchSays('activity-status-v2', { ...current(), status: STOPPED });
    await watchSays('activity-completed-v2', current());
    // The addresses are spread behind the state, so a list of the state alone also says that
    // nothing was uploaded. Other tests here use the same form.
    expect([data().activityState, ...uploadsOf(start)]).toEqual([STOPPED]);
  });

  it('leave neither heart rates nor route in the log', async () => {
    const log = jest.spyOn(Logger, 'log');
    await run();
    // Shows that the log was written to at all; otherwise the next check would also pass on an
    // empty one.
    expect(log).toHaveBeenCalledWith('handleActivityStatus', STARTED);
    expect(JSON.stringify(log.mock.calls)).not.toMatch(/bpm|latitude/i);
  });
});

describe('an exercise that is aborted while the watch is away', () => {
  /** The phone sees ten seconds of it, the watch two minutes more. */
  async function cutRun() {
    const start = await run();
    await does(watch.dropConnection);
    // The two minutes pass after the abort, and only the watch counts them. Ten seconds on the
    // phone thus stand against about 130 on the watch.
    await does(actions().abortActivity, 120 * SECOND);
    await does(watch.endExercise);
    expect([data().activityState, ...uploadsOf(start)]).toEqual([COMPLETED]);
    return start;
  }

  /** The user waits for his watch no longer: it is still away, and keeps what it has recorded. */
  const unpair = () => does(app.result.current.pairing.actions.disconnectDevice);

  // A list of lengths checks two things at once: a second entry would add a second number, and a
  // part would show as about 10 instead of 130.
  const secondsOf = async (start: string) =>
    (await entriesOf(start)).map((entry) => entry.secondsDuration ?? 0);

  it.each([
    ['in the same run of the app', async () => {}],
    ['after a restart', restart],
    ['after an app that was closed for two days', () => restart(48 * HOUR)],
  ])('is whole and there once when the watch is back, %s', async (_, meanwhile) => {
    const start = await cutRun();
    await meanwhile();
    await does(watch.restoreConnection, 60 * SECOND);
    await sync();
    const uploads = uploadsOf(start).length;
    // A precision of -1 allows a difference of less than 5, so anything between 125 and 135
    // passes. That leaves room for the seconds that the steps themselves take.
    expect(await secondsOf(start)).toEqual([expect.closeTo(130, -1)]);

    await does(watch.dropConnection);
    await restart(48 * HOUR);
    await pass(60 * SECOND);
    // Two days later nothing more goes up: once the whole record is stored, the phone must no
    // longer hold its part ready to send.
    expect(uploadsOf(start)).toHaveLength(uploads);
  });

  it('is whole when the app was opened without the watch for days', async () => {
    const start = await cutRun();
    // Each round is longer than the day after which the phone sends its own part. The account
    // therefore holds some ten seconds of the run when the watch returns, and these have to be
    // replaced.
    for (let day = 0; day < 2; day += 1) {
      await restart(25 * HOUR);
      await pass(60 * SECOND);
    }
    await does(watch.restoreConnection, 60 * SECOND);
    await sync();
    await sync();
    expect(await secondsOf(start)).toEqual([expect.closeTo(130, -1)]);
  });

  it('waits for the sync of a watch that is connected, however long that takes', async () => {
    const start = await cutRun();
    // The app stays open here, and over a day goes by. With the watch connected again the phone
    // must still not send its part, since the next sync will bring the whole.
    jest.setSystemTime(Date.now() + 25 * HOUR);
    await does(watch.restoreConnection, 5 * SECOND);
    await pass(120 * SECOND);
    await sync();
    expect(await secondsOf(start)).toEqual([expect.closeTo(130, -1)]);
  });

  it('is not stored in part while the watch, a day later, still records it', async () => {
    const start = await run();
    await does(watch.dropConnection);
    await does(actions().abortActivity, 20 * SECOND);
    // A pause keeps the exercise open on the watch through the following 25 hours. The sync gets
    // no finished record of it, and the phone's part must not take its place.
    await does(watch.pauseExercise, 0);
    jest.setSystemTime(Date.now() + 25 * HOUR);
    await does(watch.restoreConnection, 2 * SECOND);
    await sync();
    expect(uploadsOf(start)).toEqual([]);
  });

  // The number is the length last told to the phone. The 160 come from 30 more seconds of hearing
  // the watch after the 130 that had passed by its return.
  it.each<[string, number, () => Promise<unknown>]>([
    ['has gone on with it', 130, () => does(watch.restoreConnection, 5 * SECOND)],
    [
      'has ended it',
      160,
      async () => {
        await does(watch.restoreConnection, 30 * SECOND);
        await does(watch.endExercise);
      },
    ],
    [
      'has handed it to a sync without a net',
      130,
      async () => {
        await does(() => {
          // The sync is left running, and the watch's answer is emitted by hand in the same step.
          // The sync so receives a record of 130 seconds that it can't upload.
          void actions().syncHistoryActivityFromWatch();
          DeviceEventEmitter.emit('history-activity-v2', {
            historyactivity: [{ ...current(), secondsDuration: 130 }],
          });
        });
      },
    ],
    [
      'has ended it after its part went up without an answer',
      130,
      async () => {
        await does(watch.endExercise);
        // The surrounding test has already taken the net away. It must be back for the part to
        // reach the backend, and is taken away again before the watch returns.
        backend.recover();
        backend.disturb({ path: '/exercises', method: 'POST', answerLost: true });
        await restart(25 * HOUR);
        await pass(60 * SECOND);
        backend.offline = true;
        await does(watch.restoreConnection, 5 * SECOND);
      },
    ],
    [
      'was given up a second time',
      160,
      async () => {
        await does(actions().resetExercise);
        await does(watch.restoreConnection, 30 * SECOND);
        // Given up with no further time, so the length stays at what the watch had told until
        // then.
        await does(actions().abortActivity, 0);
      },
    ],
  ])(
    'is stored as far as it was told by a watch that %s, and is given up then',
    async (_, seconds, meanwhile) => {
      const start = await run();
      await does(watch.dropConnection);
      await does(actions().abortActivity, 120 * SECOND);
      backend.offline = true;
      await meanwhile();
      await does(watch.dropConnection);
      // With the watch unpaired, no sync can bring the record any more. What is stored a day later
      // can come only from what the phone has kept.
      await unpair();
      backend.recover();
      await restart(25 * HOUR);
      await pass(60 * SECOND);
      expect(await secondsOf(start)).toEqual([expect.closeTo(seconds, -1)]);
    },
  );

  it.each(['{}', '[null]'])('is no longer waited for when it is stored as %s', async (broken) => {
    const start = await cutRun();
    // Looks for the key by a part of its name. Both values are valid JSON of the wrong shape: one
    // is no list, the other a list without an exercise in it.
    const key = (await AsyncStorage.getAllKeys()).find((key) => key.includes('cutExercises'));
    await AsyncStorage.setItem(String(key), broken);
    await restart(25 * HOUR);
    await pass(60 * SECOND);
    expect(uploadsOf(start)).toEqual([]);
  });

  it('ends also when the watch has told next to nothing of it', async () => {
    // One second is reported without any start before it, so the abort works on an exercise of
    // which hardly anything is filled in.
    await watchSays('activity-update-v2', { secondsDuration: 1 });
    await does(actions().abortActivity);
    expect(data().activityState).toBe(COMPLETED);
  });

  it.each([
    ['its watch was given up', unpair],
    ['its watch was last there', async () => {}],
  ])('is stored as the phone saw it a day after %s, and tried again without a net', async (_, lose) => {
    const start = await cutRun();
    await lose();
    // 23.9 hours are 23 hours and 54 minutes. With the minute after it and the two of the run this
    // is still short of a day, so nothing may be sent yet.
    await restart(23.9 * HOUR);
    await pass(60 * SECOND);
    expect(uploadsOf(start)).toEqual([]);

    backend.offline = true;
    // These six minutes cross the full day while there is no net. The attempt that falls due must
    // leave the exercise in place for the restart.
    await pass(0.1 * HOUR);
    backend.recover();
    await restart();
    await pass(60 * SECOND);
    expect(await secondsOf(start)).toEqual([expect.closeTo(10, -1)]);
    expect(data().latestActivity).toHaveLength(1);

    await restart();
    await pass(60 * SECOND);
    // Another restart sends nothing more, so a part that was stored is not kept for another try.
    expect(uploadsOf(start)).toHaveLength(1);
  });

  it('is stored under its own model by the first sync, a day later, of a watch that has no record of it', async () => {
    const start = await cutRun();
    // The reset takes the record from the watch, and a watch of another model is paired. Only the
    // phone still knows of the run, and it must store it under the model that recorded it.
    await does(watch.reset);
    await act(() => watch.pair(DEVICE_MODEL.TARN));
    await sync();
    expect(uploadsOf(start)).toEqual([]);
    jest.setSystemTime(Date.now() + 24 * HOUR);
    await sync();
    expect(await entriesOf(start)).toMatchObject([{ provider: DEVICE_MODEL.KOVA, name: 'Corrida' }]);
  });

  // Shared by several tests below: pairs the model that `beforeEach` has paired, so that records
  // made by it can be synced again.
  const pair = () => act(() => watch.pair(DEVICE_MODEL.KOVA));

  it.each([
    ['back', async () => {}, async () => {}],
    ['later paired again', unpair, pair],
    [
      'later paired with another phone',
      unpair,
      async () => {
        // With its storage emptied the phone no longer knows that it ever sent a part. The
        // account's own entry is then the only thing by which the part can be recognised.
        await AsyncStorage.clear();
        await restart();
        await signIn();
        await pair();
      },
    ],
  ])(
    'gives way to the record of a watch that is %s, with what its user has said of it',
    async (_, lose, comeBack) => {
      const start = await cutRun();
      await lose();
      await restart(25 * HOUR);
      await pass(60 * SECOND);
      const [part] = await entriesOf(start);
      expect(part?.secondsDuration).toBeCloseTo(10, -1);
      // The rating is given to the entry of the part. It must still be there when the watch's
      // record, with its 130 seconds, has taken that entry's place.
      await does(() => actions().updateExerciseEffort(part?.id ?? '', 3));

      await does(watch.restoreConnection);
      await comeBack();
      await sync();
      await sync();
      expect(await entriesOf(start)).toMatchObject([{ secondsDuration: expect.closeTo(130, -1), effort: 3 }]);
    },
  );

  it('gives way also where the watch is back while its part is on its slow way', async () => {
    const start = await cutRun();
    // Twenty seconds are long enough for the watch to come back and be synced before the part's
    // upload is answered. The part then arrives after the whole, and must not remain beside it.
    backend.disturb({ path: '/exercises', method: 'POST', delay: 20 * SECOND });
    await restart(25 * HOUR);
    await pass(31 * SECOND);
    await does(watch.restoreConnection, 5 * SECOND);
    await sync();
    await pass(20 * SECOND);
    expect(await secondsOf(start)).toEqual([expect.closeTo(130, -1)]);
  });

  /** The account has what the phone saw of it, and the watch is back. */
  async function runStoredInPart() {
    const start = await cutRun();
    await restart(25 * HOUR);
    await pass(60 * SECOND);
    await does(watch.restoreConnection, 5 * SECOND);
    return start;
  }

  it('gives way also where requests fail until the watch has deleted its record', async () => {
    const start = await runStoredInPart();
    // The fault has no end of its own, so both syncs below run into it. It lasts until `recover`
    // is called.
    backend.disturb({ path: '/exercises', method: 'GET', status: 500, times: Number.POSITIVE_INFINITY });
    for (const _sync of [1, 2]) await sync();
    backend.recover();
    // By now the watch has deleted its record. The whole length can still come out only if the
    // phone has kept it through the failed requests.
    await sync();
    expect(await secondsOf(start)).toEqual([expect.closeTo(130, -1)]);
  });

  it.each([
    ['is answered late', 3],
    ['gets no answer', 9],
  ])("is not the next user's where its own leaves while its part gives way, which %s", async (_, seconds) => {
    const start = await runStoredInPart();
    backend.disturb({ path: '/exercises', method: 'GET', delay: seconds * SECOND, times: 9 });
    // The sync is neither awaited nor allowed to fail the test, because the sign-out has to fall
    // into the middle of it, after two seconds.
    await does(
      () =>
        void actions()
          .syncHistoryActivityFromWatch()
          .catch(() => {}),
      2 * SECOND,
    );
    await signOut();
    backend.recover();
    // The next user has the same phone and the same watch, yet must get neither the part nor the
    // record of the one before.
    await signInNewUser();
    await pass(5 * SECOND);
    await pair();
    await sync();
    expect(await entriesOf(start)).toEqual([]);
  });

  it.each([
    ['an exercise is begun with another', () => does(watch.startExercise, 5 * SECOND)],
    ['it is given up with another', () => does(actions().abortActivity)],
    ['no watch is paired any more', () => unpair().then(() => does(actions().abortActivity))],
  ])("stays its own watch's, and is there once, when %s", async (_, leave) => {
    const start = await run();
    // The run goes on while a watch of another model is paired. From here on the phone must keep
    // the exercise apart from whatever the new watch does.
    await act(() => watch.pair(DEVICE_MODEL.SELA_GPS));
    await leave();
    await does(watch.dropConnection);
    await restart(25 * HOUR);
    await pass(60 * SECOND);
    expect(await entriesOf(start)).toMatchObject([{ provider: DEVICE_MODEL.KOVA, name: 'Corrida' }]);
    await does(watch.restoreConnection);
    await pair();
    await does(watch.endExercise);
    // The first watch is paired again and hands over its record. Since the part is already stored
    // under that model, the two have to end up as one entry.
    for (const _sync of [1, 2]) await sync();
    expect(await entriesOf(start)).toHaveLength(1);
  });

  it.each([
    ['waits for its user who was thrown out', signIn, 1],
    ["is not the next user's", signInNewUser, 0],
  ])('%s', async (_, enter, uploads) => {
    const start = await cutRun();
    await unpair();
    // Only the user store's logout is called, without the clearing that `signOut` does. What was
    // cut short stays on the phone, and may be sent only if the same user signs in again.
    await does(app.result.current.user.actions.logout);
    await restart(25 * HOUR);
    await pass(60 * SECOND);
    await enter();
    await pass(60 * SECOND);
    expect(uploadsOf(start)).toHaveLength(uploads);
  });
});

describe('the account', () => {
  // Under these disturbances a sync may fail. That is no failure of the test, which judges only
  // what the account holds at the end.
  const noMatter = () => {};

  // The keys are also the words in which a failing story is told. Some events only set a fault and
  // let no time pass; it then meets whichever request comes next, or is lifted by `recover`.
  const EVENTS: Record<string, (random: SeededRandom) => unknown> = {
    'the watch begins another': () => does(() => watch.startExercise()),
    'the watch ends it': () => does(watch.endExercise),
    'the phone ends it': () => does(() => actions().stopActivity()),
    'the connection is lost, and the phone gives up': async () => {
      await does(watch.dropConnection);
      await does(actions().abortActivity);
    },
    'the connection is lost': () => does(watch.dropConnection),
    'the connection is back': () => does(watch.restoreConnection),
    'the net is gone': () => Object.assign(backend, { offline: true }),
    'the net is back': () => Object.assign(backend, { offline: false }),
    'an upload is lost': () => backend.disturb({ path: '/exercises', lost: true }),
    'an answer is lost': () => backend.disturb({ path: '/exercises', answerLost: true }),
    'an upload takes long': ({ between }) =>
      backend.disturb({ path: '/exercises', delay: between(0, 30) * SECOND }),
    'a sync': () => does(() => void actions().syncHistoryActivityFromWatch().catch(noMatter), 25 * SECOND),
    'a restart': () => restart(),
    'a day without the app': () => restart(25 * HOUR),
    'the watch is away, and given up': async () => {
      await does(watch.dropConnection);
      await does(app.result.current.pairing.actions.disconnectDevice);
    },
    'the watch is away, and its user signs out and in again': async () => {
      await does(watch.dropConnection);
      // The net has to be back, as signing out and in needs the backend. What was cut short is
      // sent off first and gets three seconds before its user leaves.
      backend.recover();
      await does(() => void actions().sendCutExercises(), 3 * SECOND);
      await signOut();
      await signIn();
    },
  };

  async function recover() {
    backend.recover();
    await does(watch.restoreConnection, 5 * SECOND);
    // An event may have unpaired the watch. Pairing happens only then, so a watch that is still
    // paired is merely connected again.
    if (!app.result.current.pairing.data.lastPairedDeviceModel)
      await act(() => watch.pair(DEVICE_MODEL.KOVA));
  }

  /** The lengths of the exercises that the watch has recorded, by their starts. */
  const recorded = () =>
    Object.values(state.memories).flatMap((memory) =>
      (memory?.exercises ?? []).map(
        ({ startDate = '', secondsDuration = 0 }) => [startDate, secondsDuration] as const,
      ),
    );

  it.each(SEEDS)('holds every exercise once and whole, whatever happens (seed %i)', async (seed) => {
    // All chance is drawn from the seed, so a failing seed plays the same story again.
    const { between, chance, ...others } = seededRandom(`exercises ${seed}`);
    const story = [`Seed ${seed}`];
    const lived = new Map<string, number>();
    const names = Object.keys(EVENTS);
    for (let exercises = between(1, 4); exercises > 0; exercises -= 1) {
      await recover();
      // Ends what the round before may have left running, so that the start in the next line meets
      // a free watch.
      await does(watch.endExercise);
      await does(() => actions().startActivityByType({ type: activityTypes.run }), between(5, 60) * SECOND);
      for (let events = between(1, 7); events > 0; events -= 1) {
        const name = names[Math.floor(between(0, names.length))] ?? '';
        story.push(`${dayjs().format('DD HH:mm:ss')} ${name}`);
        await EVENTS[name]?.({ between, chance, ...others });
        await pass(between(0, 100) * SECOND);
        // Noted after each event because the watch deletes a record once it has been synced, and a
        // look at the end would miss it. A later, longer length replaces the earlier one under the
        // same start.
        for (const [start, seconds] of recorded()) lived.set(start, seconds);
      }
    }
    await recover();
    await does(watch.endExercise, 5 * SECOND);
    for (const [start, seconds] of recorded()) lived.set(start, seconds);
    // One sync may not settle everything: a record can need one to be stored and another before
    // the watch deletes it. By the third, things must have come to rest.
    for (let syncs = 0; syncs < 3; syncs += 1) await sync();

    // Lengths are summed for each start. An exercise of 60 seconds stored twice gives 120, one
    // that is missing gives 0, and neither matches what was lived.
    const held: typeof lived = new Map();
    for (const start of lived.keys())
      held.set(
        start,
        (await entriesOf(start)).reduce((sum, { secondsDuration = 0 }) => sum + secondsDuration, 0),
      );
    // The story tells what led there.
    expect([...story, held]).toEqual([...story, lived]);
  });
});

describe('the history', () => {
  it('sums a month by its days, the last one included', async () => {
    await store('2026-03-31T23:00', { calories: 1.4 });
    await store('2026-03-31T07:00', { calories: 1.4, watchDistanceInMeters: 250 });
    await store('2026-03-01T00:00');
    await store('2026-04-01T00:00');
    const month = await does(() => actions().getMonthlyHistoryActivity(new Date(2026, 2, 1)));
    const days = month.formattedMonthlyActivities.map(({ date, ...sums }) => ({
      day: date.format('DD/MM'),
      ...sums,
    }));
    expect([month.monthlyActivities.length, days.length]).toEqual([3, 31]);
    // The calories show that rounding follows the sum: 1.4 and 1.4 make 2.8, hence 3, whereas
    // rounding each first would give 2. The first of April falls outside, and empty days are
    // filtered out here.
    expect(days.filter(({ duration }) => duration > 0)).toEqual([
      { day: '01/03', calories: 50, duration: 600, distance: 1000 },
      { day: '31/03', calories: 3, duration: 1200, distance: 1250 },
    ]);
  });

  it('asks for a week up to the midnight of its last day, also when the next midnight is skipped', async () => {
    // Midnight is at 04:00 UTC there in that week, so the request must end with the start of 6
    // September. The night after it the clocks go forward at midnight, and 7 September begins at
    // 01:00.
    travelTo('America/Santiago');
    const ask = jest.spyOn(Activity, 'syncHistoryActivityFromService');
    await does(() => actions().getWeeklyHistoryActivity('2025-08-31'));
    expect(ask).toHaveBeenCalledWith(100, undefined, '2025-08-31T04:00:00.000Z', '2025-09-06T04:00:00.000Z');
  });

  // Today is 13 May. A week from the 6th is over and may be answered from memory; one from the 7th
  // still includes today and is asked for again, also when it has ended since. Any change to an
  // exercise within the week makes its remembered answer useless.
  it.each<[string, string, (id: string) => unknown, boolean, number]>([
    ['a week that is over', '2026-05-06', () => {}, false, 1],
    ['a week on its last day', '2026-05-07', () => {}, false, 2],
    ['a week that has ended since', '2026-05-07', () => jest.setSystemTime(Date.now() + 24 * HOUR), false, 2],
    ['a week to be refreshed', '2026-05-06', () => {}, true, 2],
    [
      'a week around an upload',
      '2026-05-06',
      () => actions().sendActivityToService(exerciseAt('2026-05-09')),
      false,
      2,
    ],
    ['a week around a naming', '2026-05-06', (id) => actions().updateCustomName(id, 'Skate'), false, 2],
    ['a week around a rating', '2026-05-06', (id) => actions().updateExerciseEffort(id, 3), false, 2],
    ['a week around a deletion', '2026-05-06', (id) => actions().deleteExercise(id), false, 2],
  ])('asks for %s as often as it must', async (_, firstDay, between, refresh, requests) => {
    const id = await store('2026-05-08T10:00');
    const ask = jest.spyOn(Activity, 'syncHistoryActivityFromService');
    await does(() => actions().getWeeklyHistoryActivity(firstDay));
    await does(() => between(id));
    await does(() => actions().getWeeklyHistoryActivity(firstDay, refresh));
    // Counts only requests that begin with this week, since the step in between may itself ask for
    // other periods.
    expect(ask.mock.calls.filter(([, , start]) => dayjs(start).isSame(firstDay))).toHaveLength(requests);
  });

  it("keeps today's totals right through a start, a restart and a deletion", async () => {
    const id = await store('2026-05-13T08:00');
    await store('2026-05-13T09:00');
    await store('2026-05-12T23:00');
    await does(actions().resetExercise);
    await restart();
    // Two of the three exercises began today, which makes 2 x 50 calories, 2 x 1000 metres and 2 x
    // 600 seconds. The one from 23:00 the evening before is left out.
    expect(data().exerciseHomeData?.data).toEqual({
      calories: 100,
      distanceMeters: 2000,
      secondsDuration: 1200,
    });
    await does(() => actions().deleteExercise(id));
    expect(data().exerciseHomeData?.data.calories).toBe(50);
  });

  it("takes no totals that come after midnight for the new day's", async () => {
    await store('2026-05-13T08:00');
    await does(actions().getTodayHistoryActivity);
    // Two seconds before midnight a request is sent whose answer takes four. It arrives on the
    // 14th but tells of the 13th, and the stored time must say so.
    jest.setSystemTime(new Date('2026-05-13T23:59:58'));
    backend.disturb({ delay: 4 * SECOND });
    await does(actions().getTodayHistoryActivity, 6 * SECOND);
    expect(dayjs(data().exerciseHomeData?.timestamp).format('DD/MM')).toBe('13/05');
  });

  it('shows name and effort in the latest exercises, and lets no older answer take them away', async () => {
    const id = await store('2026-05-13T08:00');
    // Fetched before the edits, so it holds neither name nor effort. The mock delivers it four
    // seconds later, when both edits have been made.
    const before = await Activity.getLatestActivity(3);
    jest
      .spyOn(Activity, 'getLatestActivity')
      .mockImplementationOnce(() => sleep(4 * SECOND).then(() => before));
    await does(() => void actions().getLatestActivity(3));
    await does(() => actions().updateCustomName(id, 'Skate'));
    await does(() => actions().updateExerciseEffort(id, 3), 5 * SECOND);
    expect(data().latestActivity).toMatchObject([{ id, customName: 'Skate', effort: 3 }]);
  });

  it.each([
    ['the new list fails to come', { path: '/last_exercises', status: 500, times: 9 }],
    ['only the answer got lost', { path: '/exercises', answerLost: true }],
  ])('shows name and effort at once, though %s', async (_, fault) => {
    const id = await store('2026-05-13T08:00');
    await does(() => actions().getLatestActivity(3));
    // Each edit meets the fault anew, and `recover` lifts it before the next, so that one can't
    // hide behind the other.
    for (const edit of [
      () => actions().updateCustomName(id, 'Skate'),
      () => actions().updateExerciseEffort(id, 3),
    ]) {
      backend.disturb(fault);
      await does(edit, 20 * SECOND);
      backend.recover();
    }
    expect(data().latestActivity).toMatchObject([{ id, customName: 'Skate', effort: 3 }]);
    // Only the last edit is told here, by its id and the one field that it changed.
    expect(data().edited).toEqual({ id, effort: 3 });
  });

  it('offers only the backgrounds that are available, and no names when they cannot be read', async () => {
    const offered = await Activity.getShareExercise('kova');
    await does(() => actions().getShareExercise('kova'));
    expect(data().shareExercises).toEqual(offered.filter(({ available }) => available));
    // Makes sure that the backend offers something unavailable; without that, the check above
    // would prove nothing.
    expect(data().shareExercises).not.toEqual(offered);
    backend.disturb({ status: 500 });
    await does(actions().getExercicesCustomNames);
    expect(data().customExercicesList).toEqual([]);
  });

  it('fails a sync that the watch does not answer', async () => {
    watch.staySilent();
    // Twenty seconds have to be enough for the sync to give up by itself, as the clock stands
    // still once they are over.
    await expect(does(actions().syncHistoryActivityFromWatch, 20 * SECOND)).rejects.toBeDefined();
  });

  it('asks for nothing at the sign-out', async () => {
    // The spy is set after the sign-in, so it sees the requests of the sign-out alone.
    const get = jest.spyOn(apiV4, 'get');
    await signOut();
    expect(get).not.toHaveBeenCalled();
  });
});

describe('the quick activity', () => {
  it('tells whether it was saved, and only a saved one is there after a restart', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    expect(await does(() => actions().setQuickActivity('Bike'))).toBe(true);
    expect(await WatchSettings.getWatchSettings()).toMatchObject({ quick_start_activity: 'Bike' });
    // The second choice is refused by the backend. The phone must not keep it either, so after the
    // restart "Bike" is back.
    backend.disturb({ path: '/user/settings', status: 500 });
    expect(await does(() => actions().setQuickActivity('Yoga'))).toBe(false);
    await restart();
    expect(data().quickActivity).toBe('Bike');
  });

  it('comes from the settings document, and is not saved back', async () => {
    // Forgets the requests made while signing in, so that the last check speaks only of the two
    // calls below.
    post.mockClear();
    await does(() => actions().setQuickActivityFromUserSettings({ quick_start_activity: 'Yoga' }));
    expect(data().quickActivity).toBe('Yoga');
    await does(() => actions().setQuickActivityFromUserSettings({}));
    // A document without the field doesn't leave the former choice standing but sets it to
    // running.
    expect(data().quickActivity).toBe('Corrida');
    expect(post).not.toHaveBeenCalled();
  });
});
