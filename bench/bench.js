// Compares the app with an empty one of the same versions: how long each takes from a cold start to its first screen.
// Then tells how long the kit keeps a browser busy where its user would feel it.
const { execFileSync } = require('node:child_process');
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { launch, serve } = require('../scripts/browser');

const ROOT = join(__dirname, '..');
const EMPTY_BUILD = join(ROOT, 'dist', 'emptyApp');
const APP_BUILD = join(ROOT, 'dist', 'web');
const GALLERY_BUILD = join(ROOT, 'dist', 'gallery');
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

/** Milliseconds from the request of the page until its first screen is drawn. */
async function start(browser, address) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.evaluate(
    () =>
      new Promise((resolve) => {
        const look = () => {
          if (document.querySelector('[role="heading"], [role="img"], h1'))
            setTimeout(() => resolve(performance.now()));
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  await context.close();
  return time;
}

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function compareStarts(browser) {
  buildEmptyApp();
  const [empty, app] = await Promise.all([serve(EMPTY_BUILD), serve(APP_BUILD)]);
  const times = { empty: [], app: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.empty.push(await start(browser, empty.address));
    times.app.push(await start(browser, app.address));
  }
  empty.close();
  app.close();
  const [emptyTime, appTime] = [median(times.empty), median(times.app)];
  console.log(`Cold start to the first screen, median of ${ROUNDS}:`);
  console.log(`  empty app ${emptyTime.toFixed(0)} ms, this app ${appTime.toFixed(0)} ms`);
  console.log(`  ratio ${(appTime / emptyTime).toFixed(2)} (at most 1.5)`);
}

/** What a user does on a page of the gallery. */
const GESTURES = {
  'opening a dialog': {
    path: 'BaseModal',
    async act(page) {
      await page.getByText('Vertical footer').click();
      await page.waitForTimeout(600);
      await page.getByRole('button', { name: 'Fechar' }).click();
    },
  },
  'turning a wheel': {
    path: 'WheelPicker',
    async act(page) {
      const { x, y, width } = await page.getByTestId('chosen-calories').boundingBox();
      await page.mouse.move(x + width / 2, y - 100);
      await page.mouse.down();
      await page.mouse.move(x + width / 2, y - 200, { steps: 10 });
      await page.mouse.up();
    },
  },
  'pressing a button': {
    path: 'ChoiceButtons',
    act: (page) => page.getByRole('tab').last().click(),
  },
};

/** The longest task of each gesture but the first. Browsers report none of less than 50 ms. */
async function timeGestures(browser) {
  const expo = [
    join(ROOT, 'scripts', 'expo.js'),
    'export',
    '--platform',
    'web',
    '--output-dir',
    GALLERY_BUILD,
  ];
  const settings = `--env-file=${join(ROOT, '.env.development')}`;
  execFileSync(process.execPath, [settings, ...expo], { cwd: ROOT, stdio: 'ignore' });
  const gallery = await serve(GALLERY_BUILD);
  console.log('Longest task, after the first time:');
  for (const [name, { path, act }] of Object.entries(GESTURES)) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(`${gallery.address}/gallery/${path}`);
    await page.getByTestId('gallery-page').waitFor();
    for (let round = 0; round < 6; round += 1) {
      await act(page);
      await page.waitForTimeout(600);
      if (round === 0)
        await page.evaluate(() => {
          globalThis.tasks = [];
          new PerformanceObserver((list) => globalThis.tasks.push(...list.getEntries())).observe({
            entryTypes: ['longtask'],
          });
        });
    }
    const longest = await page.evaluate(() =>
      Math.max(0, ...globalThis.tasks.map(({ duration }) => duration)),
    );
    console.log(`  ${name}: ${longest ? `${longest} ms (at most 50)` : 'less than 50 ms'}`);
    await page.close();
  }
  gallery.close();
}

async function main() {
  const browser = await launch();
  await compareStarts(browser);
  await timeGestures(browser);
  await browser.close();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
