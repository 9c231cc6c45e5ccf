import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useState } from 'react';
import { WatchDisconnectedModal } from '@/components';
import type { PairingDisconnectModalHandle } from '@/components/pairing/PairingDisconnectModal';
import { usePairingContext, useWatchInfoContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import type { WatchResetModalHandle } from './WatchResetModal';

/** Until other dialogs have slid away, in milliseconds. */
const OTHERS_CLOSE = 500;
/** What a watch that has just connected is given before it is asked, in milliseconds. */
const WATCH_SETTLES = 800;

type LostWatchModalProps = {
  disconnectModal: RefObject<PairingDisconnectModalHandle | null>;
  resetModal: RefObject<WatchResetModalHandle | null>;
};

/**
 * Follows the connection while the tab is seen: comes up when no watch is paired any more, unless the user is just
 * disconnecting it, and asks a connected one for what the tab shows of it.
 */
export function LostWatchModal({ disconnectModal, resetModal }: LostWatchModalProps) {
  const isFocused = useIsFocused();
  const pairState = usePairingContext(({ data }) => data.pairState);
  const syncStatus = useWatchInfoContext(({ data }) => data.syncStatus);
  const { getFirmwareInfo, getBatteryStatus } = useWatchInfoContext(actionsOf);
  const [isVisible, setIsVisible] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each step of a sync is an occasion
  useEffect(() => {
    if (!isFocused) return;
    let timer: ReturnType<typeof setTimeout>;
    if (pairState === PAIRSTATE.DISCONNECTED) {
      resetModal.current?.closeModal();
      timer = setTimeout(() => {
        if (!disconnectModal.current?.getModalOpenCallback()) setIsVisible(true);
      }, OTHERS_CLOSE);
    }
    if (pairState === PAIRSTATE.CONNECTED) {
      timer = setTimeout(() => {
        getFirmwareInfo();
        getBatteryStatus();
      }, WATCH_SETTLES);
    }
    return () => clearTimeout(timer);
  }, [isFocused, pairState, syncStatus]);

  return (
    <WatchDisconnectedModal isVisible={isVisible && isFocused} closeCallback={() => setIsVisible(false)} />
  );
}
