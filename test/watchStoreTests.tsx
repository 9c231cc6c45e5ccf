/*
 * Runs the pairing and watch info stores through one suite that works with a simulated watch or
 * with a double behind the bridge. Native events reach the stores through `DeviceEventEmitter`,
 * and a listener here records them in `said`, from which `watchSays` takes them in order. The
 * clock is fake, so timeouts and delayed answers happen only when a test lets time pass. Storage
 * is cleared before each test but kept within it, which is how a second `startApp` stands for a
 * restart.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { BrevanoFirmwareUpgradeStatus, deviceConnectStates } from '@/bridge/codes';
import { type NativeEvents, nativeEvents } from '@/bridge/nativeEvents';
import { sleep } from '@/core/async';
import { Api } from '@/core/backend/Api';
import { buildSettings } from '@/core/buildSettings';
import { DEVICE_MODEL, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { MainStoreContext } from '@/core/store';
import { alarmSound } from '@/platform/alerts/alarmSound';
import { PairingStoreProvider, usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { useWatchInfoContext, WatchInfoStoreProvider } from '@/watch/watchInfo';
import { pass } from './time';

/**
 * `DEVICE_MODEL` can hold null among its values, and null is no watch to pair.
 */
const MODELS = Object.values(DEVICE_MODEL).filter((model) => model !== null);

/** None where a double stands behind the bridge. */
const simulated = (): Partial<Simulator>['watch'] => globalThis.simulator?.watch;

/**
 * Without a simulated watch of this model, all models share the one fallback address. A test that
 * needs distinct ids from a double has to supply them itself.
 */
const addressOf = (model: string) =>
  simulated()?.watches.find((watch) => watch.model === model)?.address ?? 'D4:3B:0A:51:10:01';

/**
 * What is raised here also lands in `said`, so a later `watchSays` can match it.
 */
const raise = <Name extends keyof NativeEvents>(name: Name, payload?: NativeEvents[Name]) =>
  act(async () => DeviceEventEmitter.emit(name, payload));

/** What the watch module has said and no test has waited for yet. */
let said: { name: string; payload: unknown }[] = [];
// Registered once, when the module loads. The callback reads the variable `said` at each event, so
// it goes on working after the list is replaced by a new one.
for (const name of Object.values(nativeEvents))
  DeviceEventEmitter.addListener(name, (payload) => said.push({ name, payload }));

/** Lets time pass until the simulated watch says this. A mere double of it never would: there it is said for it. */
async function watchSays<Name extends keyof NativeEvents>(name: Name, payload?: NativeEvents[Name]) {
  // The listener records this at once, so with a double the loop below ends without any time
  // passing.
  if (!simulated()) await raise(name, payload);
  // Only the keys given in `payload` are compared, with `===`; without a payload the first event
  // of that name matches. `Object()` lets an event with a null or undefined payload be compared
  // without throwing.
  const index = () =>
    said.findIndex(
      (own) =>
        own.name === name &&
        Object.entries(payload ?? {}).every(([key, value]) => Object(own.payload)[key] === value),
    );
  // Fake time moves in steps of 250 ms, so that the stores can react between them. The error comes
  // after 30250 ms, as the step at exactly 30000 is still taken.
  for (let waited = 0; index() < 0; waited += 250) {
    if (waited > 30000) throw new Error(`The watch never said ${name} ${JSON.stringify(payload)}.`);
    await pass(250);
  }
  // Drops the match and whatever came before it. Waits must therefore follow the order in which
  // the watch speaks: after waiting for `connected`, an earlier `connecting` can no longer be
  // found.
  said = said.slice(index() + 1);
}

const connectionBecomes = (state: keyof typeof deviceConnectStates) =>
  watchSays('connect-state-changed', { state: deviceConnectStates[state] });

/** What happens to the simulated watch. */
const happens = (control: 'dropConnection' | 'restoreConnection' | 'staySilent') =>
  act(async () => simulated()?.[control]());

