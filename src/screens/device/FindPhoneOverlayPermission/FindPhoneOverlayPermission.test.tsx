/*
 * Follows the permission for drawing over other apps from refusal to grant, with the simulated
 * watch holding its value. The app's state is changed by hand, as that is what makes the screen
 * check again.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, SECOND } from '../../../../test/time';
import { FindPhoneOverlayPermission } from './FindPhoneOverlayPermission';

const Stack = createNativeStackNavigator();
const { permissions } = simulator.watch;

const pressCard = () => fireEvent.press(screen.getByRole('button', { name: 'Localizar celular: Permitir' }));
/**
 * Searches inside the dialog only, so that a button elsewhere on the screen cannot answer to the
 * name.
 */
const pressInDialog = (name: string) =>
  fireEvent.press(within(screen.getByTestId('brevano-base-modal')).getByRole('button', { name }));

beforeEach(freshPhone);

it('explains before it asks, and sees what was changed in the settings of the phone', async () => {
  permissions.drawOverOtherApps = false;
  // The spy has to be in place before the app is shown, or the listeners added then would not be
  // recorded.
  const listeners = jest.spyOn(AppState, 'addEventListener');
  const setAppState = (state: AppStateStatus) =>
    act(async () => {
      // The first argument, the name of the event, is skipped.
      for (const [, listener] of listeners.mock.calls) listener(state);
    });
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK_PIRO, () => undefined);
  await app.show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="FindPhoneOverlayPermission" component={FindPhoneOverlayPermission} />
    </Stack.Navigator>,
  );

  // Lets the first check answer: until the screen knows that the permission is missing, a press
  // would ask without explaining.
  await setAppState('active');
  pressCard();
  pressInDialog('Continuar sem permissão');
  await pass(SECOND);
  expect(permissions.drawOverOtherApps).toBe(false);

  pressCard();
  pressInDialog('Permitir');
  // Going away and coming back changes the visibility, and that change runs the check whose answer
  // the card shows.
  await setAppState('background');
  await setAppState('active');
  expect(screen.getByRole('button', { name: 'Localizar celular: Permitido' })).toBeOnTheScreen();
});
