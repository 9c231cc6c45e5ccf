// The start of a new user's app, until he can sign in, against that of an empty app.
const { serve } = require('../scripts/browser');
const { BUILD, SPLASH_TIME } = require('./app');
const { buildPlainApp, compareColdStarts, ROUNDS } = require('./coldStart');

async function compareStarts(browser) {
  const [plain, app] = await Promise.all([serve(buildPlainApp('emptyApp')), serve(BUILD)]);
  console.log(`Cold start until the first button takes a press, less the splash, median of ${ROUNDS}:`);
  const holds = await compareColdStarts(
    browser,
    {
      ...plain,
      name: 'empty app',
      button: /^Press$/,
      splashTime: 0,
      answer: (page) => page.getByText('Pressed'),
    },
    {
      ...app,
      button: /^Continuar com e-mail$/,
      splashTime: SPLASH_TIME,
      answer: (page) => page.getByRole('textbox', { name: 'Email' }),
    },
  );
  plain.close();
  app.close();
  return holds;
}

module.exports = { compareStarts };
