import { standAloneStore, unbuilt } from '@/core/store';

export function usePairingData() {
  return {
    data: {},
    actions: { getCachePairingTime: unbuilt, disconnectDevice: unbuilt, resetPairing: unbuilt },
  };
}

export const [PairingStoreContext, PairingStoreProvider, usePairingContext] = standAloneStore(usePairingData);
