/*
 * Runs one set of tests over heart rate, stress, calories and movement, whose histories share
 * their way of syncing, and then the cases peculiar to hints, heart rate and daily movement.
 * `KINDS` holds what differs: event, path, actions, a reading and the forms it takes on its way
 * up. A test typically starts a sync, lets the simulated watch answer by itself or by an emitted
 * event, moves the fake clock, and then looks at the posted bodies, the store and the storage.
 * `app` is shared and replaced at each opening, so the stores are read anew through `now()`.
 */
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { demonstrationRecords } from 'simulator/backend/records/demonstration';
import { held } from 'simulator/backend/records/heldRecords';
import type { RecordKind } from 'simulator/backend/records/recordKinds';
import { state } from 'simulator/backend/state';
import { dayjs } from 'ui-kit/base';
import type { WatchHistoryDay } from '@/bridge/records';
import { useMovementReminderContext, useUserContext } from '@/container';
import { apiV4 } from '@/core/backend/client';
import { HeartRate } from '@/core/backend/HeartRate';
import { buildSettings } from '@/core/buildSettings';
import { Storage } from '@/core/storage';
import type { TodaySnapshot } from '@/core/todaySnapshot';
import {
  backend,
  openHistory,
  posted,
  setUpHistoryTests,
  signInNewUser,
  travelTo,
  watch,
} from '../../../test/historyTests';
import { pass } from '../../../test/time';
import type { RecordCategory } from '../recordStores';
import { useActivityMonitorHistoryContext } from './activityMonitorHistory';
import { useCalorieHistoryContext } from './calorieHistory';
import { HeartRateMapper } from './heartRate/mappers';
import { useHeartRateHistoryContext } from './heartRateHistory';
import { HeartRateHistoryService } from './services';
import { useStressHistoryContext } from './stressHistory';

// The simulator reads back nothing and keeps nothing, so what one run records can't turn up in
// another.
jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));

const SECOND = 1000;
const [YESTERDAY, TODAY] = ['2026-12-22', '2026-12-23'];
const MIDNIGHT = `${TODAY}T00:00:00-03:00`;
const AT_TEN = `${TODAY}T10:00:00-03:00`;
const AT_THREE = `${TODAY}T15:00:00-03:00`;

/**
 * One hook joins the contexts, so a single opened app serves the four kinds and the two stores
 * that movement takes its goals from.
 */
const useStores = () => ({
  heartRate: useHeartRateHistoryContext(),
  stress: useStressHistoryContext(),
  calories: useCalorieHistoryContext(),
  movement: useActivityMonitorHistoryContext(),
  user: useUserContext(),
  movementReminder: useMovementReminderContext(),
});

type Stores = ReturnType<typeof useStores>;

interface Kind {
  name: RecordKind;
  path: string;
  /**
   * The event the watch answers with, and the key in its payload that holds the days.
   */
  event: [name: string, list: string];
  sync: (stores: Stores) => Promise<unknown>;
  actions: (
    stores: Stores,
  ) => Pick<Stores['calories']['actions'], 'loadCachedData'> &
    Record<`get${'Daily' | 'Weekly' | 'Monthly'}History`, (date: string) => Promise<object>>;
  today: (stores: Stores) => TodaySnapshot<object> | null;
  /**
   * The order counts: the days of the last sync first, today's figures second, as tests read them
   * by index.
   */
  storedKeys: string[];
  /** A reading of the watch; how it goes up when it is of ten o'clock, and with a question when it is of three. */
  reading: object;
  /**
   * Compared in full, whereas `asked` and `figures` need only be contained in what is found.
   */
  uploaded: object;
  asked: object;
  /** What both come to. */
  figures: object;
  /**
   * Set where a refused upload is passed over and the sync goes on to the day's figures.
   */
  survivesFailedUpload?: boolean;
  /**
   * Set where a day without readings yields a snapshot with zeros and not `null`.
   */
  keepsEmptyDay?: boolean;
}

/** These have tests of their own. */
type Other = 'ACTIVITY' | 'PEDOMETER' | 'SLEEP' | 'SPO2';

