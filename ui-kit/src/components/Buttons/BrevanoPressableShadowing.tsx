/*
 * Lays an animated veil over the children, invisible at rest and at opacity 0.3 while pressed. The
 * veil copies background and corner radius from the style it is given, so it keeps to the button's
 * shape. As the last child it is drawn above the content.
 */
import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Pressable, useTheme } from '../../base';
import { controlProps } from '../../base/controlProps';
import { usePressFade } from './usePressFade';

type BrevanoPressableShadowingProps = Omit<PressableProps, 'children'> & { children?: ReactNode };

/** A veil of its own colour covers it while it is pressed. */
export function BrevanoPressableShadowing({ children, ...props }: BrevanoPressableShadowingProps) {
  const { opacity, ...handlers } = usePressFade({ rest: 0, pressed: 0.3 });
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const { surface1 } = useTheme().palette;
  // A style given as a function has no fixed values to read, so the veil then takes surface1 and
  // no radius.
  const fixedStyle = typeof props.style === 'function' ? undefined : StyleSheet.flatten(props.style);
  const color = fixedStyle?.backgroundColor;
  const veil = {
    backgroundColor: typeof color === 'string' ? color : surface1,
    borderRadius: fixedStyle?.borderRadius,
  };
  return (
    <Pressable
      testID="brevano-pressable-shadowing"
      role="button"
      {...handlers}
      {...props}
      {...controlProps(props)}
    >
      {children}
      <Animated.View style={[styles.veil, veil, fade]} />
    </Pressable>
  );
}

/**
 * Without pointerEvents none the veil would lie between the finger and the children.
 */
const styles = StyleSheet.create({ veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
