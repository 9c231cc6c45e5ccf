import type { View } from 'react-native';

/** A phone takes the press back by itself when a drag begins. */
export const ignoreClickAfterDrag = (_view: View | null): (() => void) | undefined => undefined;
