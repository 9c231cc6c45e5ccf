import { useEffect } from 'react';
import splash from '@/assetsV2/animations/splash.json';
import { Animation } from '@/platform/Animation';
import { useSplashContext } from '@/stores/splash';
import { SplashScreen } from './SplashScreen';

const SPLASH_TIME = 3000;

/** Shown after every start, whatever is ready sooner. */
export function Splash() {
  const { setSplashDisplayed } = useSplashContext().actions;

  useEffect(() => {
    const timer = setTimeout(() => setSplashDisplayed(true), SPLASH_TIME);
    return () => clearTimeout(timer);
  }, [setSplashDisplayed]);

  return (
    <SplashScreen>
      <Animation source={splash} style={{ width: '90%', height: 300 }} />
    </SplashScreen>
  );
}
