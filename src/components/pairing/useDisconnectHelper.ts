import { useGpsUpdateContext, usePairingContext } from '@/container';
import { isWatchFound } from '@/watch/isWatchFound';

/** Forgets the paired watch. */
export function useDisconnectHelper() {
  const { resetGpsStoreStates } = useGpsUpdateContext().actions;
  const { disconnectDevice, getLink } = usePairingContext().actions;

  function clearStateAndDisconnect() {
    resetGpsStoreStates();
    disconnectDevice();
  }

  return {
    clearStateAndDisconnect,

    /** For a user who was told that it is away: it stays when it is back by now. Answers whether it was forgotten. */
    forgetLostWatch() {
      if (isWatchFound(getLink().pairState)) return false;
      clearStateAndDisconnect();
      return true;
    },
  };
}
