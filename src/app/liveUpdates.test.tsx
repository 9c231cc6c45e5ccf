/*
 * Measures how much is drawn again when something is reported. `openHome` renders the real tabs
 * and the background work over a simulated watch, under profilers that count into `draws`, while
 * the wrapped settings card notes its label in `mockDrawnCards`. Each test lets the screen settle,
 * empties its record, sets something off and compares what was drawn since. Small components
 * beside the tabs reach into the stores, to hide cards or to prove that a value did arrive.
 */
import 'simulator/watch';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { ActionType, PlanType, BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { Store, useExerciseContext, useHomeContext, useRunningSportsPlanContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { defaultHighlightsCardOrder, HIGHLIGHTS } from '@/core/constants/homeCards';
import { actionsOf } from '@/core/store';
import { SportPlanCore } from '@/exercise/SportPlanCore';
import { MainTab } from '@/navigation/MainTab';
import { Smartwatch } from '@/watch/Smartwatch';
import { KitProviders } from '../../test/KitProviders';
import { setUpPhone } from '../../test/syncingApp';
import { pass, passInSteps } from '../../test/time';
import { BackgroundWork } from './BackgroundWork';

/** The labels of the settings cards, one for each time that one is drawn. */
let mockDrawnCards: string[] = [];

// Jest lifts this call above the imports, and lets its factory use outer variables only if their
// names begin with `mock`.
jest.mock('../../ui-kit/src/components/ListCards/BrevanoSimpleCard', () => {
  const { BrevanoSimpleCard } = jest.requireActual('../../ui-kit/src/components/ListCards/BrevanoSimpleCard');
  return {
    BrevanoSimpleCard(props: { label: string }) {
      mockDrawnCards.push(props.label);
      // Called as a function, not as an element: the card's hooks run within this wrapper, and no
      // extra layer comes into the tree.
      return BrevanoSimpleCard(props);
    },
  };
});

const { watch } = globalThis.simulator;
const navigation = createNavigationContainerRef();

/**
 * What was not drawn has no key here, so `{}` means that nothing was.
 */
let draws: Record<string, number> = {};

/**
 * React calls this for each commit that changed something under a profiler, with the profiler's
 * `id` first.
 */
const count = (name: string) => {
  draws[name] = (draws[name] ?? 0) + 1;
};

const Counted = ({ name, children }: { name: string; children: ReactNode }) => (
  <Profiler id={name} onRender={count}>
    {children}
  </Profiler>
);

/**
 * Draws again whenever `newRender` changes, which shows that live reports do come in.
 */
function LiveValues() {
  useExerciseContext(({ data }) => data.newRender);
  return null;
}

let planSeconds = 0;

/**
 * Carries the plan's seconds out of the store for the last test; they are 0 while there is no
 * activity.
 */
function PlanValues() {
  planSeconds = useRunningSportsPlanContext(({ data }) => data.activityInfo?.secondsDuration ?? 0);
  return null;
}

function SignOut() {
  useLogoutHelper();
  return null;
}

let hideCards: (ids: HIGHLIGHTS[]) => unknown;

function CardOrder() {
  const { setHighlightCardOrder } = useHomeContext(actionsOf);
  // Starts from the default order each time, so a call replaces the one before: a card that is
  // missing from `ids` is shown again.
  hideCards = (ids) =>
    setHighlightCardOrder(defaultHighlightsCardOrder.map(({ id }) => ({ id, isEnabled: !ids.includes(id) })));
  return null;
}

async function openHome(model: DeviceModel) {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  await setUpPhone();
  // `CardOrder` and `PlanValues` stand outside the profilers, so their own draws are not counted.
  render(
    <KitProviders>
      <Store>
        <CardOrder />
        <PlanValues />
        <Counted name="tabs">
          <NavigationContainer ref={navigation}>
            <MainTab />
          </NavigationContainer>
        </Counted>
        <Counted name="background work">
          <BackgroundWork />
        </Counted>
        <Counted name="sign-out">
          <SignOut />
        </Counted>
        <Counted name="live values">
          <LiveValues />
        </Counted>
      </Store>
    </KitProviders>,
  );
  await pass();
  await act(() => watch.pair(model));
  // Until what shows for a while after a connection has gone.
  await passInSteps(10000);
}

const { STEPS, SLEEP, SLEEP_RESPIRATORY_RATE } = HIGHLIGHTS;

it('draws only what shows a live exercise when the watch reports on it', async () => {
  await openHome(DEVICE_MODEL.KOVA);
  // The home screen keeps asking for the steps.
  await act(async () => void hideCards([STEPS]));
  await act(async () => watch.startExercise());
  await pass(30000);

  draws = {};
  for (let second = 0; second < 10; second += 1) await pass(1000);
  // One draw a second for the live values, and no key at all for the tabs, the background work or
  // the sign-out.
  expect(draws).toEqual({ 'live values': 10 });
});

// Between them the two have all nine cards.
describe.each([DEVICE_MODEL.KOVA_VESK, DEVICE_MODEL.KOVA_VESK_GPS])('the home tab with a %s', (model) => {
  it.each([
    { value: 'steps', ask: () => Smartwatch.getLiveData(), cards: [STEPS], name: /^Passos: [1-9]/ },
    {
      value: 'sleep',
      ask: () => Smartwatch.getHistorySleep(),
      cards: [SLEEP, SLEEP_RESPIRATORY_RATE],
      name: /^Sono: [1-9]/,
    },
  ])('draws nothing but its own cards for the $value that the watch tells', async ({ ask, cards, name }) => {
    await openHome(model);

    async function drawsOfAnAnswer() {
      draws = {};
      // The request's promise is dropped; its answer is drawn here or in the second that passes
      // next.
      await act(async () => void ask());
      await passInSteps(1000);
      return draws;
    }

    // The whole answer takes one commit, and nothing outside the tabs is drawn.
    expect(await drawsOfAnAnswer()).toEqual({ tabs: 1 });
    // `[1-9]` asks for a real value: a card that still says 0 would not do.
    expect(screen.getByRole('button', { name })).toBeOnTheScreen();

    // A profiler counts whatever is drawn under it: with the value's own cards gone, nothing may be left.
    await act(async () => void hideCards([STEPS, ...cards]));
    expect(await drawsOfAnAnswer()).toEqual({});
  });

  it('draws none of the faces for the progress of one on its way to the watch', async () => {
    await openHome(model);
    expect(screen.getByRole('button', { name: 'Mostrador 1' })).toBeOnTheScreen();
    const report = (progress: number) =>
      act(async () =>
        DeviceEventEmitter.emit('face-info', { status: Status.STATUS_UPLOAD_SENDING, progress }),
      );
    // Dialogs follow the sync's phases.
    await report(10);
    // The first report may draw, as it begins a phase; the three after it bring only a new number.
    draws = {};
    for (const progress of [20, 30, 40]) await report(progress);
    expect(draws).toEqual({});
  });
});

describe('the device tab', () => {
  it.each([
    { values: 'steps', tell: () => Smartwatch.getLiveData() },
    { values: 'a night', tell: () => Smartwatch.getHistorySleep() },
    { values: 'an exercise', tell: () => watch.startExercise() },
    { values: 'battery', tell: () => watch.setBattery(43), shown: '43%' },
    { values: 'firmware', tell: () => Smartwatch.getFirmwareInfo() },
  ])('draws none of its settings again for the $values that the watch tells', async ({ tell, shown }) => {
    await openHome(DEVICE_MODEL.KOVA_VESK_GPS);
    // The ref was created without a list of routes, so the cast takes the name past the type
    // check.
    await act(async () => navigation.navigate('Device' as never));
    await passInSteps(2000);
    expect(mockDrawnCards).toContain('Alarme');

    mockDrawnCards = [];
    await act(async () => void tell());
    await passInSteps(3000);
    expect(mockDrawnCards).toEqual([]);
    // Proves for the battery that its new value reached the screen, though no settings card was
    // drawn.
    if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();

    // The counter-check: turning a switch draws its own card, once, so the empty list above did
    // not come from a recorder that had stopped.
    await act(async () =>
      fireEvent(screen.getByRole('switch', { name: 'Controle de música' }), 'valueChange'),
    );
    expect(mockDrawnCards).toEqual(['Controle de música']);
  });
});

it('draws no tile of the exercise tab again while a training of the running plan goes on', async () => {
  await openHome(DEVICE_MODEL.KOVA_VESK_GPS);
  await act(async () => navigation.navigate('SelectExercises' as never));
  await passInSteps(1000);
  expect(mockDrawnCards).toContain('Academia');

  mockDrawnCards = [];
  // Lasts ten minutes, so the ten seconds watched below end long before it does.
  const action = { actionType: ActionType.Running, timeInSeconds: 600, lowHeart: 120, highHeart: 140 };
  await act(async () => {
    SportPlanCore.startRunningPlanActivityCore({
      planType: PlanType.Run3Km,
      plannedStartDate: '2026-12-14',
      dayPlanContent: {
        date: '2026-12-14',
        title: 'Ritmo constante',
        distanceInMeters: 1400,
        actionNumCount: 1,
        actionContent: [action],
      },
    });
  });
  await passInSteps(10000);
  // The plan's clock must have moved, or an empty list would prove nothing.
  expect(planSeconds).toBeGreaterThan(3);
  expect(mockDrawnCards).toEqual([]);
});
