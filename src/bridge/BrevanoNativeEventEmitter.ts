import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import type { NativeEvents } from './nativeEvents';
import { nativeWatchModule } from './nativeWatchModule';

/** Hears the named events of the native watch module. */
export class BrevanoNativeEventEmitter extends NativeEventEmitter {
  constructor() {
    super(nativeWatchModule);
  }

  override addListener<Name extends keyof NativeEvents>(
    name: Name,
    listener: (payload: NativeEvents[Name]) => void,
  ): EmitterSubscription {
    return super.addListener(name, listener);
  }
}

/** The emitter that stores share. */
export const coreEmitter = new BrevanoNativeEventEmitter();
