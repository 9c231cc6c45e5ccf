import { createContext } from 'react';

/** True within a dialog until it begins to leave; also told to what is kept as it was. */
export const IsDialogOpen = createContext(false);
