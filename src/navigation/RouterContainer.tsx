import { type ComponentType, useEffect, useState } from 'react';
import { Splash } from '@/screens/account/Splash/Splash';
import { useSplashContext } from '@/stores/splash';

const RETRY_TIME = 2000;

/** Shows the splash, and loads meanwhile what comes after it: the start pays for the splash alone. */
export function RouterContainer() {
  const { splashDisplayed } = useSplashContext().data;
  const [Routes, setRoutes] = useState<ComponentType>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const load = () =>
      import('./Routes').then(
        (loaded) => setRoutes(() => loaded.Routes),
        // Only a browser fetches it, and may be offline.
        () => {
          timer = setTimeout(load, RETRY_TIME);
        },
      );
    load().catch(() => {});
    return () => clearTimeout(timer);
  }, []);

  return splashDisplayed && Routes ? <Routes /> : <Splash />;
}
