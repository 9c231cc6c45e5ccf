/*
 * Links an account with Strava and ends the link again, with a refusal, a slow line and a failing
 * backend on the way. It is one long session in which each step builds on the state left by the
 * last.
 */
import { failNext } from './failNext';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

it('links Strava with the account, and says so when the link could not be ended', async () => {
  const { page, forward, picture } = await openApp();
  // Waits until the message has gone as well, because the same error comes twice and an old one
  // could pass for the new.
  const isTold = async (outcome: string) => {
    await page.getByRole('alert').getByText(outcome).waitFor();
    await forward(2500);
    await page.getByRole('alert').waitFor({ state: 'detached' });
  };
  const answerStrava = async (answer: string) => {
    await page.getByRole('checkbox').click();
    await press(page, 'Continuar');
    await press(page, answer);
  };
  await signIn(page, forward);
  await page.evaluate(() => globalThis.simulator.open('Integrations'));
  await press(page, 'Strava');

  // On a slow line he waits, and opens no second page; nor does one come after him when he leaves.
  const continueSlowly = async () => {
    // An earlier loading sign must be gone, or the last wait here could take it for the one that
    // the press brings.
    await page.getByLabel('Carregando').waitFor({ state: 'detached' });
    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/strava', delay: 4000 }));
    await page.getByRole('checkbox').click();
    await press(page, 'Continuar');
    await page.getByLabel('Carregando').waitFor();
  };
  await continueSlowly();
  await page.goBack();
  // The late answer arrives after he has left; the button 'Strava' can be pressed next only if no
  // page came up over it.
  await forward(4000);
  await press(page, 'Strava');
  await continueSlowly();
  await forward(4000);
  await press(page, 'Recusar');
  await isTold('Erro ao conectar-se ao Strava');
  expect(await page.getByRole('button', { name: 'Continuar' }).isDisabled()).toBe(true);
  await picture('strava');

  await answerStrava('Autorizar');
  await shows(page, 'Você está conectado ao Strava');
  await picture('strava-linked');

  await failNext(page, '/stravaToken');
  await press(page, 'Desconectar');
  await isTold('Erro ao conectar-se ao Strava');

  // Leaving and coming back shows that the link outlived the failed attempt, and not just on the
  // open screen.
  await press(page, 'Voltar');
  await press(page, 'Strava');
  await shows(page, 'Você está conectado ao Strava');
  await press(page, 'Desconectar');
  await isTold('Desconectado com sucesso');
  expect(await page.getByRole('button', { name: 'Continuar' }).isDisabled()).toBe(true);
});
