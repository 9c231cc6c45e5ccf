import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { crashReporting } from '@/platform/services/crashReporting';
import { type NativeEvents, readPayload } from './nativeEvents';
import { nativeWatchModule } from './nativeWatchModule';

/** Hears the named events of the native watch module. */
export class BrevanoNativeEventEmitter extends NativeEventEmitter {
  constructor() {
    super(nativeWatchModule);
  }

  /** A listener that fails, or can't read what came, ends alone: the others hear the event too. */
  override addListener<Name extends keyof NativeEvents>(
    name: Name,
    listener: (payload: NativeEvents[Name]) => void,
  ): EmitterSubscription {
    return super.addListener(name, (payload: unknown) => {
      const heard = async () => listener(readPayload(name, payload));
      heard().catch((error) => error instanceof Error && crashReporting.recordError(error, name));
    });
  }
}

/** The emitter that stores share. */
export const coreEmitter = new BrevanoNativeEventEmitter();
