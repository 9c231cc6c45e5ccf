/*
 * Shows the figures behind a touched bar in three columns, each with a ball in the colour of its
 * band. The chart supplies the point, the measures and the worded time; the point goes on to
 * SimpleChartTooltip, which is given a fixed size.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import {
  Ball,
  type Figure,
  FigureText,
  formatDecimalBr,
  type Point,
  SimpleChartTooltip,
} from 'ui-kit/health';
import { separateMinutesIntoHourMinutes } from '@/core/time';
import { COLORS, type Measure } from './measures';

type ChartTooltipProps = Point & {
  calories: number;
  /** In minutes. */
  exerciseTime: number;
  /** In hours. */
  movementTime: number;
  /**
   * Already put into words by the chart: a time in the daily chart, a day in the weekly one.
   */
  when: string;
};

/** "5" as "05 min", "75" as "1 h 15 min". */
function durationOf(total: number): Figure {
  // Only the hours are left out at zero. An exact 60 keeps its minutes after the "1 h", so the
  // figure has two parts from there on.
  const { hours, formattedMinutes } = separateMinutesIntoHourMinutes(total);
  const minutes = { value: formattedMinutes, unit: 'min' };
  return hours > 0 ? [{ value: hours, unit: 'h' }, minutes] : minutes;
}

/** All three measures of an hour or a day. */
export function ChartTooltip({ x, y, calories, exerciseTime, movementTime, when }: ChartTooltipProps) {
  const styles = useStyles(tooltipStyles);

  // The date is optional because it holds for all three measures: it is written once, under the
  // calories.
  const column = (measure: Measure, figure: Figure, name: string, date?: string) => (
    <View>
      <View style={styles.figure}>
        <Ball backgroundColor={COLORS[measure]} />
        <FigureText figure={figure} size="h4" />
      </View>
      <Text style={styles.label}>{name}</Text>
      {date && <Text style={styles.label}>{date}</Text>}
    </View>
  );

  return (
    <SimpleChartTooltip x={x} y={y} width={300} height={76}>
      <View style={styles.columns}>
        {column('calories', { value: formatDecimalBr(calories), unit: 'kcal' }, 'Calorias', when)}
        {column('exerciseTime', durationOf(exerciseTime), 'Tempo')}
        {column('movementTime', { value: formatDecimalBr(movementTime), unit: 'h' }, 'Movimento')}
      </View>
    </SimpleChartTooltip>
  );
}

const tooltipStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    columns: { flexDirection: 'row', justifyContent: 'space-between' },
    figure: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
    label: { ...typography.label1, color: palette.greyTextLabel },
  });
