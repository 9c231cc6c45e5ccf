// Writes pictures of the gallery's pages, in both themes, into shots/gallery: node scripts/pictureGallery.js [page...]
// It uses the development server at GALLERY (http://localhost:8090 by default), or one of its own if none answers.
const { spawn } = require('node:child_process');
const { mkdirSync, readdirSync } = require('node:fs');
const { createServer } = require('node:net');
const { basename, join } = require('node:path');
const { launch } = require('./browser');

const ROOT = join(__dirname, '..');
const PICTURES = join(ROOT, 'shots', 'gallery');
const PHONE = { width: 390, height: 844 };
/** By then tooltips have shown and dialogs have risen. */
const AT_REST = 1200;

/**
 * An error status and a refused connection both count as no answer, so callers need no catch.
 */
const answers = (address) =>
  fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );

const freePort = () =>
  new Promise((resolve) => {
    // Port 0 lets the system choose a free port. The probe has to be closed before its number is
    // handed on, or the development server couldn't listen there.
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address();
      probe.close(() => resolve(port));
    });
  });

async function findServer() {
  const running = process.env.GALLERY ?? 'http://localhost:8090';
  // A server that was running already is left running: its `close` does nothing.
  if (await answers(running)) return { address: running, close() {} };
  const port = await freePort();
  const expo = spawn(
    process.execPath,
    [join(ROOT, 'scripts', 'expo.js'), 'start', '--web', '--localhost', '--port', port],
    { cwd: ROOT, stdio: 'ignore' },
  );
  const address = `http://localhost:${port}`;
  while (!(await answers(address))) {
    // `exitCode` stays null while the process runs. Without this check a server that ends while
    // starting would be waited for without end.
    if (expo.exitCode !== null) throw new Error('The development server has ended.');
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  return { address, close: () => expo.kill() };
}

/** Pictures one page as a whole, then each of its openable examples; answers what the console said. */
async function takePictures(browser, address, page, theme) {
  const problems = [];
  const tab = await browser.newPage({
    viewport: PHONE,
    deviceScaleFactor: 2,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
  });
  const note = (text) => problems.push(`${page} (${theme}): ${text}`);
  // Both listeners are there before the first page loads, so that what goes wrong while loading is
  // noted too.
  tab.on('pageerror', (error) => note(error.message));
  tab.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) note(message.text());
  });
  // The gallery has an entry of its own, which builds also while the app doesn't.
  await tab.route('**/index.ts.bundle?*', (route) =>
    route.continue({
      url: route.request().url().replace('index.ts.bundle', 'src/app/registerGallery.bundle'),
    }),
  );
  // A file saved meanwhile doesn't load the page anew.
  await tab.routeWebSocket(/./, () => {});
  // Loads the page anew for each example, so nothing that an earlier one opened is still in the
  // picture.
  const show = async (example = '') => {
    const query = new URLSearchParams({ theme, open: example });
    await tab.goto(`${address}/gallery/${page}?${query}`);
    await tab.getByTestId('gallery-page').waitFor({ timeout: 60_000 });
    await tab.waitForTimeout(AT_REST);
  };
  const save = (name) => tab.screenshot({ path: join(PICTURES, `${name}-${theme}.png`) });

  try {
    await show();
    // Taken as plain texts, because the elements are gone once `show` loads the page again.
    const examples = await tab.getByTestId('gallery-openable').allInnerTexts();
    const height = await tab.getByTestId('gallery-page').evaluate((element) => element.scrollHeight);
    // A screenshot holds just the viewport, so that grows to the height of the content: 2000 gives
    // 390 by 2000, while 500 still gives 844. It shrinks again before the examples, which open at
    // the size of a phone.
    await tab.setViewportSize({ width: PHONE.width, height: Math.max(height, PHONE.height) });
    await save(page);
    await tab.setViewportSize(PHONE);
    for (const example of examples) {
      await show(example);
      // Makes a file name of the label: each run of other characters than plain letters, digits
      // and underscores becomes one hyphen, so "Abrir menu" gives "Abrir-menu".
      await save(`${page}-${example.replace(/\W+/g, '-')}`);
    }
  } catch (error) {
    // Noted, not thrown: the tab still closes, and the other pages still get their pictures.
    note(error.message);
  }
  await tab.close();
  return problems;
}

async function main() {
  // A page is named after its file alone, whichever folder that is in.
  const pages = readdirSync(join(ROOT, 'ui-kit', 'src', 'components'), { recursive: true })
    .filter((file) => file.endsWith('.gallery.tsx'))
    .map((file) => basename(file, '.gallery.tsx'));
  const asked = process.argv.slice(2);
  const unknown = asked.filter((page) => !pages.includes(page));
  // Comes before the browser and the server start, so a mistyped name leaves nothing to close.
  if (unknown.length > 0) throw new Error(`No page ${unknown.join(', ')}. There are ${pages.join(', ')}.`);

  mkdirSync(PICTURES, { recursive: true });
  const [browser, server] = await Promise.all([launch(), findServer()]);
  const problems = [];
  // Pages go one after the other, with a tab for each theme side by side.
  for (const page of asked.length > 0 ? asked : pages) {
    const found = await Promise.all(
      ['light', 'dark'].map((theme) => takePictures(browser, server.address, page, theme)),
    );
    problems.push(...found.flat());
  }
  await browser.close();
  server.close();
  // Thrown only after the browser and the server are closed, since the catch below ends the
  // process. The pictures are kept all the same.
  if (problems.length > 0) throw new Error(problems.join('\n'));
  console.log(`Pictures are in ${PICTURES}`);
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
