import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

let content: ReactNode;
let lastRank = 0;
const openRanks = new Set<number>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function tellListeners() {
  for (const listener of listeners) listener();
}

function setContent(next: ReactNode) {
  content = next;
  tellListeners();
}

const newRank = () => ++lastRank;

/** Whether a dialog, or another window, lies above the screens. */
export const useIsWindowOpen = () => useSyncExternalStore(subscribe, () => openRanks.size > 0);

/**
 * Draws its children above everything: in the uppermost window, or where it stands while none is open. They are
 * mounted anew when they move. An app has one, at its root.
 */
export function OnTop({ children }: { children: ReactNode }) {
  const isCovered = useIsWindowOpen();
  useLayoutEffect(() => {
    setContent(children);
    return () => setContent(undefined);
  }, [children]);
  return <Layer>{!isCovered && children}</Layer>;
}

/** What a window shows: its children and, while it is the uppermost, what is on top. */
export function WindowContent({ children }: { children: ReactNode }) {
  // Taken while drawing: the effects of a window within a window run first.
  const [rank] = useState(newRank);
  useLayoutEffect(() => {
    openRanks.add(rank);
    tellListeners();
    return () => {
      openRanks.delete(rank);
      tellListeners();
    };
  }, [rank]);
  const shown = useSyncExternalStore(subscribe, () => rank === Math.max(...openRanks) && content);
  return (
    <>
      {children}
      <Layer>{shown}</Layer>
    </>
  );
}

const Layer = ({ children }: { children: ReactNode }) => (
  <View aria-live="polite" style={styles.layer}>
    {children}
  </View>
);

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
