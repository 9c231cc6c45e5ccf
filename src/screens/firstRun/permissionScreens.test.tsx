/*
 * Drives the first-run permission screens, the same screens opened on their own and the camera
 * request through a real navigator, on a phone whose answers are mocked. `phone` has to come
 * before `start`, because the checks that `start` runs already read the mocked answers. `Stores`
 * renders inside the store and hands both contexts to module variables, from which the helpers
 * read. Each test then presses buttons, lets the phone's second go by, and compares the current
 * route, the root stack and the raised flags.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Store, useFirstTimeSettingsContext, usePermissionContext } from '@/container';
import { FirstPairingSettings, FirstPermissionsStack } from '@/navigation/stacks';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { type PermissionResults, phonePermissions } from '@/platform/permissions/phonePermissions';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { KitProviders } from '../../../test/KitProviders';
import { pass, SECOND } from '../../../test/time';

const { GRANTED, DENIED, BLOCKED, LIMITED, UNAVAILABLE } = PermissionResult;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Elsewhere = () => null;

let permission: ReturnType<typeof usePermissionContext>;
let firstSettings: ReturnType<typeof useFirstTimeSettingsContext>;

function Stores() {
  // Assigned again on each render, so that `raisedFlags` reads the data of the latest render and
  // not of the first.
  permission = usePermissionContext();
  firstSettings = useFirstTimeSettingsContext();
  return null;
}

/** A phone on which the app holds everything or nothing, and whose user takes a second over each question. */
function phone(atFirst: PermissionResult, answer: PermissionResult | Error = GRANTED) {
  // Empty at first, so `check` answers `atFirst` until a request has written its answer under the
  // name. After `phone(DENIED)`, LOCATION is DENIED before the question and GRANTED after it.
  const held: PermissionResults = {};
  jest.spyOn(phonePermissions, 'isLocationOn').mockResolvedValue(true);
  jest.spyOn(phonePermissions, 'check').mockImplementation(async (name) => held[name] ?? atFirst);
  return jest.spyOn(phonePermissions, 'request').mockImplementation(async (names) => {
    // The gap between question and answer lets a test press another button while the question is
    // still open.
    await new Promise((resolve) => setTimeout(resolve, SECOND));
    // Thrown before anything is written to `held`, so later checks still answer `atFirst`.
    if (answer instanceof Error) throw answer;
    for (const name of names) held[name] = answer;
    return held;
  });
}

