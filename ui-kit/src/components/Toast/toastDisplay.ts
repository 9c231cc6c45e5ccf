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

export type Toast = ToastOptions & { type: 'customSuccess' | 'customError' | 'customInfo' };
export type ShownToast = Toast & { id: number };

const VISIBILITY_TIME = 5000;

let shown: ShownToast | undefined;
const waiting: Toast[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;
const listeners = new Set<() => void>();

/** The next toast is in place before the last one's `onHide` runs, so that an `onHide` may itself show a toast. */
function replaceShown(next?: Toast) {
  const last = shown;
  clearTimeout(timer);
  lastId += 1;
  shown = next && { ...next, id: lastId };
  if (next) timer = setTimeout(hideToast, next.visibilityTime ?? VISIBILITY_TIME);
  for (const listener of listeners) listener();
  last?.onHide?.();
}

/**
 * Shows one toast at a time, the newest. Only a toast with a button stands until it goes by itself: to replace it
 * would carry out what its user may still want to undo.
 */
export function showToast(toast: Toast) {
  if (shown?.buttonText && !toast.buttonText) waiting.push(toast);
  else replaceShown(toast);
}

/** Takes the shown toast away. Every toast's `onHide` runs once, however the toast goes. */
export function hideToast() {
  if (!shown) return;
  replaceShown();
  if (!shown) replaceShown(waiting.shift());
}

/** An undo reaches whoever asked for the toast before the toast's end does. */
export function pressToastButton() {
  const pressed = shown;
  pressed?.onPressButton?.();
  if (shown === pressed) hideToast();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useShownToast = () => useSyncExternalStore(subscribe, () => shown);
