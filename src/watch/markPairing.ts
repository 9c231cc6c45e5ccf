let timesForgotten = 0;

/** For the pairing store, whenever it forgets its watch. */
export function endPairing() {
  timesForgotten += 1;
}

/** For work of many steps: answers what tells whether the watch of this moment has been unpaired since. */
export function markPairing() {
  const before = timesForgotten;
  return () => before !== timesForgotten;
}
