/*
 * Presses through the tabs within the app's store and a stack, and gathers what comes of it in one
 * list, `noticed`. Resets, starts of an activity, toasts and the current route's params after a
 * navigation change all land there, so that one comparison covers both the effects and their
 * order. The replacements from beforeEach and openTabs must be in place before a press. The later
 * tests count or replace whole tab screens instead.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppState, DeviceEventEmitter, View } from 'react-native';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { deviceConnectStates } from '@/bridge/codes';
import { Store, usePairingContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { ExerciseStore } from '@/exercise/exercise';
import * as exerciseStore from '@/exercise/exercise';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import * as deviceScreen from '@/screens/device/Device/Device';
import * as historyScreen from '@/screens/exercise/ActivityHistory/ActivityHistory';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import { KitProviders } from '../../test/KitProviders';
import { MainTab } from './MainTab';

const { KOVA_VESK, SELA_GPS } = DEVICE_MODEL;
const { GRANTED, DENIED, UNAVAILABLE } = PermissionResult;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
/**
 * Taken before openTabs replaces the module's export, so that the replacement can call the real
 * hook and not itself.
 */
const { useExerciseContext } = exerciseStore;

/**
 * The cases refer to these by index: 0 is the missing connection, 1 the missing permission.
 */
const DIALOGS = ['Relógio desconectado', 'Permitir localização em segundo plano'];

/** What has become of a press, in its order. */
let noticed: unknown[];
/**
 * Overwritten whenever Stores is drawn, so read it at the moment of use and keep no part of it
 * across a step.
 */
let stores: {
  pairing: ReturnType<typeof usePairingContext>;
  watchInfo: ReturnType<typeof useWatchInfoContext>;
};

/**
 * Draws nothing. It sits inside the store only to hand the contexts to the tests.
 */
function Stores() {
  stores = { pairing: usePairingContext(), watchInfo: useWatchInfoContext() };
  return null;
}

const press = (role: 'button' | 'tab', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

/**
 * Speaks as the native side would, with an event that carries the state's code, looked up by its
 * name.
 */
const connectionBecomes = (state: keyof typeof deviceConnectStates) =>
  act(async () => DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates[state] }));

/** Opens the tabs with a connected watch. */
async function openTabs(model: string = KOVA_VESK, quickActivity = 'Corrida') {
  // The hook is called with a selector or without one, so the default returns the whole. The
  // selector gets the real store with only the quick activity and two actions exchanged, and those
  // two just leave a note.
  jest
    .spyOn(exerciseStore, 'useExerciseContext')
    .mockImplementation((part = (whole: ExerciseStore) => whole) => {
      const { data, actions } = useExerciseContext();
      const resetExercise = () => void noticed.push('reset');
      const startActivityByType = ({ type }: { type?: number }) => void noticed.push({ type });
      return part({
        data: { ...data, quickActivity },
        actions: { ...actions, resetExercise, startActivityByType },
      });
    });
  // ExerciseStack is an empty screen: going there changes the navigation state, and so notes the
  // params, but starts no countdown.
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer
          ref={navigation}
          onStateChange={() => noticed.push(navigation.getCurrentRoute()?.params)}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="MainTab" component={MainTab} />
            <Stack.Screen name="ExerciseStack">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  await act(async () => stores.pairing.actions.pairDevice('D4:3B:0A:51:10:01', model));
  await connectionBecomes('connected');
}

beforeEach(() => {
  jest.useFakeTimers();
  noticed = [];
  AppState.currentState = 'active';
  // The call to the watch does nothing, so the tests report the connection themselves.
  jest.spyOn(Smartwatch, 'pairDevice').mockReturnValue();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(BrevanoCore, 'showToast').mockImplementation(({ message }) => void noticed.push(message));
});

/**
 * ExerciseStack has no navigator of its own here, so it stays the current route, and its params
 * still name the screen to open within it.
 */
