/*
 * Puts a heading in the theme's h3 style above the children it is given, with the same gap between
 * all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, useTheme } from 'ui-kit/base';

/** A block of a screen under its title. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={useTheme().typography.h3}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: pixelToDP(16) } });
