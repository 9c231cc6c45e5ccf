/*
 * Draws the status bar and the screens, with the background work mounted beside them.
 */
import { ThemedStatusBar } from '@/components/ThemedStatusBar';
import { RouterContainer } from '@/navigation/RouterContainer';
import { BackgroundWork } from './BackgroundWork';

export const App = () => (
  <>
    <ThemedStatusBar />
    <RouterContainer />
    <BackgroundWork />
  </>
);