/**
 * Pairing is the outer provider, so the watch info store can read its context but not the other
 * way round.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <PairingStoreProvider>
    <WatchInfoStoreProvider>
      <MainStoreContext value={true}>{children}</MainStoreContext>
    </WatchInfoStoreProvider>
  </PairingStoreProvider>
);

function startApp() {
  const syncStatuses: unknown[] = [];
  const { result, unmount } = renderHook(
    () => {
      const watchInfo = useWatchInfoContext();
      // Notes a status only when it differs from the last one, as seen by a render. The first
      // entry is thus the status at start, and one that is replaced before a render leaves no
      // trace.
      if (syncStatuses.at(-1) !== watchInfo.data.syncStatus) syncStatuses.push(watchInfo.data.syncStatus);
      return { pairing: usePairingContext(), watchInfo };
    },
    { wrapper },
  );
  const { pairing, watchInfo } = result.current;
  // The actions are those of the first render and are not read again, so they have to keep working
  // after later renders. `data` does read the latest render; where both stores have a key, watch
  // info's value wins.
  return {
    ...pairing.actions,
    ...watchInfo.actions,
    data: () => ({ ...result.current.pairing.data, ...result.current.watchInfo.data }),
    syncStatuses,
    close: unmount,
  };
}

type App = ReturnType<typeof startApp>;

/**
 * Skips over `connecting`, which `watchSays` discards together with the other events before
 * `connected`.
 */
async function pair(app: App, model: (typeof MODELS)[number]) {
  await act(async () => app.pairDevice(addressOf(model), model));
  await connectionBecomes('connected');
}

async function startAppWith(model: (typeof MODELS)[number]) {
  const app = startApp();
  await pair(app, model);
  return app;
}

