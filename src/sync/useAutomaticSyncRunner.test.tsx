/*
 * Runs the whole app against the simulated watch and counts the syncs it starts as visits,
 * connections, blocks and logins change. The app is started anew for each test and killed after
 * it, and the clock is driven by hand. The expected numbers add up within a test, since syncs()
 * counts from the start of the app.
 */
import { act } from '@testing-library/react-native';
import { Login } from '@/core/backend/Login';
import { AutomaticSyncBlocker, SyncStep } from '@/core/constants/sync';
import { Storage } from '@/core/storage';
import { appBecomes, setUpPhone, startApp } from '../../test/syncingApp';
import { pass, passInSteps, passUntil, SECOND } from '../../test/time';

jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));

const { watch } = simulator;
const MINUTE = 60 * SECOND;

let app: Awaited<ReturnType<typeof startApp>>;

/** How many syncs there have been, once all is quiet. */
async function syncs() {
  // Lets work that is already due begin first; otherwise a sync about to start would be missed and
  // the count taken too early.
  await pass(0);
  await passUntil(() => !app.isSyncing());
  return app.steps.filter((step) => step === SyncStep.STARTED).length;
}

const pair = () => act(() => watch.pair('selaGPS'));

async function reconnect() {
  await act(async () => watch.dropConnection());
  await act(async () => watch.restoreConnection());
  await passInSteps(2 * SECOND);
}

async function beAway(milliseconds: number) {
  await appBecomes('background');
  await pass(milliseconds);
  await appBecomes('active');
}

beforeEach(async () => {
  await setUpPhone();
  app = await startApp();
});

afterEach(() => app.kill());

it('syncs once for each visit, as soon as the watch is there', async () => {
  await appBecomes('active');
  expect(await syncs()).toBe(0);
  await pair();
  expect(await syncs()).toBe(1);
  await pass(60 * MINUTE);
  // A new connection is a new occasion for the check, but the visit has had its sync, so the count
  // stays at 1.
  await reconnect();
  expect(await syncs()).toBe(1);
});

it('syncs at the first visit however recent the last sync is, and later only after half an hour', async () => {
  await pair();
  expect(await syncs()).toBe(0);
  // The user's own sync is the first. The first visit adds the second without asking for the time,
  // 29 minutes away add none, and one more minute completes the half hour for the third.
  await app.sync();
  await appBecomes('active');
  expect(await syncs()).toBe(2);
  await beAway(29 * MINUTE);
  expect(await syncs()).toBe(2);
  await beAway(MINUTE);
  expect(await syncs()).toBe(3);

  // The phone's clock was ahead, and is put right.
  await appBecomes('background');
  // The last sync now lies in the future, so the time passed since is negative. That must not hold
  // syncs back for a day.
  jest.setSystemTime(Date.now() - 24 * 60 * MINUTE);
  await appBecomes('active');
  expect(await syncs()).toBe(4);
});

it('holds back while it is blocked, and until the next occasion', async () => {
  const { PAIRING } = AutomaticSyncBlocker;
  app.actions.addAutomaticSyncBlock(PAIRING);
  // Added twice and removed once: a blocker is either there or not, and is not counted.
  app.actions.addAutomaticSyncBlock(PAIRING);
  await appBecomes('active');
  await pair();
  app.actions.removeAutomaticSyncBlock(PAIRING);
  expect(await syncs()).toBe(0);
  await reconnect();
  expect(await syncs()).toBe(1);
});

it("counts the user's own sync as that of the visit", async () => {
  // The block keeps the automatic sync out of the way, so that the one sync counted is the user's
  // own.
  app.actions.addAutomaticSyncBlock(AutomaticSyncBlocker.PAIRING);
  await appBecomes('active');
  await pair();
  app.actions.removeAutomaticSyncBlock(AutomaticSyncBlocker.PAIRING);
  await app.sync();
  await reconnect();
  expect(await syncs()).toBe(1);
});

it.each([
  ['the watch goes away while it is read', async () => watch.dropConnection()],
  ['an update begins meanwhile', async () => app.actions.addAutomaticSyncBlock(AutomaticSyncBlocker.UPDATE)],
  ['it cannot be read', () => Promise.reject(new Error('broken'))],
])('starts no sync on the time of the last one when %s', async (_, happen) => {
  await appBecomes('active');
  await pair();
  await syncs();
  await appBecomes('background');
  await pass(60 * MINUTE);
  // The event happens in the middle of the read, which answers 100 ms later. The check is thus
  // still waiting when the connection goes or the block comes, and has to notice it afterwards.
  jest.spyOn(Storage, 'getData').mockImplementationOnce(async () => {
    await happen();
    return new Promise((resolve) => setTimeout(resolve, 100, null));
  });
  await appBecomes('active');
  await passInSteps(SECOND);
  expect(app.isSyncing()).toBe(false);
});

it('waits for a user', async () => {
  await act(app.user.logout);
  await appBecomes('active');
  await pair();
  expect(await syncs()).toBe(0);
  // Signing in is the last condition to be met here, so it sets off the check without a new visit
  // or connection.
  await act(async () => app.user.login(await Login.signIn('demo@orvalen.example', 'Orvalen2026')));
  expect(await syncs()).toBe(1);
});
