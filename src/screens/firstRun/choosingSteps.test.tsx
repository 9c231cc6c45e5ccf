/*
 * Tests the two first-run steps on which the user chooses exercises and notifications, against a
 * simulated backend and phone. Each test opens a step with open, presses the arrow or "Configurar
 * depois", and looks at what was handed over in the first-time settings, at the route reached and
 * at what the backend holds. Much of it guards the user's own settings against being overwritten
 * by defaults when they couldn't be read.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { useFirstTimeSettingsContext } from '@/container';
import { sleep } from '@/core/async';
import { type UserSettings, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../test/freshPhone';
import { flip, navigation, showSignedIn, switchNames } from '../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../test/time';
import { FirstPairingExerciseSettings } from './FirstPairingExerciseSettings/FirstPairingExerciseSettings';
import { FirstPairingNotificationSettings } from './FirstPairingNotificationSettings/FirstPairingNotificationSettings';

// The web version of the module stands in for the native one, so that the simulated phone's list
// of installed apps can be used.
jest.mock('@/platform/isAppInstalled', () => jest.requireActual('@/platform/isAppInstalled.web'));

const { SELA_SPORT, KOVA, KOVA_VESK_PIRO } = DEVICE_MODEL;
const [ARROW, LATER] = ['Avançar', 'Configurar depois'];

const Stack = createNativeStackNavigator();
const currentRoute = () => navigation.getCurrentRoute()?.name;
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

type Start = { document?: UserSettings; isOffline?: boolean };

/**
 * Opens one step on a signed-in phone and returns a function, not a value, because the collected
 * settings change with each press and have to be read afresh.
 */
