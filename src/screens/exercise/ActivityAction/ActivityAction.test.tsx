/*
 * Drives the exercise screen with a simulated watch and checks how an exercise ends, how a lost
 * watch is searched for, how a pause shows and how a reached goal is told. `follow` signs in, sets
 * the goal, starts the exercise on the watch and only then shows the screen, inside a navigator
 * that also knows the summary. The tests then act through `happens` and `press`, which let time
 * pass after each event so that timers and answers can take effect. Spies on the stop command and
 * on the analytics event are renewed before each test and show who ended the exercise, and how
 * often.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Vibration } from 'react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { activityTypes } from '@/bridge/codes';
import { useExerciseContext } from '@/container';
import { Analytics } from '@/core/Analytics';
import { WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { GOAL_TYPES, NO_GOAL } from '@/exercise/vocabulary';
import { alarmSound } from '@/platform/alerts/alarmSound';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivityAction } from './ActivityAction';

const { KOVA, KOVA_VESK_PIRO, SELA_GPS } = DEVICE_MODEL;
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`. The array is read when a notification is shown, by which time
 * it exists.
 */
const mockNotified: string[] = [];
jest.mock('@/platform/alerts/localNotification', () => ({
  showLocalNotification: async (title: string) => void mockNotified.push(title),
}));

const { watch } = simulator;
const Stack = createNativeStackNavigator();

let stop: jest.SpyInstance;
let told: jest.SpyInstance;

/** An exercise that has run for two seconds. */
async function follow(activityTypeName: string, type: number, model: DeviceModel = KOVA, goal = NO_GOAL) {
  // The hook hands the store's actions to the test, which can so set a goal without the screen
  // that would normally do it.
  const app = await showSignedIn(model, () => useExerciseContext(actionsOf));
  await act(async () => {
    // The goal is in place before the exercise starts, so that its first values are already
    // measured against it.
    app.now().setGoalDefinition(goal.type, goal.value);
    watch.startExercise(type);
  });
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="ActivityAction" component={ActivityAction} initialParams={{ activityTypeName }} />
        <Stack.Screen name="ActivitySummary">{() => null}</Stack.Screen>
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(2 * SECOND);
}

const run = (model?: DeviceModel) => follow('Corrida', activityTypes.run, model);
/**
 * `void` drops what the event returns, so a promise from it is not awaited by `act`. Its effects
 * have to show within `time`, which is 500 ms unless a test needs longer.
 */
async function happens(event: () => unknown, time = 500) {
  await act(async () => void event());
  await passInSteps(time);
}
const press = (name: string) => happens(() => fireEvent.press(screen.getByRole('button', { name })));
const shows = (text: string) => screen.queryByText(text) !== null;

/**
 * The button that ends the exercise is looked up after the pause, which brings it up. It has to be
 * held, so 2100 ms go by between pressing and letting go; a plain `press` would not do.
 */
async function holdStop() {
  await press('Pausar');
  const button = screen.getByRole('button', { name: 'Mantenha pressionado para finalizar' });
  fireEvent(button, 'pressIn');
  await passInSteps(2100);
  fireEvent(button, 'pressOut');
}

beforeEach(async () => {
  // The phone is reset before the spies are set, so that they watch only what the test itself
  // causes.
  await freshPhone();
  // Emptied in place, because the mocked notification pushes into this same array.
  mockNotified.length = 0;
  // The spy still calls the real method, so the command also reaches the simulated watch.
  stop = jest.spyOn(Smartwatch, 'stopActivityV2');
  told = jest.spyOn(Analytics, 'selectContent');
});

afterEach(() => act(hideToast));

