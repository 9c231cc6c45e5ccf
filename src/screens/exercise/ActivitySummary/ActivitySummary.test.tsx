/*
 * Runs the summary screen in a real navigator against a simulated watch and backend. The first
 * group opens a finished exercise from the history; the second records one on the watch, opens its
 * summary and then ends it, loses contact or starts another. Time moves only through pass and
 * passInSteps, so each expectation holds for the moment reached by the steps before it.
 */
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { activityTypes } from '@/bridge/codes';
import { useEvaluationContext, useExerciseContext } from '@/container';
import { Activity } from '@/core/backend/Activity';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import { ActivityHistoryService } from '@/exercise/history/ActivityHistoryService';
import { mapCoreActivityExtendedToAppActivity } from '@/exercise/history/mappers';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivitySummary } from './ActivitySummary';

const Stack = createNativeStackNavigator();
const { KOVA_GPS } = DEVICE_MODEL;

/**
 * 2700 seconds from 07:30 lead to 08:15. The recovery ends 30 hours and 59 minutes after the
 * start, which is cut to '30 h'. As an effort is given, its question stays closed unless a test
 * sets it to null.
 */
const RUN: AppActivity = {
  id: '7',
  effort: 2,
  name: 'Corrida',
  provider: KOVA_GPS,
  startDate: '2026-12-17T07:30:00',
  secondsDuration: 2700,
  bpmList: [120, 130, 140],
  recoveryTimeDate: '2026-12-18T14:29:00',
};
const PLACE = { latitude: -23.5, longitude: -46.6, accuracy: 5, speed: 3, altitude: 700 };

/**
 * What the tests read and call through app.now(): the running exercise as the context knows it,
 * and the actions of the evaluation context.
 */
const start = () =>
  showSignedIn(KOVA_GPS, () => ({
    current: useExerciseContext(({ data }) => data.currentActivity.current),
    ...useEvaluationContext().actions,
  }));

/**
 * The other screens render nothing; their names have to exist so that navigation to them can
 * succeed. The second at the end gives the requests made on mount time to be answered.
 */
async function open(app: Awaited<ReturnType<typeof start>>, params: object) {
  await app.show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ActivitySummary" component={ActivitySummary} initialParams={params} />
      <Stack.Screen name="ActivityShare">{() => null}</Stack.Screen>
      <Stack.Screen name="MainTab">{() => null}</Stack.Screen>
      <Stack.Screen name="HelpStack">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  await pass(SECOND);
}

const press = async (name: string) => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await passInSteps(SECOND);
};
/** The buttons with which effort and rating are put off, or kept. */
const questions = () =>
  ['Salvar', 'talvez depois'].filter((name) => screen.queryByRole('button', { name }) !== null);
/**
 * Counts a text that occurs several times as shown, where getByText would throw.
 */
const shows = (text: string) => screen.queryAllByText(text).length > 0;

/**
 * Kept here so that a test can change the answer before it opens the screen, or count the
 * requests.
 */
let askForRoute: jest.SpyInstance;

beforeEach(async () => {
  await freshPhone();
  askForRoute = jest.spyOn(Activity, 'getActivityLocations').mockResolvedValue([PLACE, PLACE]);
});

// Also takes back the spies that single tests set, such as the one on updateExerciseEffort.
afterEach(() => jest.restoreAllMocks());

describe('an exercise of the history', () => {
  it('is shown with its route, which sharing gets too', async () => {
    await open(await start(), { activity: RUN });
    for (const text of ['Qui. 17 de Dezembro', '07h30 a 08h15', '30 h']) expect(shows(text)).toBe(true);
    expect(screen.getByRole('button', { name: 'Abrir o mapa' })).toBeEnabled();
    // RUN has no locations of its own, so those in the parameters are the ones the summary has
    // loaded.
    await press('Compartilhar');
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'ActivityShare',
      params: { activity: { id: '7', locations: [PLACE, PLACE] } },
    });
  });

  // A missing route and a failed request must look the same to the user, and the request isn't
  // repeated.
  it.each([
    ['has none', () => askForRoute.mockResolvedValue(undefined)],
    ["can't be loaded", () => askForRoute.mockRejectedValue(new Error())],
  ])('has no map when its route %s', async (_, prepare) => {
    prepare();
    await open(await start(), { activity: RUN });
    expect(askForRoute).toHaveBeenCalledTimes(1);
    expect(shows('Mapa')).toBe(false);
  });

  // popTo hands new parameters to the summary that is already open instead of adding a second one.
  // The ride has a start date of its own, since that is what the summary tells exercises apart by:
  // 08:00 plus 2700 seconds is 08:45.
  it('is shown, and no older one, when its summary is opened above that', async () => {
    await open(await start(), { activity: RUN });
    const ride = { ...RUN, id: '8', name: 'Bike', startDate: '2026-12-18T08:00:00' };
    await act(async () => navigation.dispatch(StackActions.push('HelpStack')));
    await act(async () => navigation.dispatch(StackActions.popTo('ActivitySummary', { activity: ride })));
    await pass(SECOND);
    expect([shows('08h00 a 08h45'), shows('07h30 a 08h15')]).toEqual([true, false]);
  });

  // Nothing is chosen before saving, so the preselected effort 1 is sent, and the card then shows
  // its label.
  it('asks for an effort that is missing, and keeps what is saved', async () => {
    const save = jest.spyOn(Activity, 'updateExerciseEffort').mockResolvedValue(undefined);
    await open(await start(), { activity: { ...RUN, effort: null } });
    await press('Salvar');
    expect(save).toHaveBeenCalledWith('7', 1);
    expect(shows('Muito leve')).toBe(true);
  });
});

