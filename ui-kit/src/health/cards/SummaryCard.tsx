/*
 * Draws a box with a stacked progress bar and its legend, and under it one row for each part of
 * the period. `loading` changes the rows alone, while the box stays mounted throughout. The styles
 * are shared by the card and both kinds of row, which each fetch them from the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { BrevanoProgressBar } from '../../components/ProgressBar/BrevanoProgressBar';
import type { Bar } from '../../components/ProgressBar/stackBars';
import { CardFrame, type CardFrameProps, useIsRound } from './CardFrame';

/**
 * `title` is the row's React key and `label` the key of a figure in it, so titles must differ
 * within a card and labels within a row.
 */
type Row = { title: string; figures: readonly { value: string | number; label: string }[] };

type SummaryCardProps = Pick<CardFrameProps, 'roundFor' | 'testID'> & {
  /** Shares of the whole, from the left. */
  bars: readonly Bar[];
  legend: ReactNode;
  /**
   * Needed while loading too: there is one placeholder for each row, so an empty list shows none.
   */
  rows: readonly Row[];
  /** Only the rows wait: the bar glides from the last shares to the new ones. */
  loading?: boolean;
};

/** What a period was made of: one bar for the whole, and a row for each part. */
export function SummaryCard({ bars, legend, rows, loading, ...frame }: SummaryCardProps) {
  const styles = useStyles(summaryStyles);
  // The box asks with the same `roundFor` that goes on to the frame, and gets corners of 8 where
  // the answer is yes, else 4.
  const borderRadius = pixelToDP(useIsRound(frame.roundFor) ? 8 : 4);
  return (
    <CardFrame {...frame} contentStyle={styles.content}>
      <View style={[styles.box, { borderRadius }]}>
        <BrevanoProgressBar
          barHeight={pixelToDP(13)}
          backgroundBarColor="greyTextLabel"
          internalBars={bars}
        />
        {legend}
      </View>
      {rows.map((row) =>
        loading ? <LoadingRow key={row.title} /> : <SummaryRow key={row.title} {...row} />,
      )}
    </CardFrame>
  );
}

/**
 * `accessible` makes the row a single element, so a screen reader reads the title together with
 * its figures.
 */
function SummaryRow({ title, figures }: Row) {
  const styles = useStyles(summaryStyles);
  return (
    <View accessible style={styles.row}>
      <Text style={styles.label}>{title}</Text>
      <View style={styles.figures}>
        {figures.map(({ value, label }) => (
          <View key={label} style={styles.figures}>
            <Text style={styles.value}>{value}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const LoadingRow = () => (
  <View style={useStyles(summaryStyles).loadingRow}>
    <BrevanoSimpleSkeleton width={80} height={14} />
    <BrevanoSimpleSkeleton width={80} height={22} />
  </View>
);

/**
 * `figures` serves twice, for the list of figures and for each pair of value and label, so both
 * have the gap of 5. The line height of `value` equals its font size, which leaves no extra space
 * above and below the digits.
 */
const summaryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: pixelToDP(24), paddingBottom: pixelToDP(24) },
    box: {
      gap: pixelToDP(16),
      paddingVertical: pixelToDP(24),
      paddingHorizontal: pixelToDP(16),
      backgroundColor: palette.surface2,
    },
    loadingRow: { marginTop: pixelToDP(10), marginBottom: pixelToDP(16) },
    row: { marginVertical: pixelToDP(8), paddingTop: pixelToDP(5), gap: pixelToDP(8) },
    figures: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(5) },
    value: { ...typography.h4, lineHeight: typography.h4.fontSize },
    label: typography.label1,
  });
