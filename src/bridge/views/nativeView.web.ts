/** A browser has no native views. */
export const nativeView = () => undefined;
