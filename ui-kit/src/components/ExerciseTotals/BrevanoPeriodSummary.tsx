/*
 * Shows a small table of a period's exercises, with a total and a mean for time, calories and
 * distance, and a total alone for the count. The figures come ready-made from the caller, who also
 * decides what the means are taken over. They are first turned into rows of label, colour, unit
 * and values, and one loop then draws these rows alike. The app it runs in decides on label style
 * and some colours.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import {
  APP,
  type PaletteKey,
  pixelToDP,
  Text,
  type Theme,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { formatDuration } from '../../base/dates';
import { CardFrame, ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { formatKilometers } from '../../health/formatKilometers';
import { useTitleColor } from '../../health/useTitleColor';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { useMeasureColors } from './measures';

type BrevanoPeriodSummaryProps = {
  loading?: boolean;
  totalActivities: number;
  totalDurationSeconds: number;
  averageDurationSeconds: number;
  totalCalories: number;
  averageCalories: number;
  /** Kilometres. */
  totalDistance: number;
  averageDistance: number;
};

type RowTitleProps = { color: PaletteKey; style: StyleProp<TextStyle>; children: string };

/**
 * A component and not a helper, because the title colour comes from a hook, which mustn't be
 * called inside the loop over the rows.
 */
const RowTitle = ({ color, style, children }: RowTitleProps) => (
  <Text style={[style, { color: useTitleColor(color) }]}>{children}</Text>
);

/**
 * The total always fills the first column. Without an average, as for the number of exercises, the
 * second column is left empty.
 */
type Row = {
  label: string;
  color: PaletteKey;
  unit?: string;
  cells: [total: string | number, average?: string | number];
};

/** How many exercises there were in a period, and what they come to. */
export function BrevanoPeriodSummary({ loading, ...period }: BrevanoPeriodSummaryProps) {
  const styles = useStyles(summaryStyles);
  const { palette } = useTheme();
  const app = useBrevanoAppContext();
  const { colors } = useMeasureColors();
  const isOrvalen = app === APP.ORVALEN;
  // Affects two rows: the count turns grey, and the distance takes its measure's colour. In the
  // other apps the distance is "sleep3" here, which differs from the colour that the measures give
  // it elsewhere.
  const hasBrandColors = isOrvalen || app === APP.QUENDA;
  // Distances come in kilometres but the formatter takes metres, hence the factor of 1000: 12.5
  // becomes 12500 and reads "12,50". Durations go on counting hours after a day, so 90061 seconds
  // read "25:01:01". Calories are printed as they come, without rounding.
  const rows: Row[] = [
    {
      label: 'Exercícios',
      color: hasBrandColors ? 'greyTextLabel' : 'fontIconColor',
      cells: [period.totalActivities],
    },
    {
      label: 'Tempo',
      color: colors.duration,
      cells: [formatDuration(period.totalDurationSeconds), formatDuration(period.averageDurationSeconds)],
    },
    {
      label: 'Calorias',
      color: colors.calories,
      unit: 'kcal',
      cells: [period.totalCalories, period.averageCalories],
    },
    {
      label: 'Distância',
      color: hasBrandColors ? colors.distance : 'sleep3',
      unit: 'km',
      cells: [formatKilometers(1000 * period.totalDistance), formatKilometers(1000 * period.averageDistance)],
    },
  ];
  // The header's empty first cell takes this style as well. Both label styles have their own
  // width, 72 or 84, so "Total" and "Média" stand above their columns only if header and rows
  // share the same one.
  const labelStyle = isOrvalen ? styles.orvalenLabel : styles.label;
  const titleStyle = [styles.title, isOrvalen && { color: palette.greyTextLabel }];
  return (
    <CardFrame testID="brevano-week-summary" roundFor={ORVALEN_ONLY} contentStyle={styles.content}>
      {loading ? (
        <LoadingRows />
      ) : (
        <>
          <View style={styles.row}>
            <View style={labelStyle} />
            <Text style={titleStyle}>Total</Text>
            <Text style={titleStyle}>Média</Text>
          </View>
          {rows.map(({ label, color, unit, cells }) => (
            <View key={label} accessible style={styles.row}>
              <RowTitle color={color} style={labelStyle}>
                {label}
              </RowTitle>
              {cells.map((value, column) => (
                <Text key={column === 0 ? 'total' : 'average'} style={styles.value}>
                  {value}
                  {unit && <Text style={styles.unit}> {unit}</Text>}
                </Text>
              ))}
            </View>
          ))}
        </>
      )}
    </CardFrame>
  );
}

/**
 * Five rows, one for the header and four for the figures, each with the row height of the real
 * table, so the content is as high as it will be after loading. The header's first cell stays
 * blank, as it does there. One bar element is enough for all places, since React elements are
 * immutable and can be used repeatedly.
 */
function LoadingRows() {
  const styles = useStyles(summaryStyles);
  const bar = (
    <View style={styles.loadingCell}>
      <BrevanoSimpleSkeleton width={60} height={20} />
    </View>
  );
  return ['title', 'count', 'time', 'calories', 'distance'].map((row) => (
    <View key={row} style={styles.row}>
      {row === 'title' ? <View style={styles.loadingCell} /> : bar}
      {bar}
      {bar}
    </View>
  ));
}

/**
 * The order of the spreads counts: the value's size of 15 comes after the heading style and so
 * replaces that style's own size. Values, titles and placeholders share one cell width, which
 * keeps the columns in line.
 */
const summaryStyles = ({ palette, typography }: Theme) => {
  const { fontFamily, fontSize } = typography.label1;
  const cell = { width: pixelToDP(80) };
  return StyleSheet.create({
    content: { paddingVertical: pixelToDP(8) },
    row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16), height: pixelToDP(32) },
    orvalenLabel: { ...typography.h5, width: pixelToDP(72) },
    label: { ...typography.h4, width: pixelToDP(84) },
    title: { ...typography.text2, ...cell },
    value: { ...typography.h3, ...cell, fontSize: pixelToDP(15) },
    unit: { fontFamily, fontSize, color: palette.greyTextLabel },
    loadingCell: cell,
  });
};
