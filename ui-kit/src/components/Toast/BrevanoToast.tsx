import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeInDown,
  FadeInUp,
  FadeOutDown,
  FadeOutUp,
  LayoutAnimationConfig,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardSpacer, OnTop, pixelToDP } from '../../base';
import { useTapShield } from '../../base/tapShield';
import { IsDialogOpen } from '../BaseModal/IsDialogOpen';
import { TapShield } from '../BaseModal/TapShield';
import { useWatchedInput } from '../BaseModal/useWatchedInput';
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

/** At the bottom it leaves free what most screens have there: the tab bar and its round button, or a row of buttons. */
const DISTANCE_TO_EDGE = { top: 40, bottom: pixelToDP(94) };
/** Little enough to leave the title of a tall dialog free. */
const DISTANCE_OVER_DIALOG = 4;

/** Draws what lies above the app's screens and dialogs: its toasts and, above them, the shield against repeated taps. */
export function BrevanoToast() {
  const shield = useTapShield();
  useWatchedInput();
  return (
    <OnTop>
      {/* A toast that only moves to another window neither comes nor goes. */}
      <LayoutAnimationConfig skipEntering skipExiting>
        <ToastRoom />
      </LayoutAnimationConfig>
      <KeyboardSpacer />
      {shield && <TapShield {...shield} />}
    </OnTop>
  );
}

function ToastRoom() {
  const toast = useShownToast();
  const insets = useSafeAreaInsets();
  // At the bottom it would cover the dialog's buttons.
  const isOverDialog = useContext(IsDialogOpen);
  const Content = toast && renderers[toast.type];
  const position = isOverDialog ? 'top' : (toast?.position ?? 'bottom');
  const distance = insets[position] + (isOverDialog ? DISTANCE_OVER_DIALOG : DISTANCE_TO_EDGE[position]);
  return (
    <View collapsable={false} style={styles.room}>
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
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', pointerEvents: 'box-none' },
  // No wider than what it shows: whatever lies beside it can be pressed.
  toast: { position: 'absolute' },
});
