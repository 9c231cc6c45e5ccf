/*
 * Drives the update screen against a simulated watch and backend, from the first press to success
 * or failure. Before each test the phone is on Wi-Fi with enough battery; open then signs in with
 * one model, lets the stores learn its firmware and navigates to the screen. The tests spoil a
 * condition, a transfer or a backend answer, let time pass, and read the texts on the screen and
 * the calls to nativeWatchModule. The last test needs no screen: it checks progressAfter alone.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { BrevanoFirmwareUpgradeStatus, deviceConnectStates } from '@/bridge/codes';
import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import { useGpsUpdateContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { phoneCondition } from '@/platform/phoneCondition';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, passUntil, SECOND } from '../../../../test/time';
import { FirmwareUpdate } from './FirmwareUpdate';
import { FETCHING, progressAfter } from './progressAfter';

const Stack = createNativeStackNavigator();
const { watch } = simulator;
const { KOVA_VESK, KOVA_GPS, TARN } = DEVICE_MODEL;
const { DOWNLOAD_FIRMWARE_IN_PROGRESS, FIRMWARE_UPDATE_IN_PROGRESS, FIRMWARE_UPDATE_SUCCESSFULLY } =
  BrevanoFirmwareUpgradeStatus;

const MINUTE = 60 * SECOND;
const OFFERED = 'Nova atualização disponível';
const PRECAUTIONS = 'Cuidados durante a atualização';
const UP_TO_DATE = 'Relógio atualizado!';
const SERVER_FAILED = /^A comunicação com o servidor falhou/;
const WATCH_FAILED = /^A comunicação com o relógio falhou/;

const shows = (text: string | RegExp) => screen.queryByText(text) !== null;
const isTransferring = () => screen.queryByRole('progressbar') !== null;
/**
 * The async act lets the state changes that follow the event settle; what the event returns is
 * dropped, not awaited.
 */
const happens = (event: () => unknown) => act(async () => void event());

/** The uppermost button of this name, and lets the next dialog come. */
async function press(name: string) {
  // An open dialog comes after the screen in the tree, so the last match is its button. 'Atualizar
  // versão' stands on the screen and in the precautions: pressed twice, it first asks for the
  // checks, then confirms.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as ReactTestInstance);
  await passInSteps(SECOND);
}

/** With what the stores know of the watch's firmware. */
async function open(model: DeviceModel, updateStarted = false) {
  // app.now() answers what this hook returns, so a test can read the stores and call their actions
  // from outside.
  const app = await showSignedIn(model, () => ({
    ...useWatchInfoContext(),
    updateGPS: useGpsUpdateContext().actions.updateGPS,
  }));
  // Device is an empty first screen, there for goBack to land on.
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Device">{() => null}</Stack.Screen>
        <Stack.Screen name="FirmwareUpdate" component={FirmwareUpdate} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await passInSteps(2 * SECOND);
  const { firmware, hasNewFirmwareVersion } = app.now().data;
  // The params are fixed here, from what the stores know by now. Later changes reach the screen
  // through the stores alone, and show opens it with these same params again.
  const params = { hasFirmwareUpdate: updateStarted || hasNewFirmwareVersion, firmware, updateStarted };
  const show = () => happens(() => navigation.dispatch(CommonActions.navigate('FirmwareUpdate', params)));
  await show();
  await passInSteps(SECOND);
  return { ...app, show };
}

beforeEach(async () => {
  await freshPhone();
  jest.spyOn(phoneCondition, 'isOnWifi').mockResolvedValue(true);
  // Exactly on the limit: only less than 0.5 counts as a weak battery.
  jest.spyOn(phoneCondition, 'batteryLevel').mockResolvedValue(0.5);
});
afterEach(() => act(hideToast));

it('names what stands in the way, one thing after the other', async () => {
  await open(KOVA_VESK);
  // All five obstacles are there at once, and the loop mends them in the order in which
  // useObstacle looks. If that order changes, a press names another one than expected.
  const isOnWifi = jest.spyOn(phoneCondition, 'isOnWifi').mockResolvedValue(false);
  const batteryLevel = jest.spyOn(phoneCondition, 'batteryLevel').mockResolvedValue(0.49);
  await happens(() => watch.setBattery(49));
  await happens(watch.dropConnection);
  await happens(() => watch.switchBluetooth(false));

  for (const [obstacle, mend] of [
    ['Bluetooth não está ligado no telefone', () => watch.switchBluetooth(true)],
    ['Conecte o celular à uma rede de internet estável', () => isOnWifi.mockResolvedValue(true)],
    ['Relógio não conectado', watch.restoreConnection],
    ['Seu relógio está com bateria fraca', () => watch.setBattery(50)],
    ['Seu celular está com bateria fraca', () => batteryLevel.mockResolvedValue(0.5)],
  ] as const) {
    await press('Atualizar versão');
    expect(shows(obstacle)).toBe(true);
    await press('Entendi');
    expect(shows(obstacle)).toBe(false);
    await happens(mend);
    // Gives the mended state time to reach the hooks before the next press asks again.
    await passInSteps(3 * SECOND);
  }
  await press('Atualizar versão');
  expect(shows(PRECAUTIONS)).toBe(true);
});

