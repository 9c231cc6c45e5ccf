import { createContext, type ReactNode, useContext, useDeferredValue } from 'react';

export const IsUnderSplash = createContext(false);

/**
 * The first screen is drawn ahead, under the splash. What opens a dialog by itself waits in here until that has gone,
 * and so does what lies below the screen's edge: it is drawn last, in pieces between which a press is served.
 */
export const OnceSeen = ({ children }: { children: ReactNode }) =>
  useDeferredValue(!useContext(IsUnderSplash), false) && children;
