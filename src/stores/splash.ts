import { containerStore } from '@/core/store';

export function __useSplashData() {
  return { data: {}, actions: {} };
}

export const [SplashStoreProvider, useSplashContext] = containerStore(__useSplashData);
