import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { usePairingContext } from '@/watch/pairing';
import { useUserContext } from '../user';

/** The time that one user has one watch paired, in reach or not. What was begun in it is dropped once it is over. */
export interface WatchStay {
  readonly model: DeviceModel | null;
  isOver: boolean;
}

/** Answers a reader of the present stay, and tells when one begins: also one without a user or a watch. */
export function useWatchStay(onBegin?: (stay: WatchStay) => void) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const userId = useUserContext(({ data }) => data.loggedUser.id);
  const present = useRef<WatchStay>({ model, isOver: false });
  const tellBeginning = useEffectEvent((stay: WatchStay) => onBegin?.(stay));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user begins another stay
  useLayoutEffect(() => {
    const stay = { model, isOver: false };
    present.current = stay;
    tellBeginning(stay);
    return () => {
      stay.isOver = true;
    };
  }, [model, userId]);

  return () => present.current;
}