it('goes on after each failure, lets the user out when it fails again, and ends with the new version', async () => {
  const app = await open(KOVA_VESK);
  watch.failNextTransfer('download');
  await press('Atualizar versão');
  await press('Atualizar versão');
  expect(isTransferring()).toBe(true);
  await passUntil(() => shows(SERVER_FAILED));

  watch.failNextTransfer('sending');
  await press('Tentar novamente');
  // After a failed download the watch isn't waiting yet, so trying again leads through the
  // precautions once more.
  await press('Atualizar versão');
  await passUntil(() => shows(WATCH_FAILED));

  // Now the watch waits for its firmware: it is sent at once, however low the batteries are.
  jest.spyOn(phoneCondition, 'batteryLevel').mockResolvedValue(0.1);
  watch.failNextTransfer('sending');
  // This try is marked as started again, so its failure offers 'Entendi' in place of one more try.
  await press('Tentar novamente');
  await passUntil(isTransferring);
  await passUntil(() => shows(WATCH_FAILED));
  await press('Entendi');
  expect(shows(WATCH_FAILED)).toBe(false);

  // The failure isn't told again to who comes back.
  await happens(navigation.goBack);
  await app.show();
  await passInSteps(SECOND);
  expect(shows(WATCH_FAILED)).toBe(false);

  // One press is enough: for a waiting watch the checks lead straight to the transfer.
  await press('Atualizar versão');
  await passUntil(() => shows(UP_TO_DATE));
  expect([shows('Atualização concluída!'), shows(OFFERED)]).toEqual([true, false]);

  // An interrupted update that is opened later isn't taken for this one.
  await happens(navigation.goBack);
  await app.show();
  // The new screen begins with isDone false, and its old params still offer the firmware.
  expect(shows(OFFERED)).toBe(true);
});

it('waits for the end of a sync, also one that began after its checks', async () => {
  const start = jest.spyOn(nativeWatchModule, 'updateFirmwareSequential');
  const told = jest.spyOn(BrevanoCore, 'showToast').mockImplementation();
  const app = await open(KOVA_VESK);
  await press('Atualizar versão');
  // The sync begins between the checks and the confirmation, so it is the second press that is
  // held back, with the precautions left open.
  act(() => app.now().actions.startSync());
  await press('Atualizar versão');
  await passInSteps(2 * SECOND);
  expect([isTransferring(), shows(PRECAUTIONS), start.mock.calls.length]).toEqual([false, true, 0]);
  expect(told).toHaveBeenCalled();
});

it('begins when the GPS data of the last sync has reached the watch, though its address comes late', async () => {
  const start = jest.spyOn(nativeWatchModule, 'updateFirmwareV2');
  const app = await open(KOVA_GPS);
  const arrived: string[] = [];
  const listener = DeviceEventEmitter.addListener('agps-update-success', ({ type }) => arrived.push(type));
  // The transfer waits for untilGpsIsSent, so a late address must delay it and not be overtaken by
  // it.
  backend.disturb({ path: '/gps/agps', delay: 4 * SECOND });
  act(() => app.now().updateGPS(KOVA_GPS));
  await press('Atualizar versão');
  await press('Atualizar versão');
  await passUntil(() => start.mock.calls.length > 0, 40 * SECOND);
  listener.remove();
  // Both parts had been reported by the time the firmware was sent.
  expect(arrived).toEqual(['0', '1']);
  await passUntil(() => shows(UP_TO_DATE));
});

