/*
 * Runs the home cards inside the real stores and a real navigator, with a simulated watch and a
 * fake clock. One table describes what each card remembers, shows, says and opens, and the same
 * tests run over every row of it. A test first writes a snapshot to storage, then mounts the card
 * with a component that restores the state, and only then moves the clock, presses or syncs.
 * Further tests cover the heart rate candles, REM sleep by watch model, and the figures after a
 * full sync.
 */
import 'simulator/watch';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Rect } from 'react-native-svg';
import { dayOf } from 'simulator/life/dayOf';
import { BrevanoProgressBar } from 'ui-kit';
import { useRestoredState } from '@/app/useRestoredState';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { Store, useSyncHandlerContext } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { HIGHLIGHTS } from '@/core/constants/homeCards';
import { Storage } from '@/core/storage';
import { actionsOf } from '@/core/store';
import { KitProviders } from '../../../test/KitProviders';
import { appBecomes, setUpPhone } from '../../../test/syncingApp';
import { pass, passInSteps, SECOND } from '../../../test/time';
import { ActivityMonitorHomeCard } from './ActivityMonitorHomeCard';
import { CaloriesHomeCard } from './CaloriesHomeCard';
import { ExercisesHomeCard } from './ExercisesHomeCard';
import { HeartRateHomeCard } from './HeartRateHomeCard';
import { SleepHomeCard } from './SleepHomeCard';
import { SleepRespiratoryRateHomeCard } from './SleepRespiratoryRateHomeCard';
import { Spo2HomeCard } from './Spo2HomeCard';
import { StepsHomeCard } from './StepsHomeCard';
import { StressHomeCard } from './StressHomeCard';

/**
 * Shared by the sleep card and the respiratory rate card, which read the same stored snapshot. 425
 * minutes must read 7 h 05 min, and the mean of 14 and 15, 14.5, must round up to 15.
 */
const NIGHT = {
  totalSleepMinutes: 425,
  respiratoryRateItems: [14, 15].map((value) => ({ date: '2026-12-17T03:00:00-03:00', value })),
};

/**
 * "stale" is left out where the card keeps its values on the next day. "hasDate" marks cards that
 * put the date before the time once the snapshot is another day's. "timeOfSync" marks a card whose
 * time is that of the last sync and not of its snapshot. The data sits on rounding edges where it
 * can: 3599 seconds must read 1 h 00 min, and 1005 metres 1,01 km, although 1.005 is held in
 * binary as slightly less.
 */
interface CardCase {
  title: string;
  Card: ComponentType;
  key: string;
  data: unknown;
  shows: string;
  empty: string;
  stale?: string;
  says: string;
  hasDate?: boolean;
  timeOfSync?: string;
  opens: string;
}

/**
 * What the phone remembers for each card, and the card's texts between title and time: with it, without it, and, where
 * they differ from those with it, when it is another day's.
 */
