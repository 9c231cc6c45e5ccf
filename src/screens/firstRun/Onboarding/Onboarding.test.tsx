/*
 * Walks through the introduction of several watch models by pressing the arrow until it leads
 * home, and checks the progress picture on the way.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useFirstTimeSettingsContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { Onboarding } from './Onboarding';

const Stack = createNativeStackNavigator();

beforeEach(freshPhone);

it.each([
  [DEVICE_MODEL.TARN, [2, 3, 4]],
  [DEVICE_MODEL.SELA_SPORT, [2, 3, 4, 4]],
  [DEVICE_MODEL.KOVA, [1, 2, 3, 4, 4]],
  [DEVICE_MODEL.KOVA_GPS, [1, 2, 3, 3, 4, 4]],
  [DEVICE_MODEL.SELA_GPS, [4]],
])('leads through the pages of %s, with the progress %j, and home', async (model, steps) => {
  const app = await showSignedIn(model, useFirstTimeSettingsContext);
  await app.show(
    <Stack.Navigator>
      <Stack.Screen name="Onboarding" component={Onboarding} />
      <Stack.Screen name="MainTab">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  // The flags must stay empty up to the last page, so that an introduction broken off halfway
  // doesn't count as done.
  for (const step of steps) {
    expect(app.now().data.hasBeenThroughFirstSettingsFlags).toEqual({});
    expect(screen.getByLabelText(`Etapa ${step} de 4`)).toBeVisible();
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Avançar' })));
  }
  expect(navigation.getRootState()?.routes).toMatchObject([{ name: 'MainTab', params: { screen: 'Home' } }]);
  expect(app.now().data.hasBeenThroughFirstSettingsFlags).toEqual({ [model]: true });
});
