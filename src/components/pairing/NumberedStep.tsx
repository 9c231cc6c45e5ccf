/*
 * Sets a number and its text side by side. The text takes the width that the number leaves, so a
 * long one wraps beside the number and not under it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';

/** One step of what the user has to do himself, outside the app. */
export function NumberedStep({ number, children }: { number: number; children: ReactNode }) {
  const styles = useStyles(stepStyles);
  return (
    <View style={styles.step}>
      <Text style={styles.number}>{number}.</Text>
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

/**
 * A text lower than its number sits at the bottom of the row, not at its top.
 */
const stepStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    step: { flexDirection: 'row', gap: pixelToDP(4), marginTop: pixelToDP(24) },
    number: { ...typography.h2, color: palette.primaryColor },
    text: { ...typography.text2, flex: 1, alignSelf: 'flex-end' },
  });
