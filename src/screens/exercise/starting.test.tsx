/*
 * Plays the way from the goals to the live exercise against a simulated watch. The stack holds the
 * real goals, countdown and watch-start screens, while the live exercise and the help are empty
 * routes. Each test opens it through chooseRun, presses buttons by their accessible names, lets
 * time pass and then reads the current route or the exercise store, and ends by closing the app.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useExerciseContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { ACTIVITY_STATE } from '@/exercise/vocabulary';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../test/showSignedIn';
import { passInSteps, passUntil, SECOND } from '../../../test/time';
import { ActivityCountdown } from './ActivityCountdown/ActivityCountdown';
import { ActivityStartOnWatch } from './ActivityStartOnWatch/ActivityStartOnWatch';
import { Goals } from './Goals/Goals';

const Stack = createNativeStackNavigator();
/**
 * Renders nothing: the tests only look at whether these routes are reached.
 */
const Nothing = () => null;

/** The goals of a run, on the way to the live exercise. */
async function chooseRun(model: DeviceModel) {
  const app = await showSignedIn(model, () => useExerciseContext().data);
  await app.show(
    <Stack.Navigator>
      <Stack.Screen name="Goals" component={Goals} initialParams={{ activity: 'Corrida' }} />
      <Stack.Screen name="ActivityCountdown" component={ActivityCountdown} />
      <Stack.Screen name="ActivityStartOnWatch" component={ActivityStartOnWatch} />
      <Stack.Screen name="ActivityAction" component={Nothing} />
      <Stack.Screen name="Help" component={Nothing} />
    </Stack.Navigator>,
  );
  return app;
}

const route = () => navigation.getCurrentRoute()?.name;
/**
 * The asynchronous act lets the promises that a press sets off go on before the test does. A name
 * that fits no button, or several, fails the test here.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(freshPhone);
// Puts back the spied start method and the real clock, so that neither reaches into the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// The route that follows the press depends on the model: SELA_GPS goes to the start on the watch,
// the other four to the countdown.
it.each([
  { model: DEVICE_MODEL.KOVA, first: 'ActivityCountdown' },
  { model: DEVICE_MODEL.KOVA_VESK, first: 'ActivityCountdown' },
  { model: DEVICE_MODEL.TARN, first: 'ActivityCountdown' },
  { model: DEVICE_MODEL.KOVA_VESK_PIRO, first: 'ActivityCountdown' },
  { model: DEVICE_MODEL.SELA_GPS, first: 'ActivityStartOnWatch' },
])('starts one run with its goal on a $model, however often it is pressed', async ({ model, first }) => {
  const { now, close } = await chooseRun(model);
  await press(/^Distância/);
  await press('Salvar');
  const start = jest.spyOn(Smartwatch, 'startActivityByTypeV2');
  // Both presses share one act, so the second one comes before the screen has been drawn anew and
  // can't be stopped by a button that has changed in the meantime.
  await act(async () => {
    const button = screen.getByRole('button', { name: 'Iniciar com meta' });
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(route()).toBe(first);
  await passUntil(() => route() === 'ActivityAction');
  // The picker was saved untouched, so the value is the 1 at which the distance range starts, and
  // goalOf passes kilometres on as they are.
  expect(now().goal).toEqual({ type: 'Distância', value: 1 });
  // The goals and the countdown must be gone from the stack, or going back would lead from the
  // live exercise to them.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['ActivityAction']);
  expect(start).toHaveBeenCalledTimes(1);
  close();
});

it('goes on to an exercise that is paused on the watch before the countdown is over', async () => {
  const { now, close } = await chooseRun(DEVICE_MODEL.KOVA_VESK_PIRO);
  await press('Iniciar sem meta');
  await passUntil(() => now().activityState === ACTIVITY_STATE.STARTED);
  // The pause falls between the start on the watch and the end of the countdown, so the countdown
  // finds an exercise that is no longer STARTED and must still lead on.
  await act(async () => simulator.watch.pauseExercise());
  expect(route()).toBe('ActivityCountdown');
  // Waits for any other route, so that the next line can tell a wrong one.
  await passUntil(() => route() !== 'ActivityCountdown');
  expect(route()).toBe('ActivityAction');
  close();
});

it.each([
  {
    reason: 'its battery is low',
    hinder: () => simulator.watch.setBattery(5),
    title: 'Bateria insuficiente',
  },
  {
    reason: 'it is in the middle of an exercise',
    hinder: () => simulator.watch.startExercise(),
    title: 'Exercício em andamento no relógio',
  },
  { reason: 'it is silent', hinder: () => simulator.watch.staySilent(), title: 'Erro desconhecido' },
])('comes back to the goals when the watch refuses, since $reason', async ({ hinder, title }) => {
  const { now, close } = await chooseRun(DEVICE_MODEL.KOVA);
  await act(async () => hinder());
  // The watch is hindered first and a second passes, so the start meets a watch that is already in
  // that state.
  await passInSteps(SECOND);
  await press('Iniciar sem meta');
  await act(async () => {});
  expect(route()).toBe('ActivityCountdown');
  await passUntil(() => route() === 'Goals');
  // Throws if the title isn't there, so it needs no expect.
  screen.getByText(title);
  await press('Entendi');
  // Closing the dialog must clear the code in the store too, not just hide the text.
  expect(now().activityErrorCode).toBeNull();
  close();
});

it('tells of a lost watch only when its user is back from the help centre', async () => {
  const { close } = await chooseRun(DEVICE_MODEL.SELA_GPS);
  await press('Iniciar sem meta');
  // A push keeps the screens below mounted, so they live through the lost connection without
  // having the focus.
  act(() => navigation.dispatch(StackActions.push('Help')));
  await act(async () => simulator.watch.dropConnection());
  await passInSteps(SECOND);
  // The dialog would lie above the help.
  expect(screen.queryByText('Relógio desconectado', { includeHiddenElements: true })).toBeNull();
  act(() => navigation.goBack());
  await passInSteps(SECOND);
  screen.getByText('Relógio desconectado');
  close();
});
