import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

const OPENING_TIME = 333;

/** In a browser a double click on it would select the new screen's texts. */
const unselectable: TextStyle = { userSelect: 'none' };

/**
 * A screen takes no tap while it opens, or comes back: the second tap on a button would hit what it has on that spot.
 */
export function WhileOpening({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isOpening, setIsOpening] = useState(true);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setIsOpening(false), OPENING_TIME);
    return () => {
      clearTimeout(timer);
      setIsOpening(true);
    };
  }, [isFocused]);

  return (
    <>
      {children}
      {isOpening && (
        <View onStartShouldSetResponder={() => true} style={[StyleSheet.absoluteFill, unselectable]} />
      )}
    </>
  );
}
