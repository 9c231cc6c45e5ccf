/*
 * Tests HistoryScreen through what its user sees, with a mocked loader that answers with the day
 * it was asked for. Each test opens a single daily tab on a fixed afternoon, then presses buttons,
 * moves the clock or time zone, or runs a sync through the watch's store. The number of calls to
 * the loader shows when the screen asks again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'ui-kit/base';
import { useWatchInfoContext } from '@/container';
import { actionsOf } from '@/core/store';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, SECOND } from '../../../../test/time';
import { travelHome, travelTo } from '../../../../test/travelTo';
import { HistoryScreen } from './HistoryScreen';

/**
 * Has to match the text in PeriodMissing to the letter.
 */
const FAILURE = 'Não foi possível carregar este período.';

/**
 * Puts the requested day into the figures, so 'Passos de 2026-12-17' on the screen proves which
 * day was loaded.
 */
const ask = jest.fn(async (firstDay: string) => `Passos de ${firstDay}`);

/**
 * Returns the app because the sync test reaches the store's actions through its now().
 */
async function open() {
  const app = await showSignedIn('Orvalen Kova', () => useWatchInfoContext(actionsOf));
  await app.show(
    <HistoryScreen
      title="Passos"
      loads={{ day: ask }}
      Blocks={({ loading, record }) => <Text>{loading ? 'Carregando' : record}</Text>}
    />,
  );
  return app;
}

/**
 * Waits after the press, so that the load it starts can settle before the test looks at the
 * screen.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

// Months count from 0, so this is 17 December 2026 at 15:00. mockClear forgets the calls but keeps
// the loader's implementation.
beforeEach(async () => {
  await freshPhone();
  jest.setSystemTime(new Date(2026, 11, 17, 15));
  ask.mockClear();
});
afterEach(travelHome);

it('leads from today to the day before, also when its user has flown west meanwhile', async () => {
  await open();
  travelTo('America/Los_Angeles');
  // Midnight at home: the app looks at the clock again, as it does when it comes to the front.
  await pass(9 * 60 * 60 * SECOND);
  // Nine hours after 15:00 it is the 18th at home but still the 17th in Los Angeles, so the day
  // before is the 16th.
  await press('Anterior');
  screen.getByText('Qua. 16 de Dezembro');
});

it('says that a day could not be loaded in place of any figures, until a press has loaded it', async () => {
  await open();
  // Set after opening, so that today loads and only the next call fails; the retry gets the normal
  // answer again.
  ask.mockRejectedValueOnce(new Error());
  await press('Anterior');
  screen.getByText(FAILURE);
  expect(screen.queryByText(/^Passos de/)).toBeNull();
  await press('Tentar novamente');
  screen.getByText('Passos de 2026-12-16');
  expect(screen.queryByText(FAILURE)).toBeNull();
});

it('asks again when a sync has ended, and leaves the figures until then', async () => {
  const { now } = await open();
  screen.getByText('Passos de 2026-12-17');
  // A placeholder until the promise below hands over its resolve, which happens as soon as it is
  // constructed.
  let answer = (_figures: string) => {};
  ask.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await act(async () => now().startSync());
  // Still the one call from opening: the start of a sync asks for nothing.
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => now().stopSync());
  expect(ask).toHaveBeenCalledTimes(2);
  // The second answer is still pending here, so the earlier figures have to be there.
  screen.getByText('Passos de 2026-12-17');
  await act(async () => answer('Mais passos'));
  screen.getByText('Mais passos');
});
