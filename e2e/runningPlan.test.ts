/*
 * Follows a running plan from its choice over the transfer to the watch to the first finished
 * training, and through a transfer that the watch drops out of. Both tests start from the same
 * training hub and choose the same plan with the helpers returned beside the app. Time is moved by
 * hand, so a training of 28 minutes takes far less.
 */
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';

/** On a Monday, which is a training day of the first choice. */
async function openTrainingHub() {
  const app = await openWithWatch({ time: '2026-12-14T15:40:00-03:00' });
  const { page } = app;
  async function openHub() {
    await page.getByRole('tab', { name: 'Exercícios' }).click();
    await press(page, 'Treine com a orvalen');
  }
  await openHub();
  await shows(page, 'Melhoria de desempenho de corrida');
  return {
    ...app,
    openHub,
    // Stops at the preview, before anything is sent, so each test decides what happens during the
    // transfer.
    async choosePlan() {
      await page.getByRole('button', { name: /^Corrida básica de 3 km/ }).click();
      await shows(page, 'Escolher dias de treino');
      await press(page, 'Continuar');
      await shows(page, 'Plano de Corrida');
    },
  };
}

const SYNC = 'Sincronizar plano com relógio';

it('takes a running plan from its choice to its first training, which is ticked off', async () => {
  const { page, forward, pass, picture, openHub, choosePlan } = await openTrainingHub();
  await picture('plan-choice');
  await choosePlan();
  await picture('plan-preview');
  await press(page, SYNC);
  await page.getByText('Pronto!').waitFor();
  await forward(3000);

  await press(page, 'Começar treino');
  await forward(5000);
  const summary = page.getByRole('button', { name: 'Relatório do treino' });
  await shows(page, 'Dados do treino');
  // The phone sleeps in the runner's pocket for most of the 28 minutes.
  await page.clock.fastForward('27:00');
  // After the jump of 27 minutes the rest goes by second by second, until the report's button
  // appears. About 60 rounds are enough for 28 minutes; past 90 the test fails with a message of
  // its own.
  for (let seconds = 0; !(await summary.count()); seconds += 1) {
    if (seconds > 90) throw new Error('The training had no end.');
    await pass(1);
  }
  // The effort that it took.
  await press(page, 'Salvar');
  await summary.click();
  await page.getByRole('dialog', { name: 'Corrida e caminhada' }).getByText('Ações: 10').waitFor();
  await press(page, 'Fechar');
  const { accounts } = await keptBy(page, 'backend');
  const exercises = Object.values(accounts[0].records.exercises);
  // Exercises outside a plan aren't counted. Exactly one proves that the training was saved, and
  // not twice.
  expect(exercises.filter((exercise) => exercise?.records.sportPlan)).toHaveLength(1);

  await press(page, 'Voltar');
  await openHub();
  await page.getByRole('img', { name: 'Treino concluído' }).waitFor();
  await picture('plan-ticked-off');
});

it('tells that the watch was lost while it got the plan, which is there again later', async () => {
  const { page, forward, openHub, choosePlan } = await openTrainingHub();
  await choosePlan();
  // The delay holds the transfer open for 3 seconds, so that the connection is lost in the middle
  // of it and not before or after.
  await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/sportPlan', delay: 3000 }));
  await press(page, SYNC);
  await page.getByText('Sincronizando seu plano...').waitFor();
  await page.evaluate(() => globalThis.simulator.watch.dropConnection());
  await forward(3000);
  await page.getByText('Não foi possível sincronizar o plano de corrida.').waitFor();
  await shows(page, 'Melhoria de desempenho de corrida');

  await page.evaluate(() => globalThis.simulator.watch.restoreConnection());
  await press(page, 'Voltar');
  // The plan was kept although the watch never got it: the hub now offers to sync it, with no new
  // choice.
  await openHub();
  await press(page, 'Sincronizar treino');
  await page.getByText('Pronto!').waitFor();
  await forward(3000);
  await shows(page, 'Corrida básica de 3 km');
});
