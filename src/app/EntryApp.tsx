import { AppRoot } from './AppRoot';

/** What the phone starts. Without a screen to draw on, as for a push message, there is nothing to do. */
export const EntryApp = ({ isHeadless = false }: { isHeadless?: boolean }) =>
  isHeadless ? null : <AppRoot />;
