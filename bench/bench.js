// Compares the app with an empty one of the same versions: how long each takes from a cold start to its first screen.
const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { launch, serve } = require('../scripts/browser');

const ROOT = join(__dirname, '..');
const EMPTY_BUILD = join(ROOT, 'dist', 'emptyApp');
const APP_BUILD = join(ROOT, 'dist', 'web');
const ROUNDS = 15;

/** The empty app changes only with the versions of its packages. */
function buildEmptyApp() {
  const versions = readFileSync(join(ROOT, 'package-lock.json'), 'utf8');
  const builtFrom = join(EMPTY_BUILD, 'package-lock.json');
  if (existsSync(builtFrom) && readFileSync(builtFrom, 'utf8') === versions) return;
  const expo = join(ROOT, 'scripts', 'expo.js');
  execFileSync(process.execPath, [expo, 'export', '--platform', 'web', '--output-dir', EMPTY_BUILD], {
    cwd: join(__dirname, 'emptyApp'),
    stdio: 'inherit',
  });
  writeFileSync(builtFrom, versions);
}

/** Milliseconds from the request of the page until its first heading is drawn. */
async function start(browser, address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(
    () =>
      new Promise((resolve) => {
        const look = () => {
          if (document.querySelector('[role="heading"], h1')) setTimeout(() => resolve(performance.now()));
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  await context.close();
  return time;
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function main() {
  buildEmptyApp();
  const [browser, empty, app] = await Promise.all([launch(), serve(EMPTY_BUILD), serve(APP_BUILD)]);
  const times = { empty: [], app: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.empty.push(await start(browser, empty.address));
    times.app.push(await start(browser, app.address));
  }
  await browser.close();
  empty.close();
  app.close();
  const [emptyTime, appTime] = [median(times.empty), median(times.app)];
  console.log(`Cold start to the first screen, median of ${ROUNDS}:`);
  console.log(`  empty app ${emptyTime.toFixed(0)} ms, this app ${appTime.toFixed(0)} ms`);
  console.log(`  ratio ${(appTime / emptyTime).toFixed(2)} (at most 1.5)`);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
