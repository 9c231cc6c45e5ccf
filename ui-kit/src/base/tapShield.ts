import { useSyncExternalStore } from 'react';

/** What lies under the finger has changed after so many milliseconds. Nothing can be meant for it before. */
const CHANGE_TIME = 300;
/** A tap on the same spot within so many milliseconds of the last one repeats it: nobody has read anything meanwhile. */
const PAUSE = 500;
/** A dialog that opens can't be read before it has slid in. */
const PAUSE_AT_OPENING = 700;
/** Who still taps after so many milliseconds means what he taps. */
const LONGEST_PAUSE = 4000;
/** How far from each other taps on one spot may lie, across or down. */
export const REACH = 32;

type Spot = { x: number; y: number };

export type Shield = {
  /** Until the change is over no touch reaches anything, then only taps on the spot are taken. */
  isChanging: boolean;
  /** Where the screen was touched last before the change. */
  spot?: Spot;
};

let shield: Shield | undefined;
let lastTouch: Spot | undefined;
let pause = PAUSE;
let latestEnd = 0;
let endOfChange: ReturnType<typeof setTimeout> | undefined;
let endOfPause: ReturnType<typeof setTimeout> | undefined;
let redraw: (() => void) | undefined;

function setShield(next?: Shield) {
  shield = next;
  redraw?.();
}

function raiseFor(milliseconds: number) {
  if (!redraw) return;
  pause = milliseconds;
  latestEnd = performance.now() + LONGEST_PAUSE;
  clearTimeout(endOfChange);
  endOfChange = setTimeout(() => setShield({ isChanging: false, spot: shield?.spot }), CHANGE_TIME);
  prolongShield();
  setShield({ isChanging: true, spot: lastTouch });
}

/** What lies under the finger is about to change: the tap that did it can't be repeated until the user has paused. */
export const raiseShield = () => raiseFor(PAUSE);
export const raiseShieldAtOpening = () => raiseFor(PAUSE_AT_OPENING);

/** A repeated tap or key begins the pause anew, but not without end. */
export function prolongShield() {
  clearTimeout(endOfPause);
  endOfPause = setTimeout(lowerShield, Math.min(pause, latestEnd - performance.now()));
}

export function lowerShield() {
  clearTimeout(endOfChange);
  clearTimeout(endOfPause);
  setShield();
}

export const isShieldRaised = () => shield !== undefined;

const isOnSpot = ({ x, y }: Spot, spot?: Spot) =>
  spot !== undefined && Math.abs(x - spot.x) < REACH && Math.abs(y - spot.y) < REACH;

/** For whoever hears every touch, before what it touches does. */
export function watchTouch(touch: Spot) {
  lastTouch = touch;
  if (shield && isOnSpot(touch, shield.spot)) prolongShield();
}

const isTapTaken = () =>
  shield !== undefined && lastTouch !== undefined && (shield.isChanging || isOnSpot(lastTouch, shield.spot));

/** For whatever is pressed: a drag that begins on the spot is meant, only the tap isn't. */
export const unlessTapTaken = <Event>(onPress?: ((event: Event) => void) | null) =>
  onPress
    ? (event: Event) => {
        if (!isTapTaken()) onPress(event);
      }
    : undefined;

function subscribe(listener: () => void) {
  redraw = listener;
  return () => {
    redraw = undefined;
    lowerShield();
  };
}

/** For the app's root, not for a dialog: a dialog's button may take the dialog's whole screen away. */
export const useTapShield = () => useSyncExternalStore(subscribe, () => shield);
