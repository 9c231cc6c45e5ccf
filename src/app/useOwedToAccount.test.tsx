/*
 * Checks how changes that the account has yet to get are kept, paid and given up. `enter` notes a
 * weight and some settings as owed and tries to pay them; `restart` kills the app and opens it
 * again, which gives the hook its next chance. Meanwhile `setElsewhere` plays another phone, and
 * `account` reads what the backend holds in the end. The tests differ in what stands in the way:
 * no net, a refusal, or a newer change.
 */
import { controls as backend } from 'simulator/backend/faults';
import { useUserContext, useUserSettingsContext } from '@/container';
import { User } from '@/core/backend/User';
import { type UserSettings, WatchSettings } from '@/core/backend/WatchSettings';
import type { LoggedUser } from '@/core/loggedUser';
import { actionsOf } from '@/core/store';
import { setUpPhone, startApp } from '../../test/syncingApp';
import { answered, pass, SECOND } from '../../test/time';
import { useOwedToAccount } from './useOwedToAccount';

function useStores() {
  useOwedToAccount();
  return { user: useUserContext(), settings: useUserSettingsContext(actionsOf) };
}

const openApp = () => startApp(useStores);

/**
 * Settings and profile in one object, so that a single match covers both; on a shared key the
 * profile wins.
 */
const account = async () => ({ ...(await WatchSettings.getWatchSettings()), ...(await User.getUserInfos()) });

/** What happens on the account without this phone. */
async function setElsewhere({ weight, ...settings }: UserSettings & { weight: number }) {
  // Both updates send the document as it stands with the change laid over it, so the other fields
  // go back as they were.
  await User.updateUserProfile({ ...(await User.getUserInfos()), weight });
  await WatchSettings.updateWatchSettings({ ...(await WatchSettings.getWatchSettings()), ...settings });
}

type App = Awaited<ReturnType<typeof openApp>>;

/** As the first settings do. */
const enter = ({ more }: App) =>
  answered(async () => {
    // Owed first and paid after: should the payment fail, the note of it is already there.
    await more().user.actions.oweProfile({ weight: 99 });
    await more().settings.oweUserSettings({ steps_goal: 9000, watch_notifications: { CALLS: true } });
    // Each payment catches its own failure, so one that is refused neither stops the other nor
    // fails the test.
    await Promise.all([
      more()
        .settings.payOwedUserSettings()
        .catch(() => {}),
      more()
        .user.actions.payOwedProfile()
        .catch(() => {}),
    ]);
  });

async function restart(app: App) {
  app.kill();
  const next = await openApp();
  // Time for the hook to pay and to fetch the profile before anything is compared.
  await pass(2 * SECOND);
  return next;
}

const ENTERED = { weight: 99, steps_goal: 9000, watch_notifications: { CALLS: true } };

beforeEach(async () => {
  await setUpPhone();
  await answered(() =>
    setElsewhere({
      weight: 63,
      steps_goal: 6000,
      watch_notifications: {},
      screen_time: 20,
      movement_reminder: undefined,
    }),
  );
});

it('shows at once what was entered without a net, and brings it to the account after restarts', async () => {
  backend.offline = true;
  let app = await openApp();
  await enter(app);
  expect(app.more().user.data.loggedUser.weight).toBe(99);
  app = await restart(app);
  backend.recover();
  // The net is back, but the account still has its old values: so what is found after the next
  // restart was paid by a later run than the one it was entered in.
  expect(await answered(account)).toMatchObject({ weight: 63, steps_goal: 6000 });
  app = await restart(app);
  expect(app.more().user.data.todayStepGoal).toBe(9000);
  // `screen_time` was not entered on this phone, and outlives the payment.
  expect(await answered(account)).toMatchObject({
    ...ENTERED,
    screen_time: 20,
    movement_reminder: { stepPerHour: 750 },
  });

  // Once paid, nothing may be owed any more: a second payment would put 99 and 9000 over these
  // newer values.
  await answered(() => setElsewhere({ weight: 70, steps_goal: 7000 }));
  await restart(app);
  expect(await answered(account)).toMatchObject({ weight: 70, steps_goal: 7000 });
});

it('takes what another phone changes in the profile, as it starts and with each sync, and tells the watch', async () => {
  const changeProfile = (changes: Partial<LoggedUser>) =>
    answered(async () => User.updateUserProfile({ ...(await User.getUserInfos()), ...changes }));
  let app = await openApp();
  await changeProfile({ name: 'Nina', weight: 71 });
  app = await restart(app);
  expect(app.more().user.data.loggedUser).toMatchObject({ name: 'Nina', weight: 71 });

  await answered(() => simulator.watch.pair('Kova Vesk'));
  await changeProfile({ height: 181 });
  await app.sync();
  await pass(SECOND);
  expect(app.more().user.data.loggedUser.height).toBe(181);
  // The weight of 71 was fetched before this watch was paired, the height of 181 by the sync: the
  // watch gets both.
  expect(simulator.watch.settings.setUserInfo?.[0]).toMatchObject({ weight: 71, height: 181 });
});

it('leaves alone what another phone has set since a refusal', async () => {
  const app = await openApp();
  // Each refusal holds for one call, which `enter` uses up; the later calls of `setElsewhere` go
  // through.
  jest.spyOn(WatchSettings, 'updateWatchSettings').mockRejectedValueOnce('Recusado');
  jest.spyOn(User, 'updateUserProfile').mockRejectedValueOnce('Recusado');
  await enter(app);
  // The phone goes on showing 9000, although the account has refused it.
  expect(await answered(app.more().settings.getUserSettings)).toMatchObject({ steps_goal: 9000 });
  await answered(() => setElsewhere({ weight: 70, steps_goal: 7000 }));
  const { more } = await restart(app);
  // Weighed field by field: weight and goal were changed elsewhere and stay, while the
  // notifications, which nobody touched, are still paid.
  expect(await answered(account)).toMatchObject({ ...ENTERED, weight: 70, steps_goal: 7000 });
  expect(more().user.data.loggedUser.weight).toBe(70);
});

it('leaves alone what was changed on this phone since', async () => {
  const app = await openApp();
  backend.offline = true;
  await enter(app);
  backend.recover();
  const { settings, user } = app.more();
  // Sets 7000 while 9000 is still owed: the later value must win, and the rest of the debt must
  // remain.
  await answered(() => settings.setGoalsInUserSettings({ steps_goal: 7000 }));
  expect(await answered(settings.getUserSettings)).toMatchObject({ steps_goal: 7000 });
  expect(app.more().user.data.todayStepGoal).toBe(7000);
  await answered(() => user.actions.updateLatestVersion());
  await restart(app);
  expect(await answered(account)).toMatchObject({ ...ENTERED, steps_goal: 7000 });
});

it('gives up what the account refuses for good: every later change would be refused with it', async () => {
  const app = await openApp();
  // A status of 422 ends the debt, unlike the refusals without a status above: the weight stays 63
  // after a restart, though nobody else has changed it.
  jest.spyOn(User, 'updateUserProfile').mockRejectedValueOnce({ status: 422 });
  await enter(app);
  await restart(app);
  expect(await answered(account)).toMatchObject({ ...ENTERED, weight: 63 });
});