describe('an exercise that is just over', () => {
  // Records 70 seconds and returns the exercise as the summary would be given it. It is still
  // running on the watch afterwards, so that each test decides how it goes on.
  async function finish() {
    const app = await start();
    await act(async () => simulator.watch.startExercise());
    await passInSteps(70 * SECOND);
    const { current } = app.now();
    if (!current) throw new Error('The watch has told nothing.');
    const given = mapCoreActivityExtendedToAppActivity(current);
    return { app, params: { activity: given, fromActivityAction: true } };
  }
  const isWaiting = () => screen.queryAllByTestId('loader').length > 0;

  // Until the upload is through, the question about the effort has to stay away.
  it('waits for its upload, and then asks for the effort', async () => {
    const { app, params } = await finish();
    await open(app, params);
    expect(isWaiting()).toBe(true);
    expect(shows('Registre seu esforço')).toBe(false);
    await act(async () => simulator.watch.endExercise());
    await passInSteps(5 * SECOND);
    expect(isWaiting()).toBe(false);
    expect(shows('Registre seu esforço')).toBe(true);
  });

  it('is shown, and asks for the effort, though the watch has begun another', async () => {
    const { app, params } = await finish();
    // Holds the upload back long enough for the next exercise to begin before it is done.
    simulator.backend.disturb({ path: '/exercises', delay: 5 * SECOND });
    await act(async () => simulator.watch.endExercise());
    await passInSteps(SECOND);
    await act(async () => simulator.watch.startExercise(activityTypes.walk));
    await passInSteps(2 * SECOND);
    await open(app, params);
    // The name and the 70 recorded seconds tell the run from the walk that follows it.
    const isRun = () => shows('Corrida') && shows('00:01:10');
    expect([isRun(), isWaiting()]).toEqual([true, false]);
    await passInSteps(5 * SECOND);
    await act(async () => simulator.watch.endExercise());
    await passInSteps(10 * SECOND);
    // By now the walk has ended too, and it still mustn't take the run's place.
    expect([isRun(), shows('Registre seu esforço')]).toEqual([true, true]);
  });

  it('asks for effort and rating only once nothing lies over it, one after the other', async () => {
    const { app, params } = await finish();
    app.now().checkEnableShowModal();
    await open(app, params);
    await act(async () => navigation.dispatch(StackActions.push('HelpStack')));
    await act(async () => simulator.watch.endExercise());
    await passInSteps(5 * SECOND);
    // The exercise has ended, but the help screen covers the summary, so neither question may open
    // yet.
    expect(questions()).toEqual([]);
    await act(async () => navigation.goBack());
    await passInSteps(3 * SECOND);
    expect(questions()).toEqual(['Salvar']);
    await press('Fechar');
    await passInSteps(2 * SECOND);
    expect(questions()).toEqual(['talvez depois']);
    await press('talvez depois');
    // Time enough to see that neither question comes back.
    await passInSteps(5 * SECOND);
    expect(questions()).toEqual([]);
  });

  it('can be sent again when its upload has failed', async () => {
    const { app, params } = await finish();
    await open(app, params);
    // Fails once only, so the retry reaches the real service. It has to be set before the exercise
    // ends, because that is what starts the upload.
    jest.spyOn(ActivityHistoryService, 'sendActivityToService').mockRejectedValueOnce(new Error());
    await act(async () => simulator.watch.endExercise());
    await passInSteps(2 * SECOND);
    expect(shows('Não foi possível mostrar os dados')).toBe(true);
    await press('Tentar novamente');
    await passInSteps(5 * SECOND);
    expect(shows('Não foi possível mostrar os dados')).toBe(false);
    expect(isWaiting()).toBe(false);
  });

  // After 15 seconds without a word from the watch, the loader has to be gone, and there is no
  // question about the effort.
  it('shows the values that are known when the watch stays silent', async () => {
    const { app, params } = await finish();
    await open(app, params);
    simulator.watch.staySilent();
    await passInSteps(15 * SECOND);
    expect(isWaiting()).toBe(false);
    expect(shows('Registre seu esforço')).toBe(false);
  });
});
