/*
 * Plays out who gets which records when a watch changes hands, is paired anew or is emptied, with
 * the whole app running against a simulated watch and backend. Each test begins with Nina signed
 * in and paired; helpers then sign users in and out, move the clock and sync, and the test
 * compares what the backend holds for each user with what the simulated day contains. What matters
 * most is the connection at the moment of leaving: a watch in reach is emptied, one out of reach
 * keeps its records for the next sync.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import type { RecordKind } from 'simulator/backend/records/recordKinds';
import { state } from 'simulator/backend/state';
import { dayOf } from 'simulator/life/dayOf';
import { dayjs } from 'ui-kit/base';
import { anyRecord, recordOf } from '@/bridge/shape';
import { useAuthContext, useExerciseContext, useSleepHistoryContext, useWatchInfoContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { HEARD_NIGHTS, Storage, WATCH_OWNERS } from '@/core/storage';
import { HELD_BACK_ID } from '@/sync/histories/sleepHistory';
import { KINDS, recordsOf, setUpPhone, startApp } from '../../test/syncingApp';
import { answered, passInSteps, SECOND } from '../../test/time';
import { travelHome, travelTo } from '../../test/travelTo';
import { heardRecords } from './heardRecords';
import { forgetOwner } from './watchOwners';

// Jest lifts these mocks above the imports, so they hold although they stand below them. The
// keeper reads and keeps nothing, so no simulator state passes from one run to the next.
jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));
jest.mock('@/platform/permissions/currentPosition', () => ({
  currentPosition: async () => ({ latitude: -23.56, longitude: -46.66 }),
}));

const { watch } = simulator;
const { KOVA, KOVA_VESK_GPS, SELA_GPS } = DEVICE_MODEL;
const HOUR = 3600 * SECOND;
const PASSWORD = 'segredo123';

/**
 * Hooks work only inside the rendered app, so what the tests need of the contexts is gathered here
 * and read through app.more().
 */
const useMore = () => ({
  auth: useAuthContext().actions,
  onWatch: useWatchInfoContext().data,
  exercise: useExerciseContext().data,
  sleep: useSleepHistoryContext().actions,
  ...useLogoutHelper(),
});

/**
 * Replaced at each restart. The helpers look it up when they are called, or they would go on with
 * an app that was killed.
 */
let app: Awaited<ReturnType<typeof startApp<ReturnType<typeof useMore>>>>;

const emailOf = (name: string) => `${name}@orvalen.example`;

async function signUp(name: string) {
  await answered(() => User.signUp(name, emailOf(name), PASSWORD));
  // The simulated backend keeps the code that it would have sent, so the account can be validated
  // without a mailbox.
  await answered(() => User.validateToken(emailOf(name), backend.codes[emailOf(name)] ?? ''));
}

const signIn = (name: string) =>
  answered(async () => app.more().loginAfterLastUser(await Login.signIn(emailOf(name), PASSWORD)));

/**
 * The state is cleared once the sign-out has gone through, not alongside it.
 */
const signOut = () =>
  answered(() => app.more().auth.signOut().then(app.more().clearStateAfterLogoutOrDeletion));

const pair = (model: DeviceModel = KOVA_VESK_GPS) => act(() => watch.pair(model));

/** Her watch doesn't hear that she signs out. */
async function handOver(from: string, to: string) {
  // Out of reach before the sign-out, or the watch would be emptied and there would be nothing
  // left to give to the wrong user. It is back before the next user pairs it.
  await act(async () => watch.dropConnection());
  await signOut();
  await signIn(to);
  await act(async () => watch.restoreConnection());
  await pair();
  return { from, to, at: Date.now() };
}

async function restart() {
  app.kill();
  app = await startApp(useMore);
  await act(async () => watch.dropConnection());
  await act(async () => watch.restoreConnection());
  await act(async () => app.pairing.checkPairingStatus());
  await passInSteps(3 * SECOND);
}

