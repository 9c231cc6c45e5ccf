import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BrevanoToast } from 'ui-kit';
import { useRestoredState } from '@/app/useRestoredState';
import { Store, usePairingContext, useSyncHandlerContext } from '@/container';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { Home } from '@/screens/home/Home/Home';
import { KitProviders } from './KitProviders';
import { pass, passInSteps, SECOND } from './time';

const Stack = createNativeStackNavigator();
const OTHER_ROUTES = ['HomeStack', 'DeviceStack', 'PairingStack', 'FirstPermissionsStack'];

export const navigation = createNavigationContainerRef();

export let stores: {
  pairing: ReturnType<typeof usePairingContext>;
  sync: ReturnType<typeof useSyncHandlerContext>;
};

function App() {
  useRestoredState();
  stores = { pairing: usePairingContext(), sync: useSyncHandlerContext() };
  return null;
}

/** The home screen, on a phone of `setUpPhone`, with the model's watch connected. */
export async function openHome(model?: DeviceModel) {
  const app = (isShown: boolean) => (
    <KitProviders>
      <Store>
        <App />
        {isShown && (
          <NavigationContainer ref={navigation}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Home" component={Home} />
              {OTHER_ROUTES.map((name) => (
                <Stack.Screen key={name} name={name}>
                  {() => null}
                </Stack.Screen>
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        )}
        <BrevanoToast />
      </Store>
    </KitProviders>
  );
  // As after the splash, the stores have read what the phone remembers.
  render(app(false));
  await pass();
  screen.rerender(app(true));
  await pass();
  if (model) await act(() => simulator.watch.pair(model));
}

export const shows = (text: string | RegExp) => screen.queryByText(text) !== null;

/** Presses, and lets a dialog slide away. */
export async function press(name: string | RegExp) {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await passInSteps(SECOND);
}

export const happens = (event: () => unknown) => act(async () => void event());
export const leave = () => happens(() => navigation.dispatch(StackActions.push('HomeStack')));
export const comeBack = () => happens(() => navigation.goBack());
