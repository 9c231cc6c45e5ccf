import { type ComponentType, useEffect, useState } from 'react';
import { Splash } from '@/screens/account/Splash/Splash';

const RETRY_TIME = 2000;

/** Shows the splash at once, and loads the app in its time. */
function Start() {
  const [AppRoot, setAppRoot] = useState<ComponentType>();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const load = () =>
      import('./AppRoot').then(
        (loaded) => setAppRoot(() => loaded.AppRoot),
        // Only a browser fetches it, and may be offline.
        () => {
          timer = setTimeout(load, RETRY_TIME);
        },
      );
    load().catch(() => {});
    return () => clearTimeout(timer);
  }, []);

  return <Splash>{AppRoot && <AppRoot />}</Splash>;
}

/** What the phone starts. Without a screen to draw on, as for a push message, there is nothing to do. */
export const EntryApp = ({ isHeadless = false }: { isHeadless?: boolean }) => (isHeadless ? null : <Start />);
