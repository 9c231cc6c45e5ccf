// Compares a cold start of the app with that of a plain app of the same versions: how long each takes until a button
// is drawn and takes a press. The splash's three seconds are not counted.
const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { median } = require('./median');

const ROOT = join(__dirname, '..');
const ROUNDS = 11;
const LIMIT = 1.5;
const SLOWDOWNS = [1, 6];

/** Builds one of `plainApps/`, which changes only with its file and the versions of its packages. */
function buildPlainApp(name) {
  const folder = join(__dirname, 'plainApps');
  const build = join(ROOT, 'dist', name);
  const sources = [join(folder, `${name}.js`), join(ROOT, 'package-lock.json')]
    .map((file) => readFileSync(file, 'utf8'))
    .join('');
  const builtFrom = join(build, 'sources.txt');
  if (existsSync(builtFrom) && readFileSync(builtFrom, 'utf8') === sources) return build;
  const expo = join(ROOT, 'scripts', 'expo.js');
  execFileSync(process.execPath, [expo, 'export', '--platform', 'web', '--output-dir', build], {
    cwd: folder,
    env: { ...process.env, EXPO_PUBLIC_PLAIN_APP: name },
    stdio: 'ignore',
  });
  writeFileSync(builtFrom, sources);
  return build;
}

/** Runs in the page, before its scripts: notes when React drew its first view, the button showed, and a press came. */
function watchStart(pattern) {
  const label = new RegExp(pattern);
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
    const button = [...document.querySelectorAll('button')].find(({ textContent }) =>
      label.test(textContent),
    );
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
      const button = document.elementFromPoint(...spot).closest('button');
      const { top } = button.getBoundingClientRect();
      const noteMove = () => (globalThis.hasButtonMoved = button.getBoundingClientRect().top !== top);
      addEventListener('pointerup', noteMove, { capture: true, once: true });
      // The next task comes when this frame has been drawn.
      setTimeout(() => resolve(spot));
    });
  });
}

/** Milliseconds from the request of the page until a press reaches its button, less the splash's time. */
async function timeStart(browser, app, slowdown) {
  const { address, button, splashTime, answer, phone } = app;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...phone });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript(watchStart, button.source);
  await page.goto(address, { waitUntil: 'commit' });
  // Asked for directly: Playwright's own helpers would take the page's time.
  const { result } = await devTools.send('Runtime.evaluate', {
    expression: 'Promise.race([drawnButton, new Promise((giveUp) => setTimeout(giveUp, 60000))])',
    awaitPromise: true,
    returnByValue: true,
  });
  if (!result.value) throw new Error(`${button} never showed.`);
  await page.mouse.click(...result.value);
  if (await page.evaluate(() => globalThis.hasButtonMoved)) {
    console.log('  (the button moved under the press, as a banner came or went: this round is repeated)');
    await context.close();
    return timeStart(browser, app, slowdown);
  }
  // This one press must have led on.
  await answer(page).waitFor();
  const { firstView, shown, pressed } = await page.evaluate(() => globalThis.times);
  await context.close();
  const splash = shown - firstView;
  if (!(splash >= splashTime)) throw new Error(`The splash lasted ${splash} ms, not ${splashTime}.`);
  return pressed - splashTime;
}

/** Prints the ratios of the app's time to the plain one's, and answers whether they are within the limit. */
async function compareColdStarts(browser, plain, app) {
  let holds = true;
  for (const slowdown of SLOWDOWNS) {
    const times = [[], []];
    // By turns, so that whatever else the machine does slows both alike.
    for (let round = 0; round < ROUNDS; round += 1)
      for (const [index, one] of [plain, app].entries())
        times[index].push(await timeStart(browser, one, slowdown));
    const [plainTime, appTime] = times.map(median);
    const ratio = appTime / plainTime;
    if (ratio > LIMIT) holds = false;
    console.log(
      `  ${slowdown === 1 ? 'at full speed' : `${slowdown} times slower`}: ${plain.name} ${plainTime.toFixed(0)} ms,`,
      `this app ${appTime.toFixed(0)} ms, ratio ${ratio.toFixed(2)}`,
      `(${ratio <= LIMIT ? 'at most' : 'OVER'} ${LIMIT})`,
    );
  }
  return holds;
}

module.exports = { buildPlainApp, compareColdStarts, ROUNDS };
