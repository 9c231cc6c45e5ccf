/*
 * Follows the workout videos from the exercise tab to a video's overview and towards its
 * countdown, on a watch model without running plans. openHub mounts the exercise selection with
 * the training screens nested behind it, and also exposes the exercise and video stores, so that a
 * test can change progress or record an exercise without going through the screens. The backend
 * and the watch are simulated, and their faults decide whether a video can be listed or begun.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { activityTypes } from '@/bridge/codes';
import { useExerciseContext, useTrainingVideosContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../test/showSignedIn';
import { passInSteps, passUntil, SECOND } from '../../../test/time';
import { ActivityCountdown } from '../exercise/ActivityCountdown/ActivityCountdown';
import { SelectExercises } from './SelectExercises/SelectExercises';
import { Training } from './Training/Training';
import { WorkoutOverview } from './WorkoutOverview/WorkoutOverview';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/**
 * Nested like this because the tab hands over to a stack of its own. The current route is the
 * innermost focused one, so the tests see Training or WorkoutOverview rather than ExerciseStack.
 */
const ExerciseStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Training" component={Training} />
    <Stack.Screen name="WorkoutOverview" component={WorkoutOverview} />
    <Stack.Screen name="ActivityCountdown" component={ActivityCountdown} />
    <Stack.Screen name="ActivityActionVideo" component={Nothing} />
    <Stack.Screen name="ActivitySummary" component={Nothing} />
  </Stack.Navigator>
);

const route = () => navigation.getCurrentRoute()?.name;
const press = async (name: string | RegExp) => {
  const [button] = screen.getAllByRole('button', { name });
  await act(async () => button && fireEvent.press(button));
  await passInSteps(SECOND);
};

/** The hub of a watch without running plans, opened from its tab. */
async function openHub() {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK, () => ({
    exercise: useExerciseContext(),
    videos: useTrainingVideosContext(),
  }));
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SelectExercises" component={SelectExercises} />
        <Stack.Screen name="ExerciseStack" component={ExerciseStack} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(SECOND);
  return app;
}

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it('opens with its videos, says when they cannot be loaded, and can be asked again', async () => {
  const { close } = await openHub();
  // The fault stays until recover is called, so the first press fails, leaves the user on the
  // selection screen, and the same button works afterwards.
  simulator.backend.disturb({ path: '/trainningVideos', status: 500 });
  await press('Treine com a orvalen');
  screen.getByText('Não foi possível carregar os treinos.');
  expect(route()).toBe('SelectExercises');
  simulator.backend.recover();
  await press('Treine com a orvalen');
  expect(route()).toBe('Training');
  screen.getByText('Iniciante? Comece aqui');
  close();
});

it('shows how far each video came, whoever opened it, and leaves it in its row meanwhile', async () => {
  const { now, close } = await openHub();
  await press('Treine com a orvalen');
  const checks = () => screen.queryAllByLabelText('Concluído').length;
  // Counted beforehand because the list may already hold completed videos; only the difference of
  // one belongs to this test.
  const before = checks();
  await press(/aula 3$/);
  screen.getByRole('button', { name: 'Iniciar Prática' });
  await press('Concluir');
  screen.getByRole('button', { name: 'Praticar Novamente' });
  act(() => navigation.goBack());
  await passInSteps(SECOND);
  expect(checks()).toBe(before + 1);

  const video = now().videos.data.sections.current[0]?.videos.find(({ episode }) => episode === 3);
  // Changes the progress through the store, with no press on the screen, so the list has to follow
  // changes it did not cause itself. The same video goes from completed back to begun, and its
  // button from practising again to continuing.
  await act(async () => now().videos.actions.updateVideoStatus(video?.id ?? '', 60, false));
  await press(/aula 3$/);
  screen.getByRole('button', { name: 'Continuar Prática' });
  // Dropped while the overview is open, so the check has to happen at the press. The user must be
  // told there and never reach the countdown.
  await act(async () => simulator.watch.dropConnection());
  await press('Continuar Prática');
  screen.getByText('Relógio desconectado');
  expect(route()).toBe('WorkoutOverview');
  close();
});

it('begins no video while the watch is in the middle of another exercise', async () => {
  const { close } = await openHub();
  await press('Treine com a orvalen');
  await press(/aula 4$/);
  await act(async () => simulator.watch.startExercise());
  await press('Iniciar Prática');
  // The refusal may come only after the countdown has opened. Waiting until it is no longer
  // current covers that as well as a start that never left the overview.
  await passUntil(() => route() !== 'ActivityCountdown');
  expect(route()).toBe('WorkoutOverview');
  screen.getByText('Exercício em andamento no relógio');
  close();
});

it('shows the last exercise that was done with the video, until it is deleted', async () => {
  const { now, close } = await openHub();
  await press('Treine com a orvalen');
  // The first video of the first section has to be the one that "aula 1" opens below, because
  // stopActivity ties the exercise to this id.
  const id = now().videos.data.sections.current[0]?.videos[0]?.id ?? '';
  await act(async () => now().exercise.actions.startActivityByType({ type: activityTypes.run }));
  await passInSteps(5 * SECOND);
  await act(async () => now().exercise.actions.stopActivity(id));
  await passInSteps(5 * SECOND);
  await press(/aula 1$/);
  await passUntil(() => screen.queryByText('Último exercício realizado'));
  await press('Excluir');
  // Undoing right after the deletion must keep the exercise.
  await press('Desfazer');
  screen.getByText('Último exercício realizado');
  await press('Excluir');
  // Together with the second inside press, about five seconds pass without an undo, after which
  // the deletion has to be final.
  await passInSteps(4 * SECOND);
  expect(screen.queryByText('Último exercício realizado')).toBeNull();
  close();
});
