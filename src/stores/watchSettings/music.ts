import { containerStore } from '@/core/store';

export function __useMusicData() {
  return { data: {}, actions: {} };
}

export const [MusicStoreProvider, useMusicContext] = containerStore(__useMusicData);
