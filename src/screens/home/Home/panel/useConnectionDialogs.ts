import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useContinueUpdate } from '@/components/pairing/useContinueUpdate';
import { usePairingContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { PAIRSTATE } from '@/core/constants/watchState';
import { isWatchFound } from '@/watch/isWatchFound';

/** Help is offered to who has lost his watch more often than this, if it then stays away for so many milliseconds. */
const TOLERATED_DISCONNECTIONS = 2;
const TIME_TO_COME_BACK = 3000;

/** The dialogs that a change of the connection opens while the user is on the home screen. */
export function useConnectionDialogs() {
  const navigation = useNavigation();
  const pairState = usePairingContext(({ data }) => data.pairState);
  const isPaired = usePairingContext(({ data }) => data.lastPairedDeviceModel !== DEVICE_MODEL.NONE);
  const continueUpdate = useContinueUpdate();
  const [isHoldingVisible, setIsHoldingVisible] = useState(false);
  const [isInUpdateVisible, setIsInUpdateVisible] = useState(false);
  const disconnectCount = useRef(0);

  /** Answers what ends the reaction when the next state comes. */
  const reactTo = useEffectEvent((state: typeof pairState) => {
    if (isWatchFound(state)) setIsHoldingVisible(false);
    if (!navigation.isFocused()) return;
    if (state === PAIRSTATE.DFU) setIsInUpdateVisible(true);
    if (state !== PAIRSTATE.DISCONNECTED || !isPaired) return;

    disconnectCount.current += 1;
    if (disconnectCount.current <= TOLERATED_DISCONNECTIONS) return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) setIsHoldingVisible(true);
      disconnectCount.current = 0;
    }, TIME_TO_COME_BACK);
    return () => clearTimeout(timer);
  });

  useEffect(() => reactTo(pairState), [pairState]);

  return {
    holding: {
      isVisible: isHoldingVisible,
      open: () => setIsHoldingVisible(true),
      close: () => setIsHoldingVisible(false),
    },
    inUpdate: {
      isVisible: isInUpdateVisible,
      continueUpdate() {
        setIsInUpdateVisible(false);
        continueUpdate();
      },
    },
  };
}
