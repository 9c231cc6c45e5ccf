/*
 * Follows messages from the unread mark on the home tab to their deletion, and then through a
 * reload. The first deletion is undone and the second is left to run out. The last part starts
 * from what the backend has kept, so the reading must have been reported before the page is
 * reloaded.
 */
import type { Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { keptBy } from './keptBy';
import { signIn } from './signIn';
import { swipe } from './swipe';

/** The backend hears of it a moment after the user has left them. */
async function untilAllAreRead(page: Page) {
  // Asks again until the backend has an inbox in which each status is "read"; a missing inbox
  // doesn't count. An empty one would, as every() is true of an empty list.
  for (;;) {
    const { inbox } = (await keptBy(page, 'backend')).accounts[0].records;
    if (inbox?.notifications.every(({ status }) => status === 'read')) return;
  }
}

it('keeps a message after "Desfazer", deletes it for good without, and shows what is new only once', async () => {
  const { page, forward, picture } = await openApp();
  const message = (title: string) => page.getByRole('heading', { name: title });
  const leftEdge = async (title: string) => (await message(title).boundingBox())?.x;
  const news = page.getByRole('img', { name: 'Nova' });
  async function deleteOldest() {
    await swipe(page, message('Boas-vindas à Orvalen'));
    await press(page, 'Excluir Boas-vindas à Orvalen');
    await page.getByText('Excluído com sucesso!').waitFor();
  }
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.open('Home'));
  await press(page, 'Notificações, há novas');
  await message('Boas-vindas à Orvalen').waitFor();
  expect(await news.count()).toBe(2);
  await picture('messages');

  await swipe(page, message('Durma melhor'));
  await deleteOldest();
  await forward(1000);
  // Nothing else can be deleted meanwhile: a card that was swiped before is closed again.
  expect(await page.getByRole('button', { name: /^Excluir / }).count()).toBe(0);
  // A swiped card is shifted sideways, so equal left edges mean that it has slid back.
  expect(await leftEdge('Durma melhor')).toBe(await leftEdge('Cuide da pulseira'));
  await press(page, 'Desfazer');
  await forward(5000);

  await deleteOldest();
  await forward(3000);
  await message('Boas-vindas à Orvalen').waitFor({ state: 'detached' });
  await press(page, 'Voltar');
  // The exact name matters: with unread messages the button is called "Notificações, há novas".
  await page.getByRole('button', { name: 'Notificações', exact: true }).waitFor();
  // A reload before this could come ahead of the report, and the messages would be new again.
  await untilAllAreRead(page);

  await page.reload();
  await forward(3000);
  await shows(page, 'Conecte o relógio com o aplicativo!');
  await page.evaluate(() => globalThis.simulator.open('NotificationCenter'));
  await message('Cuide da pulseira').waitFor();
  expect(await page.getByRole('heading').count()).toBe(5);
  expect(await news.count()).toBe(0);
});
