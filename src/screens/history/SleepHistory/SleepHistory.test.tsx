/*
 * Tests the sleep screen's rating of a night against a simulated backend that can be slow, fail or
 * be offline. The tests open the screen for a signed-in user, rate through the same buttons that a
 * user would press, and read the result from the rating card and the toast. Time is advanced by
 * hand, so the order of answers and presses is under the test's control.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { state } from 'simulator/backend/state';
import { BrevanoToast } from 'ui-kit';
import { useSleepHistoryContext } from '@/container';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../../test/time';
import { SleepHistory } from './SleepHistory';

/**
 * With syncs false the history is not synced first, so what the screen shows of a rating must come
 * from what the phone has kept.
 */
async function open({ syncs = true } = {}) {
  const app = await showSignedIn('Orvalen Kova', useSleepHistoryContext);
  if (syncs) await answered(() => app.now().actions.syncHistoryData());
  await app.show(
    <>
      <SleepHistory />
      <BrevanoToast />
    </>,
  );
  await passInSteps(SECOND);
  return app;
}

/**
 * Lets a second pass after the press, which counts against the delays set in the tests below.
 */
async function press(name: string | RegExp) {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await passInSteps(SECOND);
}

/**
 * The button's name starts with the card's title and goes on with the rating, if there is one;
 * hence the pattern is open at the end.
 */
const card = () => screen.getByRole('button', { name: /^Classifique seu sono/ });
const tells = (text: string) => screen.queryByText(text) !== null;

async function rate(legend: string) {
  await press(/^Classifique seu sono/);
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: legend })));
  await press('Salvar');
}

const NOT_SAVED = 'Não foi possível salvar sua classificação.';

// Fixes the clock, so that today's night is that of 17 December and the date texts can be
// foretold. The accounts' records are emptied so that no test sees another's ratings.
beforeEach(async () => {
  await freshPhone();
  jest.setSystemTime(new Date('2026-12-17T15:40'));
  for (const account of state.accounts) account.records = {};
});

// Both uploads are slowed, so with 3000 ms the answer to the first rating can come after the
// second was made. The 20 seconds let late answers arrive; none may bring "Sonolento" back.
it.each([0, 3000])(
  "keeps the second rating of today's night, after a restart too, with answers after %d ms",
  async (delay) => {
    const app = await open();
    backend.disturb({ path: '/sleep_monitor', delay, times: 2 });
    await rate('Sonolento');
    await rate('Cansado');
    expect(card()).toHaveTextContent(/Cansado/);
    await pass(20 * SECOND);
    expect(card()).toHaveTextContent(/Cansado/);
    app.close();

    await open({ syncs: false });
    expect(card()).toHaveTextContent(/Cansado/);
  },
);

// The anchors matter: /Relaxado$/ wants the rating at the end, the other pattern wants the bare
// title, thus no rating. Going a day back and forth again shows that the outcome also holds once
// the night is shown anew.
it.each([
  ["today's night, which the phone still holds", 0, /Relaxado$/],
  ['an earlier night', 1, /^Classifique seu sono$/],
])('tells that a rating of %s was not saved', async (_, daysBack, shown) => {
  await open();
  for (let day = 0; day < daysBack; day++) await press('Anterior');
  backend.offline = true;
  await rate('Relaxado');
  expect(tells(NOT_SAVED)).toBe(true);
  expect(card()).toHaveTextContent(shown);

  backend.offline = false;
  await press('Anterior');
  await press('Próximo');
  expect(card()).toHaveTextContent(shown);
});

// The first upload is held for 3 seconds and each press passes one, so the second rating is made
// before the first is answered. The card must then fall back to "Sonolento", not to no rating.
it("goes back to the first rating of today's night, which has gone up with it, when the second fails", async () => {
  await open();
  backend.disturb({ path: '/sleep_monitor', delay: 3 * SECOND });
  await rate('Sonolento');
  backend.disturb({ path: '/sleep/rating', status: 500 });
  await rate('Cansado');
  await passInSteps(SECOND);
  expect(tells(NOT_SAVED)).toBe(true);
  expect(card()).toHaveTextContent(/Sonolento/);
});

// The card stays disabled until the earlier day's answer is in; a press before that could rate the
// night shown before.
it('rates no other night than that of the date shown', async () => {
  await open();
  backend.disturb({ path: '/sleep_monitor_by_range', delay: 3 * SECOND });
  await press('Anterior');
  expect(card()).toBeDisabled();
  await passInSteps(3 * SECOND);
  expect(card()).toBeEnabled();
});

// The save ends only after the user has moved to the 16th, and its end must not bring the screen
// back to the 17th.
it('leaves its user on the day that he has gone on to while a rating was being saved', async () => {
  await open();
  backend.disturb({ path: '/sleep_monitor', delay: 5 * SECOND });
  await rate('Relaxado');
  await press('Anterior');
  await passInSteps(5 * SECOND);
  expect(tells('Qua. 16 de Dezembro')).toBe(true);
});
