import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type AnimationProps = {
  /** A document in the Lottie format. */
  source: object;
  style?: StyleProp<ViewStyle>;
};

/** Plays an animation once and stays on its last frame. */
export const Animation = ({ source, style }: AnimationProps) => (
  <LottieView source={source as AnimationObject} autoPlay loop={false} style={style} />
);
