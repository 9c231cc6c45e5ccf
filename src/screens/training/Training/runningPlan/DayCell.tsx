/*
 * Draws one date as a tab: the weekday's first letter, the number in a circle and a bar below. Two
 * facts derived from the plan's day, whether it is a training and whether it was missed, set the
 * circle's colour and the words that a screen reader adds to the date. Selection changes only the
 * bar and `aria-selected`.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import type { DayPlan } from '@/bridge/records';
import { isTrainingDay } from '@/exercise/runningPlanTexts';
import { touchFeedback } from '@/platform/alerts/touchFeedback';

/**
 * `day` is absent for a date on which the plan has nothing.
 */
type DayCellProps = { date: string; day?: DayPlan; isSelected: boolean; onPress: () => void };

/** A date in the calendar: its circle tells a training, and one that was missed. */
export function DayCell({ date, day, isSelected, onPress }: DayCellProps) {
  const styles = useStyles(cellStyles);
  const moment = dayjs(date);
  const isTraining = isTrainingDay(day);
  // Compared by whole days: yesterday's training without an exercise is missed, while today's
  // isn't, whatever the hour. An `exerciseId` means that it was done.
  const isMissed = isTraining && !day.exerciseId && moment.isBefore(dayjs(), 'day');
  // Missed is asked first, since a missed training is a training too and would otherwise be read
  // out as a plain one.
  const state = isMissed ? ', treino perdido' : isTraining ? ', treino' : '';
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      aria-label={moment.format('dddd, D [de] MMMM') + state}
      onPress={() => {
        // The feedback comes at once, before the selection makes the calendar render again.
        touchFeedback('impactLight');
        onPress();
      }}
      style={styles.cell}
    >
      <Text style={styles.weekday}>{moment.format('dddd').charAt(0)}</Text>
      <View style={[styles.circle, isTraining && styles.training, isMissed && styles.missed]}>
        <Text style={[styles.day, isTraining && styles.trainingDay]}>{moment.format('DD')}</Text>
      </View>
      <View style={[styles.bar, isSelected && styles.selectedBar]} />
    </Touchable>
  );
}

/**
 * In the circle `missed` comes after `training` in the style list, so its background wins. The bar
 * keeps its size without a colour, so selecting a day doesn't move the others.
 */
const cellStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    cell: { flex: 1, alignItems: 'center', gap: pixelToDP(8) },
    weekday: { ...typography.text3, textTransform: 'uppercase' },
    circle: {
      width: pixelToDP(32),
      height: pixelToDP(32),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(16),
    },
    training: { backgroundColor: palette.primaryColor },
    missed: { backgroundColor: palette.sleepScore1 },
    day: typography.text3,
    trainingDay: { color: palette.fontIconBackgroundColor },
    bar: { width: pixelToDP(16), height: pixelToDP(4), borderRadius: pixelToDP(2) },
    selectedBar: { backgroundColor: palette.primaryColor },
  });
