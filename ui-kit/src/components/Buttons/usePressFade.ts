import { useSharedValue, withTiming } from 'react-native-reanimated';

/** An opacity that follows the finger, and the handlers that a pressable needs for it. */
export function usePressFade({ rest, pressed }: { rest: number; pressed: number }) {
  const opacity = useSharedValue(rest);
  return {
    opacity,
    onPressIn: () => opacity.set(withTiming(pressed, { duration: 100 })),
    onPressOut: () => opacity.set(withTiming(rest, { duration: 200 })),
  };
}
