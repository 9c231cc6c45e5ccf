import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, type ModalProps, Modal as PlatformModal } from 'react-native';
import { WindowContent } from './OnTop';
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
      if (waiting[0] !== begin) return void waiting.splice(waiting.indexOf(begin), 1);
      // A window's turn lasts until it is gone.
      setTimeout(() => {
        waiting.shift();
        waiting[0]?.();
      }, removalTime);
    };
  };
}

const Queue = createContext(newQueue());

/** The windows that are opened from within wait for each other, but not for those outside. */
export function WindowQueue({ children }: { children?: ReactNode }) {
  const [queue] = useState(newQueue);
  return <Queue value={queue}>{children}</Queue>;
}

type NamedModalProps = Omit<ModalProps, 'onShow'> & { 'aria-label': string };

/**
 * React Native's own, with a name and with room for what is `OnTop`. On iOS it waits until the window before it is
 * gone: there a window that is opened while another one closes never shows.
 */
export function Modal({ visible = true, animationType = 'none', children, ...props }: NamedModalProps) {
  const queue = useContext(Queue);
  const [hasTurn, setHasTurn] = useState(!system.isIos);

  useEffect(() => {
    if (!visible || !system.isIos) return;
    const leave = queue(() => setHasTurn(true), REMOVAL_TIME[animationType]);
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [visible, animationType, queue]);

  // A browser stacks windows as they were mounted, not as they were shown.
  if (!visible && animationType === 'none') return null;
  return (
    <PlatformModal
      {...props}
      animationType={animationType}
      visible={visible && hasTurn}
      // A phone's window has no name of its own.
      onShow={() => AccessibilityInfo.announceForAccessibility(props['aria-label'])}
    >
      <WindowContent>
        <WindowQueue>{children}</WindowQueue>
      </WindowContent>
    </PlatformModal>
  );
}
