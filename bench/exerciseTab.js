// The first look at the exercise tab, with the watch that offers most exercises: its user must not feel that it is drawn.
const { serve } = require('../scripts/browser');
const { awaitFirstSync, BUILD, goHome, openPage, signIn } = require('./app');
const { longestTask, watchLongTasks } = require('./longTasks');
const { median } = require('./median');

const ROUNDS = 5;
const LIMIT = 100;

async function timeFirstLook(browser, address) {
  const page = await openPage(browser);
  await page.goto(address);
  await signIn(page);
  await goHome(page);
  await page.evaluate(() => simulator.watch.pair('Vesk'));
  await awaitFirstSync(page);
  const later = page.getByRole('button', { name: 'Atualizar depois' });
  if (await later.isVisible()) await later.click();
  await page.waitForTimeout(1000);

  await watchLongTasks(page);
  await page.getByRole('tab', { name: 'Exercícios' }).click();
  await page.getByRole('button', { name: 'Academia' }).waitFor();
  await page.waitForTimeout(1000);
  const longest = await longestTask(page);
  await page.context().close();
  return longest;
}

/** Prints the longest task, and answers whether it is within the limit. */
async function timeExerciseTab(browser) {
  const server = await serve(BUILD);
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await timeFirstLook(browser, server.address));
  server.close();
  const longest = median(times);
  console.log(
    `Longest task as the exercise tab first shows, median of ${ROUNDS}: ${longest} ms (at most ${LIMIT})`,
  );
  return longest <= LIMIT;
}

module.exports = { timeExerciseTab };
