import { createContext, type ReactNode, useContext } from 'react';

export const IsUnderSplash = createContext(false);

/** The first screen is drawn ahead, under the splash: what opens a dialog by itself waits in here until that has gone. */
export const OnceSeen = ({ children }: { children: ReactNode }) =>
  useContext(IsUnderSplash) ? null : children;
