import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** A value that glides to each new one, and first from `start`. */
export function useGliding(value: number, start: number) {
  const shown = useSharedValue(start);
  useEffect(() => shown.set(withTiming(value)), [shown, value]);
  return shown;
}
