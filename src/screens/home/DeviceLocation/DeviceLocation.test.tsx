/*
 * Runs the locations feature from the home card through to the native watch module, with a
 * simulated watch and fake time. Tests either pair watches through openHome and press their way
 * in, or call followLink to open the screen with locations taken from a path. Expectations look at
 * the rows on the screen, at the records the bridge still holds and at the calls that reach the
 * native module, since a deletion shows at once but is carried out only after the time for undoing
 * it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import { Store } from '@/container';
import { TOKEN_KEYS } from '@/core/constants/account';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { linking } from '@/navigation/linking';
import { freshPhone } from '../../../../test/freshPhone';
import { KitProviders } from '../../../../test/KitProviders';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { DeviceLocationSection } from '../Home/sections/DeviceLocationSection';
import { DeviceLocation } from './DeviceLocation';

const { KOVA, KOVA_VESK, SELA_GPS, TARN } = DEVICE_MODEL;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="DeviceLocation" component={DeviceLocation} />
  </Stack.Navigator>
);

/** The home tab of a user who has paired these watches, one a day since 4 May. */
async function openHome(...models: DeviceModel[]) {
  // The toast stands beside the navigator within the same providers, so it stays visible and can
  // be pressed after the user has left the screen that raised it.
  render(
    <KitProviders>
      <Store>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="MainTab" component={DeviceLocationSection} />
            <Stack.Screen name="HomeStack" component={HomeStack} />
          </Stack.Navigator>
        </NavigationContainer>
        <BrevanoToast />
      </Store>
    </KitProviders>,
  );
  await pass();
  // The index is the day offset: the first model is paired on 4 May, the second on 5 May. The
  // clock then stays on the day of the last pairing, which is why that watch reads "Hoje".
  for (const [day, model] of models.entries()) {
    jest.setSystemTime(new Date(2026, 4, 4 + day, 9, 30));
    // The last watch goes before the next one comes.
    await act(async () => simulator.watch.switchBluetooth(false));
    await act(async () => simulator.watch.switchBluetooth(true));
    await act(() => simulator.watch.pair(model));
  }
}

/**
 * Lets 400 ms pass after each press. Tests that measure time have to count these in.
 */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass(400);
}

/** Opens the screen with nothing below it. */
async function followLink(locations: object[]) {
  // The list travels as JSON within one path segment, so it has to be encoded: its own slashes or
  // quotes would otherwise break up the path.
  const path = `DeviceLocation/${encodeURIComponent(JSON.stringify(locations))}/1`;
  // Only the last route of the state is kept. With nothing beneath it, the navigator can't go
  // back, and the header has to take its other way out.
  const routes = linking.getStateFromPath?.(path, linking.config)?.routes.slice(-1) ?? [];
  await act(async () => navigation.resetRoot({ routes }));
}

async function deleteShown() {
  await press('Excluir dispositivo', 'link');
  await press('Tenho certeza, excluir');
}

/**
 * Finds rows by the ending of their text, " - Hoje" or " - date às time", in the order in which
 * they are rendered.
 */
const rows = () => screen.queryAllByText(/ - (Hoje|.* às .*)$/).map(({ props }) => props.children);
/**
 * Asks the bridge and not the screen, to tell a row that is merely hidden from a record that is
 * gone.
 */
const recorded = async () => (await BrevanoCore.getLastDeviceLocation()).map(({ name }) => name);
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

beforeEach(async () => {
  await freshPhone();
  await Storage.storeData(TOKEN_KEYS.LAST_USER_ID, 'nina');
});
afterEach(() => act(hideToast));

it('has no card for a watch that records no location', async () => {
  await openHome(SELA_GPS);
  expect(isShown('Localização')).toBe(false);
});

it('says so when there is no location, and opens nothing', async () => {
  const showToast = jest.spyOn(nativeWatchModule, 'showToast').mockReturnValue();
  await openHome();
  await press('Encontrar relógio');
  expect(showToast).toHaveBeenCalledWith({ message: 'Não há localizações registradas.' });
  expect(navigation.getCurrentRoute()?.name).toBe('MainTab');
});

it('opens the only watch at once; the current one can not be deleted', async () => {
  await openHome(KOVA);
  await press('Encontrar relógio');
  expect(screen.getByText('Visto por último: Conectado')).toBeOnTheScreen();
  // The link for deletion is rendered only for a watch that isn't the current one.
  expect(screen.queryByRole('link')).toBeNull();
  // With a single location there is no list to go back to, so that button is missing along with
  // the one for vibration.
  expect(screen.queryByRole('button', { name: /lista|Vibrar/ })).toBeNull();
});

it('keeps the locations that it has when they can not be read again', async () => {
  await openHome(KOVA, KOVA_VESK);
  // Set after the pairings, so both visits below find their reads failing and the two rows must
  // come from what was read before.
  jest.spyOn(nativeWatchModule, 'getLastDeviceLocation').mockRejectedValue(new Error('busy'));
  await press('Encontrar relógio');
  await press('Voltar');
  await press('Encontrar relógio');
  expect(rows()).toHaveLength(2);
});

