/*
 * Checks the header's back and help buttons in a real stack navigator, first with the actions it
 * brings itself, then with handlers given by the screen. `open` mounts the stack and moves from
 * "Home" to "Settings", so there is a screen to go back to; the tests press a button and read the
 * current route.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../test/KitProviders';
import { MainHeader, type MainHeaderProps } from './MainHeader';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * These props are spread last, so a test can override the two buttons shown by default.
 */
function open(props?: MainHeaderProps) {
  render(
    <KitProviders>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Settings">
            {() => <MainHeader showBackButton showHelpButton {...props} />}
          </Stack.Screen>
          <Stack.Screen name="HelpStack">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </KitProviders>,
  );
  act(() => navigation.navigate('Settings' as never));
}

it('leads back and to the help by itself', () => {
  open();
  press('Ajuda');
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'HelpStack', params: { screen: 'Help' } });
  act(() => navigation.goBack());
  press('Voltar');
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
});

it('closes one screen, however often back is pressed', () => {
  open();
  // A second "Settings" lies on the first: one step back still ends on "Settings", whereas two
  // would reach "Home".
  act(() => navigation.dispatch(StackActions.push('Settings')));
  // Both presses come before the next render, while the closing screen's button is still there.
  act(() => {
    press('Voltar');
    press('Voltar');
  });
  expect(navigation.getCurrentRoute()?.name).toBe('Settings');
});

it('leaves its buttons to a screen that has its own use for them', () => {
  const [goBack, help] = [jest.fn(), jest.fn()];
  open({ onBackButtonPress: goBack, onHelpButtonPress: help });
  press('Voltar');
  press('Ajuda');
  expect([goBack, help].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  // The given handlers replace the header's own actions, so the route stays as it was.
  expect(navigation.getCurrentRoute()?.name).toBe('Settings');
});
