/*
 * Draws a table of kilometres with duration, pace and heart rate, and a total under it. The sums
 * run over the whole list before it is cut to the rows to draw, so a shortened table still tells
 * the full distance and time. Missing fields count as 0 in both the sums and the rows.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs, type PaletteKey, pixelToDP, Text, type Theme, useStyles } from '../../base';
import { formatDuration } from '../../base/dates';
import { FigureText } from '../../health/cards/FigureText';
import { useTitleColor } from '../../health/useTitleColor';

/** One kilometre of an exercise, or what was left at its end. */
export type PaceRow = {
  distanceInKm?: number;
  minutesPace?: number;
  secondsPace?: number;
  secondsDuration?: number;
  averageBpm?: number;
};

type PaceTableProps = {
  paceList: readonly PaceRow[];
  /** All, unless given. */
  maxRenderedRows?: number;
};

/**
 * An empty list gives 0, the start value.
 */
const sumOf = (paceList: readonly PaceRow[], of: (row: PaceRow) => number) =>
  paceList.reduce((sum, row) => sum + of(row), 0);

/** A line for each kilometre; the total counts all of them, drawn or not. */
export function PaceTable({ paceList, maxRenderedRows }: PaceTableProps) {
  const styles = useStyles(tableStyles);
  // The total time comes from pace times distance, not from secondsDuration: 0.2 km at 5'30" adds
  // 66 seconds.
  const distance = sumOf(paceList, ({ distanceInKm = 0 }) => distanceInKm);
  // The last row may be shorter than a kilometre.
  const seconds = sumOf(
    paceList,
    ({ distanceInKm = 0, minutesPace = 0, secondsPace = 0 }) =>
      (60 * minutesPace + secondsPace) * distanceInKm,
  );
  // A limit of 0 works like none, since it turns into undefined and slice then takes the whole
  // list. The seconds are rounded because the fractions of a kilometre leave decimals.
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <View style={styles.number} />
        <ColumnTitle color="primaryColor">Tempo</ColumnTitle>
        <ColumnTitle color="tertiaryColor">Ritmo</ColumnTitle>
        <ColumnTitle color="heartRate">Batimento</ColumnTitle>
      </View>
      {paceList.slice(0, maxRenderedRows || undefined).map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a kilometre is known by its place
        <Row key={index} number={index + 1} {...row} />
      ))}
      <Text style={styles.total}>
        {`Total: ${distance.toFixed(1)} km  - ${formatDuration(Math.round(seconds))}`}
      </Text>
    </View>
  );
}

const ColumnTitle = ({ color, children }: { color: PaletteKey; children: string }) => {
  const styles = useStyles(tableStyles);
  return <Text style={[styles.columnTitle, { color: useTitleColor(color) }]}>{children}</Text>;
};

function Row({
  number,
  minutesPace = 0,
  secondsPace = 0,
  secondsDuration = 0,
  averageBpm = 0,
}: PaceRow & { number: number }) {
  const styles = useStyles(tableStyles);
  // The duration is formatted as a moment after the epoch, in UTC, since a local zone with an
  // offset of half an hour would shift the minutes. 330 seconds give 05:30.
  return (
    <View testID="row" accessible style={styles.row}>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.value}>{dayjs.utc(1000 * secondsDuration).format('mm:ss')}</Text>
      <Text style={styles.value}>{`${minutesPace}'${secondsPace}"`}</Text>
      <View style={styles.column}>
        <FigureText figure={{ value: averageBpm, unit: 'bpm' }} size="h4" />
      </View>
    </View>
  );
}

/**
 * Three columns of 30% and the number's 10% fill the row; the titles share these widths so that
 * they stand over their figures.
 */
const COLUMN = { width: '30%' } as const;

const tableStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    table: { gap: pixelToDP(8) },
    row: { flexDirection: 'row', alignItems: 'baseline' },
    column: COLUMN,
    columnTitle: { ...typography.text2, ...COLUMN },
    number: { ...typography.h5, color: palette.greyTextLabel, width: '10%' },
    value: { ...typography.h4, ...COLUMN },
    total: { ...typography.label1, color: palette.greyTextLabel },
  });
