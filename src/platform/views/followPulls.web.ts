/** A press that moves no further, in points, is still a press. */
const SLOP = 10;

type Point = { clientX: number; clientY: number };

type PullListener = {
  onMove: (distance: number) => void;
  /** A pull that was broken off ends at 0. */
  onRelease: (distance: number) => void;
};

/** Tells how far a list that is at its top is pulled down, by a finger or the mouse. Answers what ends that. */
export function followPulls(list: HTMLElement, { onMove, onRelease }: PullListener) {
  let start: Point | undefined;
  let distance: number | undefined;
  /** The browser makes a click of a mouse's pull, on what lies under it. */
  let wasPulled = false;

  function begin(point?: Point) {
    breakOff();
    wasPulled = false;
    if (list.scrollTop <= 0) start = point;
  }

  function move(point?: Point) {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const aside = Math.abs(point.clientX - start.clientX);
    if (distance === undefined) {
      if (Math.hypot(down, aside) < SLOP) return;
      if (down < aside) return breakOff();
      wasPulled = true;
      list.style.userSelect = 'none';
      getSelection()?.removeAllRanges();
    }
    distance = Math.max(0, down);
    onMove(distance);
  }

  function release() {
    if (distance !== undefined) onRelease(distance);
    start = undefined;
    distance = undefined;
    list.style.userSelect = '';
  }

  function breakOff() {
    if (distance) distance = 0;
    release();
  }

  function swallowClick(click: MouseEvent) {
    // A click of the keyboard or a screen reader counts no presses.
    if (wasPulled && click.detail > 0) click.stopPropagation();
  }

  const following = new AbortController();
  // Passive, so that no scrolling waits for them.
  const options = { signal: following.signal, capture: true, passive: true };
  list.addEventListener('touchstart', ({ touches }) => begin(touches[1] ? undefined : touches[0]), options);
  list.addEventListener('touchmove', ({ touches }) => move(touches[0]), options);
  list.addEventListener('touchend', release, options);
  list.addEventListener('touchcancel', breakOff, options);
  list.addEventListener('mousedown', (mouse) => begin(mouse.button === 0 ? mouse : undefined), options);
  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', release, options);
  list.addEventListener('click', swallowClick, options);
  list.addEventListener('dragstart', breakOff, options);
  list.addEventListener('scroll', () => list.scrollTop > 0 && breakOff(), options);
  // Or the browser would reload the page.
  list.style.overscrollBehaviorY = 'none';
  return () => following.abort();
}
