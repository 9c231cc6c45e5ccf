import { useState } from 'react';
import { containerStore } from '@/core/store';

/** Every start of the app shows the splash. */
export function __useSplashData() {
  const [splashDisplayed, setSplashDisplayed] = useState(false);
  return { data: { splashDisplayed }, actions: { setSplashDisplayed } };
}

export const [SplashStoreProvider, useSplashContext] = containerStore(__useSplashData);