// `commands` lists the arguments of each stop command: `[]` means that none was sent, `[[]]` that
// one was sent without arguments, and `[[{ forceStop: true }]]` that one was sent with that
// option. A watch that ended the exercise itself must not be told to stop.
it.each([
  { who: 'its user', end: holdStop, event: 'Corrida_end', commands: [[]] },
  { who: 'the watch', end: () => happens(watch.endExercise), event: 'Corrida_end', commands: [] },
  {
    who: 'a watch that only reports its state',
    // Emitted directly instead of through the simulated watch, so that this one report is all that
    // the screen has to go by.
    end: () =>
      happens(() => DeviceEventEmitter.emit('activity-status-v2', { type: activityTypes.run, status: 5 })),
    event: 'Corrida_end',
    commands: [],
  },
  {
    who: 'a connection that stays lost',
    // The search for this model lasts 15 seconds, so after 17 it has given up by itself.
    end: () => happens(watch.dropConnection, 17 * SECOND),
    event: 'Corrida_abort',
    commands: [[{ forceStop: true }]],
  },
  {
    who: 'its user, who searches no longer',
    // Cancelled half a second after the loss, long before the search would run out.
    end: () => happens(watch.dropConnection).then(() => press('Cancelar reconexão')),
    event: 'Corrida_abort',
    commands: [[{ forceStop: true }]],
  },
])('is ended once by $who, and leads to its summary', async ({ end, event, commands }) => {
  await run();
  await end();
  // Longer than the 15-second search, so that a timer left running would show up as a second event
  // or command.
  await passInSteps(20 * SECOND);
  expect(told.mock.calls).toEqual([[event]]);
  expect(stop.mock.calls).toEqual(commands);
  expect(shows('Perdemos a conexão com o relógio')).toBe(false);

  // The dialog about the end waits for the user; the summary opens only once it is confirmed.
  await press('Entendi');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ActivitySummary',
    params: { activity: { name: 'Corrida' }, fromActivityAction: true },
  });
  // The summary takes the place of the exercise screen, so the user cannot go back to an exercise
  // that is over.
  expect(navigation.canGoBack()).toBe(false);
});

it('ends with the exercise that it followed, and leaves alone the one that was begun on the watch since', async () => {
  await run();
  const pause = jest.spyOn(Smartwatch, 'pauseActivityV2');
  // With this answer held back for four seconds, the walk begins while the run is still being
  // saved.
  simulator.backend.disturb({ path: '/exercises', delay: 4 * SECOND });
  await passInSteps(30 * SECOND);
  await happens(watch.endExercise);
  await happens(() => watch.startExercise(activityTypes.walk), 10 * SECOND);
  await press('Entendi');
  // With a precision of -1, `closeTo` accepts anything less than 5 away from 33. The run's 32
  // seconds or so pass, while the walk's 10 at most would not.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ActivitySummary',
    params: { activity: { name: 'Corrida', secondsDuration: expect.closeTo(33, -1) } },
  });
  // Either command would have hit the walk, the only exercise that still runs on the watch.
  expect([stop.mock.calls, pause.mock.calls]).toEqual([[], []]);
});

it('searches anew for a watch that is lost twice, and not for one that is lost after the end', async () => {
  await run();
  await happens(watch.dropConnection, 5 * SECOND);
  // Five of the 15 seconds are gone.
  expect(shows('0:10')).toBe(true);
  await happens(watch.restoreConnection, 2 * SECOND);
  expect(shows('Conexão reestabelecida')).toBe(true);

  // The dialog of the first loss is still there, and about to close.
  await happens(watch.dropConnection, 3 * SECOND);
  // Three seconds after the second loss the count stands at 15 - 3 = 12. Had it gone on from the
  // first loss, it would be lower.
  expect(shows('0:12')).toBe(true);
  // Thirty seconds outlast both searches, so neither may end the exercise after the watch is back.
  await happens(watch.restoreConnection, 30 * SECOND);
  expect(shows('Perdemos a conexão com o relógio')).toBe(false);
  expect(stop).not.toHaveBeenCalled();

  // Saving now takes 20 seconds. The connection goes 3 seconds after the end, and the dialog is
  // looked for 10 seconds later, while the answer is still due, and again 20 seconds after that,
  // when it has come.
  simulator.backend.disturb({ path: '/exercises', delay: 20 * SECOND });
  await happens(watch.endExercise, 3 * SECOND);
  await happens(watch.dropConnection, 10 * SECOND);
  expect(shows('Perdemos a conexão com o relógio')).toBe(false);
  await passInSteps(20 * SECOND);
  expect(shows('Perdemos a conexão com o relógio')).toBe(false);
  expect(shows('Exercício finalizado')).toBe(true);
  expect(stop).not.toHaveBeenCalled();
});

