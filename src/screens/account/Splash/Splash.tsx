import { createContext, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import splash from '@/assetsV2/animations/splash.json';
import { Animation } from '@/platform/views/Animation';

const SPLASH_TIME = 3000;

/** What the splash tells the app, which is loaded after it. */
export const SplashStage = createContext({ isTimeUp: true, removeSplash: () => {} });

/**
 * Shown after every start, whatever is ready sooner; the same in both themes. It lies below its children, so that
 * whatever they draw takes its place without a gap, be it the word of a failure.
 */
export function Splash({ children }: { children?: ReactNode }) {
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [isRemoved, setIsRemoved] = useState(false);
  const removeSplash = () => setIsRemoved(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsTimeUp(true), SPLASH_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SplashStage value={{ isTimeUp, removeSplash }}>
      {!isRemoved && (
        // By its id the web page keeps the name in it that it showed before.
        <View id="splash" accessible role="img" aria-label="Orvalen Smartwatches" style={styles.screen}>
          <Animation source={splash} style={styles.animation} />
        </View>
      )}
      {children}
    </SplashStage>
  );
}

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00908C',
  },
  animation: { width: '90%', height: 300 },
});
