import { askToWaitForSync } from '@/components/leaving/useUnlessSyncing';
import { usePairingContext, useWatchInfoContext } from '@/container';
import { DEVICE, OPTIONS_LOCKED_BY_SYNC } from '@/core/capabilities';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';

/** Answers whether the card of this label must not act now. It asks when it is called, so nothing is drawn for it. */
export function useOptionLock() {
  const { getLink } = usePairingContext(actionsOf);
  const isSyncOngoingRef = useWatchInfoContext(({ data }) => data.isSyncOngoingRef);

  return function isOptionLocked(label: string) {
    if (isSyncOngoingRef.current && OPTIONS_LOCKED_BY_SYNC.includes(label)) {
      askToWaitForSync();
      return true;
    }
    const { pairState } = getLink();
    // Only the rest of its firmware brings a watch out of this state.
    if (pairState === PAIRSTATE.DFU) return label !== DEVICE.FIRMWARE_UPDATE.LABEL;
    return pairState !== PAIRSTATE.CONNECTED;
  };
}
