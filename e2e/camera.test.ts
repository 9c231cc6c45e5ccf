/*
 * Drives the camera screen with a simulated watch and a painted camera picture. openCamera signs
 * in, pairs the watch and hands over an app whose video is already running. The test then stops
 * the page's clock to read the countdown step by step, lets it run out, and follows the picture to
 * its own screen and back before it leaves for the home screen.
 */
import type { Page } from 'playwright-core';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { openApp, press } from './harness';
import { putOffPrompts } from './putOffPrompts';
import { signIn } from './signIn';

/** Puts a camera before the page that sees a sunset. */
const holdCamera = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: 480, height: 640 });
    const context = canvas.getContext('2d');
    if (!context) throw new Error('No canvas');
    const sky = context.createLinearGradient(0, 0, 0, 640);
    sky.addColorStop(0, '#1b3a6b');
    sky.addColorStop(1, '#f28c38');
    context.fillStyle = sky;
    // A canvas that doesn't change shows no film.
    setInterval(() => context.fillRect(0, 0, 480, 640), 100);
    // Has to be in place before the Camera route opens, since the screen would otherwise ask the
    // browser for a real camera.
    navigator.mediaDevices.getUserMedia = () => Promise.resolve(canvas.captureStream());
  });

async function openCamera(model: DeviceModel, options?: Parameters<typeof openApp>[0]) {
  const app = await openApp({ phone: { permissions: { CAMERA: PermissionResult.GRANTED } }, ...options });
  const { page, forward } = app;
  await signIn(page, forward);
  await putOffPrompts(page);
  await holdCamera(page);
  await press(page, 'Conectar depois');
  await page.evaluate((name) => globalThis.simulator.watch.pair(name), model);
  await page.evaluate(() => globalThis.simulator.open('Camera'));
  // videoWidth stays 0 until the stream's size is known, so this waits for a running picture and
  // not just for the element.
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  return app;
}

it('takes pictures from the watch, after a countdown that a second press leaves alone', async () => {
  const { page, forward, picture } = await openCamera('Orvalen Tarn');
  const pressShutter = () => page.evaluate(() => globalThis.simulator.watch.pressShutter());
  const thumbnail = page.getByRole('button', { name: 'Ver última foto' });
  const downloads: string[] = [];
  page.on('download', (download) => downloads.push(download.suggestedFilename()));

  // On a busy machine the countdown would be over before it was looked at.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await pressShutter();
  await forward(500);
  await page.getByText('03', { exact: true }).waitFor();
  // 03 shows half a second after the first press, 02 one second later. A countdown started anew by
  // the second press would show 03 here.
  await forward(1000);
  await pressShutter();
  await page.getByText('02', { exact: true }).waitFor();
  await picture('camera-counting');
  await page.clock.resume();
  await forward(2000);
  await thumbnail.waitFor();
  await picture('camera');
  // Leaves time for a second picture to come. The single download then shows that the second press
  // took none.
  await forward(5000);
  expect(downloads).toEqual([expect.stringMatching(/\.jpg$/)]);

  await thumbnail.click();
  await page.waitForURL(/DisplayImage/);
  await forward(500);
  await picture('camera-picture');
  await press(page, 'Voltar');
  await thumbnail.waitFor();

  // The second tap must not reach the tab bar below.
  await page.getByText('CANCELAR').dblclick();
  await forward(500);
  expect(await page.evaluate(() => globalThis.simulator.currentRoute())).toBe('Home');
});
