/*
 * Runs the message list against the simulated backend, for a signed-in user, with faults set on
 * one path. `openMessages` sets the fault before it shows the screen, so that the first load meets
 * it; the deletion tests open a healthy list first and only then disturb it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast } from 'ui-kit';
import { Notifications } from '@/core/backend/Notifications';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { passInSteps, SECOND } from '../../../../test/time';
import { NotificationCenter } from './NotificationCenter';

const Stack = createNativeStackNavigator();
const PATH = '/users/notifications';

beforeEach(freshPhone);

// Gives the real clock back, so that faked time doesn't leak into the next test.
afterEach(() => {
  jest.useRealTimers();
});

async function openMessages(fault = {}) {
  const { show } = await showSignedIn(DEVICE_MODEL.KOVA, () => {});
  simulator.backend.disturb({ path: PATH, ...fault });
  await show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="NotificationCenter" component={NotificationCenter} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(SECOND);
}

it.each([
  ['has no message', { changed: () => ({ notifications: [] }) }, 'Nenhuma notificação'],
  ['has no network', { lost: true }, 'Não foi possível carregar suas notificações.'],
])('tells a user who %s just that', async (_, fault, told) => {
  await openMessages(fault);
  expect(screen.getByText(told)).toBeOnTheScreen();
  // The pattern fits the start of both texts, so a length of one proves that the other isn't shown
  // along with the expected one.
  expect(screen.queryAllByText(/^(Nenhuma|Não foi)/)).toHaveLength(1);
});

it.each([
  [
    'cannot be deleted now',
    () => simulator.backend.disturb({ path: PATH, lost: true }),
    { isListed: true, hasFailed: true },
  ],
  [
    'was deleted elsewhere',
    () => Notifications.deleteNotification('3'),
    { isListed: false, hasFailed: false },
  ],
])('deletes a message that %s', async (_, happensBefore, outcome) => {
  await openMessages();
  // By now the message is listed, so the deletion starts from a list that no longer fits the
  // backend.
  await act(async () => happensBefore());
  fireEvent(screen.getByText('Durma melhor'), 'accessibilityAction', {
    nativeEvent: { actionName: 'delete' },
  });
  // The screen hands the removal over as a callback, so the outcome is read only after time for it
  // to run.
  await passInSteps(4 * SECOND);
  expect({
    isListed: screen.queryByText('Durma melhor') !== null,
    hasFailed: screen.queryByText('Não foi possível excluir. Tente novamente.') !== null,
  }).toEqual(outcome);
});
