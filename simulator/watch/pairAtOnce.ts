import { DeviceEventEmitter } from 'react-native';
import type { ScannedDevice } from '@/bridge/records';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { canBeHeard, completeConnection, pairingOf } from './connection';
import { grantLocation } from './phoneAllowsWatches';
import { remembered, restored, state } from './state';
import { deviceIdOf, watches } from './watches';

/** The app's stores hear it, and ask for the watch as the pairing screens would. */
const REQUEST = 'simulator-pair';

/** Waits for no timer, so that it can be awaited while a test holds the clock. */
export async function pairAtOnce(model: DeviceModel) {
  await restored();
  const watch = watches.find((own) => own.model === model);
  if (!watch) throw new Error(`The models are: ${watches.map((own) => own.model).join(', ')}.`);
  if (DeviceEventEmitter.listenerCount(REQUEST) === 0) throw new Error("The app's stores aren't running.");
  state.isLocationGranted = true;
  grantLocation();
  if (!canBeHeard())
    throw new Error(`The ${model} is away or silent, or the phone doesn't let the app see it.`);

  const asked = pairingOf(watch.address);
  DeviceEventEmitter.emit(REQUEST, {
    deviceId: deviceIdOf(watch.address),
    name: model,
  } satisfies ScannedDevice);
  await asked;
  completeConnection();
  await remembered();
}
