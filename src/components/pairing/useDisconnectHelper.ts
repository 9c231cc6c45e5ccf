import { useGpsUpdateContext, usePairingContext } from '@/container';

/** Forgets the paired watch. */
export function useDisconnectHelper() {
  const { resetGpsStoreStates } = useGpsUpdateContext().actions;
  const { disconnectDevice } = usePairingContext().actions;

  return {
    clearStateAndDisconnect() {
      resetGpsStoreStates();
      disconnectDevice();
    },
  };
}
