import type { Page } from 'playwright-core';

/** Lets the time pass in which the watch connects, and the sync that starts then by itself ends. */
export async function awaitSync(page: Page, forward: (milliseconds: number) => Promise<void>) {
  // The last thing that a watch gets is the profile: each time as a new record.
  const profile = await page.evaluateHandle(() => globalThis.simulator.watch.settings.setUserInfo);
  const hasNewProfile = () =>
    page.evaluate((before) => globalThis.simulator.watch.settings.setUserInfo !== before, profile);
  for (let passed = 0; !(await hasNewProfile()); passed += 250) {
    if (passed > 60000) throw new Error('No sync came to its end.');
    await forward(250);
  }
  await forward(1000);
}
