import type { NativeEvents } from '@/bridge/nativeEvents';

const mockKept = new Map<string, string>();
jest.mock('../keeper', () => ({
  readKept: async (name: string) => JSON.parse(mockKept.get(name) ?? 'null') ?? undefined,
  keep: async (name: string, value: unknown) => void mockKept.set(name, JSON.stringify(value)),
}));

/** The app and its watch module, as they are after a start of the phone's process. */
function start() {
  jest.resetModules();
  const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  const { simulatedWatch: watch } = require('.') as typeof import('.');
  return {
    watch,
    controls: (globalThis.simulator as Simulator).watch,
    /** The payloads of an event from now on. */
    heard<Name extends keyof NativeEvents>(name: Name) {
      const payloads: NativeEvents[Name][] = [];
      DeviceEventEmitter.addListener(name, (payload) => payloads.push(payload));
      return payloads;
    },
  };
}

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** A started module, connected with the watch of the model. */
async function startWith(model: string) {
  const started = start();
  const address = started.controls.watches.find((watch) => watch.model === model)?.address ?? '';
  await Promise.all([started.watch.initIDOSDK(), pass(1)]);
  started.watch.pairDevice(address, model);
  await pass(8);
  return started;
}

beforeEach(() => {
  mockKept.clear();
  jest.useFakeTimers({ now: new Date('2026-12-26T15:20:00') });
});
afterEach(() => jest.useRealTimers());

test('a scan finds one watch of each model, and each can be connected and disconnected', async () => {
  const { watch, controls, heard } = start();
  const found = heard('scanned-device');
  const states = heard('connect-state-changed');
  watch.scan();
  await pass(10);
  const models = new Map(found.map(({ deviceId, name }) => [name, deviceId]));
  expect([...models.keys()]).toEqual([...controls.watches.map(({ model }) => model), 'Fone de ouvido']);

  for (const { model } of controls.watches) {
    watch.pairDevice(models.get(model) ?? '', model);
    await pass(8);
    watch.disconnectCurrentDevice();
    await pass(1);
  }
  expect(states.map(({ state }) => state)).toEqual(controls.watches.flatMap(() => [1, 2, 0]));
});

test('a watch remembers its settings and what was deleted on it when the phone starts anew', async () => {
  const first = await startWith('Orvalen Kova GPS');
  const before = first.heard('history-stress');
  first.watch.getHistoryStress(3);
  const alarms = [{ enable: true, position: '1', hour: 7, minute: 5, repeat: '1111100', type: 0 }];
  await Promise.all([first.watch.setAlarm(alarms as Parameters<typeof first.watch.setAlarm>[0]), pass(2)]);
  const readings = before[0]?.historystress[0]?.items.avgValues ?? [];
  first.watch.deletedSavedData([readings[3]?.timestamp ?? ''], 2);
  await pass(1);

  const second = await startWith('Orvalen Kova GPS');
  const after = second.heard('history-stress');
  const reminders = second.heard('history-reminders');
  second.watch.getHistoryStress(3);
  second.watch.getAlarmV3();
  await pass(2);
  expect(reminders).toEqual([{ lembretes: alarms }]);
  expect(after[0]?.historystress[0]?.items.avgValues).toEqual(readings.filter((_, index) => index !== 3));
  expect(await second.watch.getLastDeviceLocation()).toEqual([
    expect.objectContaining({ name: 'Orvalen Kova GPS', isCurrentDevice: true }),
  ]);
});

test('the records grow with the clock, and what was measured stays as it was', async () => {
  const { watch, heard } = await startWith('Kova Vesk');
  const days = heard('history-heart-rate');
  watch.getHistoryHeartRate(3);
  await pass(3 * 3600);
  watch.getHistoryHeartRate(3);
  await pass(1);
  const [before = [], after = []] = days.map(({ historyheartrate }) =>
    historyheartrate.flatMap(({ items }) => items.avgValues),
  );
  expect(after.length).toBeGreaterThan(before.length + 30);
  expect(after.slice(0, before.length)).toEqual(before);
});

