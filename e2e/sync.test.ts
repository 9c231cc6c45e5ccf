import { deletedCategory } from '@/bridge/codes';
import { awaitSync } from './awaitSync';
import { openApp } from './harness';
import { keptBy } from './keptBy';
import { signIn } from './signIn';

it('syncs a paired watch by itself: its records reach the backend, and the settings the watch', async () => {
  const { page, forward } = await openApp({ time: '2026-12-17T15:40:00-03:00' });
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.watch.pair('Kova Vesk GPS'));
  await awaitSync(page, forward);

  // The account had everything up to the last full hour, and the watch lets go of what the backend says it has.
  const { accounts } = await keptBy(page, 'backend');
  expect(Object.keys(accounts[0].records.oxygen)).toContain(String(Date.parse('2026-12-17T15:30:00-03:00')));
  const [memory] = Object.values((await keptBy(page, 'watch')).memories);
  const kinds = Object.entries(deletedCategory);
  expect(kinds.filter(([, category]) => memory?.deleted[category]?.length)).toEqual(kinds);
  expect(memory?.settings).toMatchObject({
    setGoalsV2: [{ steps: 5000 }],
    setUserInfo: [{ year: 1991, month: 8, day: 14, weight: 63, height: 168, gender: 'f' }],
  });
});
