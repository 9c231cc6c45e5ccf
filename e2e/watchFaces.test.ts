/*
 * Sends watch faces from the gallery to the simulated watch until it is full, and marks others as
 * favourites, with a restart in between to see what lasts. Faces are found by the title of their
 * list and their place in it, counted from 1. The helper has waits for an exact number, while
 * choose opens the preview from which a face is sent, marked or deleted.
 */
import type { Page } from 'playwright-core';
import { awaitSync } from './awaitSync';
import { press, shows } from './harness';
import { openWithWatch } from './openWithWatch';

/** The faces below this title on the screen that is seen, also while a dialog hides it from screen readers. */
const faces = (page: Page, title: string) =>
  page
    .getByLabel(title, { exact: true })
    .locator('visible=true')
    .getByLabel(/^Mostrador \d/);

/** Waits until there are so many. */
async function has(page: Page, title: string, count: number) {
  // Exactly count faces need both waits: for 4, nth(3) must appear and nth(4) be gone. The second
  // alone would pass on a list still empty. The count must be at least 1, as nth(-1) means the
  // last.
  await faces(page, title)
    .nth(count - 1)
    .waitFor();
  await faces(page, title).nth(count).waitFor({ state: 'detached' });
}

async function choose(page: Page, title: string, place: number) {
  await faces(page, title)
    .nth(place - 1)
    .click();
  await shows(page, 'Pré-visualização');
}

const openGallery = (page: Page) => page.evaluate(() => globalThis.simulator.open('DisplayGallery'));

describe('watch faces', () => {
  it('reach the watch until it is full, are found there after a restart, and leave it', async () => {
    const { page, forward, restartAndSync, picture } = await openWithWatch();
    const ON_WATCH = 'Mostradores do relógio';
    await has(page, ON_WATCH, 4);
    await openGallery(page);
    // The waiting is split so that the ten minutes of sleep and the picture fall between the start
    // of sending and its end.
    const send = async (place: number) => {
      await choose(page, 'Litoral', place);
      await press(page, 'Enviar para o relógio');
      await forward(1000);
      // The phone sleeps.
      if (place === 2) await page.clock.fastForward('10:00');
      await forward(2000);
      if (place === 1) await picture('watch-face-sending');
      await forward(5000);
    };
    for (const place of [1, 2, 3, 4]) {
      await send(place);
      await page.getByText('Enviado com sucesso!').waitFor();
      await has(page, ON_WATCH, 4 + place);
    }
    // Four faces at first and four sent make eight, so the fifth has to be refused.
    await send(5);
    await shows(page, 'Limite de mostradores atingido');
    await picture('watch-full');
    await press(page, 'Entendi');

    await restartAndSync();
    await has(page, ON_WATCH, 8);
    await choose(page, ON_WATCH, 8);
    await picture('watch-face');
    await page.getByRole('link', { name: 'Excluir mostrador do relógio' }).click();
    await page.getByText('Excluído com sucesso!').waitFor();
    await forward(1000);
    await has(page, ON_WATCH, 7);
  });

  it('stay favourites over a restart and a sync without the gallery, and only for their watch', async () => {
    const { page, forward, restart, restartAndSync, picture } = await openWithWatch({
      model: 'Orvalen Tarn',
    });
    const FAVORITES = 'Mostradores Favoritos';
    await openGallery(page);
    for (const place of [2, 3]) {
      await choose(page, 'Clássicos', place);
      await press(page, 'Favoritar');
      await picture('favorite-watch-face');
      await press(page, 'Fechar');
    }
    // Until the account has both.
    await forward(3000);
    await restartAndSync();
    await has(page, FAVORITES, 2);
    // Restarted without a sync, so that the gallery's failure is in place before awaitSync. With
    // 99 failures, trying again does not help either.
    await restart();
    await page.evaluate(() =>
      globalThis.simulator.backend.disturb({ path: '/watch_faces', status: 500, times: 99 }),
    );
    await forward(3000);
    await awaitSync(page, forward);
    await has(page, FAVORITES, 2);
    // The backend works again before the other watch is paired, so a failing gallery cannot be why
    // the favourites are missing.
    await page.evaluate(() => globalThis.simulator.backend.recover());
    await page.evaluate(() => globalThis.simulator.watch.pair('Orvalen Kova GPS'));
    await forward(1000);
    await page.getByText('Selecione até 10 mostradores favoritos').waitFor();
  });
});
