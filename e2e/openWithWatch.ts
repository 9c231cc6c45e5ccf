import type { DeviceModel } from '@/core/constants/deviceModels';
import { awaitSync } from './awaitSync';
import { openApp, press } from './harness';
import { putOffPrompts } from './putOffPrompts';
import { signIn } from './signIn';

type Options = Parameters<typeof openApp>[0] & { model?: DeviceModel };

/** The home tab of a watch's owner, after the sync that its pairing starts. */
export async function openWithWatch({ model = 'Kova Vesk GPS', ...options }: Options = {}) {
  const app = await openApp({ time: '2026-12-17T15:40:00-03:00', ...options });
  const { page, forward } = app;
  await signIn(page, forward);
  await putOffPrompts(page);
  await press(page, 'Conectar depois');
  await page.evaluate((name) => globalThis.simulator.watch.pair(name), model);
  await awaitSync(page, forward);
  return {
    ...app,
    /** Starts the app anew, and waits until it has found its watch and synced it. */
    async restartAndSync() {
      await app.restart();
      await forward(3000);
      await page.waitForURL(/MainTab/);
      await awaitSync(page, forward);
    },
    /** Second by second, for what the watch reports each second. */
    async pass(seconds: number) {
      for (let second = 0; second < seconds; second += 1) {
        await forward(1000);
        await page.evaluate(() => undefined);
      }
    },
  };
}
