import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The colour of every start, the same in both themes. */
export const SplashScreen = ({ children }: { children?: ReactNode }) => (
  <View accessible role="img" aria-label="Orvalen Smartwatches" style={styles.screen}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00908C' },
});
