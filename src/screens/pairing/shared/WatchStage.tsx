import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';

const HEIGHT = pixelToDP(440);

/** Of the window: a short one keeps room for the texts below. */
const LARGEST_SHARE = 0.55;

/** Holds the watch's picture, at the same place while it connects and when it has. */
export function WatchStage({ children }: { children: ReactNode }) {
  const height = Math.min(HEIGHT, useWindowDimensions().height * LARGEST_SHARE);
  return <View style={[styles.stage, { height }]}>{children}</View>;
}

const styles = StyleSheet.create({
  stage: { paddingTop: pixelToDP(40), alignItems: 'center', justifyContent: 'center' },
});