it('searches longer for the model that takes longer to come back', async () => {
  await run(KOVA_VESK_PIRO);
  await happens(watch.dropConnection, 2 * SECOND);
  // Two seconds into a search of five minutes, against 15 seconds for the model of the other
  // tests.
  expect(shows('4:58')).toBe(true);
});

it('shows a pause at once, but only for as long as the watch may still hear of it', async () => {
  const pause = jest.spyOn(Smartwatch, 'pauseActivityV2');
  await run();
  // From here the watch confirms nothing, so what the buttons show comes from the app alone.
  watch.staySilent();
  await press('Pausar');
  // This press already finds "Continuar", half a second after the pause and without any word from
  // the watch.
  await press('Continuar');
  expect(pause).toHaveBeenCalledTimes(1);
  await pass(SECOND);
  expect(screen.getByRole('button', { name: 'Pausar' })).toBeOnTheScreen();

  watch.staySilent(false);
  await happens(watch.pauseExercise);
  await happens(watch.dropConnection);
  // A pause that the watch did confirm outlasts a lost connection, unlike the unconfirmed one
  // above.
  await happens(watch.restoreConnection, 3 * SECOND);
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeOnTheScreen();
  await happens(watch.resumeExercise);
  expect(screen.getByRole('button', { name: 'Pausar' })).toBeOnTheScreen();
});

// The goals count in different units: 60 seconds are labelled 0h01, while calories are given in
// kcal and distance in km.
it.each([
  { type: GOAL_TYPES.TIME, value: 60, label: 'Meta: 0h01' },
  { type: GOAL_TYPES.CALORIES, value: 5, label: 'Meta: 5kcal' },
  { type: GOAL_TYPES.DISTANCE, value: 1, label: 'Meta: 1km' },
])('tells once that the goal is reached: $label', async ({ label, ...goal }) => {
  // The sound fails on purpose: the vibration, the toast and the notification must come all the
  // same.
  const play = jest.spyOn(alarmSound, 'play').mockRejectedValue(new Error('no sound'));
  const vibrate = jest.spyOn(Vibration, 'vibrate').mockImplementation();
  const still = jest.spyOn(Vibration, 'cancel').mockImplementation();
  await follow('Esteira', activityTypes.run, KOVA, goal);
  await passInSteps(10 * SECOND);
  expect(play).not.toHaveBeenCalled();

  // Waits second by second until the toast appears. The limit of 600 lets a goal that is never
  // reached fail at the next lines instead of looping forever.
  for (let seconds = 0; !shows('Meta alcançada!') && seconds < 600; seconds += 1) await pass(SECOND);
  expect(vibrate).toHaveBeenCalled();
  expect(still).not.toHaveBeenCalled();
  await press('Entendi');
  // Closing the toast also ends the vibration, through its `onHide`.
  expect(still).toHaveBeenCalledTimes(1);
  await passInSteps(10 * SECOND);
  // The values stay above the goal for these ten seconds, yet nothing is told again, because
  // `GoalAlarm` clears the goal when it tells.
  expect(play).toHaveBeenCalledTimes(1);
  expect(mockNotified).toEqual(['Meta alcançada!']);
  // The label stays although the goal has been cleared by then.
  expect(shows(label)).toBe(true);
});

it('shows the values chosen for a ride, whichever way it was started', async () => {
  // `LiveSpeedometer` asks for the choice itself when it finds none and the phone is online.
  jest.spyOn(WatchSettings, 'getSpeedometer').mockResolvedValue({ speedometer: ['elevation'] });
  await follow('Bike', activityTypes.cycling);
  expect(shows('Ganho de elevação')).toBe(true);
});

it('can only be ended on a watch that has a button for it', async () => {
  await run(SELA_GPS);
  expect(shows('Para finalizar a atividade pressione o botão frontal do relógio')).toBe(true);
  // `ButtonRow` puts the hint in place of the buttons, so pausing goes as well as ending.
  expect(screen.queryByRole('button', { name: 'Pausar' })).toBeNull();
});
