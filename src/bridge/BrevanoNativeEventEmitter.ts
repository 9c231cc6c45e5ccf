import { NativeEventEmitter } from 'react-native';
import { nativeWatchModule } from './nativeWatchModule';

/** Hears the named events of the native watch module. */
export class BrevanoNativeEventEmitter extends NativeEventEmitter {
  constructor() {
    super(nativeWatchModule);
  }
}

/** The emitter that stores share. */
export const coreEmitter = new BrevanoNativeEventEmitter();
