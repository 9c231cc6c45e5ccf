/*
 * Draws a month: a chart with its summary card, then a heading and the exercises themselves. The
 * whole props object travels down and each part takes what it needs. Undefined `exercises` mean
 * that they are still awaited, while an empty array is a month without any and brings the banner.
 */
import { BrevanoMonthlyActivityChart, BrevanoMonthSummary } from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import { NoActivitiesBanner } from '@/components';
import { exerciseTotals } from '@/exercise/exerciseTotals';
import { ChartBlock, SectionTitle } from '@/screens/history/shared/blocks';
import { ExerciseList, LoadingExercises } from './ExerciseList';
import type { Exercises } from './useExercises';

type MonthlyActivityHistoryProps = Exercises & { monthStartDate: dayjs.Dayjs };

export const MonthlyActivityHistory = (month: MonthlyActivityHistoryProps) => (
  <>
    <ChartBlock
      loading={month.loading}
      color="primaryColor"
      cardTop={16}
      card={<MonthSummaryHeader {...month} />}
    >
      <BrevanoMonthlyActivityChart
        loading={month.loading}
        monthActivities={month.days}
        monthStartDate={month.monthStartDate}
      />
    </ChartBlock>
    <SectionTitle loading={false}>Todos os exercícios</SectionTitle>
    <MonthActivities {...month} />
  </>
);

/**
 * An empty list stands in for undefined exercises, so the totals can be worked out while the card
 * loads. `distanceMeters` is taken out because the card calls it `distance`.
 */
function MonthSummaryHeader({ exercises }: Pick<Exercises, 'exercises'>) {
  const { distanceMeters, ...totals } = exerciseTotals(exercises ?? []);
  return <BrevanoMonthSummary loading={!exercises} distance={distanceMeters} {...totals} />;
}

function MonthActivities({ monthStartDate, exercises, ...actions }: MonthlyActivityHistoryProps) {
  // This has to come first, since the next check reads `length`.
  if (!exercises) return <LoadingExercises />;
  if (exercises.length === 0)
    return (
      <NoActivitiesBanner
        isCurrentPeriod={monthStartDate.isSame(dayjs(), 'month')}
        labelPreviousPeriod="Nenhum exercício foi realizado nesse mês."
      />
    );
  return <ExerciseList exercises={exercises} {...actions} />;
}
