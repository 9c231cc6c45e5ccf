/*
 * Runs the app's sync against a simulated watch and backend, and looks at three things: the steps
 * it went through, the records that the backend holds and the commands that the watch was told.
 * Each test starts with a fresh account, a known settings document and a new app. It then pairs a
 * watch, disturbs the backend, the connection or the user's session, and lets time pass until the
 * sync is over. What the watch was told piles up in its memory until a look empties it, so the
 * tests take such a look before the part they measure.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { memoryOf } from 'simulator/watch/state';
import { watches } from 'simulator/watch/watches';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import {
  useExerciseContext,
  useGestureContext,
  usePedometerHistoryContext,
  useSleepHistoryContext,
  useUserContext,
} from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { ActivityMonitor } from '@/core/backend/ActivityMonitor';
import { Login } from '@/core/backend/Login';
import { type UserSettings, WatchSettings } from '@/core/backend/WatchSettings';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from '@/core/constants/deviceModels';
import { DEFAULT_MOVEMENT_REMINDER } from '@/core/constants/movementReminder';
import { EVERY_DAY } from '@/core/constants/repeatDays';
import { AvailableIntervalsEnum } from '@/core/constants/sedentarism';
import { SyncStep } from '@/core/constants/sync';
import { Storage } from '@/core/storage';
import { actionsOf } from '@/core/store';
import { crashReporting } from '@/platform/services/crashReporting';
import { useUserSettingsContext } from '@/stores/userSettings';
import { defaultPlatesOf } from '@/stores/watchSettings/plates';
import { Smartwatch } from '@/watch/Smartwatch';
import { KINDS, recordsOf, setUpPhone, startApp, UPLOADS } from '../../test/syncingApp';
import { answered, passInSteps, passUntil, SECOND } from '../../test/time';
import * as flags from './useFullSyncFlags';

// Reading gives nothing and keeping does nothing, so no state of an earlier run gets into these
// tests.
jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));
// One fixed place, so that no test waits for a permission or depends on where it runs.
jest.mock('@/platform/permissions/currentPosition', () => ({
  currentPosition: async () => ({ latitude: -23.56, longitude: -46.66 }),
}));

const { watch } = simulator;
const { SELA_GPS, SELA_SPORT, KOVA, KOVA_VESK, KOVA_VESK_GPS, KOVA_VESK_PIRO, KOVA_GPS, TARN } = DEVICE_MODEL;
/**
 * The steps as app.steps notes them, from rest back to rest. A sync that the watchdog ends lacks
 * the 3: [0, 1, 2, 4, 0].
 */
const WHOLE_SYNC = [0, 1, 2, 3, 4, 0];

/** The sedentary alert, the alarms and most models' exercises have no default: only who has some gets them. */
const DOCUMENT: UserSettings = {
  gesture_action: false,
  sedentarism_alert: { selectedItem: AvailableIntervalsEnum.HOUR, selectedDays: EVERY_DAY },
  reminders: [],
  exercise_change: defaultPlatesOf(KOVA_VESK),
};

/**
 * Runs beside the app and is read by app.more(). The exercise store is taken whole, so its value
 * changes with each live reading, which the last test relies on. Of the user settings it takes the
 * actions alone.
 */
const useMore = () => ({
  gesture: useGestureContext(),
  exercise: useExerciseContext(),
  steps: usePedometerHistoryContext(),
  sleep: useSleepHistoryContext(),
  settings: useUserSettingsContext(actionsOf),
  stepGoal: useUserContext(({ data }) => data.todayStepGoal),
  ...useLogoutHelper(),
});

let records: Awaited<ReturnType<typeof setUpPhone>>;
/**
 * Replaced by each restart, so read it anew and don't keep an old one: a killed app tells nothing
 * about the present one.
 */
let app: Awaited<ReturnType<typeof startApp<ReturnType<typeof useMore>>>>;
let reports: jest.SpyInstance;

const pair = (model: DeviceModel) => act(() => watch.pair(model));
/**
 * Kinds of which the account holds at least one record, in the order of KINDS, so that it compares
 * with a filtered KINDS.
 */
