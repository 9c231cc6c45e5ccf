// Opening a history, stepping to another month and dragging over its chart: no task may be long enough to be felt. The
// simulated backend gives recorded answers again, or its time would count as the app's.
const { serve } = require('../scripts/browser');
const { BUILD, goHome, openPage, signIn } = require('./app');
const { LONG_TASK, longestTask, watchLongTasks } = require('./longTasks');

const ROUNDS = 5;

/** As a finger would, from the first bar to the last. */
async function dragOver(page, chart) {
  const { x, y, width, height } = await chart.boundingBox();
  await page.mouse.move(x + 10, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width - 40, y + height / 2, { steps: 30 });
  await page.mouse.up();
}

const STEPS = {
  'opening a history': (page) => page.evaluate(() => simulator.open('SleepHistory')),
  'opening its months': (page) => page.getByRole('tab', { name: 'Mensal' }).click(),
  'stepping to another month': (page) => page.getByRole('button', { name: 'Anterior' }).click(),
  'dragging over its chart': (page) => dragOver(page, page.getByRole('slider', { name: 'Sono do mês' })),
  'leaving it': (page) => page.getByRole('button', { name: 'Voltar' }).click(),
};

/** Prints the longest task of each step but the first time, and answers whether all are within the limit. */
async function timeHistory(browser) {
  const server = await serve(BUILD);
  const page = await openPage(browser);
  await page.goto(server.address);
  await signIn(page);
  await goHome(page);
  await page.evaluate(() => simulator.tape.run());

  const longest = {};
  for (let round = 0; round <= ROUNDS; round += 1)
    for (const [name, act] of Object.entries(STEPS)) {
      await watchLongTasks(page);
      await act(page);
      await page.waitForTimeout(1000);
      if (round > 0) longest[name] = Math.max(longest[name] ?? 0, await longestTask(page));
    }
  await page.context().close();
  server.close();

  console.log('Longest task in a history, after the first time:');
  for (const [name, time] of Object.entries(longest))
    console.log(`  ${name}: ${time ? `${time} ms (NOT UNDER ${LONG_TASK})` : `less than ${LONG_TASK} ms`}`);
  return Object.values(longest).every((time) => time === 0);
}

module.exports = { timeHistory };
