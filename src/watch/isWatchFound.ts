import { PAIRSTATE } from '@/core/constants/watchState';

/** A watch that waits for the rest of its firmware is there too: to connect anew would break its update off. */
export const isWatchFound = (pairState: string) =>
  pairState === PAIRSTATE.CONNECTED || pairState === PAIRSTATE.DFU;
