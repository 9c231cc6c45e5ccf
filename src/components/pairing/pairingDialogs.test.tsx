/*
 * Tests both dialogs inside real stores and a real navigator, with a simulated watch. `open`
 * renders a dialog in its place, makes a watch the paired one and navigates there. The tests then
 * press buttons by their labels or send connection events, and look at the route and at the
 * remembered model. `pairing` and `navigation` are module variables that the rendered tree fills,
 * so they mean something only after `open` has run.
 */
import 'simulator/watch';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { deviceConnectStates } from '@/bridge/codes';
import { Store, usePairingContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { PairingDisconnectModal, type PairingDisconnectModalHandle } from './PairingDisconnectModal';
import { WatchDisconnectedModal } from './WatchDisconnectedModal';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef();

/**
 * The names of the root stack's routes from bottom to top, so a test can see what was left below
 * the current screen.
 */
const openStacks = () => navigation.getRootState()?.routes.map(({ name }) => name);
const shown = () => navigation.getCurrentRoute();
/**
 * getByRole throws when there is no such button, so each press also checks that its dialog is on
 * the screen.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Uses queryByRole, which gives null instead of throwing, because the tests also need to assert
 * that a dialog is absent.
 */
const shows = (title: string) => screen.queryByRole('heading', { name: title }) !== null;

/**
 * Sends the code that belongs to the named state, as an event of the watch's connection. It
 * changes the stores, so callers wrap it in act.
 */
const connectionBecomes = (state: keyof typeof deviceConnectStates) =>
  DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates[state] });

let pairing: ReturnType<typeof usePairingContext>;

/**
 * Draws nothing. It hands the newest context value out of the tree on each of its renders, so that
 * expectations read the store as it is after the last act.
 */
function Stores() {
  pairing = usePairingContext();
  return null;
}

const Tabs = ({ device }: { device?: ReactElement }) => (
  <Tab.Navigator>
    <Tab.Screen name="Home">{() => null}</Tab.Screen>
    <Tab.Screen name="Device">{() => device}</Tab.Screen>
  </Tab.Navigator>
);

/** The dialog in one of the tabs, or in an exercise's screen above them, with a watch that is paired. */
async function open(place: 'Device' | 'ExerciseStack', dialog: ReactElement) {
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="MainTab">
              {() => <Tabs device={place === 'Device' ? dialog : undefined} />}
            </Stack.Screen>
            <Stack.Screen name="ExerciseStack">{() => dialog}</Stack.Screen>
            <Stack.Screen name="PairingStack">{() => null}</Stack.Screen>
            <Stack.Screen name="DeviceStack">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // The order matters: the model must be in storage before the action reads it from there, and
  // navigation comes last, so that the dialog first mounts when a watch is already paired.
  await Storage.storeData('lastPairedDeviceModel', DEVICE_MODEL.KOVA);
  await act(() => pairing.actions.getCachePairedDeviceModel());
  act(() => navigation.navigate(place as never));
  await pass(500);
}

/**
 * Plays the parent that owns the visibility. With a fixed `isVisible` no test could tell whether a
 * dismissed dialog stays away.
 */
function DisconnectedWatch() {
  const [isVisible, setIsVisible] = useState(true);
  return <WatchDisconnectedModal isVisible={isVisible} closeCallback={() => setIsVisible(false)} />;
}

beforeEach(() => {
  // Installed before anything is rendered, so that the dialogs' timeouts run on the fake clock.
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

afterEach(() => {
  jest.useRealTimers();
});

describe.each(['Device', 'ExerciseStack'] as const)('a lost watch, in %s', (place) => {
  it('leads home, with nothing left above or below, when its user closes the dialog', async () => {
    await open(place, <DisconnectedWatch />);
    press('Fechar');
    // From ExerciseStack this proves that the screen was popped, and from the Device tab that no
    // second MainTab was pushed.
    expect(openStacks()).toEqual(['MainTab']);
    expect(shown()?.name).toBe('Home');
    // Going home is no disconnection, so the model is still remembered.
    expect(pairing.data.lastPairedDeviceModel).toBe(DEVICE_MODEL.KOVA);
  });

  it('is forgotten before another is paired', async () => {
    await open(place, <DisconnectedWatch />);
    press('Conectar');
    expect(shown()).toMatchObject({ name: 'PairingStack', params: { screen: 'SelectDevice' } });
    expect(pairing.data.lastPairedDeviceModel).toBe(DEVICE_MODEL.NONE);
  });
});

describe('a watch that is back', () => {
  it('takes its dialog away, which stays away when it is lost once more', async () => {
    await open('Device', <DisconnectedWatch />);
    act(() => connectionBecomes('connected'));
    await pass(500);
    // Any state but connected lets the dialog show again if its parent still asks for it, so this
    // fails when the closeCallback wasn't called on the return.
    act(() => connectionBecomes('connecting'));
    await pass(500);
    expect(shows('Relógio desconectado')).toBe(false);
    expect(shown()?.name).toBe('Device');
  });

  it('stays paired, however late its user presses', async () => {
    await open('Device', <DisconnectedWatch />);
    act(() => {
      // Both happen within one act, so the button is pressed before the dialog has rendered itself
      // away. The press must then find the watch back through the current link, and neither forget
      // it nor open the pairing.
      connectionBecomes('connected');
      press('Conectar');
    });
    expect([pairing.data.lastPairedDeviceModel, shown()?.name]).toEqual([DEVICE_MODEL.KOVA, 'Device']);
  });

  it('with only a part of its firmware is led to the rest, and not called disconnected', async () => {
    await open('Device', <DisconnectedWatch />);
    act(() => connectionBecomes('inDFU'));
    await pass(500);
    expect(shows('Relógio desconectado')).toBe(false);
    press('Continuar atualização');
    expect(shown()).toMatchObject({ name: 'DeviceStack', params: { screen: 'FirmwareUpdate' } });
    expect(pairing.data.lastPairedDeviceModel).toBe(DEVICE_MODEL.KOVA);
  });
});

it('disconnects a watch only when its user says so, and can tell that it was he', async () => {
  const modal = createRef<PairingDisconnectModalHandle>();
  const isByUser = () => modal.current?.getModalOpenCallback();
  await open('Device', <PairingDisconnectModal ref={modal} />);

  act(() => modal.current?.openDisconnectModal());
  expect(isByUser()).toBe(true);
  press('Continuar conectado');
  expect(isByUser()).toBe(false);
  expect(pairing.data.lastPairedDeviceModel).toBe(DEVICE_MODEL.KOVA);

  act(() => modal.current?.openDisconnectModal());
  press('Desconectar');
  expect(pairing.data.lastPairedDeviceModel).toBe(DEVICE_MODEL.NONE);
  // As long as the pause between the two dialogs, so the result is open from here on and its
  // button can be pressed.
  await pass(500);
  expect(isByUser()).toBe(true);
  press('Ok, entendi!');
  expect(isByUser()).toBe(false);
  expect(shown()?.name).toBe('Home');
});
