import { dayjs } from 'ui-kit/base';
import { deviceConnectStates } from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { DeviceLocationEntry } from '@/bridge/records';
import { answer, emit, wait } from './answers';
import { pairedWatch, remember, restored, state } from './state';
import { deviceIdOf, HEADSET, watchAt, watches } from './watches';

const { inDFU, disconnect, connecting, connected, disconnectOnActivity, disconnectedBluetoothOff } =
  deviceConnectStates;

const RECONNECTION_TIME = 1500;
const MILLISECONDS_BETWEEN_FINDS = 350;

let attempt: ReturnType<typeof setTimeout> | undefined;
let finds: ReturnType<typeof setTimeout>[] = [];

export function reportConnection(connection: number) {
  state.connection = connection;
  emit('connect-state-changed', { state: connection });
}

/** Looks for the paired watch, for as long as it takes. */
export function connect() {
  clearTimeout(attempt);
  const watch = pairedWatch();
  if (!watch) return;
  if (!state.bluetoothOn) return reportConnection(disconnectedBluetoothOff);
  if (state.connection === connected) return reportConnection(connected);
  reportConnection(connecting);
  if (!state.inReach) return;
  attempt = setTimeout(
    () => {
      if (state.silent) return;
      watch.memory.lastPairDate = dayjs().format();
      remember();
      reportConnection(state.waitsForFirmware ? inDFU : connected);
    },
    watch.memory.lastPairDate ? RECONNECTION_TIME : watch.pairingTime,
  );
}

export function loseConnection() {
  clearTimeout(attempt);
  if (!state.bluetoothOn) reportConnection(disconnectedBluetoothOff);
  else reportConnection(state.exercise ? disconnectOnActivity : disconnect);
}

async function startKit() {
  await restored();
  await wait(150);
}

async function pair(deviceId: string) {
  await restored();
  const address = watchAt(deviceId)?.address;
  if (address !== state.paired && state.connection === connected) loseConnection();
  state.paired = address;
  connect();
}

export const connection = {
  initIDOSDK: startKit,
  initSMASDK: startKit,
  initCRPSDK: startKit,
  initUTERTSDK: startKit,

  scan() {
    for (const find of finds) clearTimeout(find);
    const advertised = [...watches.map(({ address, model }) => ({ address, name: model })), HEADSET];
    // Each is heard again and again until somebody connects to it.
    finds = [...advertised, ...advertised].map(({ address, name }, index) =>
      setTimeout(
        () => {
          const isTaken = address === state.paired && state.connection === connected;
          if (state.bluetoothOn && state.inReach && !state.silent && !isTaken)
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
    clearTimeout(attempt);
    state.paired = undefined;
    state.connection = disconnect;
    remember();
    attempt = setTimeout(() => reportConnection(disconnect), 100);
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
    if (memory) memory.lastPairDate = undefined;
    remember();
  },
} satisfies Partial<NativeWatchModule>;