const CARDS: Record<HIGHLIGHTS, CardCase> = {
  [HIGHLIGHTS.ACTIVITIES]: {
    title: 'Atividades',
    Card: ActivityMonitorHomeCard,
    key: 'useActivityMonitorHistoryContext-todayActivityMonitorData',
    data: { totalCalories: 250, totalExerciseTime: 65, totalMovementTime: 1 },
    shows: '250 kcal 500 kcal 1 h 5 min 30 min 1 h 12 horas',
    empty: '0 kcal 500 kcal 0 h 0 min 30 min 0 hrs 12 horas',
    says: '250 kcal, meta de 500; 1 hora e 5 minutos de exercício, meta de 30 minutos; 1 hora em movimento, meta de 12 horas',
    hasDate: true,
    opens: 'ActivityMonitorHistory',
  },
  [HIGHLIGHTS.STEPS]: {
    title: 'Passos',
    Card: StepsHomeCard,
    key: 'useWatchInfoContext-pedometerData',
    data: 2500,
    shows: '2500 /5000',
    empty: '0 /5000',
    stale: '0 /5000',
    says: '2500, meta de 5000',
    opens: 'PedometerHistory',
  },
  [HIGHLIGHTS.BPM]: {
    title: 'Batimentos',
    Card: HeartRateHomeCard,
    key: 'useHeartRateHistoryContext-todayHeartRateData',
    data: { mean: 72, chartData: [] },
    shows: '72 bpm Média',
    empty: '0 bpm Média',
    says: 'média de 72 por minuto',
    opens: 'HeartRateHistory',
  },
  [HIGHLIGHTS.SLEEP]: {
    title: 'Sono',
    Card: SleepHomeCard,
    key: 'useWatchInfoContext-sleepData',
    data: NIGHT,
    shows: '7 h 05 min Meta 8h',
    empty: '0 h 00 min Meta 8h',
    stale: '0 h 00 min Meta 8h',
    says: '7 horas e 5 minutos, meta de 8 horas',
    opens: 'SleepHistory',
  },
  [HIGHLIGHTS.SLEEP_RESPIRATORY_RATE]: {
    title: 'Frequência respiratória',
    Card: SleepRespiratoryRateHomeCard,
    key: 'useWatchInfoContext-sleepData',
    data: NIGHT,
    shows: '15 Respirações/min Média',
    empty: '0 Respirações/min Média',
    stale: '0 Respirações/min Média',
    says: 'média de 15 respirações por minuto',
    opens: 'SleepRespiratoryRateHistory',
  },
  [HIGHLIGHTS.EXERCISES]: {
    title: 'Exercícios',
    Card: ExercisesHomeCard,
    key: 'useExerciseContext-exerciseHomeData',
    data: { calories: 310, distanceMeters: 1005, secondsDuration: 3599 },
    shows: '310 kcal 1,01 km 1 h 00 min',
    empty: '0 kcal 0,00 km 0 h 00 min',
    stale: '0 kcal 0 km 0 h 00 min',
    says: '310 kcal, 1,01 km, 1 hora',
    timeOfSync: '09h30',
    opens: 'ActivityHistory',
  },
  [HIGHLIGHTS.SPO2]: {
    title: 'Oxigenação no sangue',
    Card: Spo2HomeCard,
    key: 'useSpo2HistoryContext-monitoringSpo2HistoryResumeData',
    data: { spo2Data: [{ spo2Value: 96 }, { spo2Value: 97 }, { spo2Value: 97 }] },
    shows: '97% /100% Média',
    empty: '0% /100% Média',
    says: 'média de 97%',
    hasDate: true,
    opens: 'Spo2History',
  },
  [HIGHLIGHTS.TOTAL_CALORIES]: {
    title: 'Calorias totais',
    Card: CaloriesHomeCard,
    key: 'useCalorieHistoryContext-todayCalorieData',
    data: { totalCalories: 1234 },
    shows: '1234 kcal',
    empty: '0 kcal',
    says: '1234 kcal',
    hasDate: true,
    opens: 'CaloriesHistory',
  },
  [HIGHLIGHTS.STRESS]: {
    title: 'Estresse',
    Card: StressHomeCard,
    key: 'useStressHistoryContext-todayStressData',
    data: { mean: 60 },
    shows: '60 Médio Média',
    empty: '0 Relaxado Média',
    says: 'média de 60, Médio',
    hasDate: true,
    opens: 'StressHistory',
  },
};

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Nothing = () => null;

/**
 * Set by Restored on each render, so that a test can start a sync from outside the component tree.
 * It has no value before show() has run.
 */
let startSync: () => void;

/**
 * Has to be mounted inside Store, since both hooks work on its contexts. It draws nothing, so it
 * adds no text to what the tests compare.
 */
function Restored() {
  useRestoredState();
  startSync = useSyncHandlerContext(actionsOf).startSync;
  return null;
}

/**
 * Mounts the cards on the first screen, above which the two empty screens can be opened. The key
 * is the component's function name, so cards shown together need different names.
 */
async function show(...cards: ComponentType[]) {
  render(
    <KitProviders>
      <Store>
        <Restored />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Home">{() => cards.map((Card) => <Card key={Card.name} />)}</Stack.Screen>
            <Stack.Screen name="HistoryChartsStack" component={Nothing} />
            <Stack.Screen name="MainTab" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // Lets the restoring finish, so that callers see the remembered values and not the initial ones.
  // Whatever a card is to remember must be in storage before show() is called.
  await pass();
}

/**
 * Joins every non-empty text on the screen in tree order. Tests compare the whole string, so an
 * extra, missing or reordered text fails them, and a card's figure and unit count as separate
 * texts.
 */
const texts = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .join(' ');

/**
 * getByRole throws unless it finds exactly one button, so this works only with a single card on
 * the screen.
 */
const press = () => act(async () => fireEvent.press(screen.getByRole('button')));
/**
 * Route 0 is Home, so route 1 is what the press opened; undefined means that nothing was opened.
 */
const opened = () => navigation.getRootState()?.routes[1]?.params;

/** No timer has run in the night. */
function openInTheMorning() {
  // Setting the clock fires no timers, so a timer waiting for midnight stays silent and the app's
  // return to the front is the only sign of the new day.
  jest.setSystemTime(new Date('2026-12-18T07:00'));
  return appBecomes('active');
}

// Every test starts at 15:20 local time on the same day; the times in the tests below count as
// today or yesterday by that clock.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  await setUpPhone(new Date('2026-12-17T15:20').getTime());
});