it("sends no watch the firmware that its screen was opened with for another model's", async () => {
  const start = jest.spyOn(nativeWatchModule, 'updateFirmwareV2');
  await open(KOVA_GPS);
  expect(shows('Nova versão 1.7.0')).toBe(true);
  // While the backend fails, the stores get no offer for the new model, so a version still shown
  // could only come from the old params.
  backend.disturb({ path: '/firmwares', status: 500, times: 5 });
  await act(() => watch.pair(TARN));
  await passInSteps(2 * SECOND);
  expect([
    shows('Nova versão 1.7.0'),
    shows('Não foi possível verificar se há uma nova atualização.'),
  ]).toEqual([false, true]);
  backend.recover();
  await press('Tentar novamente');
  await press('Atualizar versão');
  await press('Atualizar versão');
  await passUntil(() => start.mock.calls.length > 0);
  expect(start).toHaveBeenCalledWith({
    fileUrl: expect.stringContaining('/otarn/'),
    md5: expect.any(String),
  });
});

it('takes five minutes of silence for a failure, and still hears of a late success', async () => {
  // The mocked module does nothing, so the reports of this transfer come from says alone.
  const start = jest.spyOn(nativeWatchModule, 'updateFirmwareV2').mockReturnValue();
  const says = (status: BrevanoFirmwareUpgradeStatus, info = 40) =>
    happens(() => DeviceEventEmitter.emit('firmware-status-v2', { status, info }));
  await open(KOVA_GPS);
  await press('Atualizar versão');
  await press('Atualizar versão');
  await pass(4 * MINUTE);
  await says(DOWNLOAD_FIRMWARE_IN_PROGRESS);
  await pass(4 * MINUTE);
  // Eight minutes in all, but only four since the last report, which began the wait anew.
  expect([isTransferring(), start.mock.calls.length]).toEqual([true, 1]);
  // Now 5 minutes and 1 second have passed since that report. It told of a download, so the server
  // is named and not the watch.
  await passInSteps(MINUTE + SECOND);
  expect([isTransferring(), shows(SERVER_FAILED)]).toEqual([false, true]);

  // Reports are followed even when no transfer is awaited, so a success still replaces the failure
  // dialog.
  await says(FIRMWARE_UPDATE_SUCCESSFULLY);
  await passInSteps(SECOND);
  expect([shows(SERVER_FAILED), shows(UP_TO_DATE)]).toEqual([false, true]);
});

it('calls no watch up to date before the backend has said so', async () => {
  backend.disturb({ path: '/firmware_sequential', status: 500, times: 2 });
  await open(KOVA_VESK);
  expect([shows('Não foi possível verificar se há uma nova atualização.'), shows(UP_TO_DATE)]).toEqual([
    true,
    false,
  ]);
  // Both failures are used up by now, so this check gets its answer.
  await press('Tentar novamente');
  expect(shows(OFFERED)).toBe(true);
});

it('asks again where the files are, and sends a waiting watch nothing before it knows', async () => {
  const start = jest.spyOn(nativeWatchModule, 'updateFirmwareSequential');
  backend.disturb({ path: '/firmware_sequential', status: 500, times: 2 });
  // updateStarted makes the params offer firmware even if the store knows of none.
  await open(KOVA_VESK, true);
  await happens(() => DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates.inDFU }));
  await press('Atualizar versão');
  // No precautions come between for a waiting watch, so findFiles alone must stop the update, by
  // answering false.
  expect([shows(SERVER_FAILED), start.mock.calls.length]).toEqual([true, 0]);
  await press('Entendi');
  await press('Atualizar versão');
  await passUntil(() => start.mock.calls.length > 0);
  expect(start).toHaveBeenCalledWith(
    expect.arrayContaining([{ fileUrl: expect.stringContaining('/2.1.0/'), md5: expect.any(String) }]),
  );
  await passUntil(() => shows(UP_TO_DATE));
});

// The rows sit on the edges: 0 counts as 1 in either phase, a full download ends at 50, and the
// title changes above 75 and not at it, with 50 + 76 / 2 = 88.
it.each([
  [DOWNLOAD_FIRMWARE_IN_PROGRESS, 0, 0.5, 'Atualizando relógio...(1/2)'],
  [DOWNLOAD_FIRMWARE_IN_PROGRESS, '100', 50, 'Atualizando relógio...(1/2)'],
  [FIRMWARE_UPDATE_IN_PROGRESS, '0', 50.5, 'Atualizando relógio...(1/2)'],
  [FIRMWARE_UPDATE_IN_PROGRESS, 75, 87.5, 'Atualizando relógio...(1/2)'],
  [FIRMWARE_UPDATE_IN_PROGRESS, '76%', 88, 'Estamos finalizando...(2/2)'],
])('shows report %i with %p as %d percent', (status, info, percentage, title) => {
  expect(progressAfter(FETCHING, { status, info })).toEqual({ title, percentage });
});
