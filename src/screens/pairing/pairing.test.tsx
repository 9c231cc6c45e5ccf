/*
 * Plays whole pairings through the real screens, stores and navigation, against a simulated watch
 * and backend. The tests open a screen, press what a user would press and let simulated time pass,
 * then look at the current route, the stores and what the watch was given. Much of what they check
 * is timing: when a screen gives way, and that nothing leads the user away after he has cancelled.
 * The setup before each test renders the app afresh, so the helpers below work on module variables
 * that it fills.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { useRestoredState } from '@/app/useRestoredState';
import {
  Store,
  useFirstTimeSettingsContext,
  usePairingContext,
  useUserSettingsContext,
  useWatchInfoContext,
} from '@/container';
import { User } from '@/core/backend/User';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import type { PairingStackParams, PostAuthRoutesParams } from '@/navigation/params';
import { stackOf } from '@/navigation/stackOf';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import { KitProviders } from '../../../test/KitProviders';
import { appBecomes, setUpPhone } from '../../../test/syncingApp';
import { pass, passInSteps, passUntil, SECOND } from '../../../test/time';
import { ConnectingDevice } from './ConnectingDevice/ConnectingDevice';
import { ConnectingDeviceManuallyFromWatch } from './ConnectingDeviceManuallyFromWatch/ConnectingDeviceManuallyFromWatch';
import { DeviceConnectedSuccessfully } from './DeviceConnectedSuccessfully/DeviceConnectedSuccessfully';
import { DeviceFound } from './DeviceFound/DeviceFound';
import { DeviceNotFound } from './DeviceNotFound/DeviceNotFound';
import { FailedConnectDevice } from './FailedConnectDevice/FailedConnectDevice';
import { SearchingDevices } from './SearchingDevices/SearchingDevices';
import { SelectDevice } from './SelectDevice/SelectDevice';

// The models are listed when the screen is loaded, and a build that is for nobody offers none.
jest.mock('@/core/buildSettings', () => {
  const actual = jest.requireActual('@/core/buildSettings');
  // Only ENV is replaced; the other settings stay as they are.
  return { ...actual, buildSettings: { ...actual.buildSettings, ENV: 'qa' } };
});

const Stack = createNativeStackNavigator<PostAuthRoutesParams>();
const navigation = createNavigationContainerRef<PostAuthRoutesParams>();
const { GRANTED, DENIED, BLOCKED } = PermissionResult;
const { watch } = globalThis.simulator;

/**
 * Stands in for the screens that the tests only need to see reached.
 */
const Elsewhere = () => null;

/**
 * The values are functions that return a component. The scanner is an empty screen here, as it has
 * tests of its own.
 */
const PairingStack = stackOf('PairingStack', {
  SelectDevice: () => SelectDevice,
  SearchingDevices: () => SearchingDevices,
  DeviceNotFound: () => DeviceNotFound,
  DeviceFound: () => DeviceFound,
  ConnectingDevice: () => ConnectingDevice,
  ConnectingDeviceManuallyFromWatch: () => ConnectingDeviceManuallyFromWatch,
  FailedConnectDevice: () => FailedConnectDevice,
  DeviceConnectedSuccessfully: () => DeviceConnectedSuccessfully,
  QrCodePairing: () => Elsewhere,
});

/**
 * Restores the saved state as the app does, and gathers what the tests read. isSyncing is a ref:
 * it has to be read through current at the time of the check.
 */
function useStores() {
  useRestoredState();
  return {
    pairing: usePairingContext(),
    firstSettings: useFirstTimeSettingsContext().actions,
    settings: useUserSettingsContext().actions,
    isSyncing: useWatchInfoContext().data.isSyncOngoingRef,
    firmware: useWatchInfoContext().data.firmware,
  };
}

let stores: ReturnType<typeof useStores>;

function Stores() {
  // Replaced on each render, so tests should read stores anew after an act instead of keeping
  // parts of it.
  stores = useStores();
  return null;
}