describe.each(Object.values(CARDS))('the card $title', (card) => {
  // Without a "stale" text of its own, a card is expected to show the same values on the next day,
  // told apart by its time or date.
  const { title, Card, key, data, shows, empty, stale = shows, says, hasDate, timeOfSync, opens } = card;

  async function showTakenAt(time: string) {
    await Storage.storeData(key, JSON.stringify({ data, timestamp: new Date(time) }));
    // Two days older than the phone's clock, and shown only by the exercises card: it must read
    // 09h30 whatever time its snapshot has. Stored as a plain date string, not as JSON like the
    // snapshot.
    await Storage.storeData('useWatchInfoContext-lastSyncTime', String(new Date('2026-12-15T09:30')));
    await show(Card);
  }

  it('shows zeros and no time while it has nothing', async () => {
    await show(Card);
    expect(texts()).toBe(`${title} ${empty}`);
  });

  it("shows and tells the values of the day's first moment", async () => {
    // A date and time without an offset is read as local time, so this is local midnight, the
    // first instant that still counts as today.
    await showTakenAt('2026-12-17T00:00:00.000');
    const time = timeOfSync ?? '00h00';
    expect(texts()).toBe(`${title} ${time} ${shows}`);
    expect(screen.getByRole('button')).toHaveAccessibleName(`${title}: ${says}. Atualização: ${time}`);
  });

  it("knows the last moment of the day before for another day's", async () => {
    // One millisecond before local midnight: the smallest step that must turn the values into
    // another day's.
    await showTakenAt('2026-12-16T23:59:59.999');
    expect(texts()).toBe(`${title} ${timeOfSync ?? (hasDate ? '16/12 23h59' : '23h59')} ${stale}`);
  });

  it('opens its history, and asks for the day anew when the user comes back after midnight', async () => {
    await showTakenAt('2026-12-17T15:00');
    await press();
    expect(opened()).toEqual({ screen: opens });
    // The clock jumps past midnight without firing timers, and the app state does not change
    // either. Only regaining focus can make the card look at the clock again, which is what
    // useIsStale subscribes to focus for.
    jest.setSystemTime(new Date('2026-12-18T00:01'));
    await act(async () => navigation.goBack());
    // Compares a part of the text only, since some cards put the date before the time here.
    expect(texts()).toContain(`${timeOfSync ?? '15h00'} ${stale}`);
  });

  // Two ways into the next day: one without timers, by the app coming to the front, the other with
  // the app left open, nine hours from 15:20 to 00:20, so that the timers run.
  it.each([
    ['the app comes to the front in the morning', openInTheMorning],
    ['midnight passes before his eyes', () => pass(9 * 60 * 60 * SECOND)],
  ])("shows the owner nothing of yesterday as today's when %s", async (_, beginNextDay) => {
    await showTakenAt('2026-12-17T15:00');
    await beginNextDay();
    expect(texts()).toBe(`${title} ${timeOfSync ?? (hasDate ? '17/12 15h00' : '15h00')} ${stale}`);
  });

  // The exercises card is the one exception to the rule that a press waits for the sync to end.
  const isOpenDuringSync = Card === ExercisesHomeCard;

  it(`${isOpenDuringSync ? 'opens' : 'asks to wait'} during a sync`, async () => {
    // spyOn returns the existing spy when the method is already spied on, so the calls of earlier
    // cards are cleared first.
    const toast = jest.spyOn(BrevanoCore, 'showToast').mockImplementation().mockClear();
    await show(Card);
    await act(() => globalThis.simulator.watch.pair(DEVICE_MODEL.KOVA_VESK));
    // No time passes between the start and the press, so the sync is still running when the card
    // is pressed.
    await act(async () => startSync());
    await press();
    // Checks both halves at once: either the history opens and no toast appears, or the toast
    // appears and nothing opens.
    expect([opened(), toast.mock.calls.flat()]).toEqual(
      isOpenDuringSync
        ? [{ screen: opens }, []]
        : [undefined, [{ message: 'Sincronizando seus dados, aguarde um momento' }]],
    );
  });
});

