// How long a sync of seven full days keeps the app's thread busy: the first one after the app's start, of the watch
// that has most to tell. Watch and backend give recorded answers again, or their time would count as the app's.
// Alone, before the home tab was ever drawn, its whole time has a limit. Under the home tab, whose cards fill and whose
// animations a browser draws on the same thread, no single task may be long enough to be felt.
const { loadavg } = require('node:os');
const { serve } = require('../scripts/browser');
const { awaitFirstSync, BUILD, goHome, LOCATED, pairWatch, signIn, zoneOfLateEvening } = require('./app');
const { LONG_TASK, longestTask, watchLongTasks } = require('./longTasks');
const { median } = require('./median');

const ROUNDS = 5;
/** Milliseconds. */
const LIMIT = 300;

/** What must be on the tape: the backend's answers to the uploads of every kind. */
const UPLOADS = ['exercises', 'steps', 'heart_rate', 'oxygenation', 'stress', 'sleep', 'calory', 'activity'];
const FEWEST_HEART_RATES = 1800;

/** From the connection, at which a sync starts by itself, until all is quiet again. */
async function timeSync(browser, { address, timezoneId }, { isHome, recorded }) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    timezoneId,
    ...LOCATED,
  });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable');
  async function busyTime() {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  }

  await page.goto(address);
  await signIn(page);
  if (isHome) await goHome(page);
  await page.waitForTimeout(2000);
  await page.evaluate((answers) => simulator.tape.run(answers), recorded);
  await pairWatch(page);
  await watchLongTasks(page);
  const before = await busyTime();
  await awaitFirstSync(page);
  const busy = (await busyTime()) - before;
  const longest = await longestTask(page);
  const answers = await page.evaluate(() => simulator.tape.answers);
  await context.close();
  return { busy, longest, answers };
}

/** How many records of each kind the backend answered for. */
const uploadsOn = (answers) =>
  Object.fromEntries(
    UPLOADS.map((kind) => {
      const upload = Object.keys(answers).find((asked) => asked.match(`^POST /${kind}(_monitor)?\\?`));
      if (!upload) throw new Error(`The sync uploaded no ${kind}.`);
      return [kind, JSON.parse(answers[upload]).body.length];
    }),
  );

/** Prints the times, and answers whether they are within their limits. */
async function timeSyncs(browser) {
  const server = await serve(BUILD);
  const app = { address: server.address, timezoneId: zoneOfLateEvening() };
  const { answers } = await timeSync(browser, app, { isHome: true });
  const heartRates = uploadsOn(answers).heart_rate;
  if (!(heartRates >= FEWEST_HEART_RATES)) throw new Error(`The sync uploaded ${heartRates} heart rates.`);
  const [alone, underHome] = [[], []];
  for (let round = 0; round < ROUNDS; round += 1) {
    alone.push(await timeSync(browser, app, { isHome: false, recorded: answers }));
    underHome.push(await timeSync(browser, app, { isHome: true, recorded: answers }));
  }
  server.close();

  const medianOf = (runs, figure) => Math.round(median(runs.map((run) => run[figure])));
  const busy = medianOf(alone, 'busy');
  const longest = medianOf(underHome, 'longest');
  console.log(`A sync of seven days (${heartRates} heart rates) keeps the thread busy, median of ${ROUNDS}:`);
  console.log(`  alone: ${busy} ms (${busy < LIMIT ? 'under' : 'NOT UNDER'} ${LIMIT})`);
  console.log(
    `  under the home tab: ${medianOf(underHome, 'busy')} ms, its longest task`,
    longest ? `${longest} ms (NOT UNDER ${LONG_TASK})` : `less than ${LONG_TASK} ms`,
  );
  console.log(`  the machine's load was ${loadavg()[0].toFixed(1)}`);
  return busy < LIMIT && !longest;
}

module.exports = { timeSyncs };