const uploadedKinds = () => KINDS.filter((kind) => recordsOf(records, kind).length > 0);
const until = (step: SyncStep) => passUntil(() => app.data().syncStep === step, 60 * SECOND);
/**
 * 60 seconds are more than the longest sync: about 3 until the watch is asked, 50 for the watchdog
 * and half a second to show the end.
 */
const untilOver = () => passUntil(() => !app.isSyncing(), 60 * SECOND);

/** The methods by which the model's watch was told something since the last look, in their order. */
function told(model: DeviceModel) {
  // Several simulated watches may be of one model, so the memories of all of them are joined.
  const memories = watches.filter((own) => own.model === model).map(memoryOf);
  // Keys keep the order in which they were first added: a method told twice shows once, at its
  // first place.
  const methods = memories.flatMap(({ settings }) => Object.keys(settings));
  // Emptied, so that the next look tells only what came after this one.
  for (const memory of memories) memory.settings = {};
  return methods;
}

/**
 * The stores begin anew while the phone's storage stays, so what is still there afterwards was
 * persisted. The connection drops and returns once the new app runs, so that it lives through the
 * connecting itself.
 */
async function restart(model: DeviceModel) {
  app.kill();
  app = await startApp(useMore);
  await act(async () => watch.dropConnection());
  await act(async () => watch.restoreConnection());
  await pair(model);
}

// The document has to be with the backend before the app starts and asks for it. The spy comes
// before the start as well, so that failures during it count too.
beforeEach(async () => {
  records = await setUpPhone();
  await WatchSettings.updateWatchSettings(DOCUMENT);
  reports = jest.spyOn(crashReporting, 'recordError');
  app = await startApp(useMore);
});

afterEach(() => app.kill());

describe('each model', () => {
  // The commands of the nine setters that every model has. Four of them tell the watch nothing.
  const FIRST = 'manageNotifications setHeartRateAutomaticCheck set12HourFormat setSedentaryMode setGoalsV2';
  const MOST = `${FIRST} setDistanceUnit setSportPlate`;
  // In the order of the KOVA_VESK list. Its setNotDisturb comes from the automatic setting; on
  // KOVA the same command comes from the plain one.
  const VESK = `${MOST} setMenstrual manageMusicOption setFindTelephoneControl setWalkReminder setAutomaticActivity
    setStressAutomaticCheck setWaterReminderV2 setNotDisturb setAutomaticSpo2Monitoring setHandWashingReminder
    setDeviceShortcuts setHeartRateMax`;
  // The six setters of ALWAYS_SENT, between the weather and the user's data, which frame a push.
  // It is used for membership alone, so its own order doesn't matter.
  const ALWAYS = `syncWeather setHeartRateAutomaticCheck setGoalsV2 manageMusicOption setFindTelephoneControl
    setStressAutomaticCheck setAutomaticSpo2Monitoring setUserInfo`.split(/\s+/);

  /** The kinds of records that it lacks, and the commands of a whole sync. */
  const SYNCS: Record<DeviceModel, [string[], string]> = {
    [SELA_GPS]: [['sleep', 'movement'], `syncWeather ${FIRST} setAlarm setGestureControl setUserInfo`],
    [SELA_SPORT]: [['movement'], `${MOST} setNotDisturb setAlarm setGestureControl setUserInfo`],
    [KOVA]: [
      ['movement'],
      `${MOST} setNotDisturb setAlarm setMenstrual manageMusicOption setFindTelephoneControl setGestureControl
        setUserInfo`,
    ],
    [KOVA_VESK]: [[], `syncWeather ${VESK} setUserInfo`],
    [KOVA_VESK_GPS]: [[], `syncWeather ${VESK} setAutomaticRespiratoryRateCheck setUserInfo`],
    [KOVA_GPS]: [
      [],
      `syncWeather ${MOST} setNotDisturb setAlarm setMenstrual manageMusicOption setFindTelephoneControl
        setWalkReminder setAutomaticActivity setGestureControl setUserInfo`,
    ],
    [TARN]: [
      ['calories', 'movement'],
      `syncWeather ${MOST} setAlarm setWalkReminder manageMusicOption setScreenTime setNotDisturb
        setWaterReminderV2 setAutomaticSpo2Monitoring setGestureControl setUserInfo`,
    ],
    [KOVA_VESK_PIRO]: [
      ['calories', 'movement'],
      `syncWeather ${FIRST} setDistanceUnit setMenstrual manageMusicOption setWalkReminder setFindTelephoneControl
        setAutomaticSpo2Monitoring setStressAutomaticCheck setUserInfo`,
    ],
  };

  it.each(DEVICE_MODELS)(
    '%s gives its records, and gets all its settings once and some every time',
    async (model) => {
      const [lacks, methods] = SYNCS[model];
      // Splits at any whitespace, since the longer lists run over line breaks.
      const all = methods.split(/\s+/);
      // Both spies are set before the pairing, so that a call made on connecting isn't missed.
      const gpsFiles = jest.spyOn(Smartwatch, 'updateAGPS');
      const alarms = jest.spyOn(Smartwatch, 'getAlarmV3');
      await pair(model);
      await app.sync();
      expect(app.steps).toEqual(WHOLE_SYNC);
      expect(app.data().wasSyncWhole).toBe(true);
      expect(uploadedKinds()).toEqual(KINDS.filter((kind) => !lacks.includes(kind)));
      // The exact order counts. The look also empties the memory, so that the second sync below is
      // measured by itself.
      expect(told(model)).toEqual(all);
      expect(gpsFiles.mock.calls.length > 0).toBe(model === KOVA_GPS);
      // These two get no setAlarm: their alarms are read from the watch instead of written to it.
      expect(alarms.mock.calls.length > 0).toBe(model === KOVA_VESK || model === KOVA_VESK_GPS);
      const { lastDateSyncFullUserSettings } = app.data();
      // The date of the full push is that of this sync, not of the pairing or of an earlier one.
      expect(lastDateSyncFullUserSettings).toBeGreaterThan(Date.now() - 2 * SECOND);

      await app.sync();
      // SELA_GPS gets nine commands at first, and four now: syncWeather,
      // setHeartRateAutomaticCheck, setGoalsV2 and setUserInfo.
      expect(told(model)).toEqual(all.filter((method) => ALWAYS.includes(method)));
      // A partial push leaves the date as it was, since it stands for the last full one.
      expect(app.data()).toMatchObject({ lastDateSyncFullUserSettings, wasSyncWhole: true });
      expect(reports).not.toHaveBeenCalled();
    },
  );
});

