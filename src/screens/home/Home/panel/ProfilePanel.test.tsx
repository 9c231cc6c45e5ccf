/*
 * Tests the profile panel through the whole home screen: what the user reads, where a press leads
 * and which attempts to reconnect follow. Each test starts from a fresh phone with its permissions
 * granted and location on, then changes what the phone answers or what the simulated watch does.
 * Time passes in steps, so the waits of the panel's timers can be measured. Attempts are counted
 * by a spy on Smartwatch.pairDevice.
 */
import { DeviceEventEmitter } from 'react-native';
import { deviceConnectStates } from '@/bridge/codes';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { phonePermissions } from '@/platform/permissions/phonePermissions';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import {
  comeBack,
  happens,
  leave,
  navigation,
  openHome,
  press,
  shows,
  stores,
} from '../../../../../test/openHome';
import { setUpPhone } from '../../../../../test/syncingApp';
import { passInSteps, SECOND } from '../../../../../test/time';

const { KOVA } = DEVICE_MODEL;
const { GRANTED, DENIED, BLOCKED } = PermissionResult;

const HOLDING = 'Não conseguimos conectar o relógio';

/**
 * Whatever a test leaves out is granted or switched on, so each one names only its obstacle. A
 * later call replaces the earlier answers.
 */
function phoneAnswers({ bluetooth = GRANTED, location = GRANTED, isLocationOn = true }: Answers = {}) {
  jest.spyOn(Permission, 'checkBluetoothPermissions').mockResolvedValue(bluetooth);
  jest.spyOn(Permission, 'checkLocationPermission').mockResolvedValue(location);
  jest.spyOn(phonePermissions, 'isLocationOn').mockResolvedValue(isLocationOn);
}

type Answers = { bluetooth?: PermissionResult; location?: PermissionResult; isLocationOn?: boolean };

/**
 * The names of the root routes in order. Comparing the whole list also proves that no other route
 * lies below.
 */
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);

/**
 * Sends the event by which the bridge reports a connection state, so a test can reach states
 * without acting them out on the watch.
 */
const connectionBecomes = (state: keyof typeof deviceConnectStates) =>
  happens(() => DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates[state] }));

beforeEach(async () => {
  await setUpPhone();
  phoneAnswers();
});

it('greets by the first name, and leads to the profile', async () => {
  await openHome();
  expect(shows('Aloha, Marina!')).toBe(true);
  await press(/Ver perfil/);
  expect(navigation.getCurrentRoute()?.params).toEqual({ screen: 'Profile' });
});

// The last column tells whether pairing was allowed: 'Home' means that the icon led nowhere. A
// blocked location permission shows its banner and still lets the user pair, unlike a denied one.
it.each<[Answers, RegExp, string]>([
  [{}, /Seu relógio não está conectado/, 'PairingStack'],
  [{ bluetooth: DENIED }, /permissão de bluetooth/, 'Home'],
  [{ location: DENIED }, /permissão de localização/, 'Home'],
  [{ location: BLOCKED }, /permissão de localização/, 'PairingStack'],
  [{ isLocationOn: false }, /Sua localização não está ativada/, 'Home'],
])('with %j shows %s, and the icon leads to %s', async (answers, banner, route) => {
  await openHome();
  // The answers change while the user is away, so the case also proves that the phone is checked
  // again on return.
  await leave();
  phoneAnswers(answers);
  await comeBack();
  expect(shows(banner)).toBe(true);
  await press('Desconectado');
  expect(routes()).toEqual([route]);
});

// The expected params are undefined in the second case because the phone's settings open instead,
// and the app stays on its present route.
it.each([
  [false, { screen: 'LocationPermissions', params: { isStandalone: true } }],
  [true, undefined],
])("opens a permission's screen only if it was never asked for: %p", async (hasAsked, opened) => {
  Storage.persist('usePermissionContext-hasAskedLocationPermissions', hasAsked);
  phoneAnswers({ location: DENIED });
  await openHome();
  await press(/permissão de localização/);
  expect(navigation.getCurrentRoute()?.params).toEqual(opened);
});