/** In another process, which knows only what the phone has stored. */
async function startAnew() {
  app.kill();
  // The test stays in one process, where heardRecords keeps its memory. It recalls while the
  // nights are out of storage, and they are put back before the app starts, so that the app has to
  // find them there.
  const nights = await Storage.getData(HEARD_NIGHTS);
  await Storage.removeData(HEARD_NIGHTS);
  await heardRecords.recall();
  if (nights !== null) await Storage.storeData(HEARD_NIGHTS, nights);
  app = await startApp(useMore);
}

/** Time in which nothing happens. */
const later = (hours: number) => void jest.setSystemTime(Date.now() + hours * HOUR);

/** The user's records on the backend. */
function held<Kind extends RecordKind>(name: string, kind: Kind) {
  // Someone without an account or records yet has an empty list, not an error.
  const account = state.accounts.find(({ user }) => user.email === emailOf(name));
  return recordsOf(account?.records ?? {}, kind);
}

const heldKinds = (name: string) => KINDS.filter((kind) => held(name, kind).length > 0);

/**
 * Takes the first record of that local date, and 0 where there is none, so that a day that wasn't
 * uploaded fails a comparison by its number.
 */
const stepsOf = (name: string, date: string) =>
  held(name, 'steps').find(({ at }) => dayjs(at).format('YYYY-MM-DD') === date)?.steps ?? 0;

const nightsOf = (name: string, date: string) =>
  held(name, 'sleep').filter(({ at }) => dayjs(at).isSame(date, 'day'));

/** What was walked on a day, or in its hours that begin after a moment. */
const totalSteps = (date: string, from = 0) =>
  dayOf(date).hours.reduce((sum, { at, steps }) => (at > from ? sum + steps : sum), 0);

beforeEach(async () => {
  await setUpPhone();
  // Leaves the first account and drops those that an earlier test has signed up, so the same two
  // names can be used again.
  state.accounts.splice(1);
  app = await startApp(useMore);
  for (const name of ['nina', 'rui']) await signUp(name);
  await signIn('nina');
  await pair();
});

afterEach(() => {
  app.kill();
  // One test travels to another time zone, which would otherwise stay in force for those after it.
  travelHome();
});

// Each row is a name and what happens between the handover and Rui's first sync; none of it may
// let Nina's records through to him.
it.each([
  ['', () => {}],
  [', past a restart', restart],
  [
    ', past a first sync that broke off',
    async () => {
      await app.startSync();
      await passInSteps(7 * SECOND);
      await act(async () => watch.dropConnection());
      await passInSteps(SECOND);
      await act(async () => watch.restoreConnection());
    },
  ],
  [
    ', past another watch',
    async () => {
      await pair(KOVA);
      await pair();
    },
  ],
])('gives each user what a watch has measured for him, though nobody reset it%s', async (_, meet) => {
  // The exercise is begun in reach and ended out of it, so the phone hasn't heard of its end when
  // Rui takes over. It must not show up as his current activity.
  watch.startExercise();
  await passInSteps(SECOND);
  await act(async () => watch.dropConnection());
  watch.endExercise();
  const change = await handOver('nina', 'rui');
  await meet();
  await app.sync();
  expect(heldKinds('rui')).toEqual([]);
  expect(app.more()).toMatchObject({
    onWatch: { pedometerData: { data: 0 }, sleepData: null },
    exercise: { currentActivity: { current: null } },
  });

  // Two days on the watch has measured something of each kind for Rui, so the empty list before
  // came from the handover and not from a sync that brings nothing.
  later(48);
  await app.sync();
  expect(heldKinds('rui')).toEqual(KINDS);
  const back = await handOver('rui', 'nina');
  later(24);
  await app.sync();
  // Steps are left out here because they are totals of a day, which both can have a part in. For
  // the other kinds the time of each record decides: Rui's lie after the change, and none of
  // Nina's lie between it and her return.
  for (const kind of KINDS.filter((kind) => kind !== 'steps')) {
    for (const { at } of held('rui', kind)) expect(at).toBeGreaterThan(change.at);
    const hers = held('nina', kind).map(({ at }) => at);
    expect(hers.some((at) => at < change.at)).toBe(true);
    expect(hers.filter((at) => at > change.at && at < back.at)).toEqual([]);
  }
  // The day of the first handover is split between them: each has a real share, and the two add up
  // to what was walked, so no step is lost or counted twice.
  const shared = '2026-12-17';
  expect(stepsOf('nina', shared)).toBeGreaterThan(1000);
  expect(stepsOf('rui', shared)).toBeGreaterThan(1000);
  expect(stepsOf('nina', shared) + stepsOf('rui', shared)).toBe(totalSteps(shared));
});

