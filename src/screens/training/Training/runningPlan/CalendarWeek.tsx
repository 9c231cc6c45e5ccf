/*
 * Shows one week of a plan at a time: tabs for the weeks, a cell for each day and a summary of the
 * selected one. It holds no state. The week is derived from `selectedDate`, and both tabs and
 * cells answer through `onSelect`, so the parent must hand the new date back for anything to
 * change.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import type { DayPlan } from '@/bridge/records';
import { getDaysOfWeek, getTotalWeeks, isInWeek } from '@/exercise/runningPlanTexts';
import { WeekTabs } from '../../shared/WeekTabs';
import { DayCell } from './DayCell';
import { DaySummary } from './DaySummary';

type CalendarWeekProps = {
  /**
   * Both the weeks and the cells are worked out from this list on each render.
   */
  dayPlanContent: DayPlan[];
  /** "YYYY-MM-DD". */
  selectedDate: string;
  /**
   * Gets a cell's own date, or the first day of a week when another tab is pressed. Pressing the
   * current week's tab calls nothing, so the day chosen in it stays.
   */
  onSelect: (date: string) => void;
  /** The user wants to see more of the selected day. */
  onPress: () => void;
};

/** A running plan week by week, with what the selected day is about. */
export function CalendarWeek({ dayPlanContent, selectedDate, onSelect, onPress }: CalendarWeekProps) {
  const styles = useStyles(calendarStyles);
  const weeks = getTotalWeeks(dayPlanContent);
  // This is -1 when no week holds the date; `weeks[-1]` is then undefined, and that is what
  // getDaysOfWeek gets.
  const selectedWeek = weeks.findIndex((week) => isInWeek(week, selectedDate));
  // A cell can lack a `day`. Its date can still be selected, and DaySummary then gets undefined.
  const cells = getDaysOfWeek(dayPlanContent, weeks[selectedWeek]);
  return (
    <View style={styles.calendar}>
      <WeekTabs
        count={weeks.length}
        selectedIndex={selectedWeek}
        onSelect={(index) => index !== selectedWeek && onSelect(weeks[index]?.startOfWeek ?? selectedDate)}
      />
      <View style={styles.card}>
        <View role="tablist" style={styles.days}>
          {cells.map(({ date, day }) => (
            <DayCell
              key={date}
              date={date}
              day={day}
              isSelected={date === selectedDate}
              onPress={() => onSelect(date)}
            />
          ))}
        </View>
        <DaySummary day={cells.find(({ date }) => date === selectedDate)?.day} onPress={onPress} />
      </View>
    </View>
  );
}

const calendarStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    calendar: { gap: pixelToDP(16) },
    card: {
      gap: pixelToDP(16),
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    days: { flexDirection: 'row' },
  });
