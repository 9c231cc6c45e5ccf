/*
 * Checks the app's side of the native bridge against a mocked watch module. The first group
 * replaces methods of `nativeWatchModule` with spies, then looks at what `BrevanoCore` passes to
 * them and what it makes of their answers. The second sends events through `DeviceEventEmitter`
 * and checks how `getNativeEventData` settles and cleans up. Timeouts run on Jest's fake clock, so
 * no test really waits.
 */
import { DeviceEventEmitter } from 'react-native';
import { system } from 'ui-kit/base';
import { BrevanoCore } from './BrevanoCore';
import { getNativeEventData } from './getNativeEventData';
import { nativeWatchModule } from './nativeWatchModule';

/** The native module's answers, and what it was asked. */
const native = (answers: Partial<typeof nativeWatchModule>) =>
  Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      jest.spyOn(nativeWatchModule, name as 'scan').mockImplementation(answer as () => void),
    ]),
  );

describe('BrevanoCore', () => {
  it('deletes what it is given under the kind of the first record, and nothing for an empty list', () => {
    const { deletedSavedData } = native({ deletedSavedData() {} });
    BrevanoCore.deletedSavedData([]);
    BrevanoCore.deletedSavedData([
      { category: 2, registered_at: '2026-12-24T08:00:00-03:00' },
      { category: 2, registered_at: '2026-12-24T08:30:00-03:00' },
    ]);
    // The exact list of calls shows both halves: one call for the two records, with 2 as their
    // kind, and none for the empty list.
    expect(deletedSavedData?.mock.calls).toEqual([
      [['2026-12-24T08:00:00-03:00', '2026-12-24T08:30:00-03:00'], 2],
    ]);
  });

  it('says when the watch took a setting, and why not', async () => {
    native({
      // Answers with a value on purpose, so that `toBeUndefined` below proves the value is
      // dropped.
      setGoalsV2: async () => 'accepted',
      setAlarm: async () => {
        throw new Error('no room');
      },
    });
    const goals = { steps: 1, calories: 1, distance: 1, exerciseTimeInMinutes: 1, movementTimeInHours: 1 };
    await expect(BrevanoCore.setGoalsV2(goals)).resolves.toBeUndefined();
    await expect(BrevanoCore.setAlarm([])).rejects.toThrow('no room');
  });

  it('gives up on a watch that never answers', async () => {
    jest.useFakeTimers();
    native({ getDeviceGoals: () => new Promise<never>(() => {}) });
    // The expectation is attached before the clock moves; otherwise the promise would reject with
    // nobody handling it.
    const answer = expect(BrevanoCore.getDeviceGoals()).rejects.toThrow();
    // The same 20000 ms as `PATIENCE` in BrevanoCore.ts, so the two change together. The async
    // variant also lets promise callbacks run between timers.
    await jest.advanceTimersByTimeAsync(20_000);
    await answer;
    jest.useRealTimers();
  });

  it('asks an iPhone for nothing that only Android has', async () => {
    const asked = native({
      checkDrawOverlaysPermission: async () => false,
      requestDrawOverlaysPermission() {},
      syncContactsOnWatch() {},
      onBluetoothPermissionChanged() {},
    });
    const ask = async () => {
      BrevanoCore.requestDrawOverlaysPermission();
      BrevanoCore.syncContactsOnWatch();
      BrevanoCore.onBluetoothPermissionChanged();
      return BrevanoCore.checkDrawOverlaysPermission();
    };
    jest.replaceProperty(system, 'isIos', true);
    // The mocked module would say false, so true can only come from the iPhone branch.
    expect(await ask()).toBe(true);
    for (const method of Object.values(asked)) expect(method).not.toHaveBeenCalled();
    jest.replaceProperty(system, 'isIos', false);
    expect(await ask()).toBe(false);
    // The spies count over both rounds, so one call each means that the iPhone round added none.
    for (const method of Object.values(asked)) expect(method).toHaveBeenCalledTimes(1);
  });
});

describe('getNativeEventData', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('gives everyone who waits the first answer, however late when there is no limit', async () => {
    // Two reads wait for one event, the first with the default limit and the second with an
    // explicit one.
    const reads = [getNativeEventData('history-sleep'), getNativeEventData('history-sleep', 20000)];
    jest.advanceTimersByTime(19999);
    // Null counts as an answer: it settles both reads, and the sleep data sent right after comes
    // too late for them.
    DeviceEventEmitter.emit('history-sleep', null);
    DeviceEventEmitter.emit('history-sleep', { historysleep: [] });
    expect(await Promise.all(reads)).toEqual([null, null]);
    // A limit of 0 means none, so this read outlasts the million milliseconds below.
    const late = getNativeEventData('history-sleep', 0);
    jest.advanceTimersByTime(1e6);
    DeviceEventEmitter.emit('history-sleep', { historysleep: [] });
    expect(await late).toEqual({ historysleep: [] });
    // No listener may stay behind once a read has settled.
    expect(DeviceEventEmitter.listenerCount('history-sleep')).toBe(0);
  });

  it('gives up at the limit', async () => {
    const read = getNativeEventData('history-stress', 20000);
    // The timer fires inside this call, yet the handler on the next line is still in time, because
    // no promise callback runs in between.
    jest.advanceTimersByTime(20000);
    await expect(read).rejects.toThrow('Timeout Error: getDataFromWatch - history-stress');
    expect(DeviceEventEmitter.listenerCount('history-stress')).toBe(0);
  });
});
