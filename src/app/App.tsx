import { useEffect, useState } from 'react';
import { ThemedStatusBar } from '@/components/ThemedStatusBar';
import { RouterContainer } from '@/navigation/RouterContainer';
import { BackgroundWork } from './BackgroundWork';

export function App() {
  const [isDrawn, setIsDrawn] = useState(false);

  // The first picture first: no work waits for it, and it should wait for no work.
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  return (
    <>
      <ThemedStatusBar />
      <RouterContainer />
      {isDrawn && <BackgroundWork />}
    </>
  );
}