it("draws no candles of yesterday's heart rate in the morning", async () => {
  // A single chart entry must give a single candle. Only the day's snapshot is stored, so the
  // candle has to come from its chartData.
  const data = { mean: 72, chartData: [{ min: 60, max: 90, value: 72 }] };
  const snapshot = JSON.stringify({ data, timestamp: new Date() });
  await Storage.storeData('useHeartRateHistoryContext-todayHeartRateData', snapshot);
  await show(HeartRateHomeCard);
  // Counts the fully opaque rectangles, which is how a candle is told from the other shapes of the
  // chart.
  const candles = () => screen.UNSAFE_getAllByType(Rect).filter(({ props }) => props.opacity === 1);
  expect(candles()).toHaveLength(1);
  await openInTheMorning();
  expect(candles()).toHaveLength(0);
});

// 120 minutes of REM sleep against the goal of 8 hours, 480 minutes, make 0.25. A model without
// the feature must draw 0 although the snapshot holds the minutes.
it.each<[DeviceModel, number]>([
  [DEVICE_MODEL.KOVA_GPS, 0],
  [DEVICE_MODEL.KOVA_VESK, 0.25],
  [DEVICE_MODEL.KOVA_VESK_GPS, 0.25],
  [DEVICE_MODEL.KOVA_VESK_PIRO, 0.25],
])('draws the REM sleep that a %s tells of as %d of the goal', async (model, share) => {
  const snapshot = JSON.stringify({ data: { remSleepMinutes: 120 }, timestamp: new Date() });
  await Storage.storeData('useWatchInfoContext-sleepData', snapshot);
  await show(SleepHomeCard);
  await act(() => globalThis.simulator.watch.pair(model));
  const stages: { percentage: number }[] = screen.UNSAFE_getByType(BrevanoProgressBar).props.internalBars;
  // The snapshot has no other stage, so those are 0 and the largest share is that of REM sleep.
  expect(Math.max(...stages.map(({ percentage }) => percentage))).toBe(share);
});

it('shows after a sync what the wearer has lived that day', async () => {
  await show(...Object.values(CARDS).map(({ Card }) => Card));
  await act(() => globalThis.simulator.watch.pair(DEVICE_MODEL.KOVA_VESK));
  await act(async () => startSync());
  // Gives the sync fifteen seconds of fake time to finish before the cards are read.
  await passInSteps(15 * SECOND);

  // The expected figures are worked out from the simulated day itself, not from anything the app
  // has stored, so the whole way from watch to card is tested.
  const { hours, heartRate, stress, oxygen, exercises } = dayOf('2026-12-17');
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  const mean = (readings: { value: number }[]) => sum(readings.map(({ value }) => value)) / readings.length;
  // The keys are card titles and must match them exactly, because the labels are looked up by
  // them. The sleep and respiratory rate cards are not compared here.
  const lived = {
    Passos: sum(hours.map(({ steps }) => steps)),
    Atividades: sum(hours.map(({ activeCalories }) => activeCalories)),
    'Calorias totais': sum(hours.map(({ activeCalories, restCalories }) => activeCalories + restCalories)),
    Exercícios: sum(exercises.map(({ calories }) => calories)),
    Batimentos: mean(heartRate),
    Estresse: mean(stress),
    'Oxigenação no sangue': mean(oxygen),
  };
  // Takes the first run of digits in the label "title: value, ...", so it reads whole numbers only
  // and relies on the value coming before the goal.
  const firstFigureOf = (title: string) =>
    Number(/\d+/.exec(screen.getByLabelText(new RegExp(`^${title}:`)).props.accessibilityLabel)?.[0]);
  // Keys and values of one object come in the same order, so the two lists match position by
  // position. The sums and means are rounded as the cards round them.
  expect(Object.keys(lived).map(firstFigureOf)).toEqual(Object.values(lived).map(Math.round));
});
