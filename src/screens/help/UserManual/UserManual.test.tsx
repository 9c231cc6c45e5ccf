/*
 * Runs the manual's screen in a real navigator, with the backend and Linking replaced by spies.
 * One test follows the way out to the phone's viewer, the other the wait for a page that never
 * finishes loading.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { UserManual } from './UserManual';

const MANUAL = 'https://backend.example/api/v4/manual?smart_watch_slug=otarn';
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

async function openManual() {
  // The fake clock must be there before the render, which starts the screens' timers; the spies
  // too, since the manual is asked for as soon as its screen mounts.
  jest.useFakeTimers();
  jest.spyOn(HelpCenter, 'mountManualUrlPath').mockResolvedValue(MANUAL);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(
    <KitProviders>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Help">{() => null}</Stack.Screen>
          <Stack.Screen name="UserManual" component={UserManual} />
        </Stack.Navigator>
      </NavigationContainer>
    </KitProviders>,
  );
  // Pushed on top of Help, so that closing the manual has a screen to go back to.
  act(() => navigation.dispatch(StackActions.push('UserManual', { smartWatchSlug: 'otarn' })));
  await pass();
  return openURL;
}

it("leaves the manual to an Android phone's own viewer, and returns to the help", async () => {
  const openURL = await openManual();
  expect(openURL).toHaveBeenCalledWith(MANUAL);
  expect(navigation.getCurrentRoute()?.name).toBe('Help');
});

it('waits fifteen seconds at the most for a manual that never says it has loaded', async () => {
  // Replaced before the screen opens, since it chooses between page and viewer as soon as the
  // address arrives.
  jest.replaceProperty(system, 'isIos', true);
  const openURL = await openManual();
  // At 14 seconds the loader still stands, and one second more reaches the limit. Only the loader
  // goes then: the screen stays open.
  await pass(14000);
  expect(screen.getByLabelText('Carregando')).toBeOnTheScreen();
  await pass(1000);
  expect(screen.queryByLabelText('Carregando')).toBeNull();
  expect(navigation.getCurrentRoute()?.name).toBe('UserManual');
  expect(openURL).not.toHaveBeenCalled();
});
