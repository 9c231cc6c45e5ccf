import { type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { crashReporting } from '@/platform/services/crashReporting';
import { type NativeEvents, readPayload } from './nativeEvents';
import { nativeWatchModule } from './nativeWatchModule';

/** Answers what the app may know of what the watch tells; nothing where that is nothing. */
type Part = (told: object) => unknown;

/** Hears the named events of the native watch module. */
export class BrevanoNativeEventEmitter extends NativeEventEmitter {
  private part?: Part;

  constructor() {
    super(nativeWatchModule);
  }

  /** Without a part, listeners hear everything. */
  hearOnly(part?: Part) {
    this.part = part;
  }

  /** A listener that fails, or can't read what came, ends alone: the others hear the event too. */
  override addListener<Name extends keyof NativeEvents>(
    name: Name,
    listener: (payload: NativeEvents[Name]) => void,
  ): EmitterSubscription {
    return super.addListener(name, (payload: unknown) => {
      const heard = async () => {
        const told = readPayload(name, payload);
        if (!this.part || typeof told !== 'object' || told === null) return listener(told);
        const own = this.part(told) as typeof told | undefined;
        if (own) listener(own);
      };
      heard().catch((error) => error instanceof Error && crashReporting.recordError(error, name));
    });
  }
}

/** The emitter that stores share. */
export const coreEmitter = new BrevanoNativeEventEmitter();