describe('the settings', () => {
  // The gesture tells the two kinds of push apart: it is in the full lists of the models used here
  // but not in ALWAYS_SENT. It can't serve for the KOVA_VESK models, which don't have it.
  const isFullSync = async (model: DeviceModel) => {
    told(model);
    await app.sync();
    return told(model).includes('setGestureControl');
  };

  it('go in full after each pairing and when the user wants it, also past a restart', async () => {
    await pair(SELA_GPS);
    expect(await isFullSync(SELA_GPS)).toBe(true);
    const before = app.data();
    await restart(SELA_GPS);
    // The date outlives the restart, and with it the knowledge that this watch has its settings.
    // Whether the last sync was whole does not.
    expect(app.data()).toEqual({ ...before, wasSyncWhole: false });
    expect(await isFullSync(SELA_GPS)).toBe(false);
    // The stores take them all the same.
    expect(app.more().gesture.data.gestureEnabled).toBe(false);

    // Unpairing clears the date, so the next watch starts without one and gets everything.
    await act(async () => app.pairing.disconnectDevice());
    await restart(KOVA);
    expect(app.data().lastDateSyncFullUserSettings).toBeNull();
    expect(await isFullSync(KOVA)).toBe(true);

    // The user's wish is persisted too: the sync after the restart is full although the watch has
    // had its settings.
    await act(async () => app.actions.updateAlwaysSyncFullUserSettings(true));
    await restart(KOVA);
    expect(await isFullSync(KOVA)).toBe(true);
  });

  it.each([
    ['another watch that is paired over it', SELA_SPORT],
    ['the same one when it is paired anew', KOVA],
  ])('go in full to %s', async (_, next) => {
    await pair(KOVA);
    expect(await isFullSync(KOVA)).toBe(true);
    expect(await isFullSync(KOVA)).toBe(false);
    // The first watch isn't unpaired here. The second pairing alone has to clear the date, even
    // when the address is the same.
    await act(async () => watch.dropConnection());
    const address = watches.find(({ model }) => model === next)?.address ?? '';
    await act(async () => app.pairing.pairDevice(address, next));
    await act(async () => watch.restoreConnection());
    await passInSteps(5 * SECOND);
    expect(await isFullSync(next)).toBe(true);
    // Full once, then partial again: the pairing counts for a single push.
    expect(await isFullSync(next)).toBe(false);
  });

  it.each([
    ['saves another', () => answered(() => app.more().settings.setScreenTimeInUserSettings(20))],
    ['starts the app anew', () => restart(KOVA)],
  ])('go in full once when their user has changed one on his other phone and %s here', async (_, meet) => {
    await pair(KOVA);
    expect(await isFullSync(KOVA)).toBe(true);
    await meet();
    // Control: meeting a document that nobody else has changed doesn't cause a full push.
    expect(await isFullSync(KOVA)).toBe(false);
    // Keeps the screen time of 20 that the first case saves, so that there the gesture and the
    // goal are what differs.
    const elsewhere = { ...DOCUMENT, screen_time: 20, gesture_action: true, steps_goal: 9000 };
    // Goes straight to the backend, past the app's stores, as a change from another phone would.
    await answered(() => WatchSettings.updateWatchSettings(elsewhere));
    // Only now does the app meet the foreign change, with the answer to its own save or with the
    // load at its start.
    await meet();
    await passInSteps(SECOND);
    expect(await isFullSync(KOVA)).toBe(true);
    expect(app.more().gesture.data.gestureEnabled).toBe(true);
    expect(app.more().stepGoal).toBe(9000);
    // The full push has taken in the foreign change, so it isn't made up for twice.
    expect(await isFullSync(KOVA)).toBe(false);
  });

  it.each([SyncStep.WATCH_SYNCED, SyncStep.SENT_API])(
    'do not count as handed over when the watch was away from step %i on',
    async (step) => {
      await pair(KOVA);
      await app.startSync();
      await until(step);
      await act(async () => watch.dropConnection());
      // The watch is back before the last setting.
      if (step === SyncStep.SENT_API) await act(async () => watch.restoreConnection());
      await untilOver();
      // A push through which the watch wasn't in reach all the time leaves no date, even when the
      // connection came back before its end. The next sync therefore sends everything again.
      expect(app.data().lastDateSyncFullUserSettings).toBeNull();
      await act(async () => watch.restoreConnection());
      expect(await isFullSync(KOVA)).toBe(true);
    },
  );

  it('do not count as handed over to a watch that answers none of them', async () => {
    await pair(KOVA);
    await app.startSync();
    await until(SyncStep.SENT_API);
    // Still connected, so the push can't tell from the connection that nothing arrives.
    watch.staySilent();
    // Longer than any sync takes, the watchdog's time included.
    await passInSteps(90 * SECOND);
    expect(app.data().lastDateSyncFullUserSettings).toBeNull();
    watch.staySilent(false);
    expect(await isFullSync(KOVA)).toBe(true);
  });

  it('go on past one that fails, and tell their progress', async () => {
    const onProgress = jest.fn();
    const push = () =>
      app.actions.syncUserSettings({ userSettings: DOCUMENT, shouldRunFullSync: true, onProgress });
    // With no watch paired there is nothing to push to, and no progress is told either.
    await push();
    expect(onProgress).not.toHaveBeenCalled();

    await pair(SELA_GPS);
    // A rejection in the shape of a backend's answer, without a message: its title has to become
    // the text of the report.
    jest.spyOn(Smartwatch, 'setHeartRateAutomaticCheck').mockRejectedValue({ data: { title: 'Ocupado' } });
    // Not awaited, since the push needs time to pass, which happens on the next line.
    await act(async () => void push());
    await passInSteps(5 * SECOND);
    // SELA_GPS has 9 + 2 = 11 setters. Progress is told before the first and after each, the
    // failed one included: [0, 11], [1, 11] and so on to [11, 11], which makes 12 calls.
    expect(onProgress.mock.calls).toEqual(Array.from({ length: 12 }, (_, done) => [done, 11]));
    expect(reports.mock.calls).toEqual([
      [new Error('Ocupado'), 'WatchSettings: -> setHeartRateAutomaticCheckFromUserSettings'],
    ]);
    // The gesture is the last in the list, so its arrival shows that the push went on past the
    // failure.
    expect(watch.settings.setGestureControl).toEqual([false]);
    // One refused setting doesn't keep the push from counting as handed over, unlike a watch that
    // answers none.
    expect(app.data().lastDateSyncFullUserSettings).not.toBeNull();
  });

  it.each([0, 3 * SECOND])(
    'keep what the user changes meanwhile, when its save takes %i ms',
    async (delay) => {
      await pair(SELA_GPS);
      await app.startSync();
      // Notifications come first and the gesture last, so the change below falls between the start
      // of the push and the gesture's turn.
      await passUntil(() => watch.settings.manageNotifications);
      backend.disturb({ path: '/user/settings', delay });
      await act(async () => void app.more().gesture.actions.setGestureControl(true));
      await untilOver();
      expect(app.more().gesture.data.gestureEnabled).toBe(true);
      // The document said false when the push began. The watch must end with the user's newer
      // choice, whether the save was quick or still under way.
      expect(watch.settings.setGestureControl).toEqual([true]);
    },
  );

  it('keep the goal that the user changes while the watch is asked for its own', async () => {
    const asked = jest.spyOn(Smartwatch, 'getDeviceGoals');
    await pair(KOVA_VESK_GPS);
    await app.startSync();
    // The change has to fall after the question to the watch, or the test would show nothing about
    // an older answer that comes in later.
    await passUntil(() => asked.mock.calls.length > 0);
    await act(async () => void app.user.setGoals({ steps_goal: 9000 }));
    await untilOver();
    expect(watch.settings.setGoalsV2).toMatchObject([{ steps: 9000 }]);
  });

  it('keep the goal that was changed while the watch, which has its own, was out of reach', async () => {
    await pair(KOVA_VESK_GPS);
    await act(async () => watch.dropConnection());
    // The watch is away, so the action may reject. What counts here is that the goal is kept for
    // the next sync.
    await act(async () => void app.user.setGoals({ calories_goal: 800 }).catch(() => {}));
    await passInSteps(SECOND);
    await act(async () => watch.restoreConnection());
    await app.sync();
    // The watch comes back with a goal of its own, and the user's 800 has to win over it.
    expect(watch.settings.setGoalsV2).toMatchObject([{ calories: 800 }]);
  });
});

