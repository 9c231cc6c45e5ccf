/*
 * Shows a sentence, a divider, and under it a large value with its unit beside a scale given as
 * `children`. Loading is decided first and swaps all of this for placeholders; after that, a value
 * of 0 lays a veil with a message over the same content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { CardDivider, CardFrame } from './CardFrame';

type ScaleCardProps = {
  sentence?: string;
  /** 0 where there is none. */
  value: number;
  unit: string;
  loading?: boolean;
  testID?: string;
  /** A `MarkedScale`. */
  children: ReactNode;
};

/** What a night's figure means, and where it lies between good and bad. */
export function ScaleCard({ sentence, value, unit, loading, testID, children }: ScaleCardProps) {
  const styles = useStyles(cardStyles);
  // Comes before the check for 0, so a caller may pass 0 until its data arrive without the veil
  // showing up.
  if (loading)
    return (
      <CardFrame testID={testID}>
        <BrevanoSimpleSkeleton width={300} height={20} />
        <BrevanoSimpleSkeleton width={300} height={20} />
        <BrevanoSimpleSkeleton width={180} height={20} />
        <View style={styles.row}>
          <BrevanoSimpleSkeleton width={90} height={60} />
          <BrevanoSimpleSkeleton width={120} height={20} />
        </View>
      </CardFrame>
    );
  // `veil` is `false` for all values but 0, and the message for 0. The comparison is strict, so a
  // missing figure has to arrive as 0.
  return (
    <CardFrame
      testID={testID}
      veil={value === 0 && 'Não há dados suficientes para exibir a pontuação do sono'}
    >
      <Text style={styles.sentence}>{sentence}</Text>
      <CardDivider />
      <View style={styles.row}>
        <View style={styles.figure}>
          <Text style={styles.value}>{value}</Text>
          <Text style={styles.unit}>{unit}</Text>
        </View>
        <View style={styles.scale}>{children}</View>
      </View>
    </CardFrame>
  );
}

/**
 * `scale` takes the width that the figure leaves and holds its content at the right end.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    sentence: typography.text2,
    row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: pixelToDP(8) },
    figure: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(4) },
    value: { ...typography.h1, lineHeight: pixelToDP(36) },
    unit: { ...typography.h5, color: palette.greyTextLabel },
    scale: { flex: 1, alignItems: 'flex-end', marginBottom: pixelToDP(6) },
  });