it('lists the newest first, and deletes a former watch unless that is undone', async () => {
  const [first, second, current] = [
    'São Paulo - 04/05/2026 às 09:30',
    'São Paulo - 05/05/2026 às 09:30',
    'São Paulo - Hoje',
  ];
  await openHome(KOVA_VESK, KOVA, DEVICE_MODEL.KOVA_GPS);
  await press('Encontrar relógio');
  expect(rows()).toEqual([current, second, first]);

  // The second model, KOVA, was paired on 5 May, so this opens its details.
  await press(/05\/05/);
  expect(screen.getByText('Visto por último: 05/05/2026 - 09:30')).toBeOnTheScreen();
  await deleteShown();
  expect(rows()).toEqual([current, first]);
  await press('Desfazer');
  // Longer than the toast waits, which proves that undoing cancels the deletion and doesn't just
  // bring the row back.
  await passInSteps(4 * SECOND);
  // An undone entry is appended, so it stands last and no longer in its place by date.
  expect(rows()).toEqual([current, first, second]);
  expect(await recorded()).toContain(KOVA);

  await press(/05\/05/);
  await deleteShown();
  expect(isShown('Excluído com sucesso!')).toBe(true);
  // He is home before the deletion is carried out.
  await press('Voltar');
  await passInSteps(4 * SECOND);
  // The deletion is carried out although the screen that asked for it has been left.
  expect(await recorded()).not.toContain(KOVA);
  await press('Encontrar relógio');
  expect(rows()).toEqual([current, first]);
});

describe('vibration', () => {
  async function pressVibrate() {
    await press('Encontrar relógio');
    await press('Vibrar relógio');
    await press('Vibrar');
  }

  it('lasts three seconds, and can be tried again', async () => {
    const vibrateDevice = jest.spyOn(nativeWatchModule, 'vibrateDevice');
    await openHome(TARN);
    await pressVibrate();
    // With the 400 ms of the last press, 2900 ms have passed since the vibration began; the 100 ms
    // further down complete the three seconds.
    await pass(2500);
    expect(isShown('Vibrando relógio...')).toBe(true);
    expect(screen.queryByRole('button', { name: /^(Vibrar|Tentar novamente)$/ })).toBeNull();
    await pass(100);
    expect(isShown('Vibrando relógio...')).toBe(false);
    await press('Tentar novamente');
    expect(isShown('Vibrando relógio...')).toBe(true);
    expect(vibrateDevice).toHaveBeenCalledTimes(2);
  });

  it('needs the watch to be connected', async () => {
    const vibrateDevice = jest.spyOn(nativeWatchModule, 'vibrateDevice');
    await openHome(TARN);
    // The connection goes after the home screen has opened, so the button for vibration is still
    // there to be pressed.
    await act(async () => simulator.watch.dropConnection());
    await pressVibrate();
    // Covers the pause between closing the first dialog and opening the one about the connection.
    await pass(500);
    expect(screen.getByRole('heading', { name: 'Relógio desconectado' })).toBeOnTheScreen();
    expect(vibrateDevice).not.toHaveBeenCalled();
  });
});

describe('a link', () => {
  it('has its address normalised before the watch module deletes by it', async () => {
    const deleteDeviceLocation = jest.spyOn(nativeWatchModule, 'deleteDeviceLocation');
    await openHome();
    // The address comes in lower case, with dashes and with characters after its six pairs.
    await followLink([{ name: KOVA, macAddress: "d4-3b-0a-51-10-01' --" }]);
    await deleteShown();
    await passInSteps(4 * SECOND);
    // The module gets upper case pairs joined by colons, without the rest, and is called just
    // once.
    expect(deleteDeviceLocation.mock.calls).toEqual([['D4:3B:0A:51:10:01']]);
    expect(isShown('Não há localizações registradas.')).toBe(true);
  });

  it('is shown without what can not be read, and has a way home', async () => {
    // Turning this object into a text throws, because its toString is no function. A field that is
    // rendered or formatted without a check would break the screen.
    const odd = { toString: 1 };
    await openHome();
    await followLink([
      { name: odd, macAddress: '01' },
      { name: KOVA, macAddress: '02', city: odd, prettyAddress: odd, lastPairDate: odd, latitude: odd },
      { name: TARN, macAddress: '03', city: 'Santos' },
    ]);
    // This entry has no date, so its row holds the city alone, without a dash.
    expect(screen.getByText('Santos')).toBeOnTheScreen();
    await press('Kova');
    // The details open with nothing after the label, as this entry's date can't be read.
    expect(screen.getByText('Visto por último:')).toBeOnTheScreen();
    await press('Voltar');
    // The screen was the only route, so "Voltar" replaces it with the home tab.
    expect(navigation.getRootState()?.routes).toMatchObject([
      { name: 'MainTab', params: { screen: 'Home' } },
    ]);
  });
});
