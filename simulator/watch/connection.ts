/*
 * Plays the native module's part in finding, pairing, connecting and losing a watch, and reports
 * each change by events. `pair` chooses the watch and calls `connect`, which schedules
 * `completeConnection`; that one tries again until the watch can be heard and its SDK has started.
 * They share the `attempt` timer with `loseConnection` and `unpair`, and each clears it before
 * going on, so no two attempts are pending at once.
 */
import { dayjs } from 'ui-kit/base';
import { deviceConnectStates } from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { DeviceLocationEntry } from '@/bridge/records';
import { WATCH_SDK } from '@/core/constants/deviceModels';
import { answer, emit, watchInTouch } from './answers';
import { breakOffExercise, followExercise, isExercising } from './exercise';
import { phoneAllowsWatches } from './phoneAllowsWatches';
import { emptyMemory, pairedWatch, remember, restored, state } from './state';
import { deviceIdOf, HEADSET, type Sdk, watchAt, watches } from './watches';

const { inDFU, disconnect, connecting, connected, disconnectOnActivity, disconnectedBluetoothOff } =
  deviceConnectStates;

const RECONNECTION_TIME = 1500;
const MILLISECONDS_BETWEEN_FINDS = 350;

let attempt: ReturnType<typeof setTimeout> | undefined;
let finds: ReturnType<typeof setTimeout>[] = [];
let awaited: { address: string; resolve: () => void }[] = [];

/**
 * The state changes before the event goes out, so listeners that look at it find the new one.
 */
export function reportConnection(connection: number) {
  state.connection = connection;
  emit('connect-state-changed', { state: connection });
}

export const canBeHeard = () => state.bluetoothOn && state.inReach && !state.silent && phoneAllowsWatches();

/** The end of an attempt; when something stands in its way, the next one follows. */
export function completeConnection() {
  clearTimeout(attempt);
  const watch = pairedWatch();
  if (!watch) return;
  // The SDK may start after the pairing was asked for; the retry, every 1.5 seconds, picks that up
  // without a new call of `connect`.
  if (!canBeHeard() || !state.startedSdks.has(watch.sdk)) {
    attempt = setTimeout(completeConnection, RECONNECTION_TIME);
    return;
  }
  // Renewed at every connection. Its presence makes the next `connect` use the short reconnection
  // time and puts the watch in `getLastDeviceLocation`.
  watch.memory.lastPairDate = dayjs().format();
  remember();
  reportConnection(watch.memory.waitsForFirmware ? inDFU : connected);
  // Comes after the report, since an exercise is told only to an app whose watch is already
  // `connected`.
  followExercise();
}

/** Looks for the paired watch, for as long as it takes. */
export function connect() {
  const watch = pairedWatch();
  if (!watch) return;
  clearTimeout(attempt);
  if (!state.bluetoothOn) return reportConnection(disconnectedBluetoothOff);
  if (state.connection === connected) return reportConnection(connected);
  reportConnection(connecting);
  // Out of reach it stays at `connecting` with no timer running; `connect` has to be called again
  // once the watch is back.
  if (!state.inReach) return;
  attempt = setTimeout(completeConnection, watch.memory.lastPairDate ? RECONNECTION_TIME : watch.pairingTime);
}

export function loseConnection() {
  clearTimeout(attempt);
  // Bluetooth being off outranks a running exercise as the reason given.
  if (!state.bluetoothOn) reportConnection(disconnectedBluetoothOff);
  else reportConnection(isExercising() ? disconnectOnActivity : disconnect);
}

const starter = (sdk: Sdk) => async () => {
  await restored();
  state.startedSdks.add(sdk);
};

/** Resolves when the app has asked for the watch. */
export const pairingOf = (address: string) =>
  new Promise<void>((resolve) => {
    // Only pairings already waiting here are resolved by `pair`, so ask for the promise before the
    // app pairs.
    awaited.push({ address, resolve });
  });

