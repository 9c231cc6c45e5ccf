import { type ReactNode, useContext, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OUT_OF_REACH } from '@/components/controls/outOfReach';
import { IsUnderSplash } from '@/components/screen/OnceSeen';
import { useSplashContext } from '@/container';
import { SplashStage } from './Splash';

/** Keeps its children unseen while the splash shows, and ends the splash once its time is up and the app is ready. */
export function AfterSplash({ isReady, children }: { isReady: boolean; children?: ReactNode }) {
  const { isTimeUp, removeSplash } = useContext(SplashStage);
  const { data, actions } = useSplashContext();

  useLayoutEffect(() => {
    if (!isTimeUp || !isReady) return;
    actions.setSplashDisplayed(true);
    removeSplash();
  }, [isTimeUp, isReady, actions, removeSplash]);

  const isHidden = !data.splashDisplayed;
  return (
    // Were it folded away with its last style, a phone would have to move all that is in it.
    <View
      collapsable={false}
      style={[styles.fill, isHidden && styles.hidden]}
      {...(isHidden && OUT_OF_REACH)}
    >
      <IsUnderSplash value={isHidden}>{children}</IsUnderSplash>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
