/*
 * Interrupts a firmware update twice and expects it to end with the new version on the watch. The
 * first time the whole app is restarted, and the user has to take the update up again; the second
 * time the page is hidden for a moment, and it must go on by itself. Both interruptions come once
 * the progress bar has reached 60, so there is progress to lose.
 */
import type { Page } from 'playwright-core';
import { awaitSync } from './awaitSync';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

/** The phone, for a moment. */
const lockAndUnlock = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      // Covers the browser's read-only value with a property of the document itself. It must be
      // configurable, or the second turn couldn't define it again.
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

it('goes on with a firmware update that the end of the app has cut off', async () => {
  const { page, forward, restart } = await openApp();
  const bar = page.getByRole('progressbar');
  await signIn(page, forward);
  await press(page, 'Conectar depois');
  await page.evaluate(() => globalThis.simulator.watch.pair('Kova Vesk'));
  await awaitSync(page, forward);
  await press(page, 'Atualizar agora');
  await shows(page, 'Nova atualização disponível');
  await press(page, 'Atualizar versão');
  await shows(page, 'Cuidados durante a atualização');
  await page.getByRole('dialog').getByRole('button', { name: 'Atualizar versão' }).click();
  await bar.waitFor();
  // The watch has a part of it.
  while (Number(await bar.getAttribute('aria-valuenow')) < 60) await forward(500);
  // The screen can't be left while it updates.
  await page.goBack();
  // isVisible doesn't wait, so the bar must still be there right after the step back.
  expect(await bar.isVisible()).toBe(true);

  await restart();
  await forward(3000);
  // Long enough ago for the app to look for its watch when its user comes back.
  await forward(120000);
  await press(page, 'Continuar atualização');
  await shows(page, 'Nova atualização disponível');
  await press(page, 'Atualizar versão');
  await bar.waitFor();
  // A missing value counts as 0, so the loop also goes on while the bar has no number yet.
  while (Number(await bar.getAttribute('aria-valuenow')) < 60) await forward(500);
  await lockAndUnlock(page);
  await forward(10000);
  await shows(page, 'Relógio atualizado!');

  await page.evaluate(() => globalThis.simulator.open('Device'));
  await press(page, 'Sobre o relógio');
  // The version shown by the app confirms the update, beyond the message of success.
  await page.getByRole('dialog').getByText('2.1.0').waitFor();
});
