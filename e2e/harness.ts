import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { launch, serve } from '../scripts/browser';

const BUILD = process.env.WEB_BUILD ?? join(__dirname, '..', 'dist', 'web');
const PICTURES = join(__dirname, '..', 'shots');
const PHONE = { width: 390, height: 844 };

type Options = BrowserContextOptions & {
  /** The route to start at. */
  path?: string;
  /** The time that the app starts at. */
  time?: string;
  /** The app's time passes only by `forward`. */
  holdsTime?: boolean;
  /** What the phone answers from the app's start on. */
  phone?: Simulator['phone'];
};

let browser: Browser;
let server: Awaited<ReturnType<typeof serve>>;
let contexts: BrowserContext[] = [];
let problems: string[] = [];

beforeAll(async () => {
  [browser, server] = await Promise.all([launch(), serve(BUILD)]);
});

afterAll(async () => {
  await browser?.close();
  server?.close();
});

// Whatever a test looks at, a word on the console fails it.
afterEach(async () => {
  await Promise.all(contexts.map((context) => context.close()));
  const found = problems;
  contexts = [];
  problems = [];
  expect(found).toEqual([]);
});

/** Opens the built app as on a phone that never had it. */
export async function openApp({ path = '/', time, holdsTime, phone, ...options }: Options = {}) {
  const context = await browser.newContext({
    viewport: PHONE,
    deviceScaleFactor: 2,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    ...options,
  });
  contexts.push(context);
  const page = await context.newPage();
  page.on('pageerror', (error) => problems.push(`error: ${error.message}`));
  page.on('console', (message) => {
    // Playwright offers its clock to every frame, also to those that run no script.
    if (message.text().startsWith("Blocked script execution in 'about:srcdoc'")) return;
    if (message.type() === 'error' || message.type() === 'warning')
      problems.push(`${message.type()}: ${message.text()}`);
  });
  // A clock can only be stopped at a time that lies ahead of it.
  await page.clock.install({ time: holdsTime ? 0 : time });
  if (holdsTime) await page.clock.pauseAt(time ?? Date.now());
  if (phone)
    await page.addInitScript((own) => Object.assign(globalThis, { simulator: { phone: own } }), phone);

  async function start(at: string) {
    await page.goto(`${server.address}${at}`);
    // The app has been loaded under its splash, or the phone's frame is there.
    if (options.javaScriptEnabled !== false)
      await page.waitForFunction(() => globalThis.simulator?.watch || document.querySelector('iframe'));
  }

  await start(path);
  return {
    page,
    /** Ends the app and starts it anew, at the splash. */
    restart: () => start('/'),
    /** Lets the app's time pass at once, with everything that is due in it. */
    forward: (milliseconds: number) => page.clock.runFor(milliseconds),
    /** Writes a picture of the screen to look at. */
    picture: async (name: string) => {
      mkdirSync(PICTURES, { recursive: true });
      await page.screenshot({ path: join(PICTURES, `${name}.png`) });
    },
  };
}

/** Presses the button of this name, as soon as it can be pressed: a dialog takes no press in its first moments. */
export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Writes the text into the field of this name, in place of what it held. */
export const fill = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text);

/** Waits for the screen or dialog with this heading. */
export const shows = (page: Page, heading: string | RegExp) =>
  page.getByRole('heading', { name: heading, exact: true }).first().waitFor();
