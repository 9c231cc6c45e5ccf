/*
 * Takes one run through its whole life: refused for a low battery, started with a goal, paused
 * from the watch, cut off and reconnected, stopped, saved, shared and deleted. The steps build on
 * each other, because each screen is reached from the state that the one before has left.
 * Simulated time moves by pass in seconds and by forward in milliseconds.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { press, shows } from './harness';
import { openWithWatch } from './openWithWatch';

const isAt = (page: Page, route: string) =>
  page.waitForFunction((name) => globalThis.simulator.currentRoute() === name, route);

/** The button acts once it was held for two seconds. */
async function holdToStop(page: Page, forward: (milliseconds: number) => Promise<void>) {
  await page.getByRole('button', { name: 'Mantenha pressionado para finalizar' }).hover();
  await page.mouse.down();
  // Half a second more than the button needs, with the mouse still down.
  await forward(2500);
  await page.mouse.up();
}

it('takes a run from its goal to its summary, whatever comes between', async () => {
  const { page, forward, pass, picture: shoot } = await openWithWatch();
  await page.evaluate(() => globalThis.simulator.open('Goals', { activity: 'Corrida' }));
  // Set before the start, so that the first attempt ends in the battery warning and not in an
  // exercise.
  await page.evaluate(() => globalThis.simulator.watch.setBattery(5));
  await press(page, 'Iniciar sem meta');
  await pass(4);
  await shows(page, 'Bateria insuficiente');
  await press(page, 'Entendi');

  await page.evaluate(() => globalThis.simulator.watch.setBattery(80));
  await page.getByRole('button', { name: /^Calorias/ }).click();
  // Saved without turning the picker, so the goal is the value that the dialog offers, 5 kcal.
  await press(page, 'Salvar');
  await press(page, 'Iniciar com meta');
  await pass(4);
  await isAt(page, 'ActivityAction');
  await page.getByText('Meta: 5kcal').waitFor();
  await shoot('exercise-live');

  // The pause comes from the watch and the press that ends it from the phone, so both have to
  // agree on the state.
  await page.evaluate(() => globalThis.simulator.watch.pauseExercise());
  await press(page, 'Continuar');
  await pass(2);
  await page.evaluate(() => globalThis.simulator.watch.dropConnection());
  await shows(page, 'Perdemos a conexão com o relógio');
  await pass(3);
  await page.evaluate(() => globalThis.simulator.watch.restoreConnection());
  await page.getByText('Conexão reestabelecida').waitFor();
  const isReached = () => page.getByText('Meta alcançada!').count();
  // count() answers at once, so time goes on second by second until the message is there. The
  // limit ends a run whose calories never rise.
  for (let seconds = 0; !(await isReached()); seconds += 1) {
    if (seconds > 90) throw new Error('The goal was never reached.');
    await pass(1);
  }
  await press(page, 'Entendi');

  await press(page, 'Pausar');
  await holdToStop(page, forward);
  await pass(2);
  await shows(page, 'Exercício finalizado');
  await press(page, 'Entendi');
  await isAt(page, 'ActivitySummary');
  await pass(3);
  await shoot('exercise-summary');

  await press(page, 'Salvar');
  await page.getByRole('button', { name: /^Registre seu esforço.*Muito leve/ }).waitFor();
  await press(page, 'Compartilhar');
  await isAt(page, 'ActivityShare');
  // The wait for the download starts together with the press, so a quick download isn't missed.
  const [picture] = await Promise.all([page.waitForEvent('download'), press(page, 'Compartilhar')]);
  // A PNG file begins with a byte that isn't text, followed by the letters PNG at positions 1 to
  // 3.
  expect((await readFile(await picture.path())).subarray(1, 4).toString()).toBe('PNG');

  await page.evaluate(() => globalThis.simulator.open('ActivityHistory'));
  const run = page.getByRole('button', { name: /^Corrida de 17\/12, Tempo: 00 min/ });
  await run.focus();
  await shoot('exercise-history');
  // To the button that deletes it.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await page.getByText('Excluido com sucesso').waitFor();
  await run.waitFor({ state: 'detached' });
});
