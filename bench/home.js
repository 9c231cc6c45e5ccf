// The start of an owner's app, until the home tab shows his steps, against that of a list of as many plain cards.
const { serve } = require('../scripts/browser');
const {
  awaitFirstSync,
  BUILD,
  goHome,
  LOCATED,
  pairWatch,
  SPLASH_TIME,
  signIn,
  zoneOfLateEvening,
} = require('./app');
const { buildPlainApp, compareColdStarts, ROUNDS } = require('./coldStart');

/** The card once it has its figure, not the 0 that it begins with. */
const STEPS_CARD = /^Passos\d\dh\d\d[1-9]/;

/** A phone on which the demonstration account is signed in, with a watch that has been synced. */
async function setUpPhone(browser, address) {
  const phone = { ...LOCATED, timezoneId: zoneOfLateEvening() };
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...phone });
  const page = await context.newPage();
  await page.goto(address);
  await signIn(page);
  await goHome(page);
  await pairWatch(page);
  await awaitFirstSync(page);
  await page.getByRole('button', { name: 'Atualizar depois' }).click();
  const cardCount = await page
    .getByRole('region')
    .getByRole('button')
    .filter({ hasNotText: /^(Excluir|Ver Tudo)$/ })
    .count();
  // The simulators keep their records in the database.
  const storageState = await context.storageState({ indexedDB: true });
  await context.close();
  return { phone: { ...phone, storageState }, cardCount };
}

async function compareHomes(browser) {
  const [plain, app] = await Promise.all([serve(buildPlainApp('cardList')), serve(BUILD)]);
  const { phone, cardCount } = await setUpPhone(browser, app.address);
  console.log(
    `Cold start until the home tab's steps show and take a press, less the splash, median of ${ROUNDS}:`,
  );
  const holds = await compareColdStarts(
    browser,
    {
      address: `${plain.address}?cards=${cardCount}`,
      name: `${cardCount} plain cards`,
      button: /^Card 2$/,
      splashTime: 0,
      answer: (page) => page.getByText('Pressed'),
    },
    {
      ...app,
      phone,
      button: STEPS_CARD,
      splashTime: SPLASH_TIME,
      // The card opens its history, unless the start's sync has begun.
      answer: (page) =>
        page.getByRole('button', { name: 'Voltar' }).or(page.getByText('Sincronizando seus dados')),
    },
  );
  plain.close();
  app.close();
  return holds;
}

module.exports = { compareHomes };
