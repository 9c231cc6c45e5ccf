/*
 * Tests how the gender in the profile and a cycle of the user's own decide what app and watch
 * hold. The app is started signed in with both stores, and the simulated watch shows what it was
 * last sent. Two tests cover who decides, the third the numbering of months.
 */
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { LoggedUser } from '@/core/loggedUser';
import { freshPhone } from '../../../test/freshPhone';
import { startSignedIn } from '../../../test/startSignedIn';
import { answered } from '../../../test/time';
import { useUserContext } from '../user';
import { INITIAL_STATE, useMenstrualCycleContext } from './menstrualCycle';

const { watch } = globalThis.simulator;

async function start() {
  const { now } = await startSignedIn(DEVICE_MODEL.KOVA, () => ({
    cycle: useMenstrualCycleContext(),
    user: useUserContext(),
  }));
  return {
    ...now().cycle.actions,
    // Asks now() on each call, because data taken at the start would miss later changes.
    isEnabled: () => now().cycle.data.menstrualCycle.enabled,
    // Logs in again as the present user with nothing but the gender changed.
    become: (gender: LoggedUser['gender']) =>
      answered(() => now().user.actions.login({ ...(now().user.data.loggedUser as LoggedUser), gender })),
  };
}

type RunningApp = Awaited<ReturnType<typeof start>>;

beforeEach(freshPhone);

it('follows the gender, also after a sync, while the user has no cycle of her own', async () => {
  const app = await start();
  // Feminino comes twice, so the switch has to go on, off and on again.
  for (const gender of ['Feminino', 'Masculino', 'Feminino', 'Outro'] as const) {
    await app.become(gender);
    // An empty document has no cycle, and true asks for sending, so the watch gets what the gender
    // decides.
    await answered(() => app.setMenstrualCycleFromUserSettings({}, true));
    expect(app.isEnabled()).toBe(gender === 'Feminino');
    expect(watch.settings.setMenstrual?.[0].enabled).toBe(gender === 'Feminino');
  }
});

// INITIAL_STATE is switched off, which sets it apart from the default for Feminino. Each row makes
// it the user's own in another way.
it.each<[string, (app: RunningApp) => unknown]>([
  ['saved', (app) => app.saveMenstrualCycle(INITIAL_STATE)],
  ['synced', (app) => app.setMenstrualCycleFromUserSettings({ menstrual_cycle: INITIAL_STATE }, false)],
  ['remembered', (app) => app.restore({ menstrual_cycle: INITIAL_STATE })],
])('leaves a cycle that was %s alone when the profile changes', async (_, takeCycle) => {
  const app = await start();
  await answered(() => takeCycle(app));
  await app.become('Outro');
  await app.become('Feminino');
  await answered(() => app.setMenstrualCycleFromUserSettings({}, true));
  // If the gender still decided, this would be true after the change to Feminino.
  expect(app.isEnabled()).toBe(false);
  expect(watch.settings.setMenstrual?.[0].enabled).toBe(false);
});

it('counts the months from 0 for the watch alone', async () => {
  const app = await start();
  const january = { ...INITIAL_STATE, lastMenstrualPeriodMonth: 1 };
  await answered(() => app.saveMenstrualCycle(january));
  // The saved document keeps January as 1, while the watch gets 0.
  expect((await WatchSettings.getWatchSettings()).menstrual_cycle).toEqual(january);
  expect(watch.settings.setMenstrual?.[0]).toEqual({ ...january, lastMenstrualPeriodMonth: 0 });
});