async function pair(deviceId: string) {
  await restored();
  const address = watchAt(deviceId)?.address;
  // Another watch has to be let go first: while the state is still `connected`, `connect` would
  // merely report that again and start no attempt for the new one.
  if (address !== state.paired && state.connection === connected) loseConnection();
  state.paired = address;
  connect();
  for (const pairing of awaited) if (pairing.address === address) pairing.resolve();
  awaited = awaited.filter((pairing) => pairing.address !== address);
}

async function unpair() {
  // In line behind a pairing that was asked for just before.
  await restored();
  clearTimeout(attempt);
  const watch = watchInTouch();
  // One that is away doesn't hear of it.
  if (watch) {
    // Finishing the exercise also closes its exertion in the diary, and it needs the watch's
    // memory, so it comes before the emptying.
    breakOffExercise();
    emptyMemory(watch);
  }
  state.paired = undefined;
  state.connection = disconnect;
  remember();
  // The state has changed already and only the event is late. Kept in `attempt`, it is cancelled
  // by a `connect` in the meantime, which would otherwise be followed by a stale `disconnect`.
  attempt = setTimeout(() => reportConnection(disconnect), 100);
}

export const connection = {
  initIDOSDK: starter(WATCH_SDK.IDO),
  initSMASDK: starter(WATCH_SDK.SMA),
  initCRPSDK: starter(WATCH_SDK.CRP),
  initUTERTSDK: starter(WATCH_SDK.UTERT),

  scan() {
    // A new scan replaces the finds of the last one that are still to come.
    for (const find of finds) clearTimeout(find);
    const advertised = [...watches.map(({ address, model }) => ({ address, name: model })), HEADSET];
    // Each is heard again and again until somebody connects to it.
    finds = [...advertised, ...advertised].map(({ address, name }, index) =>
      setTimeout(
        () => {
          // Checked when the find is due, not when the scan begins, so a connection or an SDK
          // start in between counts. With 4 devices the first is due after 350 and again after
          // 1750 milliseconds.
          const isTaken = address === state.paired && state.connection === connected;
          const sdk = watchAt(address)?.sdk;
          // A device that isn't among `watches` has no SDK of its own and shows up once any has
          // started.
          const isKnown = sdk ? state.startedSdks.has(sdk) : state.startedSdks.size > 0;
          if (canBeHeard() && isKnown && !isTaken)
            emit('scanned-device', { deviceId: deviceIdOf(address), name });
        },
        (index + 1) * MILLISECONDS_BETWEEN_FINDS,
      ),
    );
  },
  pairDevice(deviceId) {
    pair(deviceId).catch(console.error);
  },
  disconnectCurrentDevice() {
    unpair().catch(console.error);
  },
  onBluetoothPermissionChanged() {},

  getBatteryStatus: () =>
    answer(({ memory, batteryUnit }) =>
      emit('battery-status', { battery: `${memory.battery}${batteryUnit}` }),
    ),
  getFirmwareInfo: () => answer(({ memory }) => emit('firmware-info', { version: memory.firmware })),
  vibrateDevice() {},

  async getLastDeviceLocation() {
    await restored();
    return watches.flatMap<DeviceLocationEntry>((watch) => {
      const lastPairDate = state.memories[watch.address]?.lastPairDate;
      const [city, prettyAddress, latitude, longitude] = watch.place;
      // A watch that has never connected, or whose location was deleted, is left out.
      if (!lastPairDate) return [];
      return {
        name: watch.model,
        macAddress: watch.address,
        lastPairDate,
        isCurrentDevice: watch.address === state.paired,
        city,
        prettyAddress,
        latitude,
        longitude,
      };
    });
  },
  deleteDeviceLocation(macAddress) {
    const memory = state.memories[watchAt(macAddress)?.address ?? ''];
    // Only the date goes: the pairing stays, and the next connection sets a date again.
    if (memory) memory.lastPairDate = undefined;
    remember();
  },
} satisfies Partial<NativeWatchModule>;
