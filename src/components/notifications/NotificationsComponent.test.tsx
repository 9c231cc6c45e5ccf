/*
 * Shows the list of switches in a signed-in app with a simulated watch and phone. The tests store
 * switches, flip rows by their labels, and compare what is on screen with the two records that the
 * component hands out through its ref. Time is moved by hand, so the list of apps can come late,
 * fail or belong to a model that is no longer paired.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { useNotificationContext, usePairingContext } from '@/container';
import { sleep } from '@/core/async';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { flip, showSignedIn, switchNames } from '../../../test/showSignedIn';
import { answered, pass, SECOND } from '../../../test/time';
import { NotificationsComponent, type NotificationsComponentHandle } from './NotificationsComponent';

// The web variant takes the place of the native check for installed apps.
jest.mock('@/platform/isAppInstalled', () => jest.requireActual('@/platform/isAppInstalled.web'));

const { SELA_GPS, KOVA, KOVA_VESK_GPS, KOVA_VESK_PIRO, TARN } = DEVICE_MODEL;
const ALL = 'Todas as notificações';
/**
 * Exactly the keys that KOVA has rows for while Instagram is installed, so whole records can be
 * compared with it.
 */
const ALL_ON = { ALL_APPS: true, CALLS: true, SMS: true, ALARM: true, CALENDAR: true, Instagram: true };

const list = createRef<NotificationsComponentHandle>();
/**
 * Both are functions because the handle has to be asked again after each flip.
 */
const initial = () => list.current?.getNotificationEnabledData().initialNotificationEnabled;
const final = () => list.current?.getNotificationEnabledData().finalNotificationEnabled;

/**
 * Taken before any spy is set, so a delayed answer still holds the real list.
 */
const listApps = Smartwatch.getNotificationListByModel;
/**
 * Delays the next call only; a later one, such as that for another model, is answered at once.
 */
const delayApps = (milliseconds: number) =>
  jest
    .spyOn(Smartwatch, 'getNotificationListByModel')
    .mockImplementationOnce((model) => sleep(milliseconds).then(() => listApps(model)));

async function open(model: DeviceModel, stored = {}) {
  const app = await showSignedIn(model, () => ({
    ...useNotificationContext().actions,
    ...usePairingContext().actions,
  }));
  // The switches are stored before the component is shown, so its first records already come from
  // them.
  await answered(() => app.now().setNotifications(stored, false));
  await app.show(<NotificationsComponent ref={list} />);
  return app;
}

beforeEach(async () => {
  await freshPhone();
  globalThis.simulator.phone = { installedApps: ['com.instagram.android'] };
});

// On Android the calls of KOVA_VESK_GPS have a button in place of a switch, so 'Chamada' is
// missing there and present on iOS. The iOS rows name no apps because their list is made empty
// below.
it.each([
  [SELA_GPS, false, [ALL, 'Chamada']],
  [KOVA, false, [ALL, 'Chamada', 'SMS', 'Alarme', 'Calendário', 'Instagram']],
  [KOVA_VESK_GPS, false, [ALL, 'SMS', 'Alarme', 'Instagram']],
  [KOVA_VESK_GPS, true, [ALL, 'Chamada', 'SMS', 'Alarme']],
  [KOVA_VESK_PIRO, false, [ALL, 'Chamada', 'SMS', 'Alarme', 'Calendário', 'Outros', 'Instagram']],
  [TARN, false, [ALL, 'Chamada', 'SMS', 'Alarme', 'Calendário', 'Outros', 'Instagram']],
  [TARN, true, [ALL, 'Chamada', 'SMS', 'Outros']],
])('has the switches of %s (iOS: %p), all off while none is stored', async (model, isIos, names) => {
  jest.replaceProperty(system, 'isIos', isIos);
  if (isIos) jest.spyOn(Smartwatch, 'getNotificationListByModel').mockResolvedValue([]);
  await open(model);
  expect(switchNames(false)).toEqual(names);
  expect(final()).toEqual(initial());
});

