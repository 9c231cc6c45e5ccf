/*
 * Opens screen after screen by route name and waits until each shows something, for a signed-out
 * user, a signed-in one and the owner of a watch. Each test goes through its list in one session,
 * so a screen opens on whatever the earlier ones left behind. The last test does the same with
 * numbers or lists missing from the backend's answers.
 */
import type { Page } from 'playwright-core';
import { ROUTES, type RouteName } from '@/core/routes';
import { EVERY_SCREEN, SCREEN_PARAMS } from '../test/everyScreen';
import { openApp } from './harness';
import { openWithWatch } from './openWithWatch';
import { signIn } from './signIn';
import { answerVideos } from './videoPlayer';

/** Opens each by its name; whatever a screen writes to the console fails the test. */
async function openAll(page: Page, routes: RouteName[], untilAnswered = async () => {}) {
  await answerVideos(page);
  // The optional calls turn an app that hasn't started yet into a longer wait instead of an error.
  await page.waitForFunction(() => globalThis.simulator?.currentRoute?.());
  for (const route of routes) {
    await page.evaluate(({ name, params }) => globalThis.simulator.open(name, params), {
      name: route,
      params: SCREEN_PARAMS[route],
    });
    await page.waitForFunction((name) => globalThis.simulator.currentRoute() === name, route);
    // Without a watch the introduction has buttons, but no page.
    await page.getByText(/\S/).or(page.getByRole('button')).locator('visible=true').first().waitFor();
    await untilAnswered();
  }
}

/**
 * The history charts come from the stack itself, so one added there is tested here too.
 */
const FILLED_BY_BACKEND: RouteName[] = [
  ...ROUTES.HistoryChartsStack,
  'ActivitySummary',
  'CustomActivity',
  'ActivityShare',
  'SettingSpeedometer',
  'Training',
  'DisplayGallery',
  'Help',
  'NotificationCenter',
  'ActivityHistory',
];

describe('routes', () => {
  it('opens every screen of a signed-out user by its name', async () => {
    const { page, forward } = await openApp();
    await forward(3000);
    await openAll(page, EVERY_SCREEN.signedOut);
  });

  it('opens every screen of a signed-in user by its name', async () => {
    const { page, forward } = await openApp();
    // The clock can only be paused at a time still to come, hence the extra second.
    await signIn(page, forward);
    // Some screens lead on after a while, also from below others: however slow the browser is, that time doesn't come.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
    await openAll(page, EVERY_SCREEN.signedIn);
  });

  it("opens every screen of a watch's owner by its name", async () => {
    const { page } = await openWithWatch();
    await openAll(page, EVERY_SCREEN.ofAWatch);
  });

  it.each(['figures', 'lists'])(
    "opens an owner's screens while the backend answers null for its %s",
    async (empty) => {
      const { page, forward } = await openWithWatch({ model: 'Kova Vesk GPS' });
      await page.evaluate((kind) => {
        // With 'figures', {id: 7, steps: 120, days: [1]} becomes {id: 7, steps: null, days:
        // [null]}; with 'lists' only `days` becomes null.
        const isEmpty = (value: unknown) =>
          kind === 'lists' ? Array.isArray(value) : typeof value === 'number';
        // Set after the watch is connected, so that getting there still has complete answers.
        globalThis.simulator.backend.disturb({
          path: '',
          times: Number.POSITIVE_INFINITY,
          // An undefined answer has no JSON to parse, so it becomes null first.
          changed: (answer) =>
            JSON.parse(JSON.stringify(answer ?? null), (name, value) =>
              isEmpty(value) && name !== 'id' ? null : value,
            ),
        });
      }, empty);
      await openAll(page, FILLED_BY_BACKEND, () => forward(1000));
    },
  );
});
