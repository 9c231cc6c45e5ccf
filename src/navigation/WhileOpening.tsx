import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

const OPENING_TIME = 333;

/** In a browser a double click on it would select the new screen's texts. */
const unselectable: TextStyle = { userSelect: 'none' };

/** A screen takes no tap while it opens: the second tap on a button would hit what the next screen has on that spot. */
export function WhileOpening({ children }: { children: ReactNode }) {
  const [isOpening, setIsOpening] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), OPENING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      {children}
      {isOpening && (
        <View onStartShouldSetResponder={() => true} style={[StyleSheet.absoluteFill, unselectable]} />
      )}
    </>
  );
}