/** Of a stack that is only a name here, the screen that it was opened on. */
const route = () => {
  // Object turns a missing route into an empty object, so the name is undefined before navigation
  // is ready. With CameraPermission opened in FirstPermissionsStack, which is empty here, the
  // result is "CameraPermission" from its params.
  const { name, params } = Object(navigation.getCurrentRoute());
  return params?.screen ?? name;
};

const addressOf = (model: DeviceModel) => watch.watches.find((own) => own.model === model)?.address ?? '';

/**
 * The asynchronous act lets promises started by the press settle, such as the check of the camera
 * permission, before the test goes on.
 */
const press = (name: string | RegExp, role = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

/**
 * Object loosens the type of the params, which TypeScript can't match to a generic screen name.
 */
const open = <Name extends keyof PairingStackParams>(name: Name, params?: PairingStackParams[Name]) =>
  act(async () => navigation.navigate('PairingStack', Object({ screen: name, params })));

/**
 * The owner can be another model than the one named, which imitates a code from the wrong watch.
 * The address goes in lower case although the list shows it in capitals, so the connection must
 * not depend on case.
 */
const connect = (
  deviceName: DeviceModel,
  connectingMode: 'manual' | 'qrCode' = 'manual',
  owner = deviceName,
) => open('ConnectingDevice', { deviceName, deviceId: addressOf(owner).toLowerCase(), connectingMode });

/**
 * Forty seconds leave room for a search of twenty and for the connection after it.
 */
const reaches = (name: string) => passUntil(() => route() === name, 40 * SECOND);

/** Expects the next screen so long from now, and no sooner. */
async function expectAfter(milliseconds: number, name: string) {
  // Counts from the moment of the call. For 20 seconds the old screen must still be there at
  // 19.75, and the new one at 20.
  const before = route();
  await passInSteps(milliseconds - 250);
  expect(route()).toBe(before);
  await pass(250);
  expect(route()).toBe(name);
}

beforeEach(async () => {
  // The phone and its permissions have to be ready before the app renders on them.
  await setUpPhone();
  globalThis.simulator.phone = { permissions: { LOCATION: GRANTED } };
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="MainTab" component={Elsewhere} />
            <Stack.Screen name="PairingStack" component={PairingStack} />
            <Stack.Screen name="HelpStack" component={Elsewhere} />
            <Stack.Screen name="DeviceStack" component={Elsewhere} />
            <Stack.Screen name="FirstPermissionsStack" component={Elsewhere} />
            <Stack.Screen name="FirstPairingSettings" component={Elsewhere} />
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // Brings the app to the foreground and gives it a second to settle, so that its start doesn't
  // mix with the test.
  await appBecomes('active');
  await pass(SECOND);
});

describe('the choice of a model', () => {
  // The expected names are in the order of the list, so a change of that order fails here too. The
  // last row shows that a search without a match leaves no card.
  it.each([
    ['gPs', ['Kova Vesk GPS', 'Kova GPS', 'SelaGPS']],
    ['VESK', ['Kova Vesk GPS', 'Kova Vesk', 'Vesk']],
    ['xyz', []],
  ])('keeps for "%s" %j', async (search, labels) => {
    await open('SelectDevice');
    fireEvent.changeText(screen.getByPlaceholderText('Pesquisar dispositivo'), search);
    // The pattern picks the cards by words that occur in the model names, and passes over the
    // other texts of the screen.
    expect(screen.queryAllByText(/Kova|Sela|Vesk|Tarn/).map(({ props }) => props.children)).toEqual(labels);
  });

  // Tarn is searched for without asking about the camera. Of the others, only DENIED leads to the
  // permission screen; BLOCKED goes on to the scanner like GRANTED.
  it.each([
    ['Tarn', DENIED, 'SearchingDevices'],
    ['Vesk', DENIED, 'CameraPermission'],
    ['Vesk', GRANTED, 'QrCodePairing'],
    ['Kova Vesk', BLOCKED, 'QrCodePairing'],
  ] as const)('leads from %s, with the camera %s, to %s', async (label, camera, next) => {
    jest.spyOn(Permission, 'checkCameraPermission').mockResolvedValue(camera);
    await open('SelectDevice');
    await press(label);
    expect(route()).toBe(next);
  });

  it('leaves a watch that is still paired its model, which its records carry', async () => {
    await act(() => watch.pair('Vesk'));
    await open('SelectDevice');
    await press('Tarn');
    await reaches('DeviceFound');
    // Choosing a model only notes what is wanted. The model last paired must stay until another
    // watch has really connected.
    expect(Smartwatch.getLastPairedDeviceModel()).toBe('Vesk');
  });
});

describe('the scan', () => {
  it('lists the watches of the chosen model, and leads to the first settings with what the account holds', async () => {
    // Filled before pairing, so that the values found on the watch at the end can only have come
    // through the account.
    await act(() =>
      stores.settings.setMultipleItemsInUserSettings({
        watch_notifications: { CALLS: true },
        exercise_change: { plates: [2, 1], paired_model: 'Orvalen Kova' },
      }),
    );
    const report = jest.spyOn(User, 'updateUserSmartWatchPaired');
    await open('SelectDevice');
    await press('Kova');
    await expectAfter(20 * SECOND, 'DeviceFound');
    // The other simulated watches are within reach too, but the chosen model narrows the list to
    // one.
    expect(screen.getAllByText(/^D4:/)).toHaveLength(1);
    // A card can be found by its address, as the address is part of its label.
    await press(new RegExp(addressOf('Orvalen Kova')));
    await reaches('DeviceConnectedSuccessfully');
    await reaches('FirstPairingGoals');
    // Compares all calls, so a second report would fail the test.
    expect(report.mock.calls).toEqual([['okova', true]]);
    // An empty object matches any object here: goals and reminder need only have arrived, while
    // notifications and sport plate must carry the values set above.
    expect(watch.settings).toMatchObject({
      setGoalsV2: [{}],
      setWalkReminder: [{}],
      manageNotifications: [{ CALLS: true }, false],
      setSportPlate: [{ plates: [2, 1] }],
    });
  });

  it('finds all eight without a chosen model, and the one that connects does not sync before it is set up', async () => {
    await open('SearchingDevices');
    await reaches('DeviceFound');
    expect(screen.getAllByText(/^D4:/)).toHaveLength(8);
    await press(/Tarn/);
    await reaches('DeviceConnectedSuccessfully');
    // Gives a sync that starts wrongly on connection the time to show itself.
    await pass(250);
    expect(stores.isSyncing.current).toBe(false);
  });

  it('tries again when it found nothing', async () => {
    // A silent watch doesn't answer the scan, so the list stays empty for the full time.
    watch.staySilent();
    await open('SearchingDevices');
    await expectAfter(20 * SECOND, 'DeviceNotFound');
    watch.staySilent(false);
    await press('Tentar novamente');
    await expectAfter(20 * SECOND, 'DeviceFound');
    await press('continuar procurando', 'link');
    await press('Cancelar');
    // One second longer than a search lasts: the timer of the cancelled one must not lead away
    // from home.
    await passInSteps(21 * SECOND);
    expect(route()).toBe('Home');
  });
});

describe('the connection', () => {
  // The seconds differ by model, as some are given longer to answer. Where no tip is expected, the
  // test looks for the word "botão" and must not find it.
  it.each([
    ['Vesk', 9, undefined],
    ['Kova Vesk GPS', 30, undefined],
    ['selaSport', 9, /^Pressione o botão frontal/],
    ['Orvalen Kova GPS', 9, /Arraste a tela/],
  ] as const)(
    'with a silent %s fails after %i s, and works at the next attempt',
    async (model, seconds, tip) => {
      watch.staySilent();
      await connect(model, 'qrCode');
      await expectAfter(seconds * SECOND, 'FailedConnectDevice');
      expect(screen.queryAllByText(tip ?? /botão/)).toHaveLength(tip ? 1 : 0);
      watch.staySilent(false);
      // Closes the failure, and the connecting screen below it starts again by itself.
      await press('Tentar novamente');
      expect(screen.getByText('Conectando relógio...')).toBeOnTheScreen();
      await reaches('DeviceConnectedSuccessfully');
    },
  );

  // The failure is shown, but the watch may still answer. Both connecting screens have to cope
  // with such a late success.
  it.each([
    ['ConnectingDevice', 'Orvalen Tarn'],
    ['ConnectingDeviceManuallyFromWatch', 'selaGPS'],
  ] as const)('that comes after %s has given up takes the failure away', async (name, deviceName) => {
    watch.staySilent();
    await open(name, { deviceName, deviceId: addressOf(deviceName), connectingMode: 'manual' });
    await reaches('FailedConnectDevice');
    watch.staySilent(false);
    await reaches('DeviceConnectedSuccessfully');
    // Only the success is left in the pairing stack, so going back can't bring up the failure or
    // the connecting screen.
    expect(navigation.getRootState()?.routes.at(-1)?.state?.routes).toHaveLength(1);
  });

  it('is ended by "Cancelar"', async () => {
    await open('SearchingDevices');
    await reaches('DeviceFound');
    await press(/Sela GPS/);
    // Two seconds in, the attempt is under way but not yet done, which is when cancelling matters.
    await passInSteps(2 * SECOND);
    await press('Cancelar');
    // Longer than the slowest attempt above, which takes 30 seconds, so a connection still going
    // on would have shown itself.
    await passInSteps(31 * SECOND);
    expect(route()).toBe('Home');
    expect(stores.pairing.data).toMatchObject({ pairState: 'DISCONNECTED', lastPairedDeviceModel: null });
  });

  it('is ended by going home from the failure', async () => {
    watch.staySilent();
    await connect('Vesk');
    await reaches('FailedConnectDevice');
    await press('Voltar para o início');
    // The watch answers again only after the user has given up, and must not be connected any
    // more.
    watch.staySilent(false);
    await passInSteps(10 * SECOND);
    expect(route()).toBe('Home');
    expect(stores.pairing.data).toMatchObject({ pairState: 'DISCONNECTED', lastPairedDeviceModel: null });
  });

  // The first row wants the very watch that is already paired; the others want a different one.
  // The last also lacks the stored address, so the old pairing has to survive without it.
  it.each([
    ['Vesk', 'has'],
    ['Orvalen Tarn', 'has'],
    ['Orvalen Tarn', 'has not'],
  ] as const)(
    'to a %s is given up without forgetting the Vesk that is paired and out of reach, and whose address the phone %s kept',
    async (wanted, isKept) => {
      await act(() => watch.pair('Vesk'));
      if (isKept === 'has not') Storage.forget('connectedDevice');
      // Lost from reach but not forgotten: the pairing must outlast the failed attempt and resume
      // when the watch returns.
      await act(async () => watch.dropConnection());
      await connect(wanted);
      await reaches('FailedConnectDevice');
      await press('Voltar para o início');
      await act(async () => watch.restoreConnection());
      await passInSteps(10 * SECOND);
      expect(stores.pairing.data).toMatchObject({ pairState: 'CONNECTED', lastPairedDeviceModel: 'Vesk' });
    },
  );

  it('is made with a watch that waits for its firmware, and leads to its update', async () => {
    await act(() => watch.pair('Orvalen Kova'));
    // Breaks the transfer off, which leaves the watch waiting for its firmware.
    watch.failNextTransfer('sending');
    Smartwatch.updateFirmwareV2({ fileUrl: 'https://files.example/1.3.0/kova.bin', md5: '0' });
    await passUntil(() => stores.pairing.data.pairState === 'DEVICE_FIRMWARE_UPDATE');
    // Ends the first pairing, so that what follows is a new connection to a watch already in that
    // state.
    await act(async () => stores.pairing.actions.disconnectDevice());
    await pass(SECOND);
    await connect('Orvalen Kova');
    await reaches('DeviceConnectedSuccessfully');
    await reaches('FirmwareUpdate');
    expect(stores.pairing.data).toMatchObject({
      pairState: 'DEVICE_FIRMWARE_UPDATE',
      lastPairedDeviceModel: 'Orvalen Kova',
    });
    // A sync now would disturb the order: the watch can do that only once it has its firmware.
    expect(stores.isSyncing.current).toBe(false);
    expect(stores.firmware.zipfile).toBeDefined();

    // Its first sync comes when it has that.
    Smartwatch.updateFirmwareV2({ fileUrl: 'https://files.example/1.3.0/kova.bin', md5: '0' });
    await passUntil(() => stores.isSyncing.current, 20 * SECOND);
    // The update lies above home, because home was opened first.
    await act(async () => navigation.goBack());
    expect(route()).toBe('Home');
  });

  it('is not taken for that of a watch that was just forgotten', async () => {
    await act(() => watch.pair('Vesk'));
    await act(async () => stores.pairing.actions.disconnectDevice());
    await connect('Vesk');
    // Checked right after opening: the state left by the old watch must not pass for a success of
    // the new attempt.
    expect(route()).toBe('ConnectingDevice');
  });

  it('sends the user back to the code when that is of another model', async () => {
    // Asks for a Kova Vesk at the address of a Kova Vesk GPS.
    await connect('Kova Vesk', 'qrCode', 'Kova Vesk GPS');
    await reaches('QrCodePairing');
    expect(navigation.getCurrentRoute()?.params).toEqual({
      error: 'wrongDeviceName',
      wrongDevice: 'Kova Vesk GPS',
    });
    // Longer than the slowest attempt, to show that the wrong watch isn't connected after all
    // while the user reads the explanation.
    await passInSteps(31 * SECOND);
    expect([route(), stores.pairing.data.lastPairedDeviceModel]).toEqual(['QrCodePairing', null]);
  });

  it('goes on while the user looks into the help centre, and takes him out of it for nothing', async () => {
    watch.staySilent();
    await connect('Vesk');
    await press('Ajuda');
    await passInSteps(5 * SECOND);
    await act(async () => navigation.goBack());
    // Five seconds in the help and four here make the nine that a silent Vesk is given, so the
    // clock ran on beneath the help.
    await expectAfter(4 * SECOND, 'FailedConnectDevice');

    await press('Tentar novamente');
    await press('Ajuda');
    // Past the nine seconds: the attempt fails beneath the help, which must stay in front.
    await passInSteps(10 * SECOND);
    watch.staySilent(false);
    await passInSteps(10 * SECOND);
    expect(route()).toBe('Help');
    await act(async () => navigation.goBack());
    // The watch connected in the meantime, and the user finds the first settings as soon as he
    // leaves the help.
    expect(route()).toBe('FirstPairingGoals');
  });
});

describe('the success', () => {
  it('leads home and syncs when the model was set up before', async () => {
    await open('SelectDevice');
    await act(() => watch.pair('Vesk'));
    // Marks the first settings as done. It comes after the pairing, since the flags are kept for
    // each model.
    await act(async () => stores.firstSettings.getNextScreenFirstSettings('Onboarding'));
    await open('DeviceConnectedSuccessfully');
    // The sync must wait until the screen leads home, three seconds after it opened.
    expect(stores.isSyncing.current).toBe(false);
    await expectAfter(3 * SECOND, 'Home');
    expect(stores.isSyncing.current).toBe(true);
  });

  it('leaves no way back from the first settings to the screens before them', async () => {
    // Puts a screen below the pairing, which would be there to go back to if the history weren't
    // dropped.
    await act(async () => navigation.navigate('FirstPermissionsStack'));
    await connect('Vesk');
    await reaches('FirstPairingGoals');
    expect(navigation.canGoBack()).toBe(false);
  });

  it('leads to the first settings also when those of the account cannot be read', async () => {
    await act(async () => stores.settings.resetUserSettings());
    // With the backend out of reach the account's settings can't be renewed, and the way on must
    // open all the same.
    backend.offline = true;
    await connect('Vesk');
    await reaches('FirstPairingGoals');
  });
});