it('gives nobody what it has measured for another, though the phone has no room to note who he is', async () => {
  const write = jest.mocked(AsyncStorage.setItem);
  const writeAll = write.getMockImplementation();
  // Each write by setItem fails during the handover and the first sync, so the new owner can't be
  // stored. The old implementation is put back afterwards, as the mock is shared with the other
  // tests.
  write.mockRejectedValue(new Error('disk full'));
  await handOver('nina', 'rui');
  await app.sync();
  write.mockImplementation(writeAll);
  expect(heldKinds('rui')).toEqual([]);
});

it('gives nobody what it has measured for a user whom an older app has noted', async () => {
  const owners = Object.entries((await Storage.getJsonData(WATCH_OWNERS, recordOf([anyRecord]))) ?? {});
  // Turns the list of turns of each watch into the bare id of its last user: turns of 'a' and then
  // 'b' become 'b'. The time of the turn is lost with it.
  const asOlderApp = owners.map(([address, turns]) => [address, turns.at(-1)?.userId]);
  await Storage.storeJsonData(WATCH_OWNERS, Object.fromEntries(asOlderApp));
  await handOver('nina', 'rui');
  await app.sync();
  expect(heldKinds('rui')).toEqual([]);
});

it('gives a user everything again who only signs out and in', async () => {
  // The watch didn't hear of the sign-out and still has everything, and as the same user comes
  // back, nothing of it may be withheld.
  await handOver('nina', 'nina');
  await app.sync();
  expect(heldKinds('nina')).toEqual(KINDS);
});

it('counts the steps of a second user anew once his watch was emptied, too', async () => {
  await handOver('nina', 'rui');
  await app.sync();
  // This time the watch is in reach, so the sign-out empties it and its count begins again at
  // zero. A count remembered from the handover must not be subtracted from the new, smaller one.
  await signOut();
  await signIn('rui');
  await pair();
  await app.sync();
  later(3);
  await app.sync();
  expect(app.more().onWatch.pedometerData?.data).toBeGreaterThan(100);
});

it('gives a user his own also where the clock was ahead when he paired it, and is put right', async () => {
  // The handover is noted a day ahead of the corrected clock. Five hours after the correction that
  // moment is still nineteen hours off, yet what was measured by then is Rui's.
  later(24);
  await handOver('nina', 'rui');
  later(-24);
  await app.sync();
  later(5);
  await app.sync();
  expect(heldKinds('rui')).toContain('heartRate');
});

it('gives nobody what it has measured for an account that was deleted', async () => {
  // Asked of the backend directly, just to learn the id by which the watch's owner was noted.
  const { id = '' } = await Login.signIn(emailOf('nina'), PASSWORD);
  await forgetOwner(id);
  await handOver('nina', 'rui');
  await app.sync();
  expect(heldKinds('rui')).toEqual([]);
});

/** In a moment in which the watch hears of it, it is emptied. */
const unpair = () => act(async () => app.pairing.disconnectDevice());

/** Until the next day. Answers what was walked on this one, but for the hour in which the watch was emptied. */
async function pairAnewAfterSync(today: string) {
  await app.sync();
  const synced = app.more().onWatch.pedometerData?.data ?? 0;
  // Taken before unpairing. For someone who leaves at 8:30, totalSteps skips the hour that began
  // at 8:00 and counts from the one at 9:00; what was walked before is in the synced figure.
  const leftAt = Date.now();
  await unpair();
  await pair();
  await app.sync();
  later(24);
  await app.sync();
  return synced + totalSteps(today, leftAt);
}

