/*
 * Walks through the metrics of an exercise as a user does: from the list of exercises into the
 * sorter and back, with a simulated watch that answers or keeps silent. The three screens stand in
 * real navigators, since they lead to each other by route names and tell each other of results
 * through the store. `beforeEach` signs in, saves the default exercises and then shows the list,
 * which would have no cards without that choice.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { useWatchDisplayContext } from '@/container';
import { VESK_DEFAULT_ACTIVITY_TYPES } from '@/core/constants/defaultPlates';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, showSignedIn, switchNames } from '../../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivitiesOnTheWatch } from '../ActivitiesOnTheWatch/ActivitiesOnTheWatch';
import { ActivitiesPropertiesOnTheWatch } from '../ActivitiesPropertiesOnTheWatch/ActivitiesPropertiesOnTheWatch';
import { ActivitiesPropertiesSorter } from './ActivitiesPropertiesSorter';

const AEROBIC = 'Efeitos de Treinamento';

/**
 * The screens navigate to `DeviceStack` and name a screen inside it, so the test needs the same
 * two levels.
 */
const Outer = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

const DeviceStack = () => (
  <Inner.Navigator screenOptions={{ headerShown: false }}>
    <Inner.Screen name="ActivitiesPropertiesOnTheWatch" component={ActivitiesPropertiesOnTheWatch} />
    <Inner.Screen name="ActivitiesOnTheWatch" component={ActivitiesOnTheWatch} />
    <Inner.Screen name="ActivitiesPropertiesSorter" component={ActivitiesPropertiesSorter} />
  </Inner.Navigator>
);

/**
 * The time after the press lets the navigation settle, along with what the next screen asks for as
 * it opens.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await passInSteps(SECOND);
}

beforeEach(async () => {
  await freshPhone();
  const model = DEVICE_MODEL.KOVA_VESK;
  const { now, show } = await showSignedIn(model, useWatchDisplayContext);
  await answered(() =>
    now().actions.setWatchSport({ plates: [...VESK_DEFAULT_ACTIVITY_TYPES], paired_model: model }),
  );
  await show(
    <>
      <Outer.Navigator screenOptions={{ headerShown: false }}>
        <Outer.Screen name="DeviceStack" component={DeviceStack} />
      </Outer.Navigator>
      <BrevanoToast />
    </>,
  );
});
// The toast is hidden through a function of the kit, not by unmounting, so one left open could
// reach into the next test.
afterEach(() => act(hideToast));

// With two of the five metrics off, the watch shows three, which take places 0 to 2 at the next
// visit. The two others share place 3, and the stable sort keeps them in the order of the offer:
// 'Tempo' before 'Batimentos'.
it('tells the watch what to show, and lists that first at the next visit', async () => {
  await press('Elíptico');
  expect(switchNames(true)).toEqual(['Tempo', 'Calorias ativas', 'Batimentos', 'Passos', AEROBIC]);
  for (const name of ['Tempo', 'Batimentos']) await flip(name);
  await press('Voltar');
  await passInSteps(3 * SECOND);
  await press('Elíptico');
  expect(switchNames()).toEqual(['Calorias ativas', 'Passos', AEROBIC, 'Tempo', 'Batimentos']);
  expect(switchNames(false)).toEqual(['Tempo', 'Batimentos']);
});

// The sorter closes by itself, and the dialog belongs to the list below it.
it('goes back and says so when the watch is silent', async () => {
  simulator.watch.staySilent();
  await press('Elíptico');
  await passInSteps(7 * SECOND);
  expect(screen.getByText('Não conseguimos sincronizar com o relógio')).toBeOnTheScreen();
  await press('Entendi');
  await pass(SECOND);
  expect(screen.queryByText('Não conseguimos sincronizar com o relógio')).toBeNull();
});

// Right after 'Voltar' the switches are still there, because the editor stays open while it saves.
// No switches at all means that it has closed.
it('lists another choice of exercises once that is saved', async () => {
  fireEvent.press(screen.getByRole('link', { name: 'toque aqui' }));
  await pass(SECOND);
  await flip('Elíptico');
  await press('Voltar');
  expect(switchNames(false)).toContain('Elíptico');
  await passInSteps(3 * SECOND);
  expect(switchNames()).toEqual([]);
  expect(screen.getByRole('button', { name: 'Yoga' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Elíptico' })).toBeNull();
});
