import { useSyncExternalStore } from 'react';
import { raiseShield } from '../../base/tapShield';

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
type ShownToast = Toast & { id: number; isStanding: boolean };

const VISIBILITY_TIME = 5000;

let shown: ShownToast | undefined;
const waiting: Toast[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;
const listeners = new Set<() => void>();

/** Puts the next toast in place before the last one's `onHide` runs, so that an `onHide` may itself show a toast. */
function replaceShown(next?: Toast, isStanding = Boolean(next?.buttonText)) {
  const last = shown;
  clearTimeout(timer);
  lastId += 1;
  shown = next && { ...next, id: lastId, isStanding };
  if (next) timer = setTimeout(hideToast, next.visibilityTime ?? VISIBILITY_TIME);
  for (const listener of listeners) listener();
  last?.onHide?.();
}

function takeWaiting(type: Toast['type']) {
  const index = waiting.findIndex((toast) => toast.type === type);
  return index < 0 ? undefined : waiting.splice(index, 1)[0];
}

/**
 * Shows one toast at a time, the newest. Those without a button wait for two kinds: for one with a button, since to
 * replace it would carry out what its user may still want to undo, and for an error that had to wait itself, which the
 * outcome of that toast would wipe away unread. Of successes only the newest waits.
 */
export function showToast(toast: Toast) {
  const outdated = toast.type === 'customSuccess' ? takeWaiting('customSuccess') : undefined;
  if (shown?.isStanding && !toast.buttonText) waiting.push(toast);
  else replaceShown(toast);
  outdated?.onHide?.();
}

/** Takes the shown toast away; a waiting error comes first. Every toast's `onHide` runs once, however the toast goes. */
export function hideToast() {
  if (!shown) return;
  const error = takeWaiting('customError');
  replaceShown(error, error !== undefined);
  if (!shown) replaceShown(waiting.shift());
}

/** An undo reaches whoever asked for the toast before the toast's end does. */
export function pressToastButton() {
  const pressed = shown;
  raiseShield();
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
