import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';

/** A column whose children keep their distance. */
export const Container = ({ children }: { children?: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

const styles = StyleSheet.create({ column: { gap: pixelToDP(16) } });
