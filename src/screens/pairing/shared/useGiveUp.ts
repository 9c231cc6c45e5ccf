import { useGoHome } from '@/components';
import { usePairingContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Ends the attempt and leads home, where the watch would otherwise connect without ever being set up. */
export function useGiveUp() {
  const { disconnectDevice } = usePairingContext(actionsOf);
  const goHome = useGoHome();
  return () => {
    disconnectDevice();
    goHome();
  };
}
