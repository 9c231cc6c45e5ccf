// Compares the app's start and its home tab with plain apps' and times a sync, and fails when one is too slow.
// Then tells how long the kit keeps a browser busy where its user would feel it.
const { execFileSync } = require('node:child_process');
const { join } = require('node:path');
const { launch, serve } = require('../scripts/browser');
const { timeExerciseTab } = require('./exerciseTab');
const { timeHistory } = require('./history');
const { compareHomes } = require('./home');
const { compareUpdates } = require('./live');
const { LONG_TASK, longestTask, watchLongTasks } = require('./longTasks');
const { compareStarts } = require('./start');
const { compareSummaries } = require('./summary');
const { timeSyncs } = require('./sync');

const ROOT = join(__dirname, '..');
const GALLERY_BUILD = join(ROOT, 'dist', 'gallery');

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

/** The longest task of each gesture but the first. */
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
      if (round === 0) await watchLongTasks(page);
    }
    const longest = await longestTask(page);
    console.log(
      `  ${name}: ${longest ? `${longest} ms (at most ${LONG_TASK})` : `less than ${LONG_TASK} ms`}`,
    );
    await page.close();
  }
  gallery.close();
}

/** One that has a limit answers whether it holds. */
const MEASURES = {
  start: compareStarts,
  home: compareHomes,
  sync: timeSyncs,
  exerciseTab: timeExerciseTab,
  history: timeHistory,
  live: compareUpdates,
  summary: compareSummaries,
  gestures: timeGestures,
};

/** `npm run bench -- sync` takes only that measure. */
async function main() {
  const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(MEASURES);
  if (!names.every((name) => name in MEASURES))
    throw new Error(`The measures are: ${Object.keys(MEASURES)}.`);
  const browser = await launch();
  for (const name of names) if ((await MEASURES[name](browser)) === false) process.exitCode = 1;
  await browser.close();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