async function open(step: string, model: DeviceModel, { document = {}, isOffline = false }: Start = {}) {
  const app = await showSignedIn(model, useFirstTimeSettingsContext);
  // Written before the faults are switched on, as the write goes to the backend too. Plates and
  // notifications start out empty unless the test brings its own.
  await WatchSettings.updateWatchSettings({
    exercise_change: { plates: [], paired_model: null },
    watch_notifications: {},
    ...document,
  });
  // A hundred failures outlast the retries, so the settings stay unreadable until a test calls
  // recover.
  if (isOffline) backend.disturb({ path: '/user/settings', status: 500, times: 100 });
  await app.show(
    <Stack.Navigator initialRouteName={step}>
      <Stack.Screen name="FirstPairingExerciseSettings" component={FirstPairingExerciseSettings} />
      <Stack.Screen name="FirstPairingNotificationSettings" component={FirstPairingNotificationSettings} />
      <Stack.Screen name="FirstPairingSyncingData">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  return () => app.now().data.firstTimeSettingsData;
}

beforeEach(async () => {
  await freshPhone();
  globalThis.simulator.phone = { installedApps: ['com.instagram.android'] };
});

describe('the exercise step', () => {
  const STEP = 'FirstPairingExerciseSettings';

  // A row without count expects no exercise settings at all, which is why both the number of
  // plates and the model are compared with undefined there. In the last row the user turns off one
  // of eight exercises, and that deliberate choice is handed over though the list was never read.
  it.each([
    { what: 'the untouched list', model: SELA_SPORT, limit: 3, button: ARROW, count: 3 },
    { what: 'nothing for later', model: SELA_SPORT, limit: 3, button: LATER },
    { what: 'no empty list', model: KOVA_VESK_PIRO, limit: 8, button: ARROW },
    { what: 'no defaults over an unread list', model: KOVA, limit: 8, button: ARROW, isOffline: true },
    {
      what: 'a choice over an unread list',
      model: KOVA,
      limit: 8,
      button: ARROW,
      isOffline: true,
      off: 'Yoga',
      count: 7,
    },
  ])('hands over $what', async ({ model, limit, button, isOffline, off, count }) => {
    const collected = await open(STEP, model, { isOffline });
    expect(screen.getByText(new RegExp(`^Escolha até ${limit} exercícios`))).toBeVisible();
    if (off) await flip(off);
    await press(button);
    expect(collected().exerciseSettings?.plates.length).toBe(count);
    // With no count this is undefined, otherwise the model the plates were chosen for.
    expect(collected().exerciseSettings?.paired_model).toBe(count && model);
    expect(currentRoute()).toBe('FirstPairingNotificationSettings');
  });
});

describe('the notification step', () => {
  const STEP = 'FirstPairingNotificationSettings';
  const ALL_ON = { ALL_APPS: true, CALLS: true, SMS: true, ALARM: true, CALENDAR: true, Instagram: true };
  const OWN = { ALL_APPS: false, CALLS: true, SMS: true, Telegram: true };
  const document = { watch_notifications: OWN };

  // Reads the switches back from the backend, after a second in which a pending save can arrive
  // and with the faults cleared so that the reading itself succeeds.
  async function saved() {
    await pass(SECOND);
    backend.recover();
    return (await WatchSettings.getWatchSettings()).watch_notifications;
  }

  // Makes the watch's list of apps arrive late, to catch the step while it still has no app
  // switches.
  function delayApps(milliseconds: number) {
    const apps = () => sleep(milliseconds).then(() => ['Instagram']);
    jest.spyOn(Smartwatch, 'getNotificationListByModel').mockImplementation(apps);
  }

  it('hands over the switches as the user left them, and saves nothing', async () => {
    const collected = await open(STEP, KOVA);
    await flip('SMS');
    await press(ARROW);
    // Turning SMS off takes ALL_APPS along, since not all switches are on any more.
    expect(collected().notificationSettings).toEqual({ ...ALL_ON, ALL_APPS: false, SMS: false });
    expect(await saved()).toEqual({});
  });

  it.each([
    ['all switches on, for who has none', {}, ALL_ON],
    ["the user's own switches", OWN, OWN],
  ])('leaves for later %s', async (_, own, expected) => {
    const collected = await open(STEP, KOVA, { document: { watch_notifications: own } });
    // This change must leave no trace: "Configurar depois" saves the switches as they were before
    // it, all on for an empty account and OWN for a user who has some.
    await flip('SMS');
    await press(LATER);
    expect(collected().notificationSettings).toEqual(expected);
    expect(await saved()).toEqual(expected);
  });

  it.each([ARROW, LATER])('lets "%s" wait for the apps, which would all be off otherwise', async (button) => {
    delayApps(SECOND);
    const collected = await open(STEP, KOVA);
    await press(button);
    // The press is remembered but the step stays open until the apps arrive a second later.
    expect(currentRoute()).toBe(STEP);
    await passInSteps(SECOND);
    expect(collected().notificationSettings).toEqual(ALL_ON);
    expect(currentRoute()).toBe('FirstPairingSyncingData');
  });

  // The list would take 60 seconds, yet the step has to give up waiting within 5.
  it('moves on without apps that take too long', async () => {
    delayApps(60 * SECOND);
    await open(STEP, KOVA);
    await press(ARROW);
    await passInSteps(5 * SECOND);
    expect(currentRoute()).toBe('FirstPairingSyncingData');
  });

  it.each([ARROW, LATER])(
    'puts with "%s" no defaults over switches that couldn\'t be read',
    async (button) => {
      const collected = await open(STEP, KOVA, { document, isOffline: true });
      // The backend answers again before the press, so a save of defaults would get through and
      // show up as something other than OWN.
      backend.recover();
      await press(button);
      expect(currentRoute()).toBe('FirstPairingSyncingData');
      expect(collected().notificationSettings).toBeUndefined();
      expect(await saved()).toEqual(OWN);
    },
  );

  it("lays the user's changes over his own switches, once they can be read", async () => {
    await open(STEP, KOVA, { document, isOffline: true });
    await flip('SMS');
    backend.recover();
    await passInSteps(4 * SECOND);
    // OWN has calls, SMS and Telegram on. The user turned SMS off before it could be read, and
    // Telegram isn't installed on this phone, which leaves the calls.
    expect(switchNames(true)).toEqual(['Chamada']);
  });
});