const WAYS = {
  'pairs it anew': unpair,
  'pairs another one': async () => {},
  'signs out and in': () => signOut().then(() => signIn('nina')),
};

// Three ways, two hours and emptied or not make twelve cases. At 8:30 most of the day is still to
// come, at 20:30 most of it is over.
it.each(
  (Object.keys(WAYS) as (keyof typeof WAYS)[]).flatMap((way) =>
    [8, 20].flatMap((hour) => [true, false].map((isEmptied) => ({ way, hour, isEmptied }))),
  ),
)('keeps what was synced of a user who $way at $hour:30 (emptied: $isEmptied)', async (leaving) => {
  const { way, hour, isEmptied } = leaving;
  const next = way === 'pairs another one' ? SELA_GPS : KOVA_VESK_GPS;
  const day = '2026-12-18';
  jest.setSystemTime(dayjs(day).hour(hour).minute(30).valueOf());
  // The other watch is emptied by pairing and unpairing it in reach beforehand; then the usual one
  // is paired again, so that the user still leaves that one.
  if (next === SELA_GPS && isEmptied) {
    await pair(SELA_GPS);
    await unpair();
    await pair();
  }
  await app.sync();
  const synced = app.more().onWatch.pedometerData?.data ?? 0;
  const leftAt = Date.now();
  if (!isEmptied) await act(async () => watch.dropConnection());
  await WAYS[way]();
  if (!isEmptied) await act(async () => watch.restoreConnection());
  await pair(next);
  // Syncs at once, then 1, 25 and 49 hours after leaving, so the day is seen unfinished, finished,
  // and once more when nothing of it may be added.
  for (const hours of [0, 1, 24, 24]) {
    later(hours);
    await app.sync();
  }
  // An emptied watch knows just the hours since, so the synced part has to be added. One that kept
  // its count tells the whole day by itself, and adding the synced part would count the morning
  // twice.
  const counted = isEmptied ? synced + totalSteps(day, leftAt) : totalSteps(day);
  expect(stepsOf('nina', day)).toBe(counted);
  expect(nightsOf('nina', day)).toHaveLength(1);
});

const DAY = '2026-12-18';

const beginAt = (hour: number) => void jest.setSystemTime(dayjs(DAY).hour(hour).minute(30).valueOf());

/** Pairs the watch after so many hours, and syncs once more when that day is over. */
async function comeBack(hours: number) {
  later(hours);
  await pair();
  await app.sync();
  later(24);
  await app.sync();
}

// The columns are a name, the hours without the watch and the way of leaving. From 8:30, twelve
// hours lead to 20:30 and four to 12:30, so each user is back on the same day.
it.each<[string, number, () => unknown]>([
  ['pairs it anew', 12, WAYS['pairs it anew']],
  ['signs out and in', 12, WAYS['signs out and in']],
  [
    'pairs it anew, and unpairs it at once',
    12,
    async () => {
      // The first unpairing goes unheard; the second, in reach, empties the watch. The user thus
      // leaves twice, and the first time must not make the second count for less.
      await act(async () => watch.dropConnection());
      await unpair();
      await act(async () => watch.restoreConnection());
      await pair();
      await unpair();
    },
  ],
  [
    'signs out and in while the phone is full',
    4,
    async () => {
      const write = jest.mocked(AsyncStorage.setItem);
      const writeAll = write.getMockImplementation();
      // Writes fail just while the user signs out and in, and work again before the watch is
      // paired.
      write.mockRejectedValue(new Error('disk full'));
      await WAYS['signs out and in']();
      write.mockImplementation(writeAll);
    },
  ],
])(
  'counts what was walked with a watch that was emptied by a user who %s, and is back %i hours later',
  async (_, hours, leave) => {
    beginAt(8);
    await app.sync();
    const synced = app.more().onWatch.pedometerData?.data ?? 0;
    const leftAt = Date.now();
    await leave();
    await comeBack(hours);
    expect(stepsOf('nina', DAY)).toBe(synced + totalSteps(DAY, leftAt));
  },
);

