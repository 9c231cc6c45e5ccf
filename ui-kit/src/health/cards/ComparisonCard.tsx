/*
 * Compares a value of this period with that of the one before: a sentence says which is larger,
 * and each value gets a figure and a bar. Both values are first made finite, and the sentence, the
 * bars and the check for missing data all work from these cleaned numbers. The two bars share one
 * scale, taken from the larger value, so that they stay comparable. While it loads, placeholders
 * stand in for figures and bars.
 */
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, useTheme } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { type CardFrameProps, useIsRound } from './CardFrame';
import { type Figure, FigureText } from './FigureText';
import { SentenceCard } from './SentenceCard';

export type ComparisonLabels = {
  labelCurrentPeriodSmallerThanPreviousPeriod?: string;
  labelCurrentPeriodEqualToPreviousPeriod?: string;
  labelCurrentPeriodGreaterThanPreviousPeriod?: string;
  labelCurrentPeriodBar?: string;
  labelPreviousPeriodBar?: string;
};

type BarScale = {
  /** How long a bar is for a value of 1. */
  lengthOfOne?: number;
  /** Where the larger bar would be longer, both shrink. */
  longest?: number;
  /** The lengths are points of this screen, not units of the design. */
  inPoints?: boolean;
};

export type ComparisonCardProps = ComparisonLabels &
  Pick<CardFrameProps, 'roundFor' | 'testID'> & {
    /** 0 for a period without data. */
    current: number;
    /**
     * As with the current value, 0 means that there is no data.
     */
    previous: number;
    /**
     * Called with the cleaned value, so it gets 0 in place of NaN or an infinite number.
     */
    figureOf: (value: number) => Figure;
    /** Of the current period's bar. */
    color: PaletteKey;
    barScale?: BarScale;
    loading?: boolean;
  };

/** What is left of a bar at 0. */
const STUB = 16;

/**
 * Both bars must be given the same larger value, or their lengths can't be compared. The stub is
 * added after scaling, so the longest bar by default is 204 + 16 = 220. A value of 0 or less gets
 * the stub alone.
 */
function barWidth(
  value: number,
  larger: number,
  { lengthOfOne = 1, longest = 204, inPoints }: BarScale = {},
) {
  // The smaller factor wins: with the defaults a larger value of 100 keeps 1, while 408 halves
  // both bars. If larger is 0, the division gives Infinity and lengthOfOne is taken.
  const width = STUB + (value > 0 ? value * Math.min(lengthOfOne, longest / larger) : 0);
  return inPoints ? width : pixelToDP(width);
}

function sentenceOf(current: number, previous: number, labels: ComparisonLabels) {
  if (current < previous) return labels.labelCurrentPeriodSmallerThanPreviousPeriod;
  if (current > previous) return labels.labelCurrentPeriodGreaterThanPreviousPeriod;
  return labels.labelCurrentPeriodEqualToPreviousPeriod;
}

/**
 * A single NaN would otherwise spoil the whole card: both comparisons in sentenceOf would be false
 * and claim equality, and Math.max would pass NaN on to the width of the other bar too.
 */
const orZero = (value: number) => (Number.isFinite(value) ? value : 0);

/** A figure of this period beside that of the one before. */
export function ComparisonCard({
  figureOf,
  color,
  barScale,
  loading,
  roundFor,
  testID,
  ...props
}: ComparisonCardProps) {
  const { palette, typography } = useTheme();
  const borderRadius = pixelToDP(useIsRound(roundFor) ? 16 : 2);
  const current = orZero(props.current);
  const previous = orZero(props.previous);

  // A plain function that is called while drawing, not a component, so it must not use hooks
  // itself. The outer view is accessible so that figure and label are read out together.
  const period = (value: number, backgroundColor?: string, label?: string) => (
    <View accessible style={styles.period}>
      <FigureText figure={figureOf(value)} />
      <View style={styles.row}>
        <View
          testID="comparison-bar"
          style={[
            styles.bar,
            { width: barWidth(value, Math.max(current, previous), barScale), borderRadius, backgroundColor },
          ]}
        />
        <Text style={[typography.text3, styles.label]}>{label}</Text>
      </View>
    </View>
  );

  // Values that are still 0 during loading count as lacking data too; loading is passed along with
  // them, and no veil shows then.
  return (
    <SentenceCard
      sentence={sentenceOf(current, previous, props)}
      lacksData={current === 0 || previous === 0}
      {...{ loading, roundFor, testID }}
    >
      {loading ? (
        <LoadingPeriod barWidth={140} />
      ) : (
        period(current, palette[color], props.labelCurrentPeriodBar)
      )}
      {loading ? (
        <LoadingPeriod barWidth={100} />
      ) : (
        period(previous, palette.greyTextLabel, props.labelPreviousPeriodBar)
      )}
    </SentenceCard>
  );
}

/**
 * The widths of these bars are fixed and say nothing about the values to come.
 */
const LoadingPeriod = ({ barWidth }: { barWidth: number }) => (
  <View style={styles.period}>
    <BrevanoSimpleSkeleton width={60} height={20} />
    <BrevanoSimpleSkeleton width={barWidth} height={20} />
  </View>
);

/**
 * Made once for all cards and free of the theme; fonts and colours that depend on it are added
 * where the views are drawn.
 */
const styles = StyleSheet.create({
  period: { marginBottom: pixelToDP(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
  bar: { height: pixelToDP(12) },
  label: { flexShrink: 1, paddingBottom: pixelToDP(2) },
});
