/** A phone tells its new screens, and keeps the focus, by itself. */
export function useKeptFocus(_navigation: unknown) {}