describe('a sync', () => {
  it("leaves today's steps and last night in their histories, past a restart too", async () => {
    const today = new Date();
    const histories = async () => {
      const { steps, sleep } = app.more();
      return [
        await steps.actions.getWeeklyHistory(today),
        await sleep.actions.getDailyHistory(today),
      ] as const;
    };
    await pair(KOVA);
    await app.sync();
    const before = await histories();
    expect(before[0].pedometerChartData[4]?.value).toBeGreaterThan(0);
    expect(before[1].totalSleepTime).toBeGreaterThan(0);
    app.kill();
    app = await startApp(useMore);
    // The test starts no second sync, so the new app has to find the same histories without one.
    expect(await histories()).toEqual(before);
  });

  it.each([UPLOADS.oxygen, UPLOADS.steps])('reports why the backend refused %s', async (path) => {
    await pair(KOVA);
    backend.disturb({ path, status: 500 });
    await app.sync();
    // The report carries the backend's own text instead of a bare status.
    expect(reports.mock.lastCall).toEqual([new Error('Serviço indisponível no momento.'), undefined]);
  });

  it.each(KINDS)("isn't whole when the backend refuses its %s, and is with the next one", async (kind) => {
    await pair(KOVA_VESK_GPS);
    backend.disturb({ path: UPLOADS[kind], status: 500 });
    await app.sync();
    expect(app.data().wasSyncWhole).toBe(false);
    // Without a number of times a disturbance hits one request, so the second sync gets through.
    await app.sync();
    expect(app.data().wasSyncWhole).toBe(true);
  });

  it('goes on to the settings at the first failure, and leaves the other kinds to finish', async () => {
    await pair(KOVA);
    backend.disturb({ path: UPLOADS.stress, status: 500 });
    // The stress upload fails at once, while the heart rate is still on its way for 20 seconds.
    backend.disturb({ path: UPLOADS.heartRate, delay: 20 * SECOND });
    await app.sync();
    expect(app.steps).toEqual(WHOLE_SYNC);
    expect(watch.settings.setGestureControl).toEqual([false]);
    expect(reports).toHaveBeenCalledTimes(1);
    // The sync is over before the slow upload is. That one isn't cancelled, and arrives below.
    expect(uploadedKinds()).not.toContain('heartRate');
    await passInSteps(20 * SECOND);
    expect(uploadedKinds()).toContain('heartRate');
  });

  it('ends without settings and movement while nobody has told the document', async () => {
    app.kill();
    // The phone's copy has to go while no app runs, and the backend refuses it nine times: the new
    // app can get the document from neither.
    await Storage.removeData('watchsettings');
    backend.disturb({ path: '/user/settings', status: 500, times: 9 });
    app = await startApp(useMore);
    await pair(KOVA_GPS);
    await app.sync();
    // Without a document no setting goes out, not even those of a partial push, rather than
    // defaults that might overwrite the user's own.
    expect(told(KOVA_GPS)).toEqual(['syncWeather']);
    expect(uploadedKinds()).toEqual(KINDS.filter((kind) => kind !== 'movement'));
  });

  // Without goals the defaults apply. In the second case the reminder's 300 steps per hour become
  // steps_goal and its 9 becomes steps_daily_goal, while a calorie goal of 0 stays 0 instead of
  // falling back to 500.
  it.each([
    [{}, { steps_goal: 572, calories_daily_goal: 500, exercise_time_daily_goal: 30, steps_daily_goal: 12 }],
    [
      {
        calories_goal: 0,
        exercise_time_goal: 45,
        movement_reminder: { ...DEFAULT_MOVEMENT_REMINDER, stepPerHour: 300, movementTimeGoal: 9 },
      },
      { steps_goal: 300, calories_daily_goal: 0, exercise_time_daily_goal: 45, steps_daily_goal: 9 },
    ],
  ])('sends the movement with the goals of the document (%#)', async (document, goals) => {
    await WatchSettings.updateWatchSettings(document);
    const upload = jest.spyOn(ActivityMonitor, 'sendActivityMonitorToService');
    await pair(KOVA_GPS);
    await app.sync();
    // As text, so that a goal is found at whatever depth of the upload it stands.
    const sent = JSON.stringify(upload.mock.lastCall);
    // The word boundary ends the number: a goal of 30 must not be met by 300.
    for (const [name, goal] of Object.entries(goals))
      expect(sent).toMatch(new RegExp(`"${name}":${goal}\\b`));
  });

  it('does its work past the watchdog, but neither moves nor ends the next one', async () => {
    await pair(SELA_GPS);
    // Two seconds more than the watchdog's 50, so the sync is ended while this upload still waits.
    backend.disturb({ path: UPLOADS.heartRate, delay: 52 * SECOND });
    await app.sync(60 * SECOND);
    expect(app.steps).toEqual([0, 1, 2, 4, 0]);
    backend.disturb({ path: UPLOADS.stress, delay: 30 * SECOND });
    await app.startSync();
    // By now the late upload of the first sync is through, but the second sync still waits 10
    // seconds more for its stress upload.
    await passInSteps(20 * SECOND);
    // Sent by the first sync, after the watchdog had ended it: the second one hasn't got to its
    // settings.
    expect(watch.settings.setGestureControl).toEqual([false]);
    // Counted from the 0 with which the first sync ended. Had the late one moved the steps, a 3
    // would already stand here.
    expect(app.steps.slice(4)).toEqual([0, 1, 2]);
    await untilOver();
    expect(app.steps.slice(4)).toEqual(WHOLE_SYNC);
  });

  describe('whose watch is unpaired', () => {
    const unpair = () => act(async () => app.pairing.disconnectDevice());

    it.each([SyncStep.STARTED, SyncStep.WATCH_SYNCED])('at step %i makes way for the next', async (step) => {
      await pair(KOVA);
      await app.startSync();
      await until(step);
      await unpair();
      await passInSteps(5 * SECOND);
      await pair(SELA_GPS);
      await app.sync();
      // The last six steps are those of the new sync. What the broken one noted before them
      // doesn't matter.
      expect(app.steps.slice(-WHOLE_SYNC.length)).toEqual(WHOLE_SYNC);
      expect(told(SELA_GPS)).toContain('setGestureControl');
    });

    it.each([KOVA, SELA_GPS])('neither deletes nor sets anything on a %s paired since', async (next) => {
      await pair(KOVA);
      // A first, undisturbed sync, so that the one under test isn't the first push to this watch.
      await app.sync();
      // The second upload is the one after which records are deleted.
      for (const path of [UPLOADS.heartRate, UPLOADS.exercises])
        backend.disturb({ path, delay: 10 * SECOND });
      await app.startSync();
      await until(SyncStep.WATCH_SYNCED);
      await passInSteps(2 * SECOND);
      // About two seconds into uploads that take ten, so the old sync still has its deletions and
      // settings ahead.
      await unpair();
      await passInSteps(SECOND);
      await pair(next);
      // Drops what the pairing and the earlier syncs told, above all when the next watch is the
      // same model.
      told(next);
      const deletions = jest.spyOn(BrevanoCore, 'deletedSavedData');
      // Enough for both delayed answers to arrive and for the old sync to act on them, if it did.
      await passInSteps(20 * SECOND);
      expect(told(next)).toEqual([]);
      expect(deletions).not.toHaveBeenCalled();
    });
  });

  // One moment before the settings and one amid them: the sync has to stop in either half.
  describe.each([
    ['the watch is read', () => until(SyncStep.WATCH_SYNCED)],
    ['the settings go to the watch', () => passUntil(() => watch.settings.manageNotifications)],
  ])('whose user leaves while %s', (_, moment) => {
    // Everything the phone has stored, values included, but for keys that contain one of the
    // ignored parts.
    async function stored(ignored: string[]) {
      const keys = await AsyncStorage.getAllKeys();
      return AsyncStorage.multiGet(keys.filter((key) => !ignored.some((part) => key.includes(part))));
    }

    it.each([
      ['by signing out', () => app.more().clearStateAfterLogoutOrDeletion(), []],
      // His watch stays paired, and what it tells stays until another user signs in.
      ['by being thrown out', () => app.user.logout(), ['gpsUpdate', 'useWatchInfoContext', 'heard']],
    ])('%s leaves nothing more behind', async (_, leave, stays) => {
      await pair(KOVA_GPS);
      // Not what the document says, so that it shows when that is applied.
      await act(() => app.more().gesture.actions.setGestureControl(true, false, false));
      await app.startSync();
      await moment();
      await act(async () => {
        await Login.signOut();
        await leave();
      });
      // With a token that the backend would take.
      await Login.signIn('demo@orvalen.example', 'Orvalen2026');
      // Taken after signing in again, so that what the login itself stores doesn't count as left
      // behind.
      const left = { kinds: uploadedKinds(), storage: await stored(stays) };
      // What was on its way to the watch arrives.
      await passInSteps(SECOND / 4);
      // Commands already under way at the sign-out may still arrive. Only what is sent after them
      // would be wrong.
      told(KOVA_GPS);
      // Past the watchdog's time too, so that neither the sync nor its end can still write
      // something.
      await passInSteps(60 * SECOND);
      expect({ kinds: uploadedKinds(), storage: await stored(stays) }).toEqual(left);
      expect(told(KOVA_GPS)).toEqual([]);
      // The document says false. True shows that the abandoned sync didn't apply it to the store.
      expect(app.more().gesture.data.gestureEnabled).toBe(true);
      expect(app.isSyncing()).toBe(false);
      // Stopping because the user has left is no failure, and isn't reported as one.
      expect(reports).not.toHaveBeenCalled();
    });
  });
});

it('is not drawn again by the live values of an exercise', async () => {
  await pair(KOVA_GPS);
  await act(async () => watch.startExercise());
  await passInSteps(5 * SECOND);
  // Once for each drawing of the store.
  const drawings = jest.spyOn(flags, 'useFullSyncFlags');
  const before = app.more().exercise;
  await passInSteps(10 * SECOND);
  // The exercise store did change meanwhile, so the silence of the sync's store below isn't due to
  // a lack of live values.
  expect(app.more().exercise).not.toBe(before);
  expect(drawings).not.toHaveBeenCalled();
  await app.startSync();
  await until(SyncStep.STARTED);
  // The counterpart: a sync does draw the store again, which shows that the spy is able to notice
  // it.
  expect(drawings).toHaveBeenCalled();
});
