import { useEffect } from 'react';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { Logger } from '@/core/logger';
import { timeSince } from '@/core/time';
import { Smartwatch } from '@/watch/Smartwatch';

const MILLISECONDS_BETWEEN_STARTS = 2 * 60 * 1000;

let lastStart: number | undefined;

/** Wakes the watch's SDK and looks for the last watch, at the start and when the user comes back after a while. */
export function useWatchStart(appStateVisible: boolean) {
  const { getLink, getCachePairedDeviceModel, getLastDevice, reconectDevice } = usePairingContext().actions;

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of visibility is an occasion
  useEffect(() => {
    async function start() {
      // The watch is there, and waits for its firmware: to connect anew would break its update off.
      if (getLink().pairState === PAIRSTATE.DFU) return;
      if (timeSince(lastStart) < MILLISECONDS_BETWEEN_STARTS) return;
      lastStart = Date.now();
      const model = await getCachePairedDeviceModel();
      // Tells the store whose connection to expect, should the SDK connect by itself.
      await getLastDevice();
      await Smartwatch.init(model);
      // The watch may have been forgotten while its SDK started.
      const device = await getLastDevice();
      if (!device) return;
      Logger.log('Temporary device:', device);
      reconectDevice();
    }
    start().catch(() => {});
  }, [appStateVisible]);
}
