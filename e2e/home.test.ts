/*
 * Tries the home screen with a connected watch: syncing by mouse, finger and keys, the banners for
 * lost network and Bluetooth, and presses that come too early or under a toast. Most tests start
 * from one helper, which also returns a way to record the sync bar. Where a short moment matters,
 * the page's clock is paused and moved by hand, so that the speed of the machine has no say.
 */
import type { Page } from 'playwright-core';
import { openApp } from './harness';
import { openWithWatch } from './openWithWatch';
import { signIn } from './signIn';

/** With a watch that has the newest firmware. */
async function openHome(options?: Parameters<typeof openApp>[0]) {
  const app = await openWithWatch({ model: 'Orvalen Kova', ...options });
  const { page, forward } = app;
  // A sync may already be running after the start; it has to be over, or its bar would be taken
  // for that of the test's own pull.
  await barOf(page).waitFor({ state: 'detached' });

  /** What the bar shows from now until it goes, which must be within a minute. */
  async function followBar() {
    await barOf(page).waitFor();
    // A set keeps each text once, in the order of its first sight, so repeated readings of one
    // step leave a single entry.
    const shown = new Set<string>();
    // Held, or a busy machine would miss a short step.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    // Begins at 1000 because pausing the clock has already let that second pass. Steps of 200 up
    // to 60000 allow at most 295 readings.
    for (let passed = 1000; passed < 60000; passed += 200) {
      // Unlike most reads of a locator, this one does not wait: without a bar it gives an empty
      // list, so the reading is undefined and the loop ends. A reading joins the value and the
      // text before the bar, as in "25 Puxando Dados".
      const [now] = await barOf(page).evaluateAll((bars) =>
        bars.map((bar) => `${bar.ariaValueNow} ${bar.previousElementSibling?.textContent}`),
      );
      if (!now) break;
      shown.add(now);
      await forward(200);
    }
    // The bar's leaving takes the browser's time, while the app's stands still.
    await barOf(page).waitFor({ state: 'detached', timeout: 5000 });
    // Without this the app's time would stand still for the rest of the test, and a second pull
    // could not be followed.
    await page.clock.resume();
    return [...shown];
  }

  return { ...app, followBar };
}

const barOf = (page: Page) => page.getByRole('progressbar', { name: 'Sincronização' });
const buttonOf = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** From the greeting, which a click would open the profile from. */
async function pullByMouse(page: Page, distance: number) {
  await page.mouse.move(150, 70);
  await page.mouse.down();
  // Five moves in between make it a drag that the page can follow, not one jump.
  await page.mouse.move(150, 70 + distance, { steps: 5 });
  await page.mouse.up();
}

async function pullByFinger(page: Page) {
  // Playwright's own touchscreen can only tap, so the drag is sent through Chromium's protocol.
  // From 300 to 460 the finger goes 160 pixels, as far as the long pull by mouse.
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 150, y: 300 }] });
  for (const y of [340, 400, 460])
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 150, y }] });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/**
 * What a full sync leaves in the recording. A text can stay while the value moves on, so four
 * steps from 0 to 100 make five entries.
 */
const WHOLE_SYNC = [
  '0 Puxando Dados',
  '25 Puxando Dados',
  '50 Salvando na Conta',
  '75 Atualizando Configurações',
  '100 Atualizando Configurações',
];

