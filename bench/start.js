// Compares the app's cold start with that of an empty app of the same versions: how long each takes until its first
// button is drawn and takes a press. The splash's three seconds are not counted.
const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { serve } = require('../scripts/browser');
const { median } = require('./median');

const ROOT = join(__dirname, '..');
const ROUNDS = 11;
const LIMIT = 1.5;
const SLOWDOWNS = [1, 6];

const EMPTY_APP = {
  build: join(ROOT, 'dist', 'emptyApp'),
  button: 'Press',
  splashTime: 0,
  answer: (page) => page.getByText('Pressed'),
};

const APP = {
  build: process.env.WEB_BUILD ?? join(ROOT, 'dist', 'web'),
  button: 'Continuar com e-mail',
  splashTime: 3000,
  answer: (page) => page.getByRole('textbox', { name: 'Email' }),
};

/** The empty app changes only with its one file and the versions of its packages. */
function buildEmptyApp() {
  const folder = join(__dirname, 'emptyApp');
  const sources = [join(folder, 'index.js'), join(ROOT, 'package-lock.json')]
    .map((file) => readFileSync(file, 'utf8'))
    .join('');
  const builtFrom = join(EMPTY_APP.build, 'sources.txt');
  if (existsSync(builtFrom) && readFileSync(builtFrom, 'utf8') === sources) return;
  const expo = join(ROOT, 'scripts', 'expo.js');
  execFileSync(process.execPath, [expo, 'export', '--platform', 'web', '--output-dir', EMPTY_APP.build], {
    cwd: folder,
    stdio: 'inherit',
  });
  writeFileSync(builtFrom, sources);
}

/** Runs in the page, before its scripts: notes when React drew its first view, the button showed, and a press came. */
function watchStart(label) {
  const times = {};
  globalThis.times = times;

  new MutationObserver((_, observer) => {
    if (!document.querySelector('#root > [class*="css-"]')) return;
    times.firstView = performance.now();
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });

  addEventListener('pointerdown', () => (times.pressed = performance.now()), { capture: true, once: true });

  /** Where to press, once the button is to be seen, nothing covers it, and its screen's pictures and fonts are there. */
  function spotOfButton() {
    const button = [...document.querySelectorAll('button')].find(({ textContent }) => textContent === label);
    if (!button?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return;
    if (document.fonts.status !== 'loaded' || [...document.images].some(({ complete }) => !complete)) return;
    const { left, top, width, height } = button.getBoundingClientRect();
    const spot = [left + width / 2, top + height / 2];
    return button.contains(document.elementFromPoint(...spot)) ? spot : undefined;
  }

  globalThis.drawnButton = new Promise((resolve) => {
    requestAnimationFrame(function look() {
      const spot = spotOfButton();
      if (!spot) return requestAnimationFrame(look);
      times.shown = performance.now();
      // The next task comes when this frame has been drawn.
      setTimeout(() => resolve(spot));
    });
  });
}

/** Milliseconds from the request of the page until a press reaches its button, less the splash's time. */
async function timeStart(browser, { address, button, splashTime, answer }, slowdown) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript(watchStart, button);
  await page.goto(address, { waitUntil: 'commit' });
  // Asked for directly: Playwright's own helpers would take the page's time.
  const { result } = await devTools.send('Runtime.evaluate', {
    expression: 'Promise.race([drawnButton, new Promise((giveUp) => setTimeout(giveUp, 60000))])',
    awaitPromise: true,
    returnByValue: true,
  });
  if (!result.value) throw new Error(`"${button}" never showed.`);
  await page.mouse.click(...result.value);
  // This one press must have led on.
  await answer(page).waitFor();
  const { firstView, shown, pressed } = await page.evaluate(() => globalThis.times);
  await context.close();
  const splash = shown - firstView;
  if (!(splash >= splashTime)) throw new Error(`The splash lasted ${splash} ms, not ${splashTime}.`);
  return pressed - splashTime;
}

/** Prints the ratios, and answers whether all are within the limit. */
async function compareStarts(browser) {
  buildEmptyApp();
  const apps = await Promise.all(
    [EMPTY_APP, APP].map(async (app) => ({ ...app, ...(await serve(app.build)) })),
  );
  console.log(`Cold start until the first button takes a press, less the splash, median of ${ROUNDS}:`);
  let holds = true;
  for (const slowdown of SLOWDOWNS) {
    const times = apps.map(() => []);
    // By turns, so that whatever else the machine does slows both alike.
    for (let round = 0; round < ROUNDS; round += 1)
      for (const [index, app] of apps.entries()) times[index].push(await timeStart(browser, app, slowdown));
    const [empty, app] = times.map(median);
    const ratio = app / empty;
    holds &&= ratio <= LIMIT;
    console.log(
      `  ${slowdown === 1 ? 'at full speed' : `${slowdown} times slower`}: empty app ${empty.toFixed(0)} ms,`,
      `this app ${app.toFixed(0)} ms, ratio ${ratio.toFixed(2)} (${ratio <= LIMIT ? 'at most' : 'OVER'} ${LIMIT})`,
    );
  }
  for (const app of apps) app.close();
  return holds;
}

module.exports = { compareStarts };
