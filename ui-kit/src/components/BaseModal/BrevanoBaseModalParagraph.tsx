/*
 * Draws one paragraph of a dialog's text in the theme's grey label colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

/**
 * Whoever lists paragraphs has to mark the last one, as by default each keeps a gap below it.
 */
type BrevanoBaseModalParagraphProps = { children?: ReactNode; isLastItem?: boolean };

export function BrevanoBaseModalParagraph({ children, isLastItem = false }: BrevanoBaseModalParagraphProps) {
  const styles = useStyles(paragraphStyles);
  return <Text style={[styles.paragraph, !isLastItem && styles.spaced]}>{children}</Text>;
}

const paragraphStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    paragraph: { ...typography.text2, color: palette.greyTextLabel },
    spaced: { marginBottom: pixelToDP(16) },
  });
