import type { View } from 'react-native';

/** How far the mouse may slip during a click. */
const SLIP = 10;

/** A view's `ref`. A browser ends a drag of the mouse with a click on what was dragged. */
export function ignoreClickAfterDrag(view: View | null) {
  if (!(view instanceof HTMLElement)) return undefined;
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let startX = 0;
  view.addEventListener(
    'pointerdown',
    ({ clientX }) => {
      startX = clientX;
    },
    options,
  );
  view.addEventListener(
    'click',
    (event) => {
      // The click of a key has no place.
      if (event.detail > 0 && Math.abs(event.clientX - startX) > SLIP) event.stopPropagation();
    },
    options,
  );
  return () => listening.abort();
}
