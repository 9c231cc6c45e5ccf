/*
 * Sends raw touch events to a weekly step chart and checks that the direction of the finger
 * decides between reading bars and scrolling. The chart is first brought into view and measured,
 * since both gestures start from a point worked out from its box.
 */
import { openApp, press } from './harness';
import { signIn } from './signIn';

it('reads a chart bar by bar under a finger that goes sideways, and scrolls the page under one that goes up', async () => {
  const { page, forward } = await openApp({ time: '2026-12-17T15:40:00-03:00', hasTouch: true });
  await signIn(page, forward);
  await press(page, 'Conectar depois');
  await page.evaluate(() => globalThis.simulator.open('PedometerHistory'));
  await press(page, 'Anterior');
  const chart = page.getByRole('slider', { name: 'Passos da semana' });
  // Pressing a button under a screen that still comes in may have scrolled the page.
  await chart.evaluate((element) => element.scrollIntoView({ block: 'end' }));
  const box = await chart.boundingBox();
  if (!box) throw new Error('The chart has no place on the screen.');

  const screen = await page.context().newCDPSession(page);
  // A touchEnd is sent without points, which tells the browser that no finger is left on the
  // screen.
  const finger = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...touchPoints: { x: number; y: number }[]
  ) => screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  const from = { x: box.x + 20, y: box.y + 250 };

  await finger('touchStart', from);
  // A set keeps the order in which values first came, so the comparison also notices a skipped bar
  // or a wrong order.
  const told = new Set<string | null>();
  // 27 moves, from 0 to 260 pixels to the right. Several fall on the same bar and add nothing new.
  for (let moved = 0; moved < 270; moved += 10) {
    await finger('touchMove', { ...from, x: from.x + moved });
    told.add(await chart.getAttribute('aria-valuetext'));
  }
  await finger('touchEnd');
  // The text begins with the day. The week before 17 December 2026 runs from Sunday 06 to Saturday
  // 12.
  expect([...told].map((text) => text?.slice(0, 2))).toEqual(['06', '07', '08', '09', '10', '11', '12']);

  await finger('touchStart', from);
  for (let moved = 0; moved < 150; moved += 10) await finger('touchMove', { ...from, y: from.y - moved });
  await finger('touchEnd');
  await page.getByTestId('simple-chart-tooltip-box').waitFor({ state: 'detached' });
  // A smaller y means that the chart went up together with the page.
  expect((await chart.boundingBox())?.y).toBeLessThan(box.y);
});
