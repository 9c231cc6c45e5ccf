import { coreEmitter } from './BrevanoNativeEventEmitter';
import type { NativeEvents } from './nativeEvents';

/**
 * The first payload of the event that comes from now on: call it in the same turn as the request, or the answer may
 * have gone by. Fails after the time limit, if there is one. Payloads that aren't `isAwaited` are passed over.
 */
export const getNativeEventData = <Name extends keyof NativeEvents>(
  name: Name,
  milliseconds = 0,
  isAwaited: (payload: NativeEvents[Name]) => boolean = () => true,
) =>
  new Promise<NativeEvents[Name]>((resolve, reject) => {
    const subscription = coreEmitter.addListener(name, (payload) => {
      if (!isAwaited(payload)) return;
      clearTimeout(timer);
      subscription.remove();
      resolve(payload);
    });
    const timer =
      milliseconds > 0
        ? setTimeout(() => {
            subscription.remove();
            reject(new Error(`Timeout Error: getDataFromWatch - ${name}`));
          }, milliseconds)
        : undefined;
  });
