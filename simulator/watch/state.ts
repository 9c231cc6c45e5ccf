import { deviceConnectStates } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { keep, readKept } from '../keeper';
import type { Exercise } from './exercise';
import type { Settings } from './settings';
import type { Phase } from './transfers';
import { type Watch, watchAt } from './watches';

/** What a watch holds, whatever happens to the connection. */
export interface WatchMemory {
  /** Percent. */
  battery: number;
  firmware: string;
  faces: string[];
  /** What each method that changes a setting was last called with. */
  settings: Settings;
  /** The exercises that were followed live. */
  exercises: LiveActivitySnapshot[];
  /** The moments of the records that the app had deleted, in milliseconds, by `deletedCategory`. */
  deleted: Partial<Record<number, number[]>>;
  /** When the phone was last connected with it. */
  lastPairDate?: string;
}

interface Kept {
  /** The address of the watch that the app asked for, connected or not. */
  paired?: string;
  /** By address. */
  memories: Partial<Record<string, WatchMemory>>;
}

interface State extends Kept {
  /** A `deviceConnectStates` code. */
  connection: number;
  bluetoothOn: boolean;
  inReach: boolean;
  silent: boolean;
  exercise?: Exercise;
  /** The phase in which the next transfer breaks off. */
  failingPhase?: Phase;
  /** A broken update leaves the watch waiting for new firmware. */
  waitsForFirmware: boolean;
}

const initialState = (): State => ({
  paired: undefined,
  memories: {},
  connection: deviceConnectStates.disconnect,
  bluetoothOn: true,
  inReach: true,
  silent: false,
  exercise: undefined,
  failingPhase: undefined,
  waitsForFirmware: false,
});

/** All that the simulated watches are and know. */
export const state = initialState();

const NAME = 'watch';
let restoring: Promise<void> | undefined;

/** Brings back what was kept by an earlier run. */
export function restored() {
  restoring ??= readKept<Kept>(NAME).then((kept) => void Object.assign(state, kept), console.error);
  return restoring;
}

export function remember() {
  const { paired, memories } = state;
  keep(NAME, { paired, memories } satisfies Kept).catch(console.error);
}

/** Every watch as it left the factory. */
export function forgetAll() {
  Object.assign(state, initialState());
  remember();
}

export function memoryOf({ address, firmware, faces }: Watch) {
  state.memories[address] ??= {
    battery: 82,
    firmware,
    faces: [...faces],
    settings: {},
    exercises: [],
    deleted: {},
  };
  return state.memories[address];
}

export type PairedWatch = Watch & { memory: WatchMemory };

export function pairedWatch(): PairedWatch | undefined {
  const watch = watchAt(state.paired);
  return watch && { ...watch, memory: memoryOf(watch) };
}
