/*
 * Takes a GPS watch through two updates of its A-GPS data: the first breaks off while it is being
 * sent, the second succeeds. The time of the last update, read before both, must have changed only
 * after the second.
 */
import { press, shows } from './harness';
import { openWithWatch } from './openWithWatch';

it('brings the watch its GPS data, at the second attempt', async () => {
  const { page, forward, picture } = await openWithWatch({
    model: 'Orvalen Kova GPS',
    time: '2026-12-20T10:00:00-03:00',
  });
  const lastUpdate = () => page.getByText('Última atualização:').textContent();
  await page.evaluate(() => globalThis.simulator.open('AgpsHelp'));
  // The watch gets its first files by itself.
  await forward(60000);
  await press(page, 'Como atualizar o A-GPS?');
  await forward(300);
  await picture('gps-help');
  await page.getByRole('link', { name: 'Atualizar A-GPS' }).click();
  await shows(page, 'Atualize o A-GPS do seu relógio');
  const before = await lastUpdate();
  // The last digit is left open because the minute that has passed since 10:00 may already be
  // counted.
  expect(before).toMatch(/20\/12\/2026 10:0\d$/);
  await picture('gps-update');

  // Set before the press, so that the transfer started by it is the one that fails.
  await page.evaluate(() => globalThis.simulator.watch.failNextTransfer('sending'));
  await press(page, 'Atualizar A-GPS');
  await shows(page, 'Atualizando A-GPS...');
  await forward(3000);
  await picture('gps-update-running');
  await forward(3000);
  await shows(page, 'Não conseguimos atualizar o A-GPS.');
  await picture('gps-update-failed');
  await press(page, 'Entendi');

  await press(page, 'Atualizar A-GPS');
  await forward(1000);
  // The phone sleeps.
  await page.clock.fastForward('10:00');
  // The online file of the first attempt is still on its way.
  const success = page.getByText('Atualização concluída!');
  for (let passed = 0; passed < 30000 && !(await success.count()); passed += 1000) await forward(1000);
  await success.waitFor();
  await picture('gps-update-done');
  // The locator is read again here, so it gives the text now on the screen.
  expect(await lastUpdate()).not.toBe(before);
});
