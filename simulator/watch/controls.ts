import { DeviceEventEmitter } from 'react-native';
import { activityTypes } from '@/bridge/codes';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { offerControls } from '../controls';
import { emit, watchInTouch } from './answers';
import { connect, loseConnection } from './connection';
import { begin, endExercise, pauseExercise, resumeExercise } from './exercise';
import { pairAtOnce } from './pairAtOnce';
import { permissions } from './phone';
import { type Settings, setByWearer } from './settings';
import { forgetAll, pairedWatch, remember, state } from './state';
import type { Phase } from './transfers';
import { watches } from './watches';

/**
 * `simulator.watch`, in the browser's console and in browser tests: what the wearer of the watch and the owner of the
 * phone can do.
 *
 *     await simulator.watch.pair('Kova Vesk')
 *     simulator.watch.showQrCode('Kova Vesk')   // on the scanner's screen
 *     simulator.watch.dropConnection()
 *     simulator.watch.startExercise(3)          // a bike ride, begun on the watch
 *     simulator.watch.failNextTransfer('sending')
 */
interface WatchControls {
  /** The watches that a scan finds, with the addresses that their QR codes hold. */
  readonly watches: readonly { model: string; address: string }[];
  /** What the paired watch was told, by the native method that told it. */
  readonly settings: Readonly<Settings>;
  /** What the phone answers when the watch module asks for a right. */
  readonly permissions: typeof permissions;

  /**
   * Pairs the model's watch at once and without the screens, for a user who lets the app know where he is. It needs
   * the app's stores, and fails where a real pairing would. In a test: `await act(() => simulator.watch.pair(model))`.
   */
  pair(model: DeviceModel): Promise<void>;
  /** Holds the model's watch before the scanner for a moment, and answers what its QR code says. */
  showQrCode(model: DeviceModel): string;
  /** Carries the watches out of reach, until `restoreConnection` brings them back. */
  dropConnection(): void;
  restoreConnection(): void;
  /** The phone's Bluetooth. */
  switchBluetooth(on: boolean): void;
  /** A silent watch answers nothing, though it stays connected. */
  staySilent(silent?: boolean): void;
  /** Percent. Below 15 the watch takes no face, below 10 it starts no exercise. */
  setBattery(percent: number): void;

  /** Takes a picture from the watch, while the camera is open. */
  pressShutter(): void;
  /** Asks the phone, from the watch, to open the camera. */
  askForCamera(): void;
  /** Looks for the phone from the watch; `false` stops it. */
  ringPhone(ringing?: boolean): void;

  /** Sets goals on the paired watch itself, and adds alarms there. Some models keep what their wearer sets. */
  setOnWatch: typeof setByWearer;

  /** Starts an exercise on the watch: one of `activityTypes`, a run when left out. */
  startExercise(type?: number): void;
  pauseExercise(): void;
  resumeExercise(): void;
  endExercise(): void;

  /** Lets the next transfer of firmware, a face or GPS data break off while the phone fetches or sends it. */
  failNextTransfer(phase: Phase): void;
  /** Every watch as it left the factory, none of them paired, no SDK started, and the phone's Bluetooth on. */
  reset(): void;
}

declare global {
  interface Simulator {
    watch: WatchControls;
  }
}

const OUTDOORS: number[] = [
  activityTypes.walk,
  activityTypes.run,
  activityTypes.hiking,
  activityTypes.cycling,
];

/** Nobody hears what is pressed on a watch that is out of touch. */
const press: typeof emit = (name, payload) => watchInTouch() && emit(name, payload);

const controls: WatchControls = {
  watches,
  get settings() {
    return pairedWatch()?.memory.settings ?? {};
  },
  permissions,

  pair: pairAtOnce,
  showQrCode(model) {
    const watch = watches.find((watch) => watch.model === model);
    if (!watch?.qrCodeStart) throw new Error(`${model} shows no QR code`);
    const code = watch.qrCodeStart + watch.address;
    DeviceEventEmitter.emit('simulator-qr-code', code);
    return code;
  },
  dropConnection() {
    state.inReach = false;
    loseConnection();
  },
  restoreConnection() {
    state.inReach = true;
    connect();
  },
  switchBluetooth(on) {
    state.bluetoothOn = on;
    DeviceEventEmitter.emit('simulator-bluetooth', { state: on ? 'on' : 'off' });
    loseConnection();
    if (on) connect();
  },
  staySilent(silent = true) {
    state.silent = silent;
  },
  setBattery(percent) {
    const watch = pairedWatch();
    if (!watch) return;
    watch.memory.battery = percent;
    remember();
    if (watchInTouch()) emit('battery-status', { battery: `${percent}${watch.batteryUnit}` });
  },

  pressShutter: () => press('take-a-picture', null),
  askForCamera: () => press('device-requested-camera-mode', null),
  ringPhone: (ringing = true) => press('find-phone', { status: ringing ? '1' : '0' }),

  setOnWatch: setByWearer,

  startExercise(type = activityTypes.run) {
    const watch = pairedWatch();
    if (watch)
      begin(watch, {
        type: watch.exerciseCode(type) ?? type,
        locationEnabled: OUTDOORS.includes(type),
        activityOrigin: 'Watch',
      });
  },
  pauseExercise,
  resumeExercise,
  endExercise,

  failNextTransfer(phase) {
    state.failingPhase = phase;
  },
  reset() {
    forgetAll();
    controls.switchBluetooth(true);
  },
};

DeviceEventEmitter.addListener('simulator-enable-bluetooth', () => controls.switchBluetooth(true));

offerControls({ watch: controls });
