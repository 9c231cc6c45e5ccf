/** A phone is pressed by taps. */
export function useKeyShield() {}
