/*
 * Shows the step history by week, month and year. HistoryScreen gets one load action per unit and
 * renders StepsBlocks with the period and its record. Total, chart and section title are common to
 * the units, with texts from PERIODS. The last card depends on whether that table has a comparison
 * for the unit: month and year are set against the period before, the week shows its mean.
 */
import { BrevanoStepsSumCard } from 'ui-kit';
import { ComparisonCard, formatNumberBr, StepsChart, WeeklyMeanCard } from 'ui-kit/health';
import { MainRow } from '@/components';
import { usePedometerHistoryContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { StepsByRange } from '@/sync/histories/pedometer/StepsByRange';
import { ChartBlock, HIGH_CHART, SectionTitle } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';
import { PERIODS, type StepsUnit } from './periods';

/**
 * The keys of loads are the values of StepsUnit, so each unit that can reach StepsBlocks has its
 * texts in PERIODS.
 */
export function PedometerHistory() {
  const actions = usePedometerHistoryContext(actionsOf);
  return (
    <HistoryScreen
      title="Passos"
      backgroundColor="primaryColorDark"
      buttonBackgroundColor="primaryColor"
      loads={{
        week: actions.getWeeklyHistory,
        month: actions.getMonthlyHistory,
        year: actions.getAnnualHistory,
      }}
      Blocks={StepsBlocks}
    />
  );
}

function StepsBlocks({ unit, start, loading, record }: PeriodProps<StepsByRange, StepsUnit>) {
  const { total, highlights, comparison } = PERIODS[unit];
  // The two sums default to 0 for the cards, whereas the chart data stays undefined without a
  // record, so the chart is not told that the period was empty.
  const { totalSteps = 0, previousPeriodTotalSteps = 0, pedometerChartData } = record ?? {};
  return (
    <>
      <ChartBlock
        loading={loading}
        color="primaryColor"
        card={
          <BrevanoStepsSumCard
            title="Total de passos"
            loading={loading}
            stepsSum={totalSteps}
            label={total}
          />
        }
      >
        <StepsChart
          unit={unit}
          start={start}
          slots={pedometerChartData}
          loading={loading}
          frame={HIGH_CHART}
        />
      </ChartBlock>
      <SectionTitle loading={loading}>{highlights}</SectionTitle>
      <MainRow>
        {comparison ? (
          <ComparisonCard
            {...comparison.labels}
            loading={loading}
            color="primaryColor"
            current={totalSteps}
            previous={previousPeriodTotalSteps}
            figureOf={(steps) => ({ value: formatNumberBr(steps), unit: comparison.unit })}
          />
        ) : (
          <WeekMean loading={loading} week={record} />
        )}
      </MainRow>
    </>
  );
}

/**
 * Fewer than two days count as too little data for a mean. One formatter serves both the sentence
 * and the card, so the mean reads the same in both places.
 */
function WeekMean({ loading, week }: { loading: boolean; week?: StepsByRange }) {
  // The empty list stands in for a missing week: its length of 0 sets lacksData, and the map below
  // has something to run on.
  const { meanSteps = 0, pedometerChartData: days = [] } = week ?? {};
  return (
    <WeeklyMeanCard
      loading={loading}
      sentence={`Nos últimos 7 dias, você teve uma média de ${formatNumberBr(meanSteps)} passos.`}
      lacksData={days.length < 2}
      days={days.map(({ value }) => value)}
      mean={meanSteps}
      caption="Média de passos"
      format={formatNumberBr}
      unit="passos"
      color="primaryColor"
    />
  );
}
