/*
 * Tests naming an exercise from the typing to the summary that shows the result. The summary and
 * the naming screen are mounted in one real stack, because leaving, saving and reporting are
 * shared between them. The save call to the backend is replaced by a spy, and the tests move time
 * on by hand, past the five seconds in which a change can be undone.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast } from 'ui-kit';
import { Activity } from '@/core/backend/Activity';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivitySummary } from '../ActivitySummary/ActivitySummary';
import { CustomActivity } from './CustomActivity';

const Stack = createNativeStackNavigator();

const field = () => screen.getByLabelText('Insira o nome do exercício');
const type = (text: string) => fireEvent.changeText(field(), text);
const leave = () => fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
/**
 * Asks the navigator and not the rendered text, since the summary below stays mounted.
 */
const isOpen = () => navigation.getCurrentRoute()?.name === 'CustomActivity';

async function open(customName?: string) {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_GPS, () => null);
  const params = { activity: { id: '7', name: 'Outros', effort: 2, customName } };
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="ActivitySummary" component={ActivitySummary} initialParams={params} />
        <Stack.Screen name="CustomActivity" component={CustomActivity} />
        <Stack.Screen name="HelpStack">{() => null}</Stack.Screen>
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await act(async () => navigation.navigate('CustomActivity', params));
  await pass(SECOND);
}

let save: jest.SpyInstance;

beforeEach(async () => {
  await freshPhone();
  // Saving succeeds unless a test sets another answer; the one about failures does so before it
  // opens the screens.
  save = jest.spyOn(Activity, 'updateCustomName').mockResolvedValue(undefined);
});

afterEach(() => jest.restoreAllMocks());

it('takes letters and blanks, and whatever is picked', async () => {
  // "Outros" in any case means that there is no own name, so the field starts empty.
  await open('OUTROS');
  expect(field()).toHaveDisplayValue('');
  // The grave accent is not among the accepted letters, and the whole text is refused, not just
  // its last letter.
  type('Corrida à');
  expect(field()).toHaveDisplayValue('');
  // Only the first text is taken. The others fail on a digit, a hyphen, an umlaut and, with 21
  // characters, on the length.
  for (const text of ['Corrida', 'Corrida 2', 'Corrida-', 'Corrida ü', 'Corrida com os amigos']) type(text);
  expect(field()).toHaveDisplayValue('Corrida');

  fireEvent.changeText(screen.getByLabelText('Procure por um exercício'), 'PETE');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio', { name: 'Peteca' }));
  // Typing the name in small letters still marks the entry: the comparison ignores case.
  type('peteca');
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Peteca');
});

it('goes back at once when nothing has changed', async () => {
  await open('Vôlei');
  leave();
  await pass();
  expect(isOpen()).toBe(false);
  // Waits as long as an undo would be offered, so that a late save would be noticed as well.
  await pass(5 * SECOND);
  expect(save).not.toHaveBeenCalled();
});

it('gives the old name back after "Desfazer", and stays', async () => {
  await open('Vôlei');
  type('Corrida');
  leave();
  await pass(SECOND);
  fireEvent.press(screen.getByText('Desfazer'));
  await passInSteps(5 * SECOND);
  expect(field()).toHaveDisplayValue('Vôlei');
  expect(isOpen()).toBe(true);
  expect(save).not.toHaveBeenCalled();
});

// An emptied field counts as a change and is saved as "Outros". The summary has to show the new
// name without being opened again.
it.each([
  ['Corrida', 'Corrida'],
  ['', 'Outros'],
])('saves "%s" as "%s" and tells the summary', async (name, saved) => {
  await open('Vôlei');
  type(name);
  leave();
  await passInSteps(5 * SECOND);
  expect(save).toHaveBeenCalledWith('7', saved);
  expect(isOpen()).toBe(false);
  expect(screen.getByText(saved)).toBeOnTheScreen();
  expect(screen.getByText('Salvo com sucesso!')).toBeTruthy();
});

// The screen loses focus while the save is still pending. Two attempts to leave must not lead to
// two saves.
it('saves a name once, though its user looks at the help meanwhile', async () => {
  await open('Vôlei');
  type('Corrida');
  leave();
  await act(async () => navigation.dispatch(StackActions.push('HelpStack')));
  await passInSteps(5 * SECOND);
  await act(async () => navigation.goBack());
  await passInSteps(SECOND);
  // Allows for both outcomes: the screen may have closed by itself or may still wait for its user.
  if (isOpen()) leave();
  await passInSteps(5 * SECOND);
  expect(isOpen()).toBe(false);
  expect(save).toHaveBeenCalledTimes(1);
});

// The naming screen closes after a failed save too. The message is then shown over the summary,
// which keeps the old name.
it('leaves a failure to the summary', async () => {
  save.mockRejectedValue('Sem conexão');
  await open('Vôlei');
  type('Corrida');
  leave();
  await passInSteps(5 * SECOND);
  expect(isOpen()).toBe(false);
  expect(screen.getByText('Não conseguimos salvar no servidor')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Entendi'));
  await passInSteps(SECOND);
  expect(screen.queryByText('Não conseguimos salvar no servidor')).toBeNull();
  expect(screen.getByText('Vôlei')).toBeOnTheScreen();
});
