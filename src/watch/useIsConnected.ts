/*
 * Reduces the pairing data to one boolean, true in the CONNECTED state alone.
 */
import { PAIRSTATE } from '@/core/constants/watchState';
import { usePairingContext } from './pairing';

export const useIsConnected = () => usePairingContext(({ data }) => data.pairState === PAIRSTATE.CONNECTED);
