// An update of a run with its map in the sixtieth minute, against one in the first: nothing done every second may grow
// with the hours.
const { serve } = require('../scripts/browser');
const {
  awaitFirstSync,
  BUILD,
  goHome,
  openPage,
  pairWatch,
  SPLASH_TIME,
  signIn,
  threadMeter,
} = require('./app');

const LIMIT = 2;
/** The watch reports once a second. */
const UPDATES = 20;

/** Prints the script time of an update, and answers whether the later one is within the limit. */
async function compareUpdates(browser) {
  const server = await serve(BUILD);
  const page = await openPage(browser);
  await page.clock.install();
  await page.goto(server.address);
  await page.clock.runFor(SPLASH_TIME);
  await signIn(page);
  await goHome(page);
  await pairWatch(page);
  await awaitFirstSync(page);
  await page.evaluate(() => simulator.open('Goals', { activity: 'Corrida' }));
  await page.getByRole('button', { name: 'Iniciar sem meta' }).click();
  await page.getByRole('button', { name: 'Pausar' }).waitFor();

  const scriptTime = await threadMeter(page, 'ScriptDuration');
  async function timeUpdate() {
    const before = await scriptTime();
    await page.waitForTimeout(1000 * UPDATES);
    return ((await scriptTime()) - before) / UPDATES;
  }

  const first = await timeUpdate();
  await page.clock.fastForward('59:00');
  await page.waitForTimeout(2000);
  const last = await timeUpdate();
  await page.context().close();
  server.close();

  const ratio = last / first;
  console.log('Script time of an update of a run with its map, mean of', UPDATES);
  console.log(`  in the first minute: ${first.toFixed(1)} ms, in the sixtieth: ${last.toFixed(1)} ms`);
  console.log(`  ${ratio.toFixed(2)} times as long (${ratio <= LIMIT ? 'within' : 'NOT WITHIN'} ${LIMIT})`);
  return ratio <= LIMIT;
}

module.exports = { compareUpdates };
