import { useSyncExternalStore } from 'react';

export type ToastOptions = {
  title?: string;
  buttonText?: string;
  onPressButton?: () => void;
  onHide?: () => void;
  visibilityTime?: number;
  position?: 'top' | 'bottom';
  topOffset?: number;
};

export type ShownToast = ToastOptions & { type: 'customSuccess' | 'customError' | 'customInfo' };

const VISIBILITY_TIME = 5000;

let shown: ShownToast | undefined;
const waiting: ShownToast[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

/** The next toast is in place before the last one's `onHide` runs, so that an `onHide` may itself show a toast. */
function replaceShown(next?: ShownToast) {
  const last = shown;
  clearTimeout(timer);
  shown = next;
  if (next) timer = setTimeout(hideToast, next.visibilityTime ?? VISIBILITY_TIME);
  for (const listener of listeners) listener();
  last?.onHide?.();
}

/**
 * Shows one toast at a time, the newest. Only a toast with a button stands until it goes by itself: to replace it
 * would carry out what its user may still want to undo.
 */
export function showToast(toast: ShownToast) {
  if (shown?.buttonText && !toast.buttonText) waiting.push(toast);
  else replaceShown(toast);
}

/** Takes the shown toast away. Every toast's `onHide` runs once, however the toast goes. */
export function hideToast() {
  if (!shown) return;
  replaceShown();
  if (!shown) replaceShown(waiting.shift());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useShownToast = () => useSyncExternalStore(subscribe, () => shown);
