import { useEffect, useState } from 'react';
import { currentPosition } from '@/platform/permissions/currentPosition';

const TIME_BETWEEN_CHECKS = 10000;

type GpsLevel = 'none' | 'weak' | 'medium' | 'strong';

/** By the radius in metres within which the phone is. */
function levelOf(accuracy: number | null): GpsLevel {
  if (accuracy === null || accuracy > 100) return 'none';
  if (accuracy > 50) return 'weak';
  return accuracy > 20 ? 'medium' : 'strong';
}

/** How well the phone knows where it is, looked up every ten seconds. */
export function useGpsLevel() {
  const [level, setLevel] = useState<GpsLevel>('none');

  useEffect(() => {
    const check = () =>
      // Anything less accurate wouldn't ask the satellites.
      currentPosition({ highAccuracy: true, timeLimit: TIME_BETWEEN_CHECKS }).then(
        ({ accuracy }) => setLevel(levelOf(accuracy)),
        () => setLevel('none'),
      );
    void check();
    const timer = setInterval(check, TIME_BETWEEN_CHECKS);
    return () => clearInterval(timer);
  }, []);

  return level;
}
