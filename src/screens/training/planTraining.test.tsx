/*
 * Drives a planned run from its countdown to its end against the simulated watch and checks which
 * screen the user lands on. countDown mounts a stack that opens on the countdown with START as its
 * params, and run builds on it by waiting until the activity screen is current. The tests then
 * end, silence or disconnect the watch and let time pass until a route or a text shows up. The
 * simulator is global, so freshPhone runs before each test, and each test closes the app it
 * opened.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { ActionType, PlanType } from '@/bridge/codes';
import { useExerciseContext, useRunningSportsPlanContext } from '@/container';
import { apiV4 } from '@/core/backend/client';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { ActivityHistoryService } from '@/exercise/history/ActivityHistoryService';
import { freshPhone } from '../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../test/showSignedIn';
import { passInSteps, passUntil, SECOND } from '../../../test/time';
import { RunningSportActivity } from './RunningSportActivity/RunningSportActivity';
import { RunningSportCountdown } from './RunningSportCountdown/RunningSportCountdown';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const { watch } = simulator;

/**
 * The two actions last 30 + 30 = 60 seconds, which is the time the case "its last action" lets
 * pass. Change a duration here and that wait has to change with it.
 */
const START = {
  planType: PlanType.Run3Km,
  plannedStartDate: '2026-12-14',
  dayPlanContent: {
    date: '2026-12-14',
    title: 'Tiros curtos',
    distanceInMeters: 300,
    actionNumCount: 2,
    actionContent: [
      { actionType: ActionType.FastWalking, timeInSeconds: 30, lowHeart: 90, highHeart: 110 },
      { actionType: ActionType.Running, timeInSeconds: 30, lowHeart: 120, highHeart: 140 },
    ],
  },
};

const route = () => navigation.getCurrentRoute();
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * The callback passed to showSignedIn exposes the store actions through now(), so a test can act
 * beside the screens. The screens that render Nothing are there only as targets: navigation needs
 * them registered before it can make them the current route.
 */
async function countDown() {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, () => ({
    plan: useRunningSportsPlanContext(actionsOf),
    exercise: useExerciseContext(actionsOf),
  }));
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="RunningSportCountdown" component={RunningSportCountdown} initialParams={START} />
        <Stack.Screen name="RunningSportActivity" component={RunningSportActivity} />
        <Stack.Screen name="ActivitySummary" component={Nothing} />
        <Stack.Screen name="Training" component={Nothing} />
        <Stack.Screen name="MainTab" component={Nothing} />
        <Stack.Screen name="HelpStack" component={Nothing} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  return app;
}

async function run() {
  const app = await countDown();
  await passUntil(() => route()?.name === 'RunningSportActivity');
  return app;
}

/**
 * Pauses first and looks the finish button up a second later, once the paused controls are on the
 * screen. The press is split into pressIn and pressOut with 2100 ms between them, because a plain
 * press event would not count as holding.
 */
async function holdStop() {
  await press('Pausar');
  await passInSteps(SECOND);
  const button = screen.getByRole('button', { name: 'Mantenha pressionado para finalizar' });
  fireEvent(button, 'pressIn');
  await passInSteps(2100);
  fireEvent(button, 'pressOut');
}

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it.each([
  ['lowBattery', () => watch.setBattery(5)],
  ['ongoingActivity', () => watch.startExercise()],
  ['genericError', () => watch.staySilent()],
])('goes back to the hub with %s', async (errorCode, hinder) => {
  const { now, close } = await countDown();
  // What an earlier training left behind is no answer to this start.
  await act(async () => {
    now().plan.setActivityErrorCode(4);
    hinder();
  });
  // After 1.5 seconds the countdown must still be current. A start that mistook the stale code 4
  // for its own answer would have left by then, and the wait below could not tell the two apart.
  await passInSteps(1500);
  expect(route()?.name).toBe('RunningSportCountdown');
  await passUntil(() => route()?.name === 'Training');
  expect(route()?.params).toEqual({ errorCode });
  close();
});

// Each case ends the same run from another side: the held button, the watch itself, or the 60
// seconds that the actions of START add up to.
it.each([
  ['its user', holdStop],
  ['the watch', () => act(async () => watch.endExercise())],
  ['its last action', () => passInSteps(60 * SECOND)],
])('is uploaded once when %s ends it, and leads to its summary', async (_, end) => {
  const post = jest.spyOn(apiV4, 'post');
  const { close } = await run();
  await end();
  await passUntil(() => route()?.name === 'ActivitySummary');
  // These five seconds give a second upload the time to appear. Counting as soon as the summary
  // opens could miss a duplicate.
  await passInSteps(5 * SECOND);
  expect(post.mock.calls.filter(([path]) => path.startsWith('/exercises'))).toHaveLength(1);
  expect(route()?.params).toMatchObject({
    activity: {
      id: expect.any(String),
      sportPlan: { planType: PlanType.Run3Km, activityTitle: 'Tiros curtos', distanceInMeters: 300 },
    },
  });
  close();
});

it.each([
  ['ends', () => watch.endExercise(), () => route()?.name === 'ActivitySummary'],
  ['is given up', () => watch.dropConnection(), () => screen.queryByText('Exercício finalizado')],
])('leaves the help above it free as it %s, and leads on from there', async (_, end, isLedOn) => {
  const { close } = await run();
  await press('Ajuda');
  await act(async () => end());
  // Long enough for the end or the lost connection to take effect while the help is still on top;
  // nothing may navigate away from it meanwhile.
  await passInSteps(25 * SECOND);
  expect(route()?.name).toBe('HelpStack');
  // The activity screen lies beneath the help, so an ordinary query could overlook a dialog opened
  // there. Including hidden elements catches it.
  expect(screen.queryByLabelText('Aguarde', { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByText('Exercício finalizado', { includeHiddenElements: true })).toBeNull();
  await act(async () => navigation.goBack());
  await passUntil(isLedOn);
  close();
});

it.each([
  ['that stays away', () => act(async () => watch.dropConnection())],
  [
    'that hears the end and says nothing',
    async () => {
      // The silence starts before holdStop, so both the pause and the stop go unanswered although
      // the connection stays up.
      await act(async () => watch.staySilent());
      await holdStop();
    },
  ],
])('is given up with a watch %s', async (_, lose) => {
  const { now, close } = await run();
  await lose();
  await passUntil(() => screen.queryByText('Exercício finalizado'));
  screen.getByText(/^O exercício foi finalizado no aplicativo/);
  await press('Entendi');
  expect(route()?.name).toBe('MainTab');

  // The watch may never hand it over. What the account holds of the tests before began a second earlier.
  jest.spyOn(ActivityHistoryService, 'getActivityHistoryBetweenDates').mockResolvedValue([]);
  // Spied on only now, so the list holds just what sendCutExercises posts. Comparing the whole
  // list rules out a second upload as well as a post to another path.
  const post = jest.spyOn(apiV4, 'post');
  await act(async () => void now().exercise.sendCutExercises());
  await passInSteps(SECOND);
  expect(post.mock.calls.map(([path]) => path)).toEqual(['/exercises']);
  close();
});
