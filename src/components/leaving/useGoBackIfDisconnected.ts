import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { usePairingContext } from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { useCloseScreen } from './useCloseScreen';

/** Closes the screen, without saving anything, when the user sees it and the watch isn't connected. */
export function useGoBackIfDisconnected(onDisconnected?: () => void) {
  const { pairState } = usePairingContext().data;
  const isFocused = useIsFocused();
  const closeScreen = useCloseScreen();

  const leave = useEffectEvent(() => {
    onDisconnected?.();
    closeScreen();
  });

  useEffect(() => {
    if (isFocused && pairState !== PAIRSTATE.CONNECTED) leave();
  }, [isFocused, pairState]);
}
