import { createContext, useContext, useEffect, useState } from 'react';
import { type ModalProps, Modal as PlatformModal } from 'react-native';
import { system } from './system';

/** How long iOS takes to remove a window, in milliseconds. */
const REMOVAL_TIME = { none: 50, fade: 400, slide: 600 };

/** Lets one at a time have its turn, in the order in which they asked. */
function newQueue() {
  const waiting: (() => void)[] = [];
  return (begin: () => void, removalTime: number) => {
    waiting.push(begin);
    if (waiting[0] === begin) begin();
    return () => {
      const hadTurn = waiting[0] === begin;
      waiting.splice(waiting.indexOf(begin), 1);
      if (hadTurn) setTimeout(() => waiting[0]?.(), removalTime);
    };
  };
}

/** A window's own content may open another above it. */
const Queue = createContext(newQueue());

/**
 * React Native's own, but on iOS it waits until the window before it is gone: there a window that is opened while
 * another one closes never shows.
 */
export function Modal({ visible = true, animationType = 'none', children, ...props }: ModalProps) {
  const queue = useContext(Queue);
  const [innerQueue] = useState(newQueue);
  const [hasTurn, setHasTurn] = useState(!system.isIos);

  useEffect(() => {
    if (!visible || !system.isIos) return;
    const leave = queue(() => setHasTurn(true), REMOVAL_TIME[animationType]);
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [visible, animationType, queue]);

  return (
    <PlatformModal {...props} animationType={animationType} visible={visible && hasTurn}>
      <Queue value={innerQueue}>{children}</Queue>
    </PlatformModal>
  );
}