/**
 * The type asks for an entry for each category outside `Other`, so a new one can't be forgotten. A
 * worked case of `figures`: for calories the readings of ten and of three hold 60 + 15 = 75 each,
 * which gives a total of 150 and a maximum of 75.
 */
const KINDS: Record<Exclude<RecordCategory, Other>, Kind> = {
  HEART_HERT: {
    name: 'heartRate',
    path: '/heart_rate_monitor',
    event: ['history-heart-rate', 'historyheartrate'],
    sync: ({ heartRate }) => heartRate.actions.syncHistoryData('1'),
    actions: ({ heartRate }) => heartRate.actions,
    today: ({ heartRate }) => heartRate.data.todayHeartRateData,
    storedKeys: [
      'useHeartRateHistoryContext-lastSyncHeartRateData',
      'useHeartRateHistoryContext-todayHeartRateData',
    ],
    reading: { value: 70, min: 60, max: 90 },
    uploaded: {
      heartRateMonitor: [
        { date: MIDNIGHT, avgValues: [{ registeredAt: AT_TEN, heartRate: 70, min: 60, max: 90 }] },
      ],
    },
    asked: { other_values: [{ timestamp: AT_THREE, value: 70 }] },
    figures: { mean: 70, min: 60, max: 90, previousPeriodMean: 0 },
    survivesFailedUpload: true,
  },
  STRESS: {
    name: 'stress',
    path: '/stress_monitor',
    event: ['history-stress', 'historystress'],
    sync: ({ stress }) => stress.actions.syncHistoryData(),
    actions: ({ stress }) => stress.actions,
    today: ({ stress }) => stress.data.todayStressData,
    storedKeys: ['useStressHistoryContext-lastSyncStressData', 'useStressHistoryContext-todayStressData'],
    reading: { value: 40, min: 20, max: 65 },
    uploaded: {
      stress_monitor: [
        { date: MIDNIGHT, avgValues: [{ registered_at: AT_TEN, stress: 40, min: 20, max: 65 }] },
      ],
    },
    asked: { other_values: [{ timestamp: AT_THREE, value: 40 }] },
    figures: { mean: 40, lowStressHours: 2, lowStressPercentage: 1, relaxedHours: 0 },
  },
  CALORIE: {
    name: 'calories',
    path: '/calory_monitor',
    event: ['history-calorie', 'historyCalorie'],
    sync: ({ calories }) => calories.actions.syncHistoryData(),
    actions: ({ calories }) => calories.actions,
    today: ({ calories }) => calories.data.todayCalorieData,
    storedKeys: ['useCalorieHistoryContext-lastSyncCalorieData', 'useCalorieHistoryContext-todayCalorieData'],
    reading: { restCaloriesValue: 60, activityCaloriesValue: 15 },
    uploaded: {
      calories_monitor: [
        {
          date: MIDNIGHT,
          total_values: [{ registered_at: AT_TEN, rest_calories: 60, activity_calories: 15 }],
        },
      ],
    },
    asked: { other_values: [{ timestamp: AT_THREE, rest_calories: 60, activity_calories: 15 }] },
    figures: { totalCalories: 150, maxCalories: 75, previousPeriodTotalCalories: 0 },
  },
  ACTIVITY_MONITOR: {
    name: 'movement',
    path: '/activity_monitor',
    event: ['history-activity-monitor', 'historyActivityMonitor'],
    // The goals come back in the upload in this order: `steps_goal`, `calories_daily_goal`,
    // `exercise_time_daily_goal`, `steps_daily_goal`.
    sync: ({ movement }) => movement.actions.syncHistoryData(250, 610, 45, 9),
    actions: ({ movement }) => movement.actions,
    today: ({ movement }) => movement.data.todayActivityMonitorData,
    storedKeys: [
      'useActivityMonitorHistoryContext-lastSyncActivityMonitorData',
      'useActivityMonitorHistoryContext-todayActivityMonitorData',
    ],
    reading: { activityCaloriesValue: 15, exerciseTimeValue: 4, stepCountValue: 300 },
    uploaded: {
      activity_monitor: [
        {
          date: MIDNIGHT,
          records: [
            {
              registered_at: AT_TEN,
              calories: 15,
              exercise_time: 4,
              steps: 300,
              steps_goal: 250,
              calories_daily_goal: 610,
              exercise_time_daily_goal: 45,
              steps_daily_goal: 9,
            },
          ],
        },
      ],
    },
    asked: {
      calories_other_values: [{ timestamp: AT_THREE, value: 15 }],
      exercise_time_other_values: [{ timestamp: AT_THREE, value: 4 }],
      steps_other_values: [{ timestamp: AT_THREE, value: 300 }],
    },
    figures: { totalCalories: 30, totalExerciseTime: 8, totalMovementTime: 2 },
    keepsEmptyDay: true,
  },
};

