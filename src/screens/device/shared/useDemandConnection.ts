import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';

/** Answers what fails while the watch is away: for what no watch confirms, and one that is away would never get. */
export function useDemandConnection() {
  const { getLink } = usePairingContext(actionsOf);
  return function demandConnection() {
    if (getLink().pairState !== PAIRSTATE.CONNECTED) throw 'O relógio não está conectado.';
  };
}