const countdown = (activityTypeName: string) => ({
  screen: 'ActivityCountdown',
  params: { activityTypeName },
});

describe('the quick activity', () => {
  // What a case leaves out takes a default: the model and the activity in openTabs, the rest in
  // the test, with the location granted, the watch connected and no sync under way.
  type Case = {
    model?: string;
    activity?: string;
    location?: PermissionResult;
    isConnected?: boolean;
    isSyncing?: boolean;
  };

  // The cases with two obstacles fix the order of the checks: location, then connection, then
  // sync. Denied and disconnected gives only the location's dialog; disconnected and syncing gives
  // only the connection's. No refused case contains 'reset', so nothing may be reset before all
  // the checks have passed.
  it.each<[string, Case, unknown[]]>([
    ['starts', {}, ['reset', countdown('Corrida')]],
    ['starts where nobody asks for the location', { location: UNAVAILABLE }, ['reset', countdown('Corrida')]],
    [
      'needs no location without a route',
      { activity: 'Yoga', location: DENIED },
      ['reset', countdown('Yoga')],
    ],
    [
      'starts on the watch first, where it must',
      { model: SELA_GPS },
      ['reset', { type: 0 }, { screen: 'ActivityStartOnWatch', params: { activityTypeName: 'Corrida' } }],
    ],
    ['asks for the location before all else', { location: DENIED, isConnected: false }, [DIALOGS[1]]],
    ['needs the watch, also during a sync', { isConnected: false, isSyncing: true }, [DIALOGS[0]]],
    ['waits for the end of a sync', { isSyncing: true }, ['Sincronizando seus dados, aguarde um momento']],
  ])(
    '%s',
    async (_, { model, activity, location = GRANTED, isConnected = true, isSyncing = false }, expected) => {
      jest.spyOn(Permission, 'checkBackgroundLocation').mockResolvedValue(location);
      await openTabs(model, activity);
      if (!isConnected) await connectionBecomes('disconnect');
      // Changing a ref draws nothing, so the press has to read it at that very moment.
      stores.watchInfo.data.isSyncOngoingRef.current = isSyncing;
      await press('button', 'Exercício rápido');
      await press('button', 'Iniciar');
      // Open dialogs leave no note of their own, so their titles are added at the end. A dialog
      // that a case does not expect therefore fails it too.
      expect([...noticed, ...DIALOGS.filter((title) => screen.queryByText(title))]).toEqual(expected);
    },
  );
});

it('builds the history anew for each visit, but not when a screen has covered it', async () => {
  // An effect without dependencies runs once for each mount, so this counts builds and not
  // redraws.
  const built = jest.fn();
  jest.spyOn(historyScreen, 'ActivityHistory').mockImplementation(() => {
    useEffect(built, []);
    return <View />;
  });
  await openTabs();
  await press('tab', 'Histórico');
  // Covers the tabs and uncovers them again while the history stays the chosen tab, so the count
  // must still be 1. Only the change to another tab and back makes it 2.
  await act(async () => navigation.dispatch(StackActions.push('ExerciseStack')));
  await act(async () => navigation.goBack());
  expect(built).toHaveBeenCalledTimes(1);
  await press('tab', 'Início');
  await press('tab', 'Histórico');
  expect(built).toHaveBeenCalledTimes(2);
});

it('keeps the tabs when one of them fails, and draws that anew at its next visit', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const device = jest.spyOn(deviceScreen, 'Device').mockImplementation(() => {
    throw new Error('a null where a list should be');
  });
  await openTabs();
  await press('tab', 'Dispositivo');
  expect(screen.getByText('Um erro desconhecido ocorreu.')).toBeOnTheScreen();
  await press('tab', 'Início');
  // Mended while another tab is chosen. The failure screen draws its content again when the focus
  // returns, so no press on 'Tentar novamente' is needed.
  device.mockReturnValue(<View testID="device" />);
  await press('tab', 'Dispositivo');
  expect(screen.getByTestId('device')).toBeOnTheScreen();
});
