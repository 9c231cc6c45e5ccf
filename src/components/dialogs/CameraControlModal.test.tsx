import 'simulator/watch';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter, Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { PairingStoreProvider, usePairingContext } from '@/watch/pairing';
import { KitProviders } from '../../../test/KitProviders';
import { BaseModal } from './BaseModal';
import { CameraControlModal } from './CameraControlModal';

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO } = DEVICE_MODEL;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

let pairing: ReturnType<typeof usePairingContext>;

function Screen() {
  pairing = usePairingContext();
  const [isVisible, setIsVisible] = useState(true);
  return <BaseModal isVisible={isVisible} closeCallback={() => setIsVisible(false)} title="Another dialog" />;
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const openOnWatch = () => act(() => DeviceEventEmitter.emit('device-requested-camera-mode'));
const title = () => screen.queryByText('Controle de câmera');

async function open(model: string, link: string | null = null) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove() {} } as never);
  render(
    <KitProviders>
      <PairingStoreProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="MainTab" component={Screen} />
            <Stack.Screen name="DeviceStack">{() => null}</Stack.Screen>
          </Stack.Navigator>
          <CameraControlModal />
        </NavigationContainer>
      </PairingStoreProvider>
    </KitProviders>,
  );
  await act(async () => {
    await Storage.storeData('lastPairedDeviceModel', model);
    await pairing.actions.getCachePairedDeviceModel();
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

afterEach(() => {
  jest.useRealTimers();
});

it.each([
  { model: KOVA_VESK, isIos: false, button: 'Abrir câmera', leadsTo: 'phone camera' },
  { model: KOVA_VESK_GPS, isIos: true, button: 'Entendi', leadsTo: 'nothing' },
  { model: KOVA_VESK_PIRO, isIos: true, button: 'Abrir câmera', leadsTo: 'app camera' },
])('answers a $model (iOS: $isIos) by opening: $leadsTo', async ({ model, isIos, button, leadsTo }) => {
  const openPhoneCamera = jest.spyOn(BrevanoCore, 'openNativeCamera').mockImplementation();
  jest.replaceProperty(system, 'isIos', isIos);
  await open(model);
  openOnWatch();
  await pass(300);
  expect(screen.queryByText('Another dialog')).toBeNull();
  await pass(199);
  expect(title()).toBeNull();
  await pass(1);
  expect(title()).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: button }));
  await pass(500);
  expect(title()).toBeNull();
  expect(openPhoneCamera).toHaveBeenCalledTimes(leadsTo === 'phone camera' ? 1 : 0);
  expect(navigation.getCurrentRoute()).toMatchObject(
    leadsTo === 'app camera' ? { name: 'DeviceStack', params: { screen: 'Camera' } } : { name: 'MainTab' },
  );
});

it('hears no watch whose camera function the phone must start, but every link', async () => {
  await open(KOVA);
  openOnWatch();
  await pass(1000);
  expect(title()).toBeNull();
  expect(screen.getByText('Another dialog')).toBeOnTheScreen();
  screen.unmount();

  await open(KOVA, 'orvalensmartwatches://home?isCameraFromDeepLink=false');
  expect(title()).toBeNull();
  screen.unmount();

  await open(KOVA, 'orvalensmartwatches://home?from=watch&isCameraFromDeepLink=true');
  expect(title()).toBeOnTheScreen();
});
