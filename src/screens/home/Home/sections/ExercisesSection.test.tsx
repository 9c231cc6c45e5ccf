/*
 * Runs the section inside a real stack navigator against a simulated backend, through its empty,
 * slow, failed and filled states and through deletions. openHome renders it and lets a second pass
 * for the first list to come, then the small helpers read the cards and press buttons. A fault has
 * to be set before the step that it should hit.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { useExerciseContext } from '@/container';
import { Api } from '@/core/backend/Api';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../../../test/time';
import { ExercisesSection } from './ExercisesSection';

const Stack = createNativeStackNavigator();

async function openHome() {
  const { now, show } = await showSignedIn(DEVICE_MODEL.KOVA, useExerciseContext);
  // The section stands alone under the route name MainTab, and ExerciseStack draws nothing,
  // because the tests look only at the route and its params. The toast lies outside the navigator,
  // so changing the route doesn't unmount it.
  await show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="MainTab" component={ExercisesSection} />
        <Stack.Screen name="ExerciseStack">{() => null}</Stack.Screen>
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(SECOND);
  return now;
}

/**
 * The labels in list order, or an empty array when there are no cards, so it can be compared at
 * any moment without throwing.
 */
const cards = () =>
  screen.queryAllByTestId('brevano-activity-card').map(({ props }) => props.accessibilityLabel);

/**
 * The place counts from 0 among the buttons that match. No match at all throws, but a place past
 * the last match presses nothing.
 */
async function press(name: string | RegExp, place = 0) {
  const button = screen.getAllByRole('button', { name })[place];
  if (button) fireEvent.press(button);
  await pass(400);
}

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it('invites to a first exercise, with no history to lead to', async () => {
  // An empty array is an answer, unlike undefined, so the section shows its invitation and not the
  // skeleton.
  jest.spyOn(Api.Activity, 'getLatestActivity').mockResolvedValue([]);
  await openHome();
  expect(screen.getByText('Faça um exercício para que ele apareça aqui.')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

it('invites nobody while the list is slow or has failed, and asks again when the user comes back', async () => {
  // The failure takes two seconds and openHome waits for one. The first check thus falls while the
  // request is still open, the second after it has failed.
  simulator.backend.disturb({ path: '/last_exercises', delay: 2 * SECOND, status: 400 });
  await openHome();
  expect(screen.queryByText(/Faça um exercício|Não foi possível/)).toBeNull();
  await passInSteps(2 * SECOND);
  expect(screen.getByText('Não foi possível carregar seus exercícios.')).toBeOnTheScreen();
  // Going away and back flips the focus, on which the hook asks again, but only because the last
  // request failed.
  await act(async () =>
    navigation.navigate('ExerciseStack', { screen: 'ActivitySummary', params: { activity: {} } }),
  );
  await act(async () => navigation.goBack());
  await passInSteps(SECOND);
  expect(cards()).toHaveLength(3);
});

it('lists three, and opens the summary of the one that is pressed', async () => {
  const exercise = await openHome();
  // Asks for up to five, more than the section shows, so three cards prove that the hook cuts the
  // store's list.
  await answered(() => exercise().actions.getLatestActivity(5));
  expect(cards()).toHaveLength(3);
  const activity = exercise().data.latestActivity?.[1];
  // Place 1 is the second card, the same entry as index 1 of the store's list above.
  await press(/Tempo/, 1);
  expect(navigation.getCurrentRoute()?.params).toEqual({ screen: 'ActivitySummary', params: { activity } });
});

it('deletes one at a time, and fills the list up again', async () => {
  await openHome();
  const [, ...others] = cards();
  await press(/^Excluir/, 0);
  // Comes 400 ms after the first press and must have no effect. From cards a, b and c the end is
  // b, c and a new one, so only a was deleted.
  await press(/^Excluir/, 1);
  await passInSteps(4 * SECOND);
  expect(screen.getByText('Excluido com sucesso')).toBeOnTheScreen();
  await passInSteps(4 * SECOND);
  expect(cards()).toEqual([...others, expect.any(String)]);
});

it('drops a deleted exercise though the new list does not come', async () => {
  await openHome();
  const [, ...others] = cards();
  // The fault repeats, so no new list fills the gap. The two cards that remain show that the
  // deleted one was dropped without it.
  simulator.backend.disturb({ path: '/last_exercises', status: 500, times: 9 });
  await press(/^Excluir/);
  await passInSteps(4 * SECOND);
  expect(cards()).toEqual(others);
});

it('tells of a deletion that fails, and lets it be tried again', async () => {
  await openHome();
  const before = cards();
  simulator.backend.disturb({ path: '/exercises', status: 400 });
  await press(/^Excluir/);
  await passInSteps(4 * SECOND);
  expect(screen.getByText('Serviço indisponível no momento.')).toBeOnTheScreen();
  // The refused deletion must leave the list as it was, with the same cards in the same order.
  expect(cards()).toEqual(before);
  await press(/^Excluir/);
  await passInSteps(8 * SECOND);
  expect(cards()).not.toContain(before[0]);
});
