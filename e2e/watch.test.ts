import { awaitSync } from './awaitSync';
import { openApp, press, shows } from './harness';
import { putOffPrompts } from './putOffPrompts';
import { signIn } from './signIn';

async function openWithWatch() {
  const { page, forward } = await openApp();
  await signIn(page, forward);
  await putOffPrompts(page);
  // It has the newest firmware: an offer of one would take the Escape that is meant for another dialog.
  await page.evaluate(() => globalThis.simulator.watch.pair('Orvalen Kova'));
  // No exercise starts during a sync.
  await awaitSync(page, forward);
  return {
    page,
    forward,
    async startExercise() {
      await page.evaluate(() => globalThis.simulator.open('MainTab'));
      await press(page, 'Exercício rápido');
      await press(page, 'Iniciar');
    },
    /** Only with a connected watch does it come so far. */
    countsDown: () => page.waitForFunction(() => globalThis.simulator.currentRoute() === 'ActivityCountdown'),
  };
}

describe('the simulated watch', () => {
  it('is paired without the screens, and found again after a reload', async () => {
    const { page, forward, startExercise, countsDown } = await openWithWatch();
    await startExercise();
    await countsDown();

    await page.goto(new URL(page.url()).origin);
    await page.waitForFunction(() => globalThis.simulator?.watch);
    await forward(3000);
    await page.waitForURL(/MainTab|FirstPermissionsStack/);
    await awaitSync(page, forward);
    await startExercise();
    await countsDown();
  });

  it('connects only once the browser lets the app know where it is', async () => {
    const { page, forward, startExercise, countsDown } = await openWithWatch();
    await page.evaluate(() => {
      globalThis.simulator.phone = undefined;
      globalThis.simulator.watch.dropConnection();
      globalThis.simulator.watch.restoreConnection();
    });
    await forward(3000);
    await startExercise();
    await shows(page, 'Relógio desconectado');
    await forward(1000);
    await page.keyboard.press('Escape');

    await page.context().grantPermissions(['geolocation']);
    await forward(3000);
    await press(page, 'Iniciar');
    await countsDown();
  });
});
