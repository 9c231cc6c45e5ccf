import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, FadeInDown, FadeInUp, FadeOutDown, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardSpacer } from '../../base';
import { ErrorToast } from './ErrorToast';
import { InfoToast } from './InfoToast';
import { SuccessToast } from './SuccessToast';
import { type Toast, useShownToast } from './toastDisplay';

const renderers: Record<Toast['type'], ComponentType<Toast>> = {
  customSuccess: SuccessToast,
  customError: ErrorToast,
  customInfo: InfoToast,
};

const arriving = (motion: typeof FadeInUp | typeof FadeInDown) =>
  motion.duration(300).easing(Easing.bezier(0.2, 0.8, 0.2, 1));
const leaving = (motion: typeof FadeOutUp | typeof FadeOutDown) =>
  motion.duration(200).easing(Easing.bezier(0.4, 0, 1, 1));

/** A toast comes from its edge of the screen and goes back there. */
const MOTION = {
  top: { entering: arriving(FadeInUp), exiting: leaving(FadeOutUp) },
  bottom: { entering: arriving(FadeInDown), exiting: leaving(FadeOutDown) },
};

const DISTANCE_TO_EDGE = 40;

/** Draws the app's toasts above its screens and the keyboard. */
export function BrevanoToast() {
  const toast = useShownToast();
  const insets = useSafeAreaInsets();
  const Content = toast && renderers[toast.type];
  const position = toast?.position ?? 'bottom';
  const distance = insets[position] + DISTANCE_TO_EDGE;
  return (
    <View aria-live="polite" style={styles.layer}>
      <View style={styles.room}>
        {Content && (
          <Animated.View
            key={toast.id}
            {...MOTION[position]}
            style={[
              styles.toast,
              position === 'top' ? { top: toast.topOffset ?? distance } : { bottom: distance },
            ]}
          >
            <Content {...toast} />
          </Animated.View>
        )}
      </View>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  room: { flex: 1, pointerEvents: 'box-none' },
  toast: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
