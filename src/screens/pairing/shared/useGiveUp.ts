import { useGoHome } from '@/components';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Ends the attempt and leads home, where the watch would otherwise connect without ever being set up. */
export function useGiveUp() {
  const { cancelPairing } = usePairingContext(actionsOf);
  const goHome = useGoHome();
  return () => {
    cancelPairing();
    goHome();
  };
}
