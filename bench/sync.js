// How long a sync of seven full days keeps the app's thread busy: the first one after the app's start, of the watch
// that has most to tell. Watch and backend give recorded answers again, or their time would count as the app's.
const { loadavg } = require('node:os');
const { join } = require('node:path');
const { serve } = require('../scripts/browser');
const { median } = require('./median');

const BUILD = process.env.WEB_BUILD ?? join(__dirname, '..', 'dist', 'web');
const ROUNDS = 5;
/** Milliseconds. */
const LIMIT = 300;

/** What must be on the tape: the backend's answers to the uploads of every kind. */
const UPLOADS = ['exercises', 'steps', 'heart_rate', 'oxygenation', 'stress', 'sleep', 'calory', 'activity'];
const FEWEST_HEART_RATES = 1800;

/** A time zone in which the seventh day is nearly full, and doesn't end during the measure. */
function zoneOfLateEvening() {
  const hour = new Date(Date.now() + 10 * 60 * 1000).getUTCHours();
  const hoursWest = ((hour + 13) % 24) - 12;
  return `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
}

async function signIn(page) {
  const press = (name) => page.getByRole('button', { name, exact: true }).click();
  await press('Continuar com e-mail');
  await page.getByRole('textbox', { name: 'Email' }).fill('demo@orvalen.example');
  await press('Continuar');
  await page.getByRole('textbox', { name: 'Senha' }).fill('Orvalen2026');
  await press('Continuar');
  await page.waitForURL(/MainTab|FirstPermissionsStack/);
}

/** Runs in the page. The date is written when the last setting has reached the watch. */
const hasSynced = () =>
  Object.entries(localStorage).some(([key, date]) => key.includes('lastDateSyncFull') && date !== 'null');

/** From the connection, at which a sync starts by itself, until all is quiet again. */
async function timeSync(browser, { address, timezoneId }, recorded) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    timezoneId,
    permissions: ['geolocation'],
    geolocation: { latitude: -23.56, longitude: -46.66 },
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
  await page.evaluate(() => simulator.open('MainTab'));
  await page.waitForTimeout(2000);
  await page.evaluate((answers) => simulator.tape.run(answers), recorded);
  await page.evaluate(() => simulator.watch.pair('Kova Vesk GPS'));
  const before = await busyTime();
  for (let seconds = 0; !(await page.evaluate(hasSynced)); seconds += 2) {
    if (seconds > 60) throw new Error('The sync never ended.');
    await page.waitForTimeout(2000);
  }
  await page.waitForTimeout(2000);
  const busy = (await busyTime()) - before;
  const answers = await page.evaluate(() => simulator.tape.answers);
  await context.close();
  return { busy, answers };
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

/** Prints the time, and answers whether it is within the limit. */
async function timeSyncs(browser) {
  const server = await serve(BUILD);
  const app = { address: server.address, timezoneId: zoneOfLateEvening() };
  const { answers } = await timeSync(browser, app);
  const heartRates = uploadsOn(answers).heart_rate;
  if (!(heartRates >= FEWEST_HEART_RATES)) throw new Error(`The sync uploaded ${heartRates} heart rates.`);
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push((await timeSync(browser, app, answers)).busy);
  server.close();

  const busy = median(times);
  const holds = busy < LIMIT;
  console.log(`A sync of seven days (${heartRates} heart rates) keeps the thread busy, median of ${ROUNDS}:`);
  console.log(
    `  ${busy.toFixed(0)} ms (${holds ? 'under' : 'NOT UNDER'} ${LIMIT}),`,
    `of ${times.map(Math.round).join(', ')}; the machine's load was ${loadavg()[0].toFixed(1)}`,
  );
  return holds;
}

module.exports = { timeSyncs };
