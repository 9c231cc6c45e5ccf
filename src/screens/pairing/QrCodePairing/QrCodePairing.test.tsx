/*
 * Tests the QR code screen inside a real navigator and store, with a simulated camera. The screens
 * around it are empty, so the outcome is read from the list of routes and their params. Codes
 * reach the screen in two ways: hold shows the code of a simulated watch, and film feeds any text
 * straight to the camera view. The tests cover which codes are accepted, when reading is
 * suspended, and how it resumes.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { Store, usePairingContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { LANDING_PAGES } from '@/core/constants/landingPages';
import type { PairingStackParams } from '@/navigation/params';
import { freshPhone } from '../../../../test/freshPhone';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { QrCodePairing } from './QrCodePairing';

const { KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO } = DEVICE_MODEL;
const { IDO, UTERT } = LANDING_PAGES;
const ADDRESS = 'D4:3B:0A:51:40:04';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Elsewhere = () => null;

/**
 * Set anew on each render of Stores, so that tests can call the store's actions from outside
 * React.
 */
let pairing: ReturnType<typeof usePairingContext>;

function Stores() {
  pairing = usePairingContext();
  return null;
}

/**
 * Without a model the store has none chosen. The params stand for a return from a failed
 * connection.
 */
async function openScanner(model?: DeviceModel, params?: PairingStackParams['QrCodePairing']) {
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {['SelectDevice', 'SearchingDevices', 'ConnectingDevice', 'HelpStack'].map((name) => (
              <Stack.Screen key={name} name={name} component={Elsewhere} />
            ))}
            <Stack.Screen name="QrCodePairing" component={QrCodePairing} />
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // The model is chosen before the screen opens, as on the way through SelectDevice, which stays
  // below as the first route.
  if (model) pairing.actions.setSelectedDeviceForPairing(model);
  await act(async () => navigation.navigate('QrCodePairing', params));
}

/**
 * Throws when no camera view is mounted, so it also proves that the screen is scanning.
 */
const film = (data: string) => fireEvent(screen.UNSAFE_getByType(CameraView), 'barcodeScanned', { data });
const hold = (model: DeviceModel) => act(async () => simulator.watch.showQrCode(model));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);

beforeEach(freshPhone);

it.each([KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO])(
  'connects a %s once, by the code it shows',
  async (model) => {
    await openScanner(model);
    // Both codes arrive within one act. The first replaces the screen, which loses the focus, so
    // the second must change nothing although it belongs to another model.
    await act(async () => {
      simulator.watch.showQrCode(model);
      simulator.watch.showQrCode(model === KOVA_VESK ? KOVA_VESK_GPS : KOVA_VESK);
    });
    // The scanner is gone from the routes: it was replaced, and going back doesn't return to it.
    expect(routes()).toEqual(['SelectDevice', 'ConnectingDevice']);
    expect(navigation.getCurrentRoute()?.params).toEqual({
      deviceName: model,
      deviceId: simulator.watch.watches.find((watch) => watch.model === model)?.address,
      connectingMode: 'qrCode',
    });
  },
);

// In the first row the query is decoded, so %3A becomes a colon, while the lower case stays and
// the fragment is ignored. In the second the page may have a longer path, and the characters
// around the address are handed on with it.
it.each([
  [`${IDO}?v=2&m=d4%3A3b%3A0a%3A51%3A40%3A04#top`, 'd4:3b:0a:51:40:04'],
  [`${IDO}/index.html?m=x${ADDRESS}-1`, `x${ADDRESS}-1`],
])('hands on the address of %s as it reads', async (code, deviceId) => {
  await openScanner(KOVA_VESK);
  film(code);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ deviceId });
});

// The rows fail for different reasons: no page at all, the page only inside another one's query,
// the wrong parameter, five pairs instead of six, and for the last model the other vendor's page
// or parameter.
it.each([
  [KOVA_VESK, ADDRESS],
  [KOVA_VESK, `https://other.example/?from=${IDO}&m=${ADDRESS}`],
  [KOVA_VESK, `${IDO}?MAC=${ADDRESS}`],
  [KOVA_VESK, `${IDO}?m=D4:3B:0A:51:40`],
  [KOVA_VESK_PIRO, `${IDO}?MAC=${ADDRESS}`],
  [KOVA_VESK_PIRO, `${UTERT}?m=${ADDRESS}`],
])('for a %s refuses %s, and reads again once that is explained', async (model, code) => {
  await openScanner(model);
  film(code);
  expect(screen.getByText('Código QR inválido')).toBeOnTheScreen();
  // A good code is held up while the dialog is open, and is ignored until the dialog is closed.
  await hold(model);
  expect(routes()).toContain('QrCodePairing');

  press('Tentar novamente');
  await hold(model);
  expect(routes()).toContain('ConnectingDevice');
});

it('explains a watch of another model, though it is still before the camera', async () => {
  await openScanner(KOVA_VESK, { error: 'wrongDeviceName', wrongDevice: KOVA_VESK_GPS });
  // One millisecond short of the delay of 500: nothing is explained yet, but the code before the
  // camera must already be ignored.
  await pass(499);
  await hold(KOVA_VESK_GPS);
  expect(screen.queryByText('Dispositivo incorreto selecionado')).toBeNull();
  await pass(1);
  expect(screen.getByText(/selecione o dispositivo Kova Vesk GPS para continuar/)).toBeOnTheScreen();

  // Closes the scanner, so that only the choice of a model is left.
  press('Selecionar novo dispositivo');
  expect(routes()).toEqual(['SelectDevice']);
});

it.each([
  ['Conectar manualmente', 'SearchingDevices'],
  ['Ajuda', 'HelpStack'],
])('films nothing below what "%s" opens', async (button, above) => {
  await openScanner(KOVA_VESK);
  // Both buttons open a screen above the scanner, which stays in the stack but takes its camera
  // down.
  press(button);
  await hold(KOVA_VESK);
  expect(routes()).toEqual(['SelectDevice', 'QrCodePairing', above]);
  expect(screen.UNSAFE_queryByType(CameraView)).toBeNull();

  // Back in focus, the camera is mounted again and the same code now counts.
  act(() => navigation.goBack());
  await hold(KOVA_VESK);
  expect(routes()).toContain('ConnectingDevice');
});

// Such a code is dropped before it is checked, so it gives no error either.
it('minds no code while no model is chosen', async () => {
  await openScanner();
  await hold(KOVA_VESK);
  expect(routes()).toContain('QrCodePairing');
  expect(screen.queryByText('Código QR inválido')).toBeNull();
});
