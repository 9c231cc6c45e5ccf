import { useState } from 'react';
import { containerStore } from '@/core/store';

/** Every start of the app shows the splash. */
function useSplashData() {
  const [splashDisplayed, setSplashDisplayed] = useState(false);
  return { data: { splashDisplayed }, actions: { setSplashDisplayed } };
}

export const [SplashStoreProvider, useSplashContext] = containerStore(useSplashData);

export { useSplashData as __useSplashData };
