/*
 * Follows the cards of the home screen through their editor: sorted by drag or keys, hidden by
 * switches, saved on leaving unless undone. The order is always read from where things stand on
 * the screen. A change made in the editor is settled by pressing back and then letting the undo
 * time pass, and the tests check either side of that moment, also with a backend that gives no
 * answer or refuses.
 */
import type { Locator, Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { openWithWatch } from './openWithWatch';
import { signIn } from './signIn';

type App = Awaited<ReturnType<typeof openApp>>;

/**
 * How far the app's time is moved after leaving the editor, so that the chance to undo is over.
 */
const UNDO_TIME = 3000;
const OF_A_KOVA = ['Passos', 'Batimentos', 'Sono', 'Exercícios'];

const highlights = (page: Page) => page.getByRole('region', { name: 'Destaques' });

/** The names of the things of a role, up to their values, from top to bottom. */
async function namesOf(things: Locator) {
  // Sorted by their upper edge, as the order in the document need not be that on the screen. The
  // part after a colon is a value that may change, so "Passos: 0" becomes "Passos".
  const placed = await things.evaluateAll((all) =>
    all.map((thing) => ({ top: thing.getBoundingClientRect().top, name: thing.ariaLabel ?? '' })),
  );
  return placed.sort((one, other) => one.top - other.top).map(({ name }) => name.split(':')[0]);
}

const cards = (page: Page) => namesOf(highlights(page).getByRole('button'));
const rows = (page: Page) => namesOf(page.getByRole('switch'));

async function openEditor() {
  const app = await openWithWatch({ model: 'Orvalen Kova' });
  const { page } = app;
  // The starting order is checked first, as the tests measure their changes against it.
  expect(await cards(page)).toEqual(OF_A_KOVA);
  await highlights(page).getByRole('link', { name: 'Editar' }).click();
  await shows(page, 'Reordenar atalhos');
  return app;
}

/** A long press lifts the row; the others make room for it as it moves. */
async function drag({ page, forward }: App, row: string, onto: string) {
  const handle = (name: string) => page.getByRole('slider', { name: `Posição de ${name}` });
  const widthOf = async () => (await handle(row).boundingBox())?.width ?? 0;
  await handle(row).hover();
  // A lifted row is wider than a resting one, which is the only sign used here that the long press
  // has worked. Otherwise the mouse is released and pressed again.
  const resting = await widthOf();
  // A list that is still being measured lifts nothing yet.
  for (;;) {
    await page.mouse.down();
    await forward(1000);
    if ((await widthOf()) > resting) break;
    await page.mouse.up();
    await forward(1000);
  }
  // Measured only after the lift. The 20 small moves let the other rows make room on the way.
  const target = await handle(onto).boundingBox();
  if (!target) throw new Error(`There is no row "${onto}".`);
  await page.mouse.move(target.x, target.y, { steps: 20 });
  await forward(1000);
  await page.mouse.up();
  await forward(1000);
}

describe("the home screen's cards", () => {
  it('are sorted and hidden, which is undone once and then kept, also over a restart', async () => {
    const app = await openEditor();
    const { page, forward, picture } = app;
    async function edit() {
      await drag(app, 'Sono', 'Passos');
      await page.getByRole('switch', { name: 'Batimentos' }).click();
      // A row that is switched off keeps its place; only the drag changes the order.
      expect(await rows(page)).toEqual(['Sono', 'Passos', 'Batimentos', 'Exercícios']);
      await press(page, 'Voltar');
    }

    await edit();
    await picture('card-editor');
    await press(page, 'Desfazer');
    // The undo time passes in full, so a save that was still to come in spite of the undo would
    // show.
    await forward(UNDO_TIME);
    expect(await rows(page)).toEqual(OF_A_KOVA);
    expect(await page.getByRole('switch', { checked: true }).count()).toBe(4);

    await edit();
    await forward(UNDO_TIME);
    await page.getByText('Salvo com sucesso!').waitFor();
    await highlights(page).waitFor();
    // Batimentos is hidden, so three cards are left, followed by the button to the full list.
    expect(await cards(page)).toEqual(['Sono', 'Passos', 'Exercícios', 'Ver Tudo']);

    await page.reload();
    await highlights(page).getByRole('button', { name: 'Ver Tudo' }).click();
    await page.getByRole('button', { name: 'Voltar' }).waitFor();
    // The full list also has the hidden card, in the new order. The colon picks the buttons that
    // carry a value and leaves out those such as "Voltar".
    expect(await namesOf(page.getByRole('button', { name: /:/ }))).toEqual([
      'Sono',
      'Passos',
      'Batimentos',
      'Exercícios',
    ]);
  });

  it('wait for an account that gives no answer, beside a button to ask it again', async () => {
    const { page, forward } = await openApp();
    // Set before the sign-in, so that the settings are missing from the start, and for 99
    // requests, so that repeated attempts fail too.
    await page.evaluate(() =>
      globalThis.simulator.backend.disturb({ path: '/user/settings', lost: true, times: 99 }),
    );
    await signIn(page, forward);
    await press(page, 'Conectar depois');
    await page.evaluate(() => globalThis.simulator.open('HighlightsSorter'));
    const retry = await page.getByRole('button', { name: 'Tentar novamente' }).boundingBox();
    // As far from the edges as everything else.
    expect(retry).toMatchObject({ x: 24, width: 342 });
    await page.evaluate(() => globalThis.simulator.backend.recover());
    await press(page, 'Tentar novamente');
    await page.getByRole('switch').first().waitFor();
  });

  it('stay in sight while the keys move them', async () => {
    const { page, forward } = await openEditor();
    const height = 400;
    await page.setViewportSize({ width: 390, height });
    const handle = page.getByRole('slider', { name: 'Posição de Passos' });
    // Three moves take the first of four rows to the end, which the lowered window would cut off
    // if the list did not scroll along.
    for (let moves = 0; moves < 3; moves += 1) {
      await handle.press('ArrowDown');
      await forward(1000);
    }
    expect((await handle.boundingBox())?.y).toBeLessThan(height);
  });

  it('are sorted with the keys, keep one switched on, and go back when what failed to be saved is undone', async () => {
    const { page, forward } = await openEditor();
    await page.getByRole('slider', { name: 'Posição de Passos' }).focus();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('ArrowDown');
    await forward(1000);
    expect(await rows(page)).toEqual(['Batimentos', 'Sono', 'Passos', 'Exercícios']);
    // The first three go off in turn; the fourth click must have no effect, as Exercícios is the
    // last one still on.
    for (const name of OF_A_KOVA) await page.getByRole('switch', { name }).click();
    expect(await namesOf(page.getByRole('switch', { checked: true }))).toEqual(['Exercícios']);

    // Leaving starts the undo time, and the save after it is refused. Leaving once more offers the
    // undo again, which must bring back the order from before the edit and not the one that failed
    // to be saved.
    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/user/settings', status: 400 }));
    await press(page, 'Voltar');
    await forward(UNDO_TIME);
    await page.getByText('Serviço indisponível no momento.').waitFor();
    await press(page, 'Voltar');
    await press(page, 'Desfazer');
    await forward(UNDO_TIME);
    await press(page, 'Voltar');
    await highlights(page).waitFor();
    expect(await cards(page)).toEqual(OF_A_KOVA);
  });
});