let app: Awaited<ReturnType<typeof openHistory<Stores>>>;
const now = () => app.now();

/** Begins something, and answers a way to wait for how it ends: with "done", or with its failure's message. */
function begin(work: Promise<unknown>) {
  let outcome: string | undefined;
  // Both outcomes get a handler at once, so a failure during later steps isn't reported as an
  // unhandled rejection.
  work.then(
    () => (outcome = 'done'),
    (error) => (outcome = error.message),
  );
  return async () => {
    // The fake clock moves on second by second, up to 90, which leaves room for the 50-second
    // upload below; work that hasn't ended by then gives `undefined`.
    for (let waited = 0; outcome === undefined && waited < 90; waited++) await pass(SECOND);
    return outcome;
  };
}

async function restart() {
  // Closes without signing out, so storage keeps what the user had, as when an app is started
  // again.
  app.close();
  watch.staySilent(false);
  app = await openHistory(useStores);
  await act(async () => Object.values(KINDS).map(({ actions }) => actions(now()).loadCachedData()));
  await pass(0);
}

setUpHistoryTests();
beforeEach(async () => {
  app = await openHistory(useStores);
});

describe.each(Object.values(KINDS))('$name', (kind) => {
  const [event, list] = kind.event;
  const uploads = () => posted(kind.path);
  const questions = () => posted(`${kind.path}_by_range`);
  const sync = () => begin(kind.sync(now()))();
  const today = () => kind.today(now());
  const ask = (period: 'Daily' | 'Weekly' | 'Monthly', date: string) =>
    act(() => kind.actions(now())[`get${period}History`](date));
  const stored = () => Promise.all(kind.storedKeys.map((key) => Storage.getJsonData(key)));

  /** The moments of an account's records, over the seven days that a watch remembers. */
  const momentsIn = (own: Record<string, unknown>) =>
    held({ account: { user: { id: '', email: '' }, records: own }, now: new Date(), params: {} }, kind.name, {
      from: Date.parse('2026-12-17T00:00:00-03:00'),
      to: Date.parse(AT_THREE),
    }).map(({ at }) => at);

  // Takes the last account for the one signed in; without an account its records count as empty.
  const onBackend = () => momentsIn(state.accounts.at(-1)?.records ?? {});

  // Averaged readings go up with an upload, the others go along with questions; the hours are
  // written in UTC-3, whatever zone a test travels to.
  const day = (date: string, averaged: string[], others: string[]): WatchHistoryDay<object> => {
    const readingsAt = (hours: string[]) =>
      hours.map((hour) => ({ timestamp: `${date}T${hour}:00:00-03:00`, ...kind.reading }));
    return {
      date: `${date}T00:00:00-03:00`,
      items: { avgValues: readingsAt(averaged), otherValues: readingsAt(others) },
    };
  };

  /** A sync in which the watch holds just these days. */
  async function syncOf(...days: WatchHistoryDay<object>[]) {
    // The simulated watch is hushed first so that the emitted days are the one answer, and the
    // sync must have begun by then, or nobody would be listening.
    watch.staySilent();
    const ended = begin(kind.sync(now()));
    await act(async () => DeviceEventEmitter.emit(event, { [list]: days }));
    return ended();
  }

  it('brings every record to the backend once, and takes it off the watch when the backend says it has it', async () => {
    expect(await sync()).toBe('done');
    // Guards the comparison below, which two empty lists would pass as well.
    expect(onBackend().length).toBeGreaterThan(100);
    expect(onBackend()).toEqual(momentsIn(demonstrationRecords()));

    await sync();
    // The second upload repeats the first, as the watch still held the days. After it they are
    // gone, so the third sync only asks: two uploads, three questions.
    expect(uploads()[1]).toEqual(uploads()[0]);
    await pass(SECOND);
    expect(await sync()).toBe('done');
    expect([uploads().length, questions().length]).toEqual([2, 3]);
    expect(onBackend()).toEqual(momentsIn(demonstrationRecords()));
  });

  it("uploads averaged readings, asks with today's others, and remembers them and the day's figures", async () => {
    // Yesterday has no averaged reading and its other one isn't today's, so neither the upload nor
    // the question shows a trace of it.
    await syncOf(day(YESTERDAY, [], ['23']), day(TODAY, ['10'], ['15']));
    expect(uploads()).toEqual([kind.uploaded]);
    expect(questions()).toMatchObject([{ start: TODAY, range_type: 1, timezone_offset: -3, ...kind.asked }]);
    const snapshot = today();
    expect(snapshot?.data).toMatchObject(kind.figures);
    expect(await stored()).toEqual([expect.any(Array), snapshot]);

    await restart();
    expect(today()).toEqual(snapshot);
    await ask('Weekly', TODAY);
    await ask('Monthly', TODAY);
    // Skipping the sync's own question leaves just these two, so the restart asked for nothing:
    // the figures came from storage.
    expect(questions().slice(1)).toMatchObject([
      { start: '2026-12-20', range_type: 2, ...kind.asked },
      { start: '2026-12-01', range_type: 3, ...kind.asked },
    ]);
    expect(today()).toEqual(snapshot);
  });

  it('keeps the other values while the watch has no newer ones, but not over a restart on a later day', async () => {
    await syncOf(day(TODAY, [], ['15']));
    await syncOf(day(TODAY, [], []));
    expect(questions()[1]).toMatchObject(kind.asked);

    await syncOf(day(TODAY, [], ['15']));
    jest.setSystemTime(new Date('2026-12-24T08:00'));
    // The remembered values are those of the 23rd. Loading them on the 24th drops them, even for a
    // question about the week of the 23rd.
    await restart();
    await ask('Weekly', TODAY);
    for (const name of Object.keys(kind.asked)) expect(questions().at(-1)).not.toHaveProperty(name);
  });

  it('leaves the last hour under its own day after midnight', async () => {
    await syncOf(day(TODAY, ['10'], ['15']));
    // No restart lies between, so the values are still in memory and belong to the day asked
    // about.
    jest.setSystemTime(new Date('2026-12-24T00:30'));
    await ask('Daily', TODAY);
    expect(questions().at(-1)).toMatchObject({ start: TODAY, ...kind.asked });
  });

  it(`${kind.keepsEmptyDay ? 'keeps the figures' : 'has no figures'} of a day without readings`, async () => {
    await syncOf(day(TODAY, ['10'], []));
    jest.setSystemTime(new Date('2026-12-24T08:00'));
    // No days at all: the watch answers with an empty list on the new day.
    await syncOf();
    const empty = kind.keepsEmptyDay ? { data: { totalCalories: 0 } } : null;
    expect({ held: today(), stored: (await stored())[1] }).toMatchObject({ held: empty, stored: empty });
  });

  it("doesn't take an answer that comes after midnight for the new day's", async () => {
    jest.setSystemTime(new Date(`${TODAY}T23:59:58`));
    // Asked two seconds before midnight and answered three seconds later, the figures are those of
    // a day that is over by then.
    backend.disturb({ path: `${kind.path}_by_range`, delay: 3 * SECOND });
    expect(await syncOf(day(TODAY, ['10'], []))).toBe('done');
    expect(today()).toBeNull();
  });

  it('gives up on a silent watch, and changes nothing', async () => {
    watch.staySilent();
    expect(await sync()).toBe(`Timeout Error: getDataFromWatch - ${event}`);
    expect([uploads(), questions(), await stored()]).toEqual([[], [], [null, null]]);
  });

  it(`${kind.survivesFailedUpload ? 'goes on after' : 'fails with'} a refused upload, and sends it again`, async () => {
    backend.disturb({ path: kind.path, status: 500 });
    expect([await sync(), today() !== null]).toEqual(
      kind.survivesFailedUpload ? ['done', true] : ['Serviço indisponível no momento.', false],
    );
    // The watch's seven days are in storage although their upload was refused.
    expect((await stored())[0]).toHaveLength(7);
    await sync();
    expect(uploads()[1]).toEqual(uploads()[0]);
  });

  it("fails when the day's figures can't be had, and keeps the earlier ones", async () => {
    await sync();
    const snapshot = today();
    backend.disturb({ path: `${kind.path}_by_range`, status: 500 });
    expect(await sync()).toBe('Serviço indisponível no momento.');
    // `toBe` asks for the very same object: not even an equal copy has replaced it.
    expect(today()).toBe(snapshot);
  });

  it('waits for an upload over a slow line', async () => {
    backend.disturb({ path: kind.path, delay: 50 * SECOND });
    expect(await syncOf(day(TODAY, ['10'], ['15']))).toBe('done');
    expect(today()?.data).toMatchObject(kind.figures);
  });

  it('answers from memory only about a period that was over, and only until an upload ends, however it ends', async () => {
    const empty = await ask('Daily', YESTERDAY);
    await ask('Daily', YESTERDAY);
    expect(questions()).toHaveLength(1);

    // The upload arrives though its answer doesn't, so the remembered empty day is out of date and
    // has to be asked for anew.
    backend.disturb({ path: kind.path, answerLost: true });
    await sync();
    expect(await ask('Daily', YESTERDAY)).not.toEqual(empty);

    jest.mocked(apiV4.post).mockClear();
    await ask('Daily', TODAY);
    await ask('Daily', TODAY);
    jest.setSystemTime(new Date('2026-12-24T08:00'));
    await ask('Daily', TODAY);
    await ask('Daily', TODAY);
    // Two while the 23rd goes on, then one after it is over; the fourth call is answered from
    // memory.
    expect(questions()).toHaveLength(3);
  });

  // The number counts the uploads and questions sent by the time the sync has ended: none while
  // the watch is awaited, the upload alone, or the upload and the question.
  it.each([
    ['the watch', undefined, 0],
    ['the upload', { path: kind.path }, 1],
    ['an upload that fails', { path: kind.path, status: 500 }, 1],
    ["the day's figures", { path: `${kind.path}_by_range` }, 2],
  ])(
    'leaves nothing to the next user when its own signs out while it waits for %s',
    async (_, fault, sent) => {
      watch.staySilent();
      if (fault) backend.disturb({ ...fault, delay: 3 * SECOND });
      const answer = () =>
        act(async () => DeviceEventEmitter.emit(event, { [list]: [day(TODAY, ['10'], ['15'])] }));
      const ended = begin(kind.sync(now()));
      if (fault) await answer();
      await pass(SECOND);
      await app.signOut();
      await signInNewUser();
      // Here the watch's answer comes once the next user is signed in, and must not be taken for
      // theirs.
      if (!fault) await answer();

      expect(await ended()).not.toBe('done');
      expect(uploads().length + questions().length).toBe(sent);
      expect([today(), await stored()]).toEqual([null, [null, null]]);
      await ask('Weekly', TODAY);
      for (const name of Object.keys(kind.asked)) expect(questions().at(-1)).not.toHaveProperty(name);
    },
  );

  it('still knows today after a journey to the west', async () => {
    await sync();
    // Midnight in UTC-3 is 19:00 of the day before in Los Angeles, so today can't be recognised by
    // the local date of its `date`.
    travelTo('America/Los_Angeles');
    await restart();
    expect(await sync()).toBe('done');
    expect(questions().at(-1)).toMatchObject({ start: TODAY, timezone_offset: -8 });
    for (const name of Object.keys(kind.asked)) expect(questions().at(-1)).toHaveProperty(name);
    expect(onBackend()).toEqual(momentsIn(demonstrationRecords()));
  });

  it('asks again about a day that goes on after a journey to the west', async () => {
    jest.setSystemTime(new Date(`${TODAY}T00:30`));
    await ask('Daily', YESTERDAY);
    travelTo('America/Los_Angeles');
    // At 00:30 on the 23rd yesterday is over and may be remembered. In Los Angeles the same moment
    // is 19:30 on the 22nd, so the answer is no longer final and a second question goes out.
    await ask('Daily', YESTERDAY);
    expect(questions()).toHaveLength(2);
  });

  it("prints no records in a tester's build", async () => {
    jest.replaceProperty(buildSettings, 'ENV', 'qa');
    await syncOf(day(TODAY, ['10'], []));
    expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain(AT_TEN);
  });
});

