import { useEffect } from 'react';
import { ThemedStatusBar } from '@/components/ThemedStatusBar';
import { useOrvalenThemeContext } from '@/container';
import { Logger } from '@/core/logger';
import { RouterContainer } from '@/navigation/RouterContainer';

export function App() {
  const { loadCache } = useOrvalenThemeContext().actions;

  useEffect(loadCache, [loadCache]);

  useEffect(() => {
    Logger.loadCache();
    return Logger.saveCache;
  }, []);

  return (
    <>
      <ThemedStatusBar />
      <RouterContainer />
    </>
  );
}
