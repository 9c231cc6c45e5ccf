/*
 * Pairs a simulated watch, lets it ask for the camera and follows the dialog to what its button
 * opens. The stores, a navigator and the dialog are mounted together, with the dialog beside the
 * navigator's screens but inside the same container. Timers are faked, so each wait is an exact
 * number of milliseconds. The first screen shows a dialog of its own, which has to go before this
 * one appears.
 */
import 'simulator/watch';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { system, Text } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { Store, useCameraContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { BaseModal } from './BaseModal';
import { CameraControlModal } from './CameraControlModal';

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO } = DEVICE_MODEL;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

/**
 * The global is set by importing simulator/watch, which is imported for that effect alone.
 */
const { watch } = globalThis.simulator;

/**
 * Keeps its visibility in state, so unlike a mock it really disappears when it is asked to close.
 */
function Screen() {
  const [isVisible, setIsVisible] = useState(true);
  return <BaseModal isVisible={isVisible} closeCallback={() => setIsVisible(false)} title="Another dialog" />;
}

/** Uses the store as the camera's screen does. */
function Camera() {
  const { data, actions } = useCameraContext();
  // Mounting opens the camera and the returned action closes it on leaving. A refused opening is
  // swallowed, or its rejection would go unhandled.
  useEffect(() => {
    actions.openCamera().catch(() => {});
    return actions.closeCamera;
  }, [actions]);
  return <Text>{data.photoTaken ? 'Pressed' : 'Waiting'}</Text>;
}

const openOnWatch = () => act(() => watch.askForCamera());
const title = () => screen.queryByText('Controle de câmera');

/**
 * The link is the one the app is started with, and null means a start without one. Linking is
 * mocked before rendering, so that whatever asks on mounting gets this answer, and the watch is
 * paired afterwards, when the stores are there to hear it.
 */
async function open(model: DeviceModel, link: string | null = null) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove() {} } as never);
  render(
    <KitProviders>
      <Store>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="MainTab" component={Screen} />
            <Stack.Screen name="DeviceStack" component={Camera} />
          </Stack.Navigator>
          <CameraControlModal />
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  await act(() => watch.pair(model));
}

// The simulated watch is shared by all tests here, so without the reset a pairing would carry over
// to the next one.
beforeEach(() => {
  jest.useFakeTimers();
  watch.reset();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

afterEach(() => {
  jest.useRealTimers();
});

// The outcome depends on model and platform together. The first case calls the native camera and
// stays on its screen, the second only acknowledges, and the third navigates to the app's own
// camera screen.
it.each([
  { model: KOVA_VESK, isIos: false, button: 'Abrir câmera', leadsTo: 'phone camera' },
  { model: KOVA_VESK_GPS, isIos: true, button: 'Entendi', leadsTo: 'nothing' },
  { model: KOVA_VESK_PIRO, isIos: true, button: 'Abrir câmera', leadsTo: 'app camera' },
])('answers a $model (iOS: $isIos) by opening: $leadsTo', async ({ model, isIos, button, leadsTo }) => {
  const openPhoneCamera = jest.spyOn(BrevanoCore, 'openNativeCamera').mockImplementation();
  // Set before mounting, so that the very first render already sees the platform.
  jest.replaceProperty(system, 'isIos', isIos);
  await open(model);
  openOnWatch();
  // The other dialog is gone after 300 ms, while this one comes at 500 exactly: at 300 + 199 = 499
  // there is no title yet, and one more millisecond brings it.
  await pass(300);
  expect(screen.queryByText('Another dialog')).toBeNull();
  await pass(199);
  expect(title()).toBeNull();
  await pass(1);
  expect(title()).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: button }));
  await pass(500);
  expect(title()).toBeNull();
  // Checked in all three cases, so a wrong turn to the phone's camera shows up as well as a
  // missing one.
  expect(openPhoneCamera).toHaveBeenCalledTimes(leadsTo === 'phone camera' ? 1 : 0);
  expect(navigation.getCurrentRoute()).toMatchObject(
    leadsTo === 'app camera' ? { name: 'DeviceStack', params: { screen: 'Camera' } } : { name: 'MainTab' },
  );
});

it("leads from the watch's camera function to a screen that hears its shutter", async () => {
  await open(KOVA_VESK_PIRO);
  openOnWatch();
  await pass(500);
  fireEvent.press(screen.getByRole('button', { name: 'Abrir câmera' }));
  await pass(1000);
  // Seen before the shutter is pressed, so that the later text can only come from that press.
  expect(screen.getByText('Waiting')).toBeOnTheScreen();
  act(() => watch.pressShutter());
  expect(screen.getByText('Pressed')).toBeOnTheScreen();
  expect(title()).toBeNull();
});

// A request from this model is ignored: after 1000 ms, twice the usual delay, there is no title
// and the other dialog is untouched.
it('hears no watch whose camera function the phone must start, but every link', async () => {
  await open(KOVA);
  openOnWatch();
  await pass(1000);
  expect(title()).toBeNull();
  expect(screen.getByText('Another dialog')).toBeOnTheScreen();
  // The starting link belongs to a mount, so each link needs a fresh one.
  screen.unmount();

  // The parameter's presence is not enough; with the value false nothing opens.
  await open(KOVA, 'orvalensmartwatches://home?isCameraFromDeepLink=false');
  expect(title()).toBeNull();
  screen.unmount();

  // The flag is found although another parameter precedes it, and the dialog appears for a model
  // whose own request was ignored above.
  await open(KOVA, 'orvalensmartwatches://home?from=watch&isCameraFromDeepLink=true');
  expect(title()).toBeOnTheScreen();
});