// The prefix is part of the storage key, and it doesn't follow from the store: the flag of stress
// lies under `useHeartRateHistoryContext`. Another key would show the hint again to users who have
// seen it.
it.each([
  ['heartRate', 'AutomaticHeartRate', 'useHeartRateHistoryContext'],
  ['stress', 'StressSettings', 'useHeartRateHistoryContext'],
  ['movement', 'AutomaticActivityMonitor', 'useActivityMonitorContext'],
] as const)('shows the hint of %s once to each user', async (store, hint, prefix) => {
  const flag = `hasSeen${hint}Tooltip`;
  expect(now()[store].data).toHaveProperty(flag, false);
  // `Reflect.get` because the action's name is put together at run time.
  await act(async () => Reflect.get(now()[store].actions, `updateHasSeen${hint}Tooltip`)(true));
  expect(await Storage.getJsonData(`${prefix}-${flag}`)).toBe(true);
  await restart();
  expect(now()[store].data).toHaveProperty(flag, true);
  await app.signOut();
  expect(now()[store].data).toHaveProperty(flag, false);
});

describe('heart rate', () => {
  const sync = () => begin(now().heartRate.actions.syncHistoryData('1'))();
  const buckets = () => now().heartRate.data.today12HoursData;
  const emptyFrom = (first: number) =>
    Array.from({ length: 12 - first }, (_, index) => ({
      hour: 2 * (first + index),
      value: 0,
      min: 0,
      max: 0,
    }));

  it("merges today's hours in twos, and shows none of an earlier day", async () => {
    // Entry n is hour n. Hours 2 and 3 give (60 + 71) / 2 = 65.5, the lower minimum 52 and the
    // higher maximum 90; in hours 4 and 5 a 0 stands for nothing measured, so the other's 61 and
    // 80 are taken. Hour 6 has no partner and stays as it is.
    const chartData = [
      [60, 55, 66],
      [0, 0, 0],
      [60, 52, 70],
      [71, 58, 90],
      [64, 0, 80],
      [66, 61, 0],
      [75, 70, 85],
    ].map(([value, min, max]) => ({ value, min, max }));
    await Storage.storeJsonData('useHeartRateHistoryContext-todayHeartRateData', {
      data: { chartData },
      timestamp: new Date(),
    });
    await restart();
    const drawn = buckets();
    expect(drawn).toEqual([
      { hour: 0, value: 60, min: 55, max: 66 },
      { hour: 2, value: 65.5, min: 52, max: 90 },
      { hour: 4, value: 65, min: 61, max: 80 },
      { hour: 6, value: 75, min: 70, max: 85 },
      ...emptyFrom(4),
    ]);
    await act(async () => now().heartRate.actions.updateHasSeenAutomaticHeartRateTooltip(true));
    // An unrelated change must leave the same array in place, not just an equal one.
    expect(buckets()).toBe(drawn);

    jest.setSystemTime(new Date('2026-12-24T08:00'));
    await restart();
    expect(buckets()).toEqual(emptyFrom(0));
  });

  // Stored values of the wrong shape count as none, and mustn't stop the store from opening.
  it.each([{}, { data: null }, 5])('starts without figures when %j is stored for them', async (stored) => {
    await Storage.storeJsonData('useHeartRateHistoryContext-todayHeartRateData', stored);
    await restart();
    expect([now().heartRate.data.todayHeartRateData, buckets()]).toEqual([null, emptyFrom(0)]);
  });

  it('answers a year by its months, with other values only while it lasts', async () => {
    await sync();
    const { chartData } = await now().heartRate.actions.getAnnualHistory('2026-06-15');
    await now().heartRate.actions.getAnnualHistory('2025-06-15');
    expect(chartData[11]?.startDate).toBe('2026-12-01T00:00:00-03:00');
    // Whatever date of the year is given, the question starts at the first of January. The strict
    // comparison also shows that 2025 goes without the `other_values` key.
    expect(posted('/heart_rate_monitor_by_range').slice(1)).toStrictEqual([
      { start: '2026-01-01', range_type: 4, timezone_offset: -3, other_values: expect.any(Array) },
      { start: '2025-01-01', range_type: 4, timezone_offset: -3 },
    ]);
  });

  it('lists the readings between two moments', async () => {
    await sync();
    const start = dayjs(AT_TEN);
    const listed = await HeartRateHistoryService.getHistoryOnInterval(
      '1',
      start.toDate(),
      start.add(1, 'minute').toDate(),
    );
    // One minute holds a single record. With its `max` taken away the mapper falls back to the
    // rate itself, while `min` is kept.
    expect(
      HeartRateMapper.mapBackendHistoryToApp(listed.map((record) => ({ ...record, max: undefined }))),
    ).toEqual([
      {
        timestamp: start.toISOString(),
        value: listed[0]?.heartRate,
        max: listed[0]?.heartRate,
        min: listed[0]?.min,
      },
    ]);
  });

  it.each<[string, (answer: object) => object, object | null]>([
    [
      'reads null as nothing measured',
      (answer) => ({ ...answer, min: null, chart_data: null }),
      { min: 0, chartData: [] },
    ],
    ['refuses an answer without any figure', () => ({ title: 'Em manutenção' }), null],
  ])('%s', async (_, changed, expected) => {
    const answer = await HeartRate.getHeartRateByRange({ start: TODAY, range_type: 1, timezone_offset: -3 });
    // Replaces the next post alone, with an answer built from the one just received, so the first
    // case differs from it in the changed fields only.
    jest.spyOn(apiV4, 'post').mockResolvedValueOnce({ data: changed(answer) });
    const read = await now()
      .heartRate.actions.getDailyHistory(TODAY)
      .catch(() => null);
    expect(read).toEqual(expected && expect.objectContaining(expected));
  });
});

