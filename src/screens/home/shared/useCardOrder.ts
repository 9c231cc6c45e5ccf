import { useHomeContext, usePairingContext } from '@/container';
import type { CardGroup } from './cardGroups';

/** The group's cards in the user's order, sorted by what the paired watch offers. */
export function useCardOrder({ order, offeredBy }: CardGroup) {
  const stored = useHomeContext(({ data }) => data[order]);
  const offeredIds = offeredBy(usePairingContext(({ data }) => data.lastPairedDeviceModel));
  const offered = stored.filter(({ id }) => offeredIds.includes(id));
  const shown = offered.filter(({ isEnabled }) => isEnabled);
  return {
    offered,
    shown,
    hidesSome: shown.length < offeredIds.length,
    /** Cards that this watch lacks keep their order and their switches for one that has them. */
    setAside: stored.filter(({ id }) => !offeredIds.includes(id)),
  };
}
