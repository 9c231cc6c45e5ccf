import { deviceConnectStates } from '@/bridge/codes';
import type { LiveActivitySnapshot } from '@/bridge/records';
import { keep, readKept } from '../keeper';
import { diaryRestored, writeDiary } from '../life/diary';
import { tape } from '../tape';
import type { Exercise } from './exercise';
import { followLocationPermission, grantLocation } from './phoneAllowsWatches';
import type { Settings } from './settings';
import type { Phase } from './transfers';
import { type Sdk, type Watch, watchAt } from './watches';

/** What a watch holds, whatever happens to the connection. */
export interface WatchMemory {
  /** Percent. */
  battery: number;
  firmware: string;
  /** An update that was begun and not finished leaves it fit for nothing but the next one. */
  waitsForFirmware?: boolean;
  /** The oldest first. */
  faces: string[];
  /** What each method that changes a setting was last called with. */
  settings: Settings;
  /** The one that runs, or has ended without the app having heard of it. */
  exercise?: Exercise;
  /** The exercises that were followed live. */
  exercises: LiveActivitySnapshot[];
  /** The moments of the records that the app had deleted, in milliseconds, by `deletedCategory`. */
  deleted: Partial<Record<number, number[]>>;
  /** When the phone was last connected with it. */
  lastPairDate?: string;
  /** When it last went back to its factory settings: it holds nothing from before. */
  emptiedAt?: number;
}

interface Kept {
  /** The address of the watch that the app asked for, connected or not. */
  paired?: string;
  /** By address. */
  memories: Partial<Record<string, WatchMemory>>;
  /** By `simulator.watch.pair`, in the user's place. */
  isLocationGranted: boolean;
}

interface State extends Kept {
  /** A `deviceConnectStates` code. */
  connection: number;
  startedSdks: Set<Sdk>;
  bluetoothOn: boolean;
  inReach: boolean;
  silent: boolean;
  /** The phase in which the next transfer breaks off. */
  failingPhase?: Phase;
  /** Settles when the last GPS file that was asked for is through. */
  gpsTransfers: Promise<unknown>;
}

const initialState = (): State => ({
  paired: undefined,
  memories: {},
  isLocationGranted: false,
  connection: deviceConnectStates.disconnect,
  startedSdks: new Set(),
  bluetoothOn: true,
  inReach: true,
  silent: false,
  failingPhase: undefined,
  gpsTransfers: Promise.resolve(),
});

/** All that the simulated watches are and know. */
export const state = initialState();

const NAME = 'watch';
let restoring: Promise<void> | undefined;

async function restore() {
  const [kept] = await Promise.all([readKept<Kept>(NAME), diaryRestored(), followLocationPermission()]);
  Object.assign(state, kept);
  if (state.isLocationGranted) grantLocation();
}

/** Brings back what was kept by an earlier run. */
export function restored() {
  restoring ??= restore().catch(console.error);
  return restoring;
}

/** Resolves when a restart would find the watches as they are now. */
export function remembered() {
  const { paired, memories, isLocationGranted } = state;
  return keep(NAME, { paired, memories, isLocationGranted } satisfies Kept);
}

export function remember() {
  if (!tape.answers) remembered().catch(console.error);
}

/** Every watch as it left the factory. */
export function forgetAll() {
  Object.assign(state, initialState());
  writeDiary({ stays: [], exertions: [] });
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

/** As it left the factory, but for what that doesn't change. */
export function emptyMemory(watch: PairedWatch) {
  const { battery, firmware, waitsForFirmware, lastPairDate } = watch.memory;
  state.memories[watch.address] = undefined;
  Object.assign(memoryOf(watch), {
    battery,
    firmware,
    waitsForFirmware,
    lastPairDate,
    emptiedAt: Date.now(),
  });
}

export type PairedWatch = Watch & { memory: WatchMemory };

export function pairedWatch(): PairedWatch | undefined {
  const watch = watchAt(state.paired);
  return watch && { ...watch, memory: memoryOf(watch) };
}