// The columns are a name, the hour at which it begins, the hours away and the syncs before
// leaving. The last row leaves at 22:30 and is back at 8:30 the next day, past midnight.
it.each([
  ['a minute', 8, 1 / 60, 1],
  ['half an hour', 8, 1 / 2, 1],
  ['twelve hours', 8, 12, 1],
  ['twelve hours, with only the last night left from before', 8, 12, 2],
  ['a night', 22, 10, 2],
])(
  'counts no steps twice where the watch never heard that it was unpaired, and is back after %s',
  async (_, hour, hours, syncs) => {
    beginAt(hour);
    for (let sync = 0; sync < syncs; sync += 1) await app.sync();
    // The app unpairs the watch without its hearing of it, so it isn't emptied and goes on
    // counting. That is why a single day's total is expected, with no synced part added.
    watch.staySilent();
    await unpair();
    watch.staySilent(false);
    await comeBack(hours);
    expect(stepsOf('nina', DAY)).toBe(totalSteps(DAY));
  },
);

it.each([
  ['', async () => {}],
  [
    ', and signs out the day after',
    async () => {
      // From 20:30 this leads to 10:30 the next day. The nights are sent before the sign-out.
      later(14);
      await answered(() => app.more().sleep.sendNights());
      await signOut();
      await signIn('nina');
    },
  ],
])(
  'keeps the last day and night of a user who is without a watch for longer than a week%s',
  async (_, meet) => {
    beginAt(20);
    await app.sync();
    const synced = app.more().onWatch.pedometerData?.data;
    // In reach, so the watch is emptied and can't tell this day and night again. After startAnew
    // they have to come from what the phone has stored.
    await unpair();
    await startAnew();
    await meet();
    // Nine days, to be past the week of the title.
    later(9 * 24);
    await pair();
    await app.sync();
    expect(stepsOf('nina', DAY)).toBe(synced);
    expect(nightsOf('nina', DAY)).toHaveLength(1);
  },
);

it('counts all steps of a second user, too, who wears a watch on that was emptied', async () => {
  beginAt(8);
  await app.sync();
  await handOver('nina', 'rui');
  // Rui's part begins here, so his expected total has no synced figure in it: his first sync comes
  // right after the handover.
  const leftAt = Date.now();
  await app.sync();
  await unpair();
  await comeBack(12);
  expect(stepsOf('rui', DAY)).toBe(totalSteps(DAY, leftAt));
});

it("leaves a lender's days on the watch, though the borrower has the same days from his own", async () => {
  await act(async () => watch.dropConnection());
  await signOut();
  await signIn('rui');
  await act(async () => watch.restoreConnection());
  // His own watch gives him the same days that Nina's still holds for her. If having them already
  // were taken as a reason to clear them from her watch, she would miss the day before.
  await pair(KOVA);
  await app.sync();
  await pair();
  await app.sync();
  await handOver('rui', 'nina');
  await app.sync();
  expect(stepsOf('nina', '2026-12-16')).toBe(totalSteps('2026-12-16'));
});

it('shows the last night on the home tab also after a sign-out on the same day', async () => {
  await app.sync();
  const { data: slept } = app.more().onWatch.sleepData ?? {};
  // Sent first, because the sign-out empties the watch and the night can't come from there again.
  await answered(() => app.more().sleep.sendNights());
  await signOut();
  await signIn('nina');
  await pair();
  await app.sync();
  expect(app.more().onWatch.sleepData?.data).toEqual(slept);
  const day = await answered(() => app.more().sleep.getDailyHistory('2026-12-17'));
  expect(day?.totalSleepTime).toBe(slept?.totalSleepMinutes);
  later(24);
  // The second sync shows that the night isn't added again once the day is over.
  for (const _sync of [1, 2]) await app.sync();
  expect(nightsOf('nina', '2026-12-17')).toHaveLength(1);
});

it('counts no steps twice of a user who goes back to the watch that she had before', async () => {
  await pair(KOVA);
  await unpair();
  await pair();
  await app.sync();
  await pair(KOVA);
  await app.sync();
  await pair();
  await app.sync();
  // Both watches report the same simulated walk, so the figure has to stay at one day's total
  // however often she changes between them.
  expect(app.more().onWatch.pedometerData?.data).toBe(totalSteps('2026-12-17'));
});

