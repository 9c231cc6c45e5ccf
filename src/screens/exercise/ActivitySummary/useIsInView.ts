import { useIsFocused } from '@react-navigation/native';
import { useIsWindowOpen } from 'ui-kit/base';

/** Whether neither another screen nor a dialog lies over the screen: only then a question may open by itself. */
export function useIsInView() {
  const isWindowOpen = useIsWindowOpen();
  return useIsFocused() && !isWindowOpen;
}
