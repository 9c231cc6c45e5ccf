import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, SECOND } from '../../../../test/time';
import { SwitchWatchDisplay } from './SwitchWatchDisplay';

const Stack = createNativeStackNavigator();
const { watch } = simulator;

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it('changes the face of the watch, and says so only when there is a watch to change', async () => {
  const app = await showSignedIn(DEVICE_MODEL.SELA_SPORT, () => undefined);
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SwitchWatchDisplay" component={SwitchWatchDisplay} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  fireEvent.press(screen.getByRole('radio', { name: 'Mostrador 3' }));
  fireEvent.press(screen.getByRole('button', { name: 'Alterar no relógio' }));
  await pass(SECOND);
  expect(watch.settings.setWatchDial).toEqual([3]);
  expect(screen.getByText('Alterado com sucesso!')).toBeOnTheScreen();

  await act(async () => watch.dropConnection());
  fireEvent.press(screen.getByRole('button', { name: 'Alterar no relógio' }));
  await pass(SECOND);
  expect(screen.getByText('O relógio não está conectado.')).toBeOnTheScreen();
});
