/*
 * Lays an endless colour animation over the style it is given. Each pass takes one second and the
 * next runs backwards, so the colour never jumps. The animation comes last in the style list; the
 * caller's style gives size and shape.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTheme } from '../../base';

/** A surface that wavers between two greys for as long as it is shown. */
export function Shimmer({ style, testID }: { style: StyleProp<ViewStyle>; testID?: string }) {
  const { skeletonBackground, skeletonForeground } = useTheme().palette;
  return (
    <Animated.View
      testID={testID}
      style={[
        style,
        {
          animationName: {
            from: { backgroundColor: skeletonBackground },
            to: { backgroundColor: skeletonForeground },
          },
          animationDuration: '1s',
          animationIterationCount: 'infinite',
          animationDirection: 'alternate',
        },
      ]}
    />
  );
}