describe('the home screen', () => {
  it('syncs at a pull in four steps, and gives up and says so within a minute when the watch is silent', async () => {
    const { page, followBar, picture } = await openHome();
    // Sixty pixels are too few for a sync, yet the release must not count as a click on the
    // greeting either: the route stays at Home.
    await pullByMouse(page, 60);
    expect(await barOf(page).count()).toBe(0);
    expect(await page.evaluate(() => globalThis.simulator.currentRoute())).toBe('Home');

    await pullByMouse(page, 160);
    expect(await followBar()).toEqual(WHOLE_SYNC);

    await page.evaluate(() => globalThis.simulator.watch.staySilent());
    await pullByMouse(page, 160);
    // With no answer from the watch the bar never gets past its first entry.
    expect(await followBar()).toEqual(['0 Puxando Dados']);
    await page.getByText('Não foi possível sincronizar agora.').waitFor();
    await picture('sync-failed');
  });

  it('syncs by a finger, and by the keys', async () => {
    const { page, followBar } = await openHome({ hasTouch: true });
    await pullByFinger(page);
    expect(await followBar()).toEqual(WHOLE_SYNC);

    await buttonOf(page, 'Ajuda').focus();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    expect(await followBar()).toEqual(WHOLE_SYNC);
  });

  it('tells in full how the connection changed while another tab was open', async () => {
    const { page, forward } = await openHome();
    // Both happen in one call, with the other tab opened first, so that the home screen is not in
    // front when the connection drops.
    await page.evaluate(() => {
      globalThis.simulator.open('Device');
      globalThis.simulator.watch.dropConnection();
    });
    await forward(2000);
    await page.evaluate(() => globalThis.simulator.open('Home'));
    const bubble = await page.getByText('Conectando', { exact: true }).boundingBox();
    // The right edge must lie within the phone's width of 390. A bubble without a box gives null,
    // which fails as well.
    expect(bubble && bubble.x + bubble.width).toBeLessThan(390);
  });

  it('tells that there is no network, or no Bluetooth, and has the watch back once that is on', async () => {
    const { page } = await openHome();
    const offlineBanner = page.getByText('Dados salvos no aplicativo.');
    // Only in words: a picture that can't be loaded would be told on the console.
    const setOnline = (isOnline: boolean) =>
      page.evaluate((value) => {
        // An own property hides the browser's getter. It is configurable so that the second call
        // can define it again, and the event tells the app of the change.
        Object.defineProperty(navigator, 'onLine', { value, configurable: true });
        dispatchEvent(new Event(value ? 'online' : 'offline'));
      }, isOnline);
    await setOnline(false);
    await offlineBanner.waitFor();
    await setOnline(true);
    await offlineBanner.waitFor({ state: 'detached' });

    const bluetoothBanner = buttonOf(page, /Seu bluetooth não está ativado/);
    await page.evaluate(() => globalThis.simulator.watch.switchBluetooth(false));
    await buttonOf(page, 'Bluetooth desconectado').waitFor();
    await pullByMouse(page, 160);
    expect(await barOf(page).count()).toBe(0);

    await bluetoothBanner.click();
    await buttonOf(page, 'Conectado').waitFor();
    expect(await bluetoothBanner.count()).toBe(0);
    await pullByMouse(page, 160);
    await barOf(page).waitFor();
  });

  it("lets the first banner be closed once the icon's tooltip has faded", async () => {
    const { page, forward } = await openHome();
    await page.evaluate(() => globalThis.simulator.watch.switchBluetooth(false));
    await buttonOf(page, 'Bluetooth desconectado').waitFor();
    // Lets the tooltip's time run out, since until then it may take the press meant for the
    // banner.
    await forward(5000);
    await buttonOf(page, 'Fechar').click({ timeout: 5000 });
    expect(await buttonOf(page, /Seu bluetooth não está ativado/).count()).toBe(0);
  });

  it('lets the tabs be pressed below a toast', async () => {
    const { page } = await openHome();
    await buttonOf(page, 'Exercício rápido').click();
    await buttonOf(page, 'Editar').last().click();
    await page.getByRole('radio', { name: 'Yoga', exact: true }).click();
    await buttonOf(page, 'Salvar').click();
    const toast = page.getByText('Salvo com sucesso!');
    await toast.waitFor();
    // However slow the browser is, the toast's time doesn't end.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 500);
    // Playwright clicks only what can receive the press, so a toast that covered a tab would fail
    // here. The count afterwards shows that the toast was still there.
    for (const tab of await page.getByRole('tab').all()) await tab.click();
    expect(await toast.count()).toBe(1);
  });

  it('takes no tap in a tab that has just opened: it would be the second one on what led there', async () => {
    const { page, forward } = await openHome();
    const openTab = (name: string) => page.getByRole('tab', { name }).click();
    await openTab('Dispositivo');
    // The place is measured beforehand, for a tap at bare coordinates. A locator's click would
    // wait until the button can be pressed and so miss the very moment under test.
    const { x = 0, y = 0 } = (await buttonOf(page, 'Integrar com apps').boundingBox()) ?? {};
    const tap = () => page.mouse.click(x + 10, y + 10);
    await openTab('Início');
    // With the clock paused, no time of the app passes between the tab's opening and the first
    // tap. After 400 ms the same tap must work.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    await openTab('Dispositivo');
    await tap();
    await forward(400);
    expect(await page.evaluate(() => globalThis.simulator.currentRoute())).toBe('Device');
    await tap();
    await page.waitForURL(/Integrations$/);
  });

  it("keeps the browser's way back after a step to the screens from before the sign-in", async () => {
    const { page, forward } = await openApp();
    await signIn(page, forward);
    await buttonOf(page, 'Conectar depois').click();
    await page.waitForURL(/Home$/);
    // There, and at once forward again.
    await page.evaluate(
      () =>
        new Promise((resolve) => {
          // Two events are awaited, one for the step back and one for the app's step forward. The
          // second listener is added only within the first, so a single event cannot settle both.
          addEventListener('popstate', () => addEventListener('popstate', resolve), { once: true });
          history.back();
        }),
    );
    await buttonOf(page, /^Passos:/).click();
    await page.waitForURL(/PedometerHistory$/);
    await page.goBack();
    await buttonOf(page, /^Passos:/).waitFor({ timeout: 5000 });
  });
});
