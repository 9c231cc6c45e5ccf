/*
 * Wraps the children in an animated view whose opacity goes from 1 to 0.7 on press and back on
 * release. The caller's props are spread after the fade's handlers, so an onPressIn from outside
 * replaces the fade instead of running beside it.
 */
import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '../../base';
import { controlProps } from '../../base/controlProps';
import { usePressFade } from './usePressFade';

/**
 * Children as a function are ruled out, since they are rendered inside the animated view.
 */
export type BrevanoPressableOpacityProps = Omit<PressableProps, 'children'> & { children?: ReactNode };

/** A pressable whose content fades while it is pressed. */
export function BrevanoPressableOpacity({ children, ...props }: BrevanoPressableOpacityProps) {
  const { opacity, ...handlers } = usePressFade({ rest: 1, pressed: 0.7 });
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Pressable role="button" {...handlers} {...props} {...controlProps(props)}>
      <Animated.View style={[styles.fill, fade]}>{children}</Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