/** What the watch's stores do, whatever stands behind the bridge. */
export function testWatchStores() {
  beforeEach(async () => {
    // The date matters to the tests of today's steps and sleep, which count 26 December as today.
    jest.useFakeTimers({ now: new Date('2026-12-26T15:20:00') });
    await AsyncStorage.clear();
    jest.replaceProperty(buildSettings, 'ENV', 'release');
    jest.spyOn(console, 'log').mockImplementation();
    jest.spyOn(Api.User, 'updateUserSmartWatchPaired').mockResolvedValue();
    // No firmware is on offer unless a test replaces this answer.
    jest.spyOn(Api.Firmware, 'getLatestFirmwareInfoFromService').mockRejectedValue('none');
    said = [];
  });

  afterEach(() => {
    // Comes before the real timers return, so the simulator is reset while the fake clock still
    // runs. With a double there is nothing to reset.
    act(() => simulated()?.reset());
    jest.useRealTimers();
  });

  it.each(MODELS)('finds, pairs, loses, syncs and forgets a %s, also after a restart', async (name) => {
    let app = startApp();
    app.setSelectedDeviceForPairing(name);

    await act(async () => app.scanDevice());
    const deviceId = addressOf(name);
    await watchSays('scanned-device', { deviceId, name });
    expect(app.data().selectedDeviceList).toEqual([{ deviceId, name }]);

    await act(async () => app.pairDevice(deviceId, name));
    await connectionBecomes('connecting');
    // The model becomes the last paired one only once the connection stands, not when pairing is
    // asked for.
    expect(app.data()).toMatchObject({ pairState: 'SEARCHING', lastPairedDeviceModel: null });
    await connectionBecomes('connected');
    expect(app.data()).toMatchObject({ pairState: 'CONNECTED', lastPairedDeviceModel: name });

    await happens('dropConnection');
    await connectionBecomes('disconnect');
    // A lost connection leaves the watch remembered, so the state is SEARCHING; only forgetting
    // it, at the end of this test, gives DISCONNECTED.
    expect(app.data().pairState).toBe('SEARCHING');
    await happens('restoreConnection');
    await connectionBecomes('connected');
    expect(app.data().pairState).toBe('CONNECTED');

    await act(async () => app.startSync());
    await pass(3000);
    await watchSays('sync-started');
    await watchSays('sync-finished');
    await act(async () => app.stopSync());
    expect(app.syncStatuses).toEqual([null, 'started', 'completed_watch', 'completed']);

    app.close();
    // Storage still holds the watch, so the new app knows its model and address, yet stays at
    // SEARCHING until `reconectDevice` brings the connection back.
    app = startApp();
    expect(await act(() => app.getCachePairedDeviceModel())).toBe(name);
    expect(app.data().pairState).toBe('SEARCHING');
    const device = await app.getLastDevice();
    expect(device).toEqual({ deviceId, name });
    await act(async () => app.reconectDevice());
    await connectionBecomes('connected');
    expect(app.data().pairState).toBe('CONNECTED');

    await act(async () => app.disconnectDevice());
    await connectionBecomes('disconnect');
    expect(app.data()).toMatchObject({ pairState: 'DISCONNECTED', lastPairedDeviceModel: null });
    // Forgetting has to clear the stored device too, or the next start would find it again.
    expect(await app.getLastDevice()).toBeNull();
  });

  it('tells the end of every sync, also when the watch says nothing', async () => {
    const app = await startAppWith('Kova Vesk');
    await happens('staySilent');
    // Two calls in a row must count as one sync: four calls in two rounds give only two
    // `completed`. The second round first sets the status back to null, and `started` never shows
    // because the watch is silent.
    for (const _sync of [1, 2]) {
      await act(async () => {
        app.startSync();
        app.startSync();
      });
      await pass(53000);
    }
    expect(app.syncStatuses).toEqual([null, 'completed', null, 'completed']);
  });

  // The columns are the code, the state with no remembered watch and the state with one. Only
  // `unknown` tells them apart: a remembered watch turns DISCONNECTED into SEARCHING.
  it.each([
    ['disconnectedBluetoothOff', 'DISCONNECTED_BLUETOOTH_OFF', 'DISCONNECTED_BLUETOOTH_OFF'],
    ['inDFU', 'DEVICE_FIRMWARE_UPDATE', 'DEVICE_FIRMWARE_UPDATE'],
    ['disconnectOnActivity', 'DISCONNECTED_ON_ACTIVITY', 'DISCONNECTED_ON_ACTIVITY'],
    ['unknown', 'DISCONNECTED', 'SEARCHING'],
  ] as const)(
    'takes the connection code %s without a watch as %s, with one as %s',
    async (code, without, withOne) => {
      const app = startApp();
      const state = deviceConnectStates[code];
      await raise('connect-state-changed', { state });
      expect(app.data().pairState).toBe(without);
      // The model goes straight into storage and is then read from there. No second event is
      // raised, so the state has to follow from the last code together with the remembered model.
      await Storage.storeData('lastPairedDeviceModel', 'Kova Vesk');
      await act(() => app.getCachePairedDeviceModel());
      expect(app.data().pairState).toBe(withOne);
    },
  );

  it('lists each watch that the build offers once', async () => {
    const app = startApp();
    app.setSelectedDeviceForPairing('Orvalen Kova');
    // Five events leave two devices: the repeated id 1 is dropped, as are the names of 3 and 4.
    // The selected list keeps only the chosen model, id 1.
    for (const [deviceId, name] of [
      ['1', 'Orvalen Kova'],
      ['2', 'Kova Vesk'],
      ['1', 'Orvalen Kova'],
      ['3', 'Orvalen selaGPS'],
      ['4', 'Fone de ouvido'],
    ] as const)
      await raise('scanned-device', { deviceId, name });
    expect(app.data().deviceList.map(({ deviceId }) => deviceId)).toEqual(['1', '2']);
    expect(app.data().selectedDeviceList.map(({ deviceId }) => deviceId)).toEqual(['1']);
  });

  it('tells the backend which watch is paired, at most once a week', async () => {
    const report = jest.spyOn(Api.User, 'updateUserSmartWatchPaired');
    const app = await startAppWith('Kova Vesk');
    await act(() => app.updateNewPairedDeviceOnApi());
    const day = 24 * 60 * 60 * 1000;
    // The waits add up, so the checks fall on days 0, 6 and 8. Only day 8 is more than a week
    // after the first report, which gives the second call, with undefined in place of true.
    for (const days of [0, 6, 2]) {
      await pass(days * day);
      await act(() => app.getCachePairedDeviceModel());
      await pass(0);
    }
    expect(report.mock.calls).toEqual([
      ['kovavesk', true],
      ['kovavesk', undefined],
    ]);
  });

  it('offers a newer firmware once', async () => {
    const offer = (version: string) =>
      jest
        .spyOn(Api.Firmware, 'getLatestFirmwareInfoFromService')
        .mockResolvedValue({ version, size_bytes: 1, size: '', description: '' });
    const app = await startAppWith('Kova Vesk');
    const seen = [];
    // Versions compare number by number, without the V: 2.0.10 is newer than 2.0.2, though as text
    // it would sort before it. The third row offers the version already seen in the second, so it
    // still counts as new but shows no dialog; 2.1.0 shows one again.
    for (const [own, offered] of [
      ['V2.0.0', '1.10.0'],
      ['V2.0.1', '2.0.10'],
      ['V2.0.2', '2.0.10'],
      ['V2.0.3', '2.1.0'],
    ] as const) {
      offer(offered);
      await raise('firmware-info', { version: own });
      const { hasNewFirmwareVersion, showNewFirmwareModal } = app.data();
      seen.push([hasNewFirmwareVersion, showNewFirmwareModal]);
      await act(async () => app.markFirmwareModalAsSeen());
    }
    expect(seen).toEqual([
      [false, false],
      [true, true],
      [true, false],
      [true, true],
    ]);

    // Updated before the dialog had its turn.
    offer('2.2.0');
    await raise('firmware-info', { version: 'V2.1.0' });
    // The watch now has the offered version itself, so the dialog that the event before called for
    // must be withdrawn, although nobody marked it as seen.
    await raise('firmware-info', { version: 'V2.2.0' });
    expect(app.data().showNewFirmwareModal).toBe(false);
  });

  it("offers no watch another's firmware, however late it comes", async () => {
    // The answer takes a second, long enough for the watch to change meanwhile, and carries the
    // slug it was asked for, so the test can tell whose firmware was kept.
    jest.spyOn(Api.Firmware, 'getLatestFirmwareInfoFromService').mockImplementation(async (_, slug) => {
      await sleep(1000);
      return { version: '9.9.9', size_bytes: 1, size: '', description: '', zipfile: slug };
    });
    const app = await startAppWith('Kova Vesk');
    await watchSays('firmware-info', simulated() ? undefined : { version: '1.0.0' });
    await pass(1000);
    expect(app.data().firmware.zipfile).toBe('kovavesk');

    // Starts another request and forgets the watch before the answer arrives. The second that
    // passes afterwards lets the late answer come, and reading the cache shows that it was not
    // stored either.
    await raise('firmware-info', { version: '1.0.1' });
    await act(async () => app.disconnectDevice());
    await connectionBecomes('disconnect');
    await pass(1000);
    await act(() => app.getCacheFirmwareInfo());
    const { firmware, firmwareVersion, hasNewFirmwareVersion, showNewFirmwareModal } = app.data();
    expect([firmware, firmwareVersion]).toEqual([{}, '0.0.0']);
    expect([hasNewFirmwareVersion, showNewFirmwareModal]).toEqual([false, false]);

    await pair(app, 'Orvalen Kova');
    await watchSays('firmware-info', simulated() ? undefined : { version: '1.0.1' });
    await pass(1000);
    expect(app.data().firmware.zipfile).toBe(SMART_WATCH_SLUG['Orvalen Kova']);
  });

  it('lets go of a watch that is forgotten while it connects', async () => {
    const app = startApp();
    const disconnect = jest.spyOn(Smartwatch, 'disconectDevice');
    await act(async () => app.pairDevice(addressOf('Kova Vesk'), 'Kova Vesk'));
    await connectionBecomes('connecting');
    await act(async () => app.disconnectDevice());
    // Leaves time for a connection already under way to come about; the state must still be
    // DISCONNECTED afterwards.
    await pass(30000);
    expect(disconnect).toHaveBeenCalled();
    expect(app.data().pairState).toBe('DISCONNECTED');
  });

  it('finds every model when none was chosen, or the user who chose one has left', async () => {
    const app = startApp();
    app.setSelectedDeviceForPairing('Orvalen Tarn');
    const lastStarted = Smartwatch.getLastPairedDeviceModel();
    await act(async () => app.resetPairing());
    await act(async () => app.scanDevice());
    // With a double, `addressOf` would give each model the same address and the list would merge
    // them into one device, so the name serves as the id.
    for (const name of MODELS)
      await watchSays('scanned-device', { deviceId: simulated() ? addressOf(name) : name, name });
    expect(app.data().selectedDeviceList).toHaveLength(MODELS.length);
    // Resetting clears the choice in the store but leaves the model that `Smartwatch` itself
    // holds.
    expect(Smartwatch.getLastPairedDeviceModel()).toBe(lastStarted);
  });

  it.each([
    ['forgotten', (app: App) => app.disconnectDevice(), []],
    ['given up for another', (app: App) => app.pairDevice(addressOf('Vesk'), 'Vesk'), ['Vesk']],
  ])('does not pair a watch that was %s while its SDK started', async (_, change, paired) => {
    const app = startApp();
    // Only the first start is slow. The change is made within that second, and once it is over the
    // first pairing must notice that its watch is no longer wanted; a second `pairDevice` goes
    // ahead as usual.
    jest.spyOn(Smartwatch, 'init').mockImplementationOnce(() => sleep(1000));
    const pairDevice = jest.spyOn(Smartwatch, 'pairDevice');
    await act(async () => app.pairDevice(addressOf('Orvalen Tarn'), 'Orvalen Tarn'));
    await act(async () => change(app));
    await pass(2000);
    expect(pairDevice.mock.calls.map(([, name]) => name)).toEqual(paired);
  });

  it.each(['checkPairingStatus', 'getLastDevice', 'getCachePairedDeviceModel'] as const)(
    'lets go of a watch that is forgotten while %s reads of it',
    async (read) => {
      const app = await startAppWith('Kova Vesk');
      await happens('dropConnection');
      await connectionBecomes('disconnect');
      const pairDevice = jest.spyOn(Smartwatch, 'pairDevice');
      // The read and the forgetting overlap, so the read may finish with what was stored before.
      // If it put the old watch back into the store, `reconectDevice` would have one to pair.
      await act(() => Promise.all([app[read](), app.disconnectDevice()]));
      await act(async () => app.reconectDevice());
      expect(pairDevice).not.toHaveBeenCalled();
      expect(app.data().lastPairedDeviceModel).toBeNull();
    },
  );

  it("tells how an update ended only while its watch is the app's", async () => {
    const app = await startAppWith('Kova Vesk');
    const failure = { status: BrevanoFirmwareUpgradeStatus.FIRMWARE_UPDATE_ERROR, info: 0 };
    // The same failure is raised twice: after the reset it must be ignored, and after
    // `startFirmwareUpdate` it must be kept.
    await act(async () => app.resetWatchInfo());
    await raise('firmware-status-v2', failure);
    expect(app.data().updateStatus).toBeNull();

    await act(async () => app.startFirmwareUpdate('', ''));
    await raise('firmware-status-v2', failure);
    expect(app.data().updateStatus).toEqual(failure);
  });

  it.each([1000, 4000])('ends a sync without a word when its user leaves after %i ms', async (time) => {
    const app = await startAppWith('Kova Vesk');
    await happens('staySilent');
    await act(async () => app.startSync());
    await pass(time);
    await act(async () => app.resetWatchInfo());
    // Longer than the 53 seconds within which a silent sync otherwise ends as `completed`, so a
    // timer left over from the abandoned sync would show up here.
    await pass(60000);
    expect(app.syncStatuses).toEqual([null]);
  });

  it('rings the phone for as long as the watch looks for it', async () => {
    const play = jest.spyOn(alarmSound, 'play').mockResolvedValue();
    const stop = jest.spyOn(alarmSound, 'stop');
    startApp();
    await raise('find-phone', { status: '1' });
    // Time passes while the watch is still looking, to show that the sound is neither started
    // again nor stopped before status 0 arrives.
    await pass(2000);
    expect([play.mock.calls.length, stop.mock.calls.length]).toEqual([1, 0]);
    await raise('find-phone', { status: '0' });
    await pass(2000);
    expect([play.mock.calls.length, stop.mock.calls.length]).toEqual([1, 1]);
  });

  it("keeps today's steps and sleep, but none that come after their watch was forgotten", async () => {
    const app = await startAppWith('Kova Vesk');
    // Hides the imported `sleep` within this test.
    const sleep = { totalSleepMinutes: 430 } as never;
    const [yesterday, today] = ['2026-12-25T00:00:00', '2026-12-26T00:00:00'];
    // Yesterday gets 4000 steps and today 4001, so the number shows which day was taken.
    await raise('history-pedometer', {
      historypedometer: [yesterday, today].map((date, day) => ({
        date,
        pedometer: 4000 + day,
        calorie: 0,
        distance: 0,
      })),
    });
    await raise('history-sleep', { historysleep: [{ date: today, sleep }] });
    // Neither event says anything about today.
    await raise('history-pedometer', {});
    await raise('history-pedometer', null);
    // Holds only yesterday's night, which must not replace today's.
    await raise('history-sleep', { historysleep: [{ date: yesterday, sleep }] });
    await act(async () => app.disconnectDevice());
    // An empty history from a forgotten watch must not wipe the 4001 steps. No fake time has
    // passed since the first event, so `now` equals the timestamps kept with the data.
    await raise('history-pedometer', { historypedometer: [] });
    const now = Date.now();
    expect(app.data()).toMatchObject({
      pedometerData: { data: 4001, timestamp: now },
      sleepData: { data: sleep, timestamp: now },
    });

    app.close();
    const next = startApp();
    await act(() => next.loadLiveDataCaches());
    // The timestamp comes back with the steps, as the time of the measurement and not of the
    // loading.
    expect(next.data().pedometerData).toEqual({ data: 4001, timestamp: now });
  });
}
