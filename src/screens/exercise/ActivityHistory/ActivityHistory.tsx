/*
 * Joins the shared history screen to the exercise store. HistoryScreen gets one loader for weeks
 * and one for months, and calls ExerciseBlocks to draw the period shown. That component passes the
 * period through useExercises, then hands the result, with the first day, to the weekly or the
 * monthly view.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { useExerciseContext } from '@/container';
import { actionsOf } from '@/core/store';
import { HistoryScreen, type PeriodProps } from '@/screens/history/shared/HistoryScreen';
import { MonthlyActivityHistory } from './MonthlyActivityHistory';
import { type ExercisePeriod, useExercises } from './useExercises';
import { WeeklyActivityHistory } from './WeeklyActivityHistory';

/** The exercises that the account holds, by weeks or months. */
export function ActivityHistory() {
  const { getWeeklyHistoryActivity, getMonthlyHistoryActivity } = useExerciseContext(actionsOf);
  return (
    <HistoryScreen
      title="Histórico"
      loads={{
        week: async (firstDay): Promise<ExercisePeriod> => ({
          exercises: await getWeeklyHistoryActivity(firstDay),
        }),
        // The month's answer has two forms of the same call: the plain list feeds the cards and
        // totals, the formatted one becomes `days` for the chart. A week has no `days`.
        async month(firstDay) {
          const { monthlyActivities, formattedMonthlyActivities } = await getMonthlyHistoryActivity(firstDay);
          return { exercises: monthlyActivities, days: formattedMonthlyActivities };
        },
      }}
      Blocks={ExerciseBlocks}
    />
  );
}

function ExerciseBlocks({ unit, start, ...period }: PeriodProps<ExercisePeriod, 'week' | 'month'>) {
  const exercises = useExercises(period);
  return (
    <View style={styles.blocks}>
      {unit === 'week' ? (
        <WeeklyActivityHistory weekStartDate={start} {...exercises} />
      ) : (
        <MonthlyActivityHistory monthStartDate={start} {...exercises} />
      )}
    </View>
  );
}

// The tab bar's round button covers the page's end.
const styles = StyleSheet.create({ blocks: { paddingBottom: pixelToDP(32) } });
