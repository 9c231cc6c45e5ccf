import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A browser's gestures need no root, and so the start needn't wait for the gestures' code. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