test('an exercise goes on while the connection is lost, and is kept when it ends', async () => {
  const { watch, controls, heard } = await startWith('Orvalen Tarn');
  const states = heard('connect-state-changed');
  const updates = heard('activity-update-v2');
  const completed = heard('activity-completed-v2');
  watch.startActivityByTypeV2({ type: 2, locationEnabled: true });
  await pass(61);
  expect(updates.at(-1)?.secondsDuration).toBe(60);

  controls.dropConnection();
  const heardUntilThen = updates.length;
  await pass(300);
  expect(updates).toHaveLength(heardUntilThen);
  controls.restoreConnection();
  await pass(60);
  expect(states.map(({ state }) => state)).toEqual([3, 1, 2]);
  expect(updates.at(-1)?.secondsDuration).toBe(420);
  expect(updates.at(-1)?.paceByKm).toHaveLength(2);

  watch.stopActivityV2();
  await pass(1);
  const exercise = completed[0];
  expect(exercise?.gpsDistanceInMeters).toBeGreaterThan(1000);
  expect(exercise?.locations?.length).toBeGreaterThan(100);

  const histories = heard('history-activity-v2');
  watch.getHistoryActivityV2();
  await pass(1);
  expect({ ...histories[0]?.historyactivity.at(-1), status: 5 }).toEqual(exercise);
  const formerRun = histories[0]?.historyactivity.find(({ type }) => type === 2);
  expect(Object.keys(exercise ?? {})).toEqual(expect.arrayContaining(Object.keys(formerRun ?? {})));
  watch.deletedSavedData([exercise?.startDate ?? ''], 1);
  await pass(1);
  watch.getHistoryActivityV2();
  await pass(1);
  expect(histories[1]?.historyactivity).toEqual(histories[0]?.historyactivity.slice(0, -1));
});

test('a day of a running plan passes through its actions and ends by itself', async () => {
  const { watch, heard } = await startWith('Kova Vesk GPS');
  const actions = heard('running-plan-action-status');
  const completed = heard('running-plan-activity-completed');
  const errors = heard('running-plan-activity-error');
  const day = { date: '2026-12-26', title: '', distanceInMeters: 500, actionNumCount: 2 };
  const [walk, run] = [
    { actionType: 1, timeInSeconds: 60, lowHeart: 90, highHeart: 115 },
    { actionType: 2, timeInSeconds: 120, lowHeart: 120, highHeart: 140 },
  ] as const;
  watch.startRunningPlanActivity(day, '', 1);
  await pass(2);
  expect(errors).toEqual([{ errorCode: 5 }]);

  watch.startRunningPlanActivity({ ...day, actionContent: [walk, run] }, '', 1);
  await pass(100);
  expect(actions.map(({ actionType, currentLap }) => [actionType, currentLap])).toEqual([
    [1, 1],
    [2, 2],
  ]);
  expect(completed).toEqual([]);
  await pass(100);
  expect(completed).toEqual([expect.objectContaining({ status: 0, secondsDuration: 180 })]);
});

test('a firmware transfer that breaks off leaves the watch waiting for the next one', async () => {
  const { watch, controls, heard } = await startWith('Kova Vesk');
  const states = heard('connect-state-changed');
  const reports = heard('firmware-status-v2');
  const versions = heard('firmware-info');
  const files = [{ fileUrl: 'https://files.example/kova-vesk-2.3.0-a.bin', md5: '' }];

  controls.failNextTransfer('sending');
  watch.updateFirmwareSequential(files);
  await pass(20);
  expect(reports.at(-1)?.status).toBe(3);
  expect(states.map(({ state }) => state)).toEqual([-2]);

  watch.updateFirmwareSequential(files);
  await pass(20);
  expect(reports.at(-1)?.status).toBe(6);
  expect(states.at(-1)?.state).toBe(2);
  watch.getFirmwareInfo();
  await pass(1);
  expect(versions).toEqual([{ version: '2.3.0' }]);
});

test('a watch that says nothing refuses a setting in the end', async () => {
  const { watch, controls } = await startWith('selaSport');
  controls.staySilent();
  const setting = expect(watch.setGestureControl(true)).rejects.toThrow();
  await pass(10);
  await setting;
});