async function start(initialRoute = 'FirstPermissionsStack') {
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator initialRouteName={initialRoute} screenOptions={{ headerShown: false }}>
            {['MainTab', 'PairingStack', 'DeviceStack', 'HelpStack'].map((name) => (
              <Stack.Screen key={name} name={name} component={Elsewhere} />
            ))}
            <Stack.Screen name="FirstPermissionsStack">{() => <FirstPermissionsStack />}</Stack.Screen>
            <Stack.Screen name="FirstPairingSettings">{() => <FirstPairingSettings />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // Awaited inside `act`, so that what the checks found has been rendered before the first button
  // is pressed.
  await act(async () => {
    permission.actions.loadCache();
    await permission.actions.loadFirstPermissionsCheck();
    await firstSettings.actions.loadPermissionsCheck();
  });
}

/**
 * Lets no time go by, so a question that it raises is still open afterwards.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/** As an impatient user does. */
async function press(name: string) {
  // Looked up once, so that the second press meets the same button even if the first has already
  // changed the screen. It must not raise the question twice, which the lists of requests below
  // would show.
  const button = screen.getByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  // As long as the mocked request takes, so the answer is in when this returns.
  await pass(SECOND);
}

/**
 * The innermost route: a screen within `FirstPermissionsStack`, but `PairingStack` itself, since
 * `Elsewhere` has no navigator inside. That is why its target is checked in `params`.
 */
const shown = () => navigation.getCurrentRoute();
/**
 * Root routes only, from the bottom up; screens within a nested stack don't appear.
 */
const stacks = () => navigation.getRootState()?.routes.map(({ name }) => name);
/**
 * Names of the flags that are set, in the order of the store's keys and not in that of raising.
 */
const raisedFlags = () => Object.entries(permission.data).flatMap(([flag, isSet]) => (isSet ? flag : []));
const openedPages = () => jest.mocked(Linking.sendIntent).mock.calls.flat();

beforeEach(async () => {
  await freshPhone();
  // Opens no page, but records the calls that `openedPages` reads.
  jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
});

describe('the first run', () => {
  it('asks once for each thing that is missing, and ends on the choice of the model', async () => {
    const request = phone(DENIED);
    const tellModule = jest.spyOn(Smartwatch, 'onBluetoothPermissionChanged');
    // Holds for a single call, after which the `true` set by `phone` applies again. It therefore
    // has to follow `phone`.
    jest.mocked(phonePermissions.isLocationOn).mockResolvedValueOnce(false);
    jest.replaceProperty(simulator.watch.permissions, 'ignoreBatteryOptimizations', false);
    simulator.watch.switchBluetooth(false);
    await start();

    // Each pair is the button on the present screen and the route that pressing it must lead to.
    for (const [button, next] of [
      ['Iniciar conexão', 'NotificationPermissions'],
      ['Continuar', 'BluetoothEnable'],
      ['Ligar bluetooth', 'BluetoothPermissions'],
      ['Continuar', 'LocationEnable'],
      ['Ligar localização', 'LocationPermissions'],
      ['Continuar', 'DisableBatteryOptimizationPermission'],
    ] as const) {
      await press(button);
      expect(shown()?.name).toBe(next);
    }
    // The mocked settings page has switched nothing on, so the test does it before the last step.
    act(() => simulator.watch.switchBluetooth(true));
    await press('Continuar');

    expect(shown()).toMatchObject({ name: 'PairingStack', params: { screen: 'SelectDevice' } });
    // Two levels are removed, the argument list and the array of names in it. Each name occurs
    // once although every button was pressed twice.
    expect(request.mock.calls.flat(2)).toEqual([
      'NOTIFICATIONS',
      'BLUETOOTH_CONNECT',
      'BLUETOOTH_SCAN',
      'LOCATION',
    ]);
    expect(openedPages()).toEqual([
      'android.settings.BLUETOOTH_SETTINGS',
      'android.settings.LOCATION_SOURCE_SETTINGS',
    ]);
    expect(tellModule).toHaveBeenCalledTimes(1);
    expect(simulator.watch.permissions.ignoreBatteryOptimizations).toBe(true);
  });

  it('searches at once when nothing is missing', async () => {
    phone(GRANTED);
    await start();
    await press('Iniciar conexão');
    expect(shown()).toMatchObject({ name: 'PairingStack', params: { screen: 'SearchingDevices' } });
  });

  it.each([DENIED, new Error('No activity')])('ends at home, with no way back, after %s', async (answer) => {
    phone(DENIED, answer);
    const tellModule = jest.spyOn(Smartwatch, 'onBluetoothPermissionChanged');
    await start();
    // The introduction, then one step each for notifications, Bluetooth and location.
    for (const button of ['Iniciar conexão', 'Continuar', 'Continuar', 'Continuar']) await press(button);
    expect(stacks()).toEqual(['MainTab']);
    // One flag for each of the three questions, even when asking threw, and one for the end of the
    // first run.
    expect(raisedFlags()).toHaveLength(4);
    expect(tellModule).not.toHaveBeenCalled();
  });

  it('is over for who connects later', async () => {
    phone(DENIED);
    await start();
    tap('Conectar depois');
    expect(stacks()).toEqual(['MainTab']);
    expect(raisedFlags()).toEqual(['hasBeenThroughFirstPermissionsOnce']);
  });

  it.each([
    ['Voltar', 'PermissionsIntro'],
    ['Ajuda', 'HelpStack'],
  ])('neither ends nor leads on when the answer comes after "%s"', async (button, route) => {
    phone(DENIED);
    await start();
    act(() => navigation.navigate('LocationPermissions'));
    tap('Continuar');
    // Pressed while the question is open. The answer still raises the asked flag, as
    // `usePermissionStep` sets it before it looks at `left.aborted`; but no next screen is asked
    // for, so the first run isn't marked as over.
    tap(button);
    await pass(SECOND);
    expect(shown()?.name).toBe(route);
    expect(raisedFlags()).toEqual(['hasAskedLocationPermissions']);
  });
});

it.each([
  ['BluetoothPermissions', ['hasAskedBluetoothPermissions']],
  ['LocationPermissions', ['hasAskedLocationPermissions']],
  ['NotificationPermissions', ['hasAskedNotificationsPermissions']],
  ['DisableBatteryOptimizationPermission', []],
] as const)('%s, opened on its own, marks %j and leads back', async (screen, flags) => {
  // Refused as well, since a screen opened on its own has to lead back whatever the answer.
  // `screen` is the route's name in this callback, while `press` goes on using the testing
  // library's.
  phone(DENIED, DENIED);
  await start('DeviceStack');
  act(() => navigation.navigate('FirstPermissionsStack', { screen, params: { isStandalone: true } }));
  await press('Continuar');
  expect(stacks()).toEqual(['DeviceStack']);
  expect(raisedFlags()).toEqual(flags);
});

describe('the camera', () => {
  // Where the camera screen leads for each purpose; the keys also name the cases in the test
  // titles.
  const PURPOSES = {
    photos: { stackToNavigate: 'DeviceStack', screenToNavigate: 'Camera' },
    'a code': { stackToNavigate: 'PairingStack', screenToNavigate: 'QrCodePairing' },
  } as const;

  async function askForCamera(purpose: keyof typeof PURPOSES) {
    const params = PURPOSES[purpose];
    await start('MainTab');
    act(() => navigation.navigate('FirstPermissionsStack', { screen: 'CameraPermission', params }));
    await press('Continuar com permissão');
  }

  it('gives way to the screen that needs it', async () => {
    phone(DENIED);
    await askForCamera('photos');
    // `FirstPermissionsStack` is gone from the stack, so going back from the camera doesn't meet
    // the question again.
    expect(stacks()).toEqual(['MainTab', 'DeviceStack']);
    expect(shown()?.params).toEqual({ screen: 'Camera' });
  });

  it.each([
    ['photos', DENIED, 'MainTab', 0],
    ['photos', new Error('No activity'), 'MainTab', 0],
    ['photos', BLOCKED, 'MainTab', 1],
    ['a code', DENIED, 'PairingStack', 0],
    ['a code', UNAVAILABLE, 'PairingStack', 0],
    ['a code', new Error('No activity'), 'PairingStack', 0],
    ['a code', BLOCKED, 'PairingStack', 1],
    ['a code', LIMITED, 'CameraPermission', 0],
  ] as const)(
    'for %s, after %s, shows %s, and the settings %d times',
    async (purpose, answer, route, times) => {
      phone(DENIED, answer);
      // Mocked so that its calls can be counted: of the answers in the table, only BLOCKED sends
      // the user to the settings.
      const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
      await askForCamera(purpose);
      expect(shown()?.name).toBe(route);
      expect(openSettings).toHaveBeenCalledTimes(times);
    },
  );
});

it.each([DENIED, new Error('No activity')])(
  'goes on setting up a watch after %s to the calls',
  async (answer) => {
    const request = phone(DENIED, answer);
    // Without this access the step after the calls has something to ask for, and its button opens
    // the listener settings.
    jest.replaceProperty(simulator.watch.permissions, 'readNotifications', false);
    await start('MainTab');
    act(() =>
      navigation.navigate('FirstPairingSettings', { screen: 'FirstPairingContactsAndCallsPermission' }),
    );

    await press('Continuar');
    // A single call in spite of the double press; it may contain further names beside these two.
    expect(request.mock.calls).toEqual([[expect.arrayContaining(['READ_CONTACTS', 'READ_CALL_LOG'])]]);
    expect(shown()?.name).toBe('FirstPairingNotificationAccessSettings');

    await press('Continuar');
    expect(openedPages()).toEqual(['android.settings.ACTION_NOTIFICATION_LISTENER_SETTINGS']);
    expect(shown()?.name).toBe('FirstPairingNotificationSettings');
  },
);
