// An update of a run with its map in the sixtieth minute, against one in the first: nothing done every second may grow
// with the hours. Counted in the time that the thread worked, which a busy machine doesn't disturb.
const { serve } = require('../scripts/browser');
const { awaitFirstSync, BUILD, goHome, LOCATED, pairWatch, signIn, SPLASH_TIME } = require('./app');

const LIMIT = 2;
/** The watch reports once a second. */
const UPDATES = 20;

/** Prints the script time of an update, and answers whether the later one is within the limit. */
async function compareUpdates(browser) {
  const server = await serve(BUILD);
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...LOCATED });
  const page = await context.newPage();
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

  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  async function scriptTime() {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration').value * 1000;
  }
  async function timeUpdate() {
    const before = await scriptTime();
    await page.waitForTimeout(1000 * UPDATES);
    return ((await scriptTime()) - before) / UPDATES;
  }

  const first = await timeUpdate();
  await page.clock.fastForward('59:00');
  await page.waitForTimeout(2000);
  const last = await timeUpdate();
  await context.close();
  server.close();

  const ratio = last / first;
  console.log('Script time of an update of a run with its map, mean of', UPDATES);
  console.log(`  in the first minute: ${first.toFixed(1)} ms, in the sixtieth: ${last.toFixed(1)} ms`);
  console.log(`  ${ratio.toFixed(2)} times as long (${ratio <= LIMIT ? 'within' : 'NOT WITHIN'} ${LIMIT})`);
  return ratio <= LIMIT;
}

module.exports = { compareUpdates };
