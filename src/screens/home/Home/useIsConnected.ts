/*
 * True only while the pairing store's state is CONNECTED; any other state counts as not connected.
 */
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';

export const useIsConnected = () => usePairingContext(({ data }) => data.pairState === PAIRSTATE.CONNECTED);
