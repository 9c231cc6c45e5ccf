/** Only a browser has a history of its own. */
export function useUndoDeadSteps(_navigation: unknown) {}
