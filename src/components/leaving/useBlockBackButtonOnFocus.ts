import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While the user sees the screen, the phone's back button does this in place of going back; without it, nothing. */
export function useBlockBackButtonOnFocus(onBack?: () => void) {
  const isFocused = useIsFocused();
  const pressed = useEffectEvent(() => onBack?.());

  useEffect(() => {
    if (!isFocused) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      pressed();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused]);
}
