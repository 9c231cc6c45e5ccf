import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSplashContext } from '@/stores/splash';

const SPLASH_TIME = 3000;

/** The first thing after every start. Its animation is loaded while its colour already fills the screen. */
export function Splash() {
  const { setSplashDisplayed } = useSplashContext().actions;
  const [Animation, setAnimation] = useState<ComponentType>();

  useEffect(() => {
    const timer = setTimeout(() => setSplashDisplayed(true), SPLASH_TIME);
    import('./SplashAnimation').then(
      (loaded) => setAnimation(() => loaded.SplashAnimation),
      () => {},
    );
    return () => clearTimeout(timer);
  }, [setSplashDisplayed]);

  return (
    <View accessible role="img" aria-label="Orvalen Smartwatches" style={styles.screen}>
      {Animation && <Animation />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00908C' },
});
