import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether an iPhone's keyboard is there, or about to come. Android makes room for its own. */
export function useIsIosKeyboardShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // Only iOS tells of it beforehand.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardWillHide', () => setIsShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}
