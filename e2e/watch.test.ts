import type { Page } from 'playwright-core';
import { deletedCategory } from '@/bridge/codes';
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

async function startExercise(page: Page) {
  await page.evaluate(() => globalThis.simulator.open('MainTab'));
  await press(page, 'Exercício rápido');
  await press(page, 'Iniciar');
}

/** Only with a connected watch does it come so far. */
const countsDown = (page: Page) =>
  page.waitForFunction(() => globalThis.simulator.currentRoute() === 'ActivityCountdown');

describe('the simulated watch', () => {
  it('is paired without the screens, syncs by itself, and is found again after a restart', async () => {
    const { page, restartAndSync } = await openWithWatch();
    // The account had everything up to the last full hour, and the watch lets go of what the backend says it has.
    const { accounts } = await keptBy(page, 'backend');
    expect(Object.keys(accounts[0].records.oxygen)).toContain(
      String(Date.parse('2026-12-17T15:30:00-03:00')),
    );
    const [memory] = Object.values((await keptBy(page, 'watch')).memories);
    const kinds = Object.entries(deletedCategory);
    expect(kinds.filter(([, category]) => memory?.deleted[category]?.length)).toEqual(kinds);
    expect(memory?.settings).toMatchObject({
      setGoalsV2: [{ steps: 5000 }],
      setUserInfo: [{ year: 1991, month: 8, day: 14, weight: 63, height: 168, gender: 'f' }],
    });
    await startExercise(page);
    await countsDown(page);

    await restartAndSync();
    await startExercise(page);
    await countsDown(page);
  });

  it('connects only once the browser lets the app know where it is', async () => {
    // A Kova has the newest firmware: an offer of one would take the Escape that is meant for another dialog.
    const { page, forward } = await openWithWatch({ model: 'Orvalen Kova' });
    await page.evaluate(() => {
      globalThis.simulator.phone = undefined;
      globalThis.simulator.watch.dropConnection();
      globalThis.simulator.watch.restoreConnection();
    });
    await forward(3000);
    await startExercise(page);
    await shows(page, 'Relógio desconectado');
    await forward(1000);
    await page.keyboard.press('Escape');

    await page.context().grantPermissions(['geolocation']);
    await forward(3000);
    await press(page, 'Iniciar');
    await countsDown(page);
  });
});