describe('with the watch away', () => {
  let reconnections: jest.SpyInstance;

  // The connection drops before the spy is set, so only what happens from the opened help onwards
  // is counted. The press on the icon is what opens the help.
  beforeEach(async () => {
    await openHome(KOVA);
    await happens(simulator.watch.dropConnection);
    reconnections = jest.spyOn(Smartwatch, 'pairDevice');
    await press('Conectando');
  });

  // The 15 seconds count from the opening of the help. The presses have already used part of them,
  // so 12 more seconds are too few and the 13th brings the attempt.
  it('tries again 15 seconds after the help was opened', async () => {
    await press('Tentar novamente');
    await passInSteps(12 * SECOND);
    expect([shows(HOLDING), reconnections.mock.calls.length]).toEqual([false, 0]);
    await passInSteps(SECOND);
    expect(reconnections).toHaveBeenCalledTimes(1);
  });

  // The full wait has to pass here: the timer still ends, and must find the watch there and do
  // nothing.
  it('closes the help and tries nothing once it is back', async () => {
    expect(shows(HOLDING)).toBe(true);
    await happens(simulator.watch.restoreConnection);
    await passInSteps(15 * SECOND);
    expect([shows(HOLDING), reconnections.mock.calls.length]).toEqual([false, 0]);
  });

  // An interrupted update also counts as a watch that is back. The return to the home screen at
  // the end shows that the help doesn't open again.
  it('closes the help and leaves it alone when it is back in the middle of an update', async () => {
    await connectionBecomes('inDFU');
    await passInSteps(SECOND);
    await press('Continuar atualização');
    await passInSteps(15 * SECOND);
    await comeBack();
    expect([shows(HOLDING), reconnections.mock.calls.length]).toEqual([false, 0]);
  });

  // The single call is the pairing of the new watch. An attempt left over from the old one would
  // make it two.
  it('forgets it for another, whose pairing no old attempt disturbs', async () => {
    await press('Conectar outro relógio');
    expect([routes(), stores.pairing.data.lastPairedDeviceModel]).toEqual([['PairingStack'], null]);
    await happens(() => stores.pairing.actions.pairDevice('D4:3B:0A:51:10:01', DEVICE_MODEL.TARN));
    await passInSteps(15 * SECOND);
    expect(reconnections).toHaveBeenCalledTimes(1);
  });

  // In both cases the obstacle comes after the help was opened, so it is the press that must
  // notice it. The old watch has to remain the last paired one.
  it.each<[() => unknown, RegExp]>([
    [() => simulator.watch.switchBluetooth(false), /Seu bluetooth não está ativado/],
    [() => phoneAnswers({ isLocationOn: false }), /Sua localização não está ativada/],
  ])('keeps it when no other can be paired, and says why (%#)', async (obstacle, banner) => {
    await happens(obstacle);
    await press('Conectar outro relógio');
    expect([routes(), stores.pairing.data.lastPairedDeviceModel]).toEqual([['Home'], KOVA]);
    expect(shows(banner)).toBe(true);
  });
});

// Each round connects the watch and loses it again, then waits 3 seconds for the help. The result
// of each round is kept, which shows that the first two losses stay silent.
it('offers help when the watch stays away for the third time', async () => {
  await openHome(KOVA);
  const offers = [];
  for (const _time of [1, 2, 3]) {
    await connectionBecomes('connected');
    await connectionBecomes('connecting');
    // A paired watch counts as disconnected only when the phone doesn't know what to look for.
    Storage.forget('connectedDevice');
    await happens(stores.pairing.actions.checkPairingStatus);
    await passInSteps(3 * SECOND);
    offers.push(shows(HOLDING));
  }
  expect(offers).toEqual([false, false, true]);
});

// The state alone isn't enough: a watch that entered it while the user was away brings no dialog
// on return.
it('leads on with an interrupted update, if that is found while the user is here', async () => {
  await openHome(KOVA);
  await leave();
  await connectionBecomes('inDFU');
  await comeBack();
  expect(shows('Continuar atualização')).toBe(false);

  // Another state has to come between, or the second 'inDFU' would be no change to notice.
  await connectionBecomes('connecting');
  await connectionBecomes('inDFU');
  await press('Continuar atualização');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    screen: 'FirmwareUpdate',
    params: { hasFirmwareUpdate: true, updateStarted: true },
  });
});
