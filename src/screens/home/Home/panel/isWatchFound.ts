import { PAIRSTATE } from '@/core/constants/watchState';

/** Also one that waits for the rest of its firmware: to connect anew would break its update off. */
export const isWatchFound = (pairState: string) =>
  pairState === PAIRSTATE.CONNECTED || pairState === PAIRSTATE.DFU;