it('keeps the switch for all in step with the others, and drops what has no row', async () => {
  await open(KOVA, { ...ALL_ON, Telegram: false });
  // Telegram is stored but not installed. Once the apps are known, only keys with a row are kept.
  expect(initial()).toEqual(ALL_ON);
  await flip('Instagram');
  expect(switchNames(false)).toEqual([ALL, 'Instagram']);
  await flip('Instagram');
  expect(final()).toEqual(ALL_ON);
  // Setting the switch for all forgets the earlier choices, so everything goes off; SMS, set
  // afterwards, then stands alone against it.
  await flip(ALL);
  await flip('SMS');
  expect(switchNames(true)).toEqual(['SMS']);
  await flip('SMS');
  await flip(ALL);
  expect(final()).toEqual(ALL_ON);
});

it.each([
  ['on', ALL_ON, []],
  ['off', { ...ALL_ON, ALL_APPS: false, CALLS: false }, [ALL, 'Chamada', 'SMS', 'Instagram']],
])('shows a row that the user has never seen as %s as the switch for all', async (_, chosen, off) => {
  // Leaves out two keys, as if these rows hadn't existed when the user last saved. They take the
  // stored value of `ALL_APPS`, while Alarme and Calendário keep their own.
  const { Instagram, SMS, ...earlier } = chosen;
  await open(KOVA, earlier);
  expect(switchNames(false)).toEqual(off);
  expect(final()).toEqual(initial());
});

// Switching off SMS leaves the late Instagram as it was stored, on; switching off all covers it
// too, though it had no row at the time.
it.each([
  ['SMS', [ALL, 'SMS']],
  [ALL, [ALL, 'Chamada', 'SMS', 'Alarme', 'Calendário', 'Instagram']],
])('keeps "%s" switched off when the apps come later', async (name, off) => {
  delayApps(SECOND);
  await open(KOVA, ALL_ON);
  expect(switchNames()).not.toContain('Instagram');
  await flip(name);
  await pass(SECOND);
  expect(switchNames(false)).toEqual(off);
  // Choices lie over the stored switches and never change the initial record.
  expect(initial()).toEqual(ALL_ON);
});

// Without a list Instagram has no row, yet its stored switch stays in the record; otherwise saving
// the change to SMS would lose it.
it("loses no app's switch when the apps can't be listed", async () => {
  jest.spyOn(Smartwatch, 'getNotificationListByModel').mockRejectedValue(new Error('no list'));
  await open(KOVA, ALL_ON);
  await flip('SMS');
  expect(final()).toEqual({ ...ALL_ON, ALL_APPS: false, SMS: false });
});

it('drops the apps that come for an earlier model', async () => {
  globalThis.simulator.phone = { installedApps: ['com.instagram.android', 'com.nu.production'] };
  // Only the first model's list is slow, so it arrives after KOVA's and has to be ignored.
  delayApps(10 * SECOND);
  const app = await open(KOVA_VESK_GPS, ALL_ON);
  await answered(() => app.now().disconnectDevice());
  await act(() => globalThis.simulator.watch.pair(KOVA));
  await pass(10 * SECOND);
  // Calendário shows that the rows are KOVA's by now. Two apps are installed, but only Instagram
  // may follow it.
  expect(switchNames().slice(-2)).toEqual(['Calendário', 'Instagram']);
});

// The save turns off the alarm while the flip of SMS is still unsaved: the new switches become the
// base and the flip stays on top, so both are off.
it('lays the changes over switches that are saved while it is open', async () => {
  const app = await open(KOVA, ALL_ON);
  await flip('SMS');
  await answered(() => app.now().changeNotificationStatus({ ...ALL_ON, ALL_APPS: false, ALARM: false }));
  expect(switchNames(false)).toEqual([ALL, 'SMS', 'Alarme']);
});

it("leads to the phone's settings for calls by Bluetooth, which follow the switch for all", async () => {
  const sendIntent = jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
  await open(KOVA_VESK_GPS);
  await flip(ALL);
  // Calls have no switch on this watch, but their key is still in the record and goes on with the
  // rest.
  expect(final()).toMatchObject({ CALLS: true });

  fireEvent.press(screen.getByRole('button', { name: 'Chamada: Permissão' }));
  fireEvent.press(screen.getByRole('button', { name: 'Ajustar permissão' }));
  await pass(SECOND);
  expect(sendIntent).toHaveBeenCalledWith('android.settings.BLUETOOTH_SETTINGS');
  // Opening the settings leaves the dialog open, so it has to be closed by its own button.
  fireEvent.press(screen.getByTestId('brevano-base-modal-close-button'));
  await pass(SECOND);
  expect(screen.queryByText('Permissão de chamadas')).toBeNull();
});
