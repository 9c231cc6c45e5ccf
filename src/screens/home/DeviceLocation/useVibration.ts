import { useEffect, useState } from 'react';
import { BrevanoCore } from '@/bridge/BrevanoCore';

const SECONDS_OF_VIBRATION = 3;

/** Makes the watch vibrate. It doesn't tell when it has stopped, so the seconds are counted here. */
export function useVibration() {
  const [seconds, setSeconds] = useState<number>();
  const isVibrating = seconds !== undefined && seconds < SECONDS_OF_VIBRATION;

  useEffect(() => {
    if (!isVibrating) return;
    const timer = setInterval(() => setSeconds((passed = 0) => passed + 1), 1000);
    return () => clearInterval(timer);
  }, [isVibrating]);

  function vibrate() {
    setSeconds(0);
    BrevanoCore.vibrateDevice();
  }

  return { isVibrating, seconds, vibrate };
}
