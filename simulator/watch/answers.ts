import { DeviceEventEmitter } from 'react-native';
import { deviceConnectStates } from '@/bridge/codes';
import type { NativeEvents } from '@/bridge/nativeEvents';
import { type PairedWatch, pairedWatch, remember, state } from './state';

/** Milliseconds that a watch usually takes for a small matter. */
const USUAL_DELAY = 250;
/** How long the module waits for a watch that says nothing. */
const PATIENCE = 5000;

export const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Raises an event of the native module. */
export const emit = <Name extends keyof NativeEvents>(name: Name, payload: NativeEvents[Name]) =>
  DeviceEventEmitter.emit(name, payload);

/** The paired watch, while it can be talked to. */
export const watchInTouch = () =>
  state.connection === deviceConnectStates.connected && !state.silent ? pairedWatch() : undefined;

/** Lets the watch answer by events, if it is in touch when the time has come. */
export function answer(respond: (watch: PairedWatch) => void, delay = USUAL_DELAY) {
  setTimeout(() => {
    const watch = watchInTouch();
    if (watch) respond(watch);
  }, delay);
}

/** Resolves when the watch has carried out what it was asked, and rejects when it can't be reached. */
export async function carriedOut<Result>(order: (watch: PairedWatch) => Result) {
  await wait(state.silent ? PATIENCE : USUAL_DELAY);
  const watch = watchInTouch();
  if (!watch) throw new Error('The watch does not answer.');
  const result = order(watch);
  remember();
  return result;
}
