/*
 * Tests the hooks that decide how a screen is left, in a real stack navigator. The screen under
 * test lies above "Home" and can be covered by "Help", so each test can tell staying, closing and
 * being covered apart by the name of the current route. The phone's and the browser's variants of
 * the back button hook go through the same test, and connection changes arrive as emitted device
 * events.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, type ReactElement, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { Text } from 'ui-kit/base';
import { deviceConnectStates } from '@/bridge/codes';
import { PairingStoreProvider } from '@/watch/pairing';
import { useBlockBackButtonOnFocus } from './useBlockBackButtonOnFocus';
import { useBlockBackButtonOnFocus as useBlockBrowsersBackButton } from './useBlockBackButtonOnFocus.web';
import { useCloseScreen } from './useCloseScreen';
import { useGoBackIfDisconnected } from './useGoBackIfDisconnected';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const shown = () => navigation.getCurrentRoute()?.name;
const goTo = (name: string) => act(() => navigation.navigate(name as never));

/** Opens "Tested" above "Home"; "Help" may cover it. */
function open(tested: ReactElement) {
  render(
    <PairingStoreProvider>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Tested">{() => tested}</Stack.Screen>
          <Stack.Screen name="Help">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </PairingStoreProvider>,
  );
  // Navigating after the first render puts "Tested" on top of "Home", so that closing it has a
  // screen to return to.
  goTo('Tested');
}

/**
 * Wraps a hook in a component, so that the same Editor can be tested with either variant.
 */
type Blocks = ComponentType<{ onBack: () => void }>;

const BlocksPhonesButton: Blocks = ({ onBack }) => {
  useBlockBackButtonOnFocus(onBack);
  return null;
};

const BlocksBrowsersButton: Blocks = ({ onBack }) => {
  useBlockBrowsersBackButton(onBack);
  return null;
};

/**
 * Passes a new onBack on every render, closing over the current text. This shows whether the hook
 * calls the latest callback or one it kept from an earlier render.
 */
function Editor({ Blocks, onBack }: { Blocks: Blocks; onBack: (text: string) => void }) {
  const [text, setText] = useState('old');
  return (
    <>
      <Blocks onBack={() => onBack(text)} />
      <Text onPress={() => setText('new')}>Change</Text>
      <Text onPress={useCloseScreen()}>Close</Text>
    </>
  );
}

// A browser's back button reaches the navigators as an action that no screen asked for.
it.each([
  ["phone's", BlocksPhonesButton, () => DeviceEventEmitter.emit('hardwareBackPress')],
  ["browser's", BlocksBrowsersButton, () => navigation.goBack()],
])(
  'lets a screen do what it wants with the %s back button, and still close itself',
  (_, Blocks, pressBack) => {
    const onBack = jest.fn();
    open(<Editor Blocks={Blocks} onBack={onBack} />);
    fireEvent.press(screen.getByText('Change'));
    act(pressBack);
    // The answer must be "new": a hook holding on to the first callback would report "old". The
    // back press itself must not close the screen.
    expect(onBack.mock.calls).toEqual([['new']]);
    expect(shown()).toBe('Tested');

    // While covered, "Tested" is still mounted but not focused, so the press must close "Help" and
    // leave the count of calls at one.
    goTo('Help');
    act(pressBack);
    expect(onBack).toHaveBeenCalledTimes(1);
    expect(shown()).toBe('Tested');

    // The block must stop the back button only: the screen's own closing has to get through it.
    fireEvent.press(screen.getByText('Close'));
    expect(shown()).toBe('Home');
  },
);

function NeedsWatch() {
  useGoBackIfDisconnected();
  return null;
}

it('closes a screen that needs the watch as soon as the user sees it without one', () => {
  const connectionBecomes = (state: keyof typeof deviceConnectStates) =>
    act(() => DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates[state] }));

  // No connection event has come yet, which counts as being without a watch, so the screen closes
  // as soon as it opens.
  open(<NeedsWatch />);
  expect(shown()).toBe('Home');

  connectionBecomes('connected');
  goTo('Tested');
  expect(shown()).toBe('Tested');

  // Losing the watch under "Help" must not move the user. "Tested" closes only when going back
  // brings it into view, which leads straight on to "Home".
  goTo('Help');
  connectionBecomes('disconnectedBluetoothOff');
  expect(shown()).toBe('Help');
  act(() => navigation.goBack());
  expect(shown()).toBe('Home');
});
