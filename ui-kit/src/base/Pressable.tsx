import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable } from 'react-native';
import { unlessTapTaken } from './tapShield';

/** React Native's own, but a tap that only repeats the last one doesn't press what a dialog brought below it. */
export const Pressable = ({ onPress, ...props }: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable {...props} onPress={unlessTapTaken(onPress)} />
);
