/*
 * Runs the history screen against the simulated backend and watch, with the clock set to a fixed
 * day. The tests look at the cards by their spoken labels and compare them before and after a
 * change, so they cover order and content together. Most of them are about lists that must stay
 * right without being opened again: after a deletion, a new name or an exercise just ended. Time
 * moves only in the steps given, which lets a test look at the moment before a deletion is carried
 * out as well as after it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { useExerciseContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import type { ExerciseStackParams } from '@/navigation/params';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { passInSteps, SECOND } from '../../../../test/time';
import { ActivityHistory } from './ActivityHistory';

/** The names on the cards, one for each time that one is drawn. */
let mockDrawnCards: string[] = [];

// Wraps the real card, so what is drawn stays the same while each call leaves its name. Jest lifts
// this call above the imports and lets the factory use an outer variable only if its name begins
// with "mock".
jest.mock('../../../../ui-kit/src/components/Activity/BrevanoActivityCard', () => {
  const { BrevanoActivityCard } = jest.requireActual(
    '../../../../ui-kit/src/components/Activity/BrevanoActivityCard',
  );
  return {
    BrevanoActivityCard(props: { name: string }) {
      mockDrawnCards.push(props.name);
      return BrevanoActivityCard(props);
    },
  };
});

const Stack = createNativeStackNavigator();

/**
 * The hook passed to showSignedIn hands out the actions of the exercise store, which a test
 * reaches through app.now(). The two route names give the screen somewhere to navigate to.
 */
async function openHistory() {
  const app = await showSignedIn(DEVICE_MODEL.KOVA, () => useExerciseContext(actionsOf));
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="MainTab" component={ActivityHistory} />
        <Stack.Screen name="ExerciseStack">{() => null}</Stack.Screen>
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(2 * SECOND);
  return app;
}

/**
 * The label's "Tempo: " tells the cards from the other buttons. The order is that on the screen.
 */
const cards = () =>
  screen.queryAllByRole('button', { name: /Tempo: / }).map(({ props }) => props.accessibilityLabel);

/**
 * Presses the first match, so /^Excluir/ deletes the first card. getAllByRole throws if there is
 * none. The second that passes afterwards counts in the tests that time a deletion.
 */
async function press(name: string | RegExp, role = 'button') {
  const [button] = screen.getAllByRole(role, { name });
  if (button) fireEvent.press(button);
  await passInSteps(SECOND);
}

// Months count from 0, so 11 is December. The 14th and 15th, which the first test expects, are the
// Monday and Tuesday of the same week.
beforeEach(async () => {
  await freshPhone();
  // A Wednesday.
  jest.setSystemTime(new Date(2026, 11, 16, 12));
});
// The toast is hidden so that none is left for the next test.
afterEach(() => act(hideToast));

it('lists a week by its days, the last one first, and a month under its sums', async () => {
  await openHistory();
  const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children);
  expect(headings()).toEqual(['Histórico', 'Terça', 'Segunda']);
  expect(cards()).toEqual([
    expect.stringMatching(/^Corrida de 15\/12/),
    expect.stringMatching(/^Academia de 14\/12/),
  ]);
  await press('Mensal', 'tab');
  expect(headings()).toEqual(['Histórico', 'Todos os exercícios']);
  expect(cards().slice(0, 2)).toEqual([
    expect.stringMatching(/^Corrida de 15\/12/),
    expect.stringMatching(/^Academia de 14\/12/),
  ]);
  // The first digit must not be 0, so an empty sum fails.
  expect(screen.getByTestId('brevano-month-summary')).toHaveTextContent(/^Total do mês[1-9]/);
});

it('draws each card of a full month once', async () => {
  await openHistory();
  const names = Array.from({ length: 60 }, (_, place) => `Treino ${place}`);
  simulator.backend.disturb({
    path: '/exercises',
    // Sixty copies of one real exercise, each with its own id and name, so that they count as
    // different cards.
    changed(body) {
      const { exercises } = body as { exercises: object[] };
      return { exercises: names.map((name) => ({ ...exercises[0], id: name, custom_name: name })) };
    },
  });
  // Emptied after the week has been drawn, so only the month's cards are counted. Comparing with
  // the names checks their order as well as that none is drawn twice.
  mockDrawnCards = [];
  await press('Mensal', 'tab');
  expect(mockDrawnCards).toEqual(names);
});

// One second after the press the card is still there; four seconds later it must be gone and the
// others unchanged.
it('asks for a past week anew once one of its exercises is deleted', async () => {
  await openHistory();
  await press('Anterior');
  const [first, ...others] = cards();
  await press(/^Excluir/);
  expect(cards()).toContain(first);
  await passInSteps(4 * SECOND);
  expect(screen.getByText('Excluido com sucesso')).toBeOnTheScreen();
  expect(cards()).toEqual(others);
});

it('shows what was changed in a summary, even when that is told after the return', async () => {
  const app = await openHistory();
  await press(/^Corrida/);
  // Taken while the summary is open, since the route that holds the id is left by going back.
  const route = navigation.getCurrentRoute()?.params as { params: ExerciseStackParams['ActivitySummary'] };
  await act(async () => navigation.goBack());
  // The new name arrives when the list is already on the screen again, so the list has to take it
  // up without being opened anew.
  await act(async () => app.now().updateCustomName(route.params.activity.id, 'Na praia'));
  await passInSteps(2 * SECOND);
  expect(cards()[0]).toMatch(/^Na praia/);
});

it('says so in place of a list that fails to load, and tries again at a press', async () => {
  await openHistory();
  simulator.backend.disturb({ path: '/exercises', status: 400 });
  await press('Anterior');
  // Exactly one message, however many parts of the list failed to load.
  expect(screen.getAllByText('Não foi possível carregar este período.')).toHaveLength(1);
  expect(cards()).toEqual([]);
  await press('Tentar novamente');
  expect(cards()).not.toEqual([]);
});

it('lists an exercise as soon as the watch has ended it', async () => {
  await openHistory();
  const before = cards();
  await act(async () => simulator.watch.startExercise());
  await passInSteps(60 * SECOND);
  await act(async () => simulator.watch.endExercise());
  await passInSteps(5 * SECOND);
  // The new exercise bears today's date and stands before the earlier ones, which must stay as
  // they were.
  expect(cards()).toEqual([expect.stringMatching(/16\/12/), ...before]);
});

// The tab is changed while the deletion is still pending: the card shows in the month at first,
// and must leave it once the deletion is carried out.
it('leaves a deleted exercise out of the other tab, too', async () => {
  await openHistory();
  const [first] = cards();
  await press(/^Excluir/);
  await press('Mensal', 'tab');
  expect(cards()).toContain(first);
  await passInSteps(4 * SECOND);
  expect(cards()).not.toContain(first);
});