describe('daily movement', () => {
  const lastQuestion = () => posted<Record<string, unknown>>('/activity_monitor_by_range').at(-1) ?? {};
  const goalsAsked = () =>
    ['steps_goal', 'calories_daily_goal', 'exercise_time_daily_goal', 'steps_daily_goal'].map(
      (goal) => Object(lastQuestion()[`${goal}_other_values`])[0].value,
    );

  it("asks with the user's newest goals, and in a sync with its own of steps and exercise time", async () => {
    const ended = begin(now().movement.actions.syncHistoryData(250, 610, 45, 9));
    // The goals change after the sync was called and before its end is awaited.
    await act(async () => {
      const { user, movementReminder } = now();
      await user.actions.setGoals({ calories_goal: 700, exercise_time_goal: 50 }, false, false);
      const reminder = { ...movementReminder.data.movementReminder, stepPerHour: 400, movementTimeGoal: 10 };
      await movementReminder.actions.setMovementReminder(reminder, false, false);
    });
    await ended();
    // 250 and 45 are the sync's own; 700 and 10 are the newer ones of the stores, not the 610 and
    // 9 it was called with.
    expect(goalsAsked()).toEqual([250, 700, 45, 10]);

    await act(() => now().movement.actions.getDailyHistory(YESTERDAY));
    // Outside a sync the stores supply all four.
    expect(goalsAsked()).toEqual([400, 700, 50, 10]);
    expect(lastQuestion()).toHaveProperty('steps_other_values');
  });

  it.each([
    ['getDailyHistory', '2026-12-20', true],
    ['getWeeklyHistory', '2026-12-20', true],
    ['getDailyHistory', '2026-12-19', false],
    ['getMonthlyHistory', '2026-12-20', false],
  ] as const)(
    "on a Sunday, takes the answer of %s(%s) for today's figures: %s",
    async (query, date, isTaken) => {
      // The 20th is a Sunday, so the week starts on the same date as the day, and its answer is
      // taken too. The 19th is over, and a month's answer isn't taken.
      jest.setSystemTime(new Date('2026-12-20T10:00'));
      const data = await act(() => now().movement.actions[query](date));
      expect(now().movement.data.todayActivityMonitorData).toEqual(
        isTaken ? { data, timestamp: Date.now() } : null,
      );
    },
  );
});
