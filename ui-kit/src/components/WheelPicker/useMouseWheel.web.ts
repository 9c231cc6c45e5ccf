import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

export function useMouseWheel(
  view: RefObject<View | null>,
  slotSize: number,
  turnBy: (slots: number) => void,
) {
  /** What is turned beyond whole slots. */
  const rest = useRef(0);
  const onWheel = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    rest.current += (event.deltaY || event.deltaX) / slotSize;
    const slots = Math.trunc(rest.current);
    rest.current -= slots;
    if (slots !== 0) turnBy(slots);
  });
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    // React's own listener couldn't keep the page from scrolling along.
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [view]);
}
