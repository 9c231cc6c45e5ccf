/** On a phone `GestureRoot` watches the touches, and there are no keys. */
export function useWatchedInput() {}
