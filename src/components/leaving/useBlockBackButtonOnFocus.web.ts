import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** While the user sees the screen, the browser's back button does this in place of going back; without it, nothing. */
export function useBlockBackButtonOnFocus(onBack?: () => void) {
  const navigation = useNavigation();
  const pressed = useEffectEvent(() => onBack?.());

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { type, source } = event.data.action;
        // What a screen asks for names it as the source, what the browser asks for has none.
        if (source) return;
        // Any step but the one to the screen below comes as the state that the browser remembers.
        const isBack = type === 'GO_BACK' || (type === 'RESET' && navigation.isFocused());
        if (!isBack) return;
        event.preventDefault();
        pressed();
      }),
    [navigation],
  );
}
