/*
 * Checks the GPS update screen against a simulated watch and backend: that one press leads to one
 * update, that each way of failing is told, and that updates running in the background stay apart
 * from the user's own. open mounts the screen above an empty one and also exposes the store's
 * actions, through which the tests start such background updates or a sync. What the user sees is
 * read through isUpdating, hasSucceeded and hasFailed, one for each state of the screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useGpsUpdateContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { actionsOf } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, passUntil, SECOND } from '../../../../test/time';
import { AgpsUpdate } from './AgpsUpdate';

const Stack = createNativeStackNavigator();
const { watch } = simulator;
const { KOVA_GPS, KOVA_VESK_GPS } = DEVICE_MODEL;

const isUpdating = () => screen.queryByRole('progressbar') !== null;
const hasSucceeded = () => screen.queryByText('Atualização concluída!') !== null;
const hasFailed = () => screen.queryByText('Não conseguimos atualizar o A-GPS.') !== null;
/**
 * Joining needs the children to be an array, which they are as long as the label and the date are
 * separate expressions in the JSX.
 */
const lastUpdate = () => screen.getByText(/^Última atualização:/).props.children.join('');

async function open(model: DeviceModel) {
  const app = await showSignedIn(model, () => ({
    ...useGpsUpdateContext(),
    startSync: useWatchInfoContext(actionsOf).startSync,
  }));
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Device">{() => null}</Stack.Screen>
        <Stack.Screen name="AgpsUpdate" component={AgpsUpdate} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  // Navigating there, instead of opening on it, leaves a screen beneath, so a back press has
  // somewhere to go and would be noticed.
  await act(async () => navigation.navigate('AgpsUpdate' as never));
  return app;
}

/**
 * Lets no time pass, so two calls in a row act like a double tap.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  await freshPhone();
  // Success is recognized by this date: the last update moves from 20/11/2026 to 20/12/2026.
  jest.setSystemTime(new Date('2026-12-20T10:00:00'));
});
afterEach(() => act(hideToast));

it.each([KOVA_GPS, KOVA_VESK_GPS])(
  'updates a %s once, however often the button is pressed',
  async (model) => {
    const sendFile = jest.spyOn(Smartwatch, 'updateAGPS');
    const updateEpo = jest.spyOn(Smartwatch, 'updateEPOGPS');
    await open(model);
    expect(lastUpdate()).toBe('Última atualização: 20/11/2026 10:00');
    press('Atualizar A-GPS');
    press('Atualizar A-GPS');
    await passInSteps(3 * SECOND);
    expect(screen.getByRole('progressbar').props['aria-valuenow']).toBeGreaterThan(0);
    // The hardware back button must neither close the screen nor stop the update while it is
    // running.
    act(() => DeviceEventEmitter.emit('hardwareBackPress'));
    expect(isUpdating()).toBe(true);

    await passUntil(hasSucceeded);
    expect(lastUpdate()).toBe('Última atualização: 20/12/2026 10:00');
    await pass(SECOND);
    expect(isUpdating()).toBe(false);
    // One update takes two calls for the KOVA_GPS and one for the other model. Adding up both
    // spies shows a repeated run as 4 or 2 calls.
    expect(sendFile.mock.calls.length + updateEpo.mock.calls.length).toBe(model === KOVA_GPS ? 2 : 1);
  },
);

it.each([
  ['the backend gives no files', () => backend.disturb({ path: '/gps', status: 500 })],
  ['the transfer breaks off', () => watch.failNextTransfer('sending')],
  ['the watch is lost', () => setTimeout(watch.dropConnection, SECOND)],
  ['Bluetooth is switched off', () => setTimeout(() => watch.switchBluetooth(false), SECOND)],
])('tells it when %s', async (_, disturb) => {
  await open(KOVA_GPS);
  disturb();
  press('Atualizar A-GPS');
  await passUntil(hasFailed);
  expect(isUpdating()).toBe(false);
  press('Entendi');
  await pass(SECOND);
  expect(hasFailed()).toBe(false);
  expect(hasSucceeded()).toBe(false);
});

it('gives up once the watch has said nothing for two minutes', async () => {
  jest.spyOn(Smartwatch, 'updateEPOGPS').mockImplementation(() => {});
  await open(KOVA_VESK_GPS);
  press('Atualizar A-GPS');
  await pass(119 * SECOND);
  // A sign of life at 119 s has to restart the two minutes. At 238 s the update is therefore still
  // running, and 3 seconds later, 122 s after the event, it has been given up.
  await act(async () => DeviceEventEmitter.emit('agps-update-start'));
  await pass(119 * SECOND);
  expect(isUpdating()).toBe(true);
  await passInSteps(3 * SECOND);
  expect(isUpdating()).toBe(false);
  expect(hasFailed()).toBe(true);
});

it('takes no file of a failed attempt for the success of the next one', async () => {
  await open(KOVA_GPS);
  watch.failNextTransfer('sending');
  press('Atualizar A-GPS');
  await passUntil(hasFailed);
  press('Entendi');
  press('Atualizar A-GPS');
  await passUntil(hasSucceeded, 40 * SECOND);
  expect(lastUpdate()).toBe('Última atualização: 20/12/2026 10:00');
});

it('takes no failure of what was on its way before for its own', async () => {
  const app = await open(KOVA_GPS);
  watch.failNextTransfer('sending');
  // Started through the store, as a background update, and bound to fail. The user's press comes a
  // second later, while it may still be on its way.
  act(() => app.now().actions.updateGPS(KOVA_GPS));
  await passInSteps(SECOND);
  press('Atualizar A-GPS');
  // Waits for either outcome, so that a failure wrongly taken over shows in the expectation below
  // instead of as a timeout.
  await passUntil(() => hasSucceeded() || hasFailed(), 40 * SECOND);
  expect(hasSucceeded()).toBe(true);
});

it('sends nothing more of an update that it has told as failed before it began', async () => {
  const sendFile = jest.spyOn(Smartwatch, 'updateAGPS');
  const app = await open(KOVA_GPS);
  act(() => app.now().actions.updateGPS(KOVA_GPS));
  await passInSteps(SECOND);
  press('Atualizar A-GPS');
  await act(async () => watch.dropConnection());
  await act(async () => watch.restoreConnection());
  await passUntil(hasFailed);
  await passInSteps(40 * SECOND);
  // The third argument tells whether the user asked for the file. Both calls are from the
  // background update, so the user's own, already reported as failed, has sent nothing even 40
  // seconds later.
  expect(sendFile.mock.calls.map(([, , isUsers]) => isUsers)).toEqual([false, false]);
});

it('waits for the end of a sync', async () => {
  const app = await open(KOVA_GPS);
  const told = jest.spyOn(BrevanoCore, 'showToast').mockImplementation();
  // The sync is started first, so the press has to be answered with a toast and must not open the
  // progress dialog.
  act(() => app.now().startSync());
  press('Atualizar A-GPS');
  await pass(SECOND);
  expect(isUpdating()).toBe(false);
  expect(told).toHaveBeenCalled();
});

it('keeps what the watch gets by itself out of the sight of its user', async () => {
  const app = await open(KOVA_GPS);
  watch.failNextTransfer('sending');
  act(() => app.now().actions.updateGPS(KOVA_GPS));
  // Time enough for the background update to fail unseen. The user's own update afterwards must
  // still work and be shown.
  await passInSteps(20 * SECOND);
  expect(hasFailed() || hasSucceeded() || isUpdating()).toBe(false);
  press('Atualizar A-GPS');
  await passUntil(hasSucceeded);
});
