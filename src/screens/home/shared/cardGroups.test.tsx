/*
 * Checks the two card groups through real screens: the editor of the highlights, the configuration
 * section and the notification card in it. Each test signs in on a simulated phone with a given
 * watch model, mounts a screen in a small navigator and then reads the stores, the current route
 * or the accessible names. Time is simulated, so whatever is saved or loaded later needs an
 * explicit step forward before it can be checked.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { BrevanoToast, hideToast } from 'ui-kit';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useHomeContext, useNotificationContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { defaultHighlightsCardOrder, HIGHLIGHTS } from '@/core/constants/homeCards';
import { SYNC_STATUS } from '@/core/constants/sync';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, navigation, showSignedIn, switchNames } from '../../../../test/showSignedIn';
import { answered, passInSteps, passUntil, SECOND } from '../../../../test/time';
import { HighlightsSorter } from '../HighlightsSorter/HighlightsSorter';
import { ConfigurationSection } from '../Home/sections/ConfigurationSection';
import { CONFIGURATION_CARDS, HIGHLIGHT_CARDS } from './cardGroups';

// Jest lifts this call above the imports, so the replacement is in place before a component loads
// the module.
jest.mock('@/platform/isAppInstalled', () => jest.requireActual('@/platform/isAppInstalled.web'));

const { KOVA, KOVA_VESK, KOVA_VESK_GPS, SELA_GPS, TARN } = DEVICE_MODEL;
const Stack = createNativeStackNavigator();

async function start(model: DeviceModel) {
  const app = await showSignedIn(model, () => ({
    home: useHomeContext(),
    watchInfo: useWatchInfoContext(),
    ...useNotificationContext().actions,
  }));
  // The empty HomeStack gives navigation a real place to go to, so that a route that is still
  // MainTab means that nothing was opened.
  const open = (Screen: ComponentType) =>
    app.show(
      <>
        <Stack.Navigator>
          <Stack.Screen name="MainTab" component={Screen} />
          <Stack.Screen name="HomeStack">{() => null}</Stack.Screen>
        </Stack.Navigator>
        <BrevanoToast />
      </>,
    );
  return { ...app, open };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(freshPhone);
// Keeps the toast of one test from being on screen in the next.
afterEach(() => act(hideToast));

it("keeps the switches of the cards that the watch lacks, behind the watch's own", async () => {
  const { now, open } = await start(SELA_GPS);
  // Switches off a card that this watch doesn't offer. The editor can't show it, so its switch
  // survives only if saving carries it along.
  const withoutStress = defaultHighlightsCardOrder.map(({ id }) => ({
    id,
    isEnabled: id !== HIGHLIGHTS.STRESS,
  }));
  await answered(() => now().home.actions.setHighlightCardOrder(withoutStress));
  await open(HighlightsSorter);
  expect(switchNames()).toEqual(['Passos', 'Batimentos', 'Exercícios']);

  await flip('Passos');
  press('Voltar');
  await passInSteps(4 * SECOND);
  const order = now().home.data.highlightCardOrder;
  // 1, 2 and 5 are the cards that this watch offers, as listed by the switches above. The rest has
  // to follow in its default order.
  const lacked = defaultHighlightsCardOrder.map(({ id }) => id).filter((id) => ![1, 2, 5].includes(id));
  expect(order.map(({ id }) => id)).toEqual([1, 2, 5, ...lacked]);
  // 1 is "Passos", flipped just now; 8 is the stress card, switched off before the editor opened.
  expect(order.filter(({ isEnabled }) => !isEnabled).map(({ id }) => id)).toEqual([1, 8]);
});

it('has a watch for every card', () => {
  for (const { names, offeredBy } of [HIGHLIGHT_CARDS, CONFIGURATION_CARDS]) {
    // Gathers the ids over all models. Object.entries gives its keys as strings, hence the Number.
    // A card that no model offers would stand in the failed comparison with its id and name.
    const offered = new Set(Object.values(DEVICE_MODEL).flatMap(offeredBy));
    expect(Object.entries(names).filter(([id]) => !offered.has(Number(id)))).toEqual([]);
  }
});

describe('an editor above the home screen', () => {
  // Leaves the editor with a change that is not saved yet, so that each test can decide what
  // happens meanwhile. The returned function reads the store anew at each call; it is no snapshot.
  async function hideStepsAndLeave() {
    const { now, show } = await start(KOVA);
    await show(
      <>
        <Stack.Navigator>
          <Stack.Screen name="MainTab">{() => null}</Stack.Screen>
          <Stack.Screen name="HomeStack" component={HighlightsSorter} />
          <Stack.Screen name="HelpStack">{() => null}</Stack.Screen>
        </Stack.Navigator>
        <BrevanoToast />
      </>,
    );
    await act(async () => navigation.navigate('HomeStack', { screen: 'HighlightsSorter' }));
    await flip('Passos');
    press('Voltar');
    return () => now().home.data.highlightCardOrder.flatMap(({ id, isEnabled }) => (isEnabled ? [] : id));
  }

  it('that has saved below the help centre closes when its user comes back', async () => {
    const hidden = await hideStepsAndLeave();
    // The help centre covers the editor before the save is through. The editor must not close the
    // screen above it, and closes only once it has the focus again.
    press('Ajuda');
    await passInSteps(4 * SECOND);
    expect(navigation.getCurrentRoute()?.name).toBe('HelpStack');
    await act(async () => navigation.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('MainTab');
    expect(hidden()).toEqual([HIGHLIGHTS.STEPS]);
  });

  it('takes back what failed to be saved when it is switched back by hand', async () => {
    const hidden = await hideStepsAndLeave();
    // Set after "Voltar" was pressed and still in time, since the request goes out only as the
    // clock moves on.
    simulator.backend.disturb({ path: '/user/settings', status: 400 });
    await passInSteps(4 * SECOND);
    // The home order keeps the change although the backend refused it.
    expect(hidden()).toEqual([HIGHLIGHTS.STEPS]);
    // The switches now equal those at the opening, so the editor puts the old order back in the
    // store itself. "Voltar" then finds nothing to save and closes at once, which is why no time
    // passes here.
    await flip('Passos');
    press('Voltar');
    expect(navigation.getCurrentRoute()?.name).toBe('MainTab');
    expect(hidden()).toEqual([]);
  });
});

it('opens no editor during a sync', async () => {
  const toast = jest.spyOn(BrevanoCore, 'showToast').mockImplementation(() => {});
  const { now, open } = await start(KOVA_VESK);
  await open(ConfigurationSection);
  await act(async () => now().watchInfo.actions.startSync());
  // Waits until the watch has begun the sync; startSync alone doesn't prove that.
  await passUntil(() => now().watchInfo.data.syncStatus === SYNC_STATUS.STARTED);
  fireEvent.press(screen.getByText('Editar'));
  expect(toast).toHaveBeenCalledWith({ message: 'Sincronizando seus dados, aguarde um momento' });
  expect(navigation.getCurrentRoute()?.name).toBe('MainTab');
});

// The fifth row has Telegram on but not installed, so it doesn't count. The last has CALLS on, yet
// its model gets no word on calls.
it.each<[DeviceModel, Record<string, boolean>, string]>([
  [KOVA, {}, 'chamadas desligadas, mensagens desligadas'],
  [KOVA, { CALLS: true }, 'chamadas ligadas, mensagens desligadas'],
  [TARN, { OTHERS: true }, 'chamadas desligadas, mensagens ligadas'],
  [KOVA_VESK, { Instagram: true }, 'chamadas desligadas, mensagens ligadas'],
  [KOVA_VESK, { Telegram: true }, 'chamadas desligadas, mensagens desligadas'],
  [KOVA_VESK_GPS, { CALLS: true, SMS: true }, 'mensagens ligadas'],
])('tells of a %s with %j, on a phone that has only Instagram: %s', async (model, switches, told) => {
  globalThis.simulator.phone = { installedApps: ['com.instagram.android'] };
  const { now, open } = await start(model);
  await answered(() => now().setNotifications(switches, false));
  await open(ConfigurationSection);
  await passInSteps(SECOND);
  expect(screen.getByRole('button', { name: `Notificações: ${told}` })).toBeOnTheScreen();
});

it('tells of an app that was installed and switched on since the home screen opened', async () => {
  const { now, open } = await start(KOVA_VESK);
  // No app is there when the card mounts. It stays mounted through the installation, so only a
  // second look at the apps can change its summary.
  globalThis.simulator.phone = { installedApps: [] };
  await open(ConfigurationSection);
  await passInSteps(SECOND);
  globalThis.simulator.phone = { installedApps: ['com.instagram.android'] };
  await answered(() => now().setNotifications({ Instagram: true }, false));
  await passInSteps(SECOND);
  expect(screen.getByRole('button', { name: /mensagens ligadas/ })).toBeOnTheScreen();
});

it('asks for a watch where its notifications would open', async () => {
  const { open } = await start(KOVA);
  await open(ConfigurationSection);
  // The connection drops after the card was drawn, so the press has to go by the present state.
  await act(async () => simulator.watch.dropConnection());
  fireEvent.press(screen.getByRole('button', { name: /^Notificações/ }));
  await passInSteps(SECOND);
  expect(screen.getByText('Relógio desconectado')).toBeOnTheScreen();
});
