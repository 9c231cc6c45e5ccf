import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { press } from './harness';
import { openWithWatch } from './openWithWatch';

const FILE = join(__dirname, '..', 'pictures', 'readme.webp');

/** The screens side by side, each in a phone that stands out from a light page and from a dark one. */
async function drawPhones(page: Page, screens: Buffer[]) {
  await page.setViewportSize({ width: 1800, height: 900 });
  await page.setContent(`
    <style>
      body { display: flex; gap: 32px; width: max-content; margin: 0; padding: 2px; }
      img { width: 390px; border: 9px solid #23272b; border-radius: 44px; outline: 1px solid #8b949e; }
    </style>
    ${screens.map((screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`).join('')}`);
  return page.locator('body').screenshot({ omitBackground: true });
}

it('takes the picture at the top of the README', async () => {
  const { page, forward, pass, restartAndSync } = await openWithWatch({ model: 'Orvalen Kova GPS' });
  // Chance gives the avatar its colour: from here on it is the same chance each time.
  await page.addInitScript(() => {
    let last = 3;
    Math.random = () => {
      last = (last * 16807) % 2147483647;
      return last / 2147483647;
    };
  });
  await restartAndSync();
  // By then a new firmware is offered, which is put off before anything is pressed.
  await forward(3000);
  await page.getByText('Destaques').click({ trial: true });
  await page.clock.pauseAt('2026-12-17T15:50:00-03:00');

  const screens: Buffer[] = [];
  async function take(colorScheme: 'light' | 'dark') {
    await page.emulateMedia({ colorScheme });
    // What moves comes to rest in the browser's own time, and pictures appear in it.
    await page.waitForTimeout(1000);
    // By then all has loaded, and the hints on the screen's buttons have gone.
    await pass(10);
    await page.waitForTimeout(1000);
    screens.push(await page.screenshot());
  }

  await take('light');

  await page.evaluate(() => globalThis.simulator.open('HeartRateHistory'));
  await take('dark');

  await page.evaluate(() => globalThis.simulator.open('Goals', { activity: 'Corrida' }));
  await pass(1);
  await press(page, 'Iniciar sem meta');
  await pass(420);
  await press(page, 'Mais informações');
  // The panel unfolds, and only then the map asks how much of it is covered.
  await forward(400);
  await take('light');

  await page.evaluate(() => globalThis.simulator.open('DisplayGallery'));
  await pass(1);
  await page.getByLabel('Litoral').getByLabel('Mostrador 2').click();
  await take('dark');

  const phones = await drawPhones(await page.context().newPage(), screens);
  await sharp(phones).resize({ width: 1800 }).webp({ quality: 88 }).toFile(FILE);
}, 120000);
