export interface SeededRandom {
  /** A number from `from` up to, but not, `to`. */
  between(from: number, to: number): number;
  chance(probability: number): boolean;
}

/** The same text gives the same numbers, always. */
export function seededRandom(text: string): SeededRandom {
  let state = 0x811c9dc5;
  for (let index = 0; index < text.length; index++)
    state = Math.imul(state ^ text.charCodeAt(index), 0x01000193);

  function next() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  return {
    between: (from, to) => from + next() * (to - from),
    chance: (probability) => next() < probability,
  };
}
