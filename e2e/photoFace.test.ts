/*
 * Sends a photo to the watch as a face, restarts the app and deletes the face again. After both
 * the sending and the deletion, the backend's album and the watch's memory are compared, since
 * each keeps its own record. The pictures are checked by their pixels: the clock belongs in the
 * preview and not in the photo.
 */
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

const PHOTO = join(__dirname, '..', 'src', 'assetsV2', 'share', 'mapBackground.png');
const YELLOW = '#FFD700';

/** One of the album's three places, counted from 1. */
const slot = (page: Page, place: number) =>
  page.getByText('Álbum de fotos', { exact: true }).locator(`xpath=following::button[${place}]`);

const openGallery = (page: Page) => page.evaluate(() => globalThis.simulator.open('DisplayGallery'));

/**
 * Looks through the memories of all the watches, and takes from them only the faces whose names
 * start with "custom".
 */
async function held(page: Page) {
  const { accounts } = await keptBy(page, 'backend');
  const { memories } = await keptBy(page, 'watch');
  return {
    album: accounts[0].records.photoFaces?.faces ?? [],
    photosOnWatch: Object.values(memories)
      .flatMap(({ faces }) => faces)
      .filter((name) => name.startsWith('custom')),
  };
}

async function pointsOf(picture: unknown) {
  // Cuts a data URL at "base64," and at a "#" that may follow: "data:image/png;base64,AAAA#x"
  // gives "AAAA" as its second part.
  const [, content] = String(picture).split(/base64,|#/);
  // Without alpha each pixel of a colour picture is three bytes, so a colour can be searched for
  // as three bytes in a row.
  return sharp(Buffer.from(String(content), 'base64'))
    .removeAlpha()
    .raw()
    .toBuffer();
}

it('makes a watch face of a photo, finds it again after a restart, and deletes it', async () => {
  const { page, forward, restartAndSync, picture } = await openWithWatch();
  /** A toast that arrives is there before it can be seen, and the app's time would take it away again. */
  const untilShown = async (text: string) => {
    const shown = page.getByText(text, { exact: true });
    for (let passed = 0; passed < 20000 && !(await shown.count()); passed += 500) await forward(500);
    await shown.waitFor();
  };

  await openGallery(page);
  await slot(page, 2).click();
  // Listened for before the press, or the event could pass unheard. It is awaited only afterwards,
  // because nothing opens the chooser until then.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Galeria');
  await (await chooser).setFiles(PHOTO);
  await untilShown('Pré-visualização');
  await page.getByRole('radio', { name: 'Embaixo, à direita' }).click();
  await page.getByRole('radio', { name: 'Dourado', exact: true }).first().click();
  await picture('photo-face');
  await press(page, 'Usar mostrador');
  await page.getByText('Baixando 0%').waitFor();
  await forward(1000);
  await picture('photo-face-sending');
  await untilShown('Enviado com sucesso!');

  const { album, photosOnWatch } = await held(page);
  expect(photosOnWatch).toEqual(['custom_1']);
  // The second place on the screen is position 1 here, as the backend counts from 0.
  expect(album).toMatchObject([{ slot_position: 1, time_position: 'bottom-right', time_color: YELLOW }]);
  const [face] = album;
  // "#FFD700" without its "#" becomes the bytes FF, D7 and 00.
  const clockColor = Buffer.from(YELLOW.slice(1), 'hex');
  expect((await pointsOf(face?.user_image_url)).includes(clockColor)).toBe(false);
  expect((await pointsOf(face?.preview_image_url)).includes(clockColor)).toBe(true);

  await restartAndSync();
  await openGallery(page);
  // The picture's address must be the one from before the restart; being attached is enough, it
  // needn't be visible.
  await slot(page, 2).locator(`img[src="${face?.user_image_url}"]`).waitFor({ state: 'attached' });
  await slot(page, 2).click();
  await shows(page, 'Pré-visualização');
  await press(page, 'Excluir mostrador');
  await untilShown('Mostrador excluído com sucesso.');
  expect(await held(page)).toEqual({ album: [], photosOnWatch: [] });
});
