import { useEffect, useEffectEvent } from 'react';
import { coreEmitter } from './BrevanoNativeEventEmitter';
import type { NativeEvents } from './nativeEvents';

/** Hears an event of the native watch module for as long as the component or store lives. */
export function useNativeEvent<Name extends keyof NativeEvents>(
  name: Name,
  listener: (payload: NativeEvents[Name]) => void,
) {
  const newestListener = useEffectEvent(listener);

  useEffect(() => {
    const subscription = coreEmitter.addListener(name, (payload) => newestListener(payload));
    return () => subscription.remove();
  }, [name]);
}