it('counts no steps twice of a user who got her watch back that day, and pairs it anew', async () => {
  await app.sync();
  await handOver('nina', 'rui');
  await app.sync();
  await signOut();
  await signIn('nina');
  await pair();
  await app.sync();
  later(2);
  const walked = await pairAnewAfterSync('2026-12-17');
  expect(stepsOf('nina', '2026-12-17')).toBe(walked);
});

it("keeps the morning's steps of a watch's second user, who pairs it anew", async () => {
  await handOver('nina', 'rui');
  later(20);
  const walked = await pairAnewAfterSync('2026-12-18');
  expect(stepsOf('rui', '2026-12-18')).toBe(walked);
});

// The second watch is emptied first and later unpaired out of reach, so it keeps a count that
// lacks the morning. The expected sum takes the morning from the first watch and the later hours
// from the second.
it("keeps the morning's steps of one watch when another, which has counted more since, is paired anew", async () => {
  later(17);
  await app.sync();
  const synced = app.more().onWatch.pedometerData?.data ?? 0;
  const leftAt = Date.now();
  await pair(KOVA);
  await unpair();
  await pair(KOVA);
  await app.sync();
  later(6);
  await act(async () => watch.dropConnection());
  await unpair();
  await act(async () => watch.restoreConnection());
  await pair(KOVA);
  await app.sync();
  later(24);
  await app.sync();
  expect(stepsOf('nina', '2026-12-18')).toBe(synced + totalSteps('2026-12-18', leftAt));
});

it.each([
  ['without a net', true],
  ['once the app has started anew without a watch', false],
])('keeps the last night of a user who signs out %s, and its rating', async (_, isOffline) => {
  await app.sync();
  // The rating is given while the backend can't be reached, so it has to be held back on the phone
  // together with the night, and the failure is swallowed.
  backend.offline = true;
  await answered(() => app.more().sleep.updateSleepRatingDaily(HELD_BACK_ID, 3, '2026-12-17')).catch(
    () => {},
  );
  await unpair();
  await startAnew();
  // In the first row the nights can't be sent before the sign-out either; in the second they go
  // out from an app that has started without a watch.
  backend.offline = isOffline;
  await answered(() => app.more().sleep.sendNights()).catch(() => {});
  backend.offline = false;
  await signOut();
  await startAnew();
  await signIn('nina');
  await pair();
  later(24);
  await app.sync();
  // toMatchObject compares the length of a list as well, so a second copy of the night would fail
  // here too.
  expect(nightsOf('nina', '2026-12-17')).toMatchObject([{ rating: 3 }]);
});

it('leaves a day on the watch on which it changed hands, for the other who walked on it', async () => {
  await handOver('nina', 'rui');
  await app.sync();
  later(5);
  await handOver('rui', 'nina');
  later(24);
  // Nina syncs twice after the day is over, and its steps must still be on the watch when Rui
  // comes back for his share.
  await app.sync();
  await app.sync();
  await handOver('nina', 'rui');
  await app.sync();
  expect(stepsOf('rui', '2026-12-17')).toBeGreaterThan(1000);
});

it('counts a whole day after that on which the watch changed hands, also where that was the same by then', async () => {
  jest.setSystemTime(dayjs('2026-12-18T22:30').valueOf());
  await handOver('nina', 'rui');
  await app.sync();
  // By the clock of Athens the handover at 22:30 falls on the 19th. Judged by the new zone, that
  // day would pass for the one of the handover and Rui would get just a part of it.
  travelTo('Europe/Athens');
  later(48);
  await app.sync();
  expect(held('rui', 'steps').map(({ steps }) => steps)).toContain(totalSteps('2026-12-19'));
});

it('has a watch in reach emptied when its user signs out', async () => {
  // Without a lost connection the watch hears of the sign-out, so even the same user finds nothing
  // on it afterwards.
  await signOut();
  await signIn('nina');
  await pair();
  await app.sync();
  expect(heldKinds('nina')).toEqual([]);
});
