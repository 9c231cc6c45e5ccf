/*
 * Sets calories, exercise time and movement time side by side, each with its icon, figure and
 * goal, and ends the row with the rings. The measures come from the caller, the goals from a hook.
 * A measure that isn't given counts as 0, so the row can stand before there is a record.
 */
import { StyleSheet, View } from 'react-native';
import { BrevanoCircularChart } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { type Figure, FigureText, formatDecimalBr } from 'ui-kit/health';
import { useActivityGoals } from '@/components';
import { separateMinutesIntoHourMinutes } from '@/core/time';
import { type Measure, MeasureIcon } from './measures';

type ActivityMonitorSummaryProps = {
  summaryTitle: string;
  /** Leaves out the goals and the rings. */
  compactMode?: boolean;
  /**
   * In kcal, as its figure and goal are labelled.
   */
  calories?: number;
  /** In minutes. */
  exerciseTime?: number;
  /** In hours. */
  movementTime?: number;
};

/** The three measures in a row, over the goals of a day. */
export function ActivityMonitorSummary({
  summaryTitle,
  compactMode = false,
  calories = 0,
  exerciseTime = 0,
  movementTime = 0,
}: ActivityMonitorSummaryProps) {
  const styles = useStyles(summaryStyles);
  // Read in compact mode as well, since a hook must not be called conditionally; the goals just
  // aren't shown then.
  const goals = useActivityGoals();
  // 75 minutes become 1 h and 15 min in the figure, while the goal below it stays in minutes.
  const { hours, minutes } = separateMinutesIntoHourMinutes(exerciseTime);

  // Returns elements and is no component: one defined in here would be a new type at each render,
  // and React would mount its content anew.
  const item = (measure: Measure, figure: Figure, goal: string) => (
    <View style={styles.item}>
      <View style={styles.icon}>
        <MeasureIcon of={measure} size={20} />
      </View>
      <View>
        <FigureText figure={figure} />
        {!compactMode && <Text style={styles.label}>{goal}</Text>}
      </View>
    </View>
  );

  return (
    <View>
      <Text style={styles.label}>{summaryTitle}</Text>
      <View style={styles.items}>
        {item('calories', { value: formatDecimalBr(calories), unit: 'kcal' }, `${goals.caloriesGoal} kcal`)}
        {item(
          'exerciseTime',
          [
            { value: hours, unit: 'h' },
            { value: minutes, unit: 'min' },
          ],
          `${goals.exerciseTimeGoal} min`,
        )}
        {item(
          'movementTime',
          { value: formatDecimalBr(movementTime), unit: 'h' },
          `${goals.movementTimeGoal} horas`,
        )}
        <View style={styles.item}>
          {!compactMode && <BrevanoCircularChart {...goals} {...{ calories, exerciseTime, movementTime }} />}
        </View>
      </View>
    </View>
  );
}

/**
 * The item's minWidth keeps a fourth column in the row even when compact mode leaves it empty, so
 * the three measures don't spread to the row's end.
 */
const summaryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    items: { flexDirection: 'row', justifyContent: 'space-between' },
    item: { flexDirection: 'row', gap: pixelToDP(2), minWidth: pixelToDP(40) },
    icon: { height: pixelToDP(27), justifyContent: 'center' },
    label: { ...typography.label1, color: palette.greyTextLabel },
  });
