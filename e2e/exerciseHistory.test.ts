/*
 * Works on past exercises that the backend already has, without a watch. One test opens a run,
 * shares it as a picture and deletes it from the list; the other has the backend answer with a
 * long month and scrolls until each card has been seen. Both sign in, put off connecting a watch
 * and then open the history.
 */
import { readFile } from 'node:fs/promises';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

it('shares a past run as a picture, and deletes it', async () => {
  const { page, forward, picture } = await openApp({ time: '2026-12-17T15:40:00-03:00' });
  await signIn(page, forward);
  await press(page, 'Conectar depois');
  await page.evaluate(() => globalThis.simulator.open('ActivityHistory'));
  // A locator is looked up anew at each use, so the same one still finds the run after the way
  // back and the change to the monthly list.
  const run = page.getByRole('button', { name: /^Corrida de 15\/12/ }).last();
  await run.click();
  await shows(page, 'Resumo');
  await press(page, 'Compartilhar');
  await press(page, 'Mapa');
  await picture('exercise-share');
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Compartilhar' }).last().click();
  const file = await download;
  expect(file.suggestedFilename()).toBe('exercicio.png');
  expect((await readFile(await file.path())).subarray(1, 4).toString()).toBe('PNG');

  // Two steps back: from sharing to the summary, and from there to the history.
  await page.goBack();
  await page.goBack();
  await page.getByRole('tab', { name: 'Mensal' }).click();
  await picture('exercise-history');
  await run.focus();
  // The button that deletes comes just before the card in the tab order.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByText('Excluido com sucesso').waitFor();
  await run.waitFor({ state: 'detached' });
});

it('shows every exercise of a full month on the way to its end', async () => {
  const { page, forward } = await openApp({ time: '2026-12-17T15:40:00-03:00' });
  await signIn(page, forward);
  await press(page, 'Conectar depois');
  await page.evaluate(() => {
    // Defined inside the page, because a function can't be handed to evaluate as an argument. It
    // makes 60 exercises out of the first, each with its own id and name, so that they can be told
    // apart.
    const repeated = (body: unknown) => {
      const { exercises } = body as { exercises: object[] };
      const many = Array.from({ length: 60 }, (_, index) => ({
        ...exercises[0],
        id: String(index),
        custom_name: `Treino ${index}`,
      }));
      return { exercises: many };
    };
    // Set before the history opens, and for nine requests, so that loading another period gets the
    // long list too.
    globalThis.simulator.backend.disturb({ path: '/exercises', method: 'GET', times: 9, changed: repeated });
    globalThis.simulator.open('ActivityHistory');
  });
  await page.getByRole('tab', { name: 'Mensal' }).click();
  const cards = page.getByRole('button', { name: /^Treino/ });
  // Puts the mouse over the list, since the wheel scrolls what lies under it.
  await cards.first().hover();

  const seen = new Set<string | null>();
  for (let turn = 0; turn < 20; turn += 1) {
    await page.mouse.wheel(0, 400);
    await forward(300);
    const shown = await cards.evaluateAll((all) => {
      // A card counts when its upper edge is within the window. Being in the document isn't
      // enough.
      const isInView = ({ top }: DOMRect) => top > 0 && top < innerHeight;
      return all.filter((card) => isInView(card.getBoundingClientRect())).map((card) => card.ariaLabel);
    });
    // Cards stay in view over several turns, and the set counts each name once.
    for (const name of shown) seen.add(name);
  }
  expect(seen.size).toBe(60);
});
