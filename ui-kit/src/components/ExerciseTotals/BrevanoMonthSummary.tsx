/*
 * Renders the month's totals as one row of cells under a fixed title, one cell for each entry of
 * MEASURES, so a measure's name, icon, order and number format come from there and not from here.
 * The totals arrive ready-made as props; nothing is added up. While loading, the title stays and
 * each cell gives way to a placeholder, so the number of cells is the same before and after.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';
import { FigureText } from '../../health/cards/FigureText';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { MEASURES, useMeasureColors } from './measures';

type BrevanoMonthSummaryProps = {
  calories: number;
  /** Metres. */
  distance: number;
  secondsDuration: number;
  loading?: boolean;
};

/** The sums of a month's exercises. */
export function BrevanoMonthSummary({
  calories,
  distance,
  secondsDuration,
  loading,
}: BrevanoMonthSummaryProps) {
  const styles = useStyles(summaryStyles);
  const { palette } = useTheme();
  const { colors } = useMeasureColors();
  // The measures read their amount under the key "duration", so the prop is renamed here; each
  // figureOf then picks its own field from this one object. A distance of 1005 metres comes out as
  // "1,01 km".
  const sums = { calories, distance, duration: secondsDuration };
  return (
    <View testID="brevano-month-summary" style={styles.summary}>
      <Text style={styles.title}>Total do mês</Text>
      <View style={styles.cells}>
        {MEASURES.map(({ key, name, Drawing, figureOf }) =>
          loading ? (
            <LoadingCell key={key} />
          ) : (
            <View key={key} accessible style={styles.cell}>
              <Drawing
                width={pixelToDP(24)}
                height={pixelToDP(24)}
                color={palette[colors[key]]}
                style={styles.icon}
              />
              <View>
                <FigureText figure={figureOf(sums)} />
                <Text style={styles.caption}>{name}</Text>
              </View>
            </View>
          ),
        )}
      </View>
    </View>
  );
}

/**
 * Uses the cell style of the real cells, so that the minimum width of a third holds here too and
 * the columns stay where they are.
 */
function LoadingCell() {
  const styles = useStyles(summaryStyles);
  return (
    <View style={styles.cell}>
      <BrevanoSimpleSkeleton width={20} height={24} />
      <View>
        <BrevanoSimpleSkeleton width={44} height={24} />
        <BrevanoSimpleSkeleton width={32} height={16} />
      </View>
    </View>
  );
}

/**
 * The cells have a minimum width but no maximum, so a long figure can widen its own cell.
 */
const summaryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    summary: { gap: pixelToDP(8) },
    title: { ...typography.text3, color: palette.greyTextLabel },
    cells: { flexDirection: 'row' },
    // A third, but a cyclist's distance takes what it needs.
    cell: { minWidth: '33.3%', flexDirection: 'row', gap: pixelToDP(4) },
    icon: { marginTop: pixelToDP(1) },
    caption: { ...typography.label1, color: palette.greyTextLabel },
  });
