// The web build that is measured, and its demonstration account.
const { join } = require('node:path');

const BUILD = process.env.WEB_BUILD ?? join(__dirname, '..', 'dist', 'web');
const SPLASH_TIME = 3000;

/** What a browser context needs for the watch to be heard. */
const LOCATED = { permissions: ['geolocation'], geolocation: { latitude: -23.56, longitude: -46.66 } };

/** A page of the measured build, as large as a phone. Its context is its own. */
async function openPage(browser) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...LOCATED });
  return context.newPage();
}

/** A meter of the milliseconds that the page's thread has worked ("TaskDuration", "ScriptDuration"). A busy machine doesn't disturb it. */
async function threadMeter(page, metric) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === metric).value;
  };
}

const buttonOf = (page, name) => page.getByRole('button', { name, exact: true });

/** From the sign-in to the screen that offers to pair a watch. */
async function signIn(page) {
  const press = (name) => buttonOf(page, name).click();
  await press('Continuar com e-mail');
  await page.getByRole('textbox', { name: 'Email' }).fill('demo@orvalen.example');
  await press('Continuar');
  await page.getByRole('textbox', { name: 'Senha' }).fill('Orvalen2026');
  await press('Continuar');
  await buttonOf(page, 'Conectar depois').waitFor();
}

/** From there to the home tab, without a watch. */
async function goHome(page) {
  await buttonOf(page, 'Conectar depois').click();
  await page.waitForURL(/MainTab/);
}

/** Pairs the watch that has most to tell. A sync starts by itself. */
const pairWatch = (page) => page.evaluate(() => simulator.watch.pair('Kova Vesk GPS'));

/** Runs in the page. The date is written when the last setting has reached the watch. */
const hasSynced = () =>
  Object.entries(localStorage).some(([key, date]) => key.includes('lastDateSyncFull') && date !== 'null');

/** Waits until the first sync has ended and all is quiet again. */
async function awaitFirstSync(page) {
  for (let seconds = 0; !(await page.evaluate(hasSynced)); seconds += 2) {
    if (seconds > 60) throw new Error('The sync never ended.');
    await page.waitForTimeout(2000);
  }
  await page.waitForTimeout(2000);
}

/** A time zone in which the day is nearly full, and doesn't end during a measure. */
function zoneOfLateEvening() {
  const hour = new Date(Date.now() + 10 * 60 * 1000).getUTCHours();
  const hoursWest = ((hour + 13) % 24) - 12;
  return `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
}

module.exports = {
  awaitFirstSync,
  BUILD,
  goHome,
  LOCATED,
  openPage,
  pairWatch,
  SPLASH_TIME,
  signIn,
  threadMeter,
  zoneOfLateEvening,
};
