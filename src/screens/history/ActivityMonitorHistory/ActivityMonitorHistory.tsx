/*
 * Puts together the history of activities: a header that leads to the goals, the actions that load
 * days and weeks, and the blocks for the period on show. HistoryScreen is given the two actions
 * and the blocks, which in turn take a period with its unit, loading state and record. The unit
 * picks the summary, chart and wording from PERIODS, so that one layout serves both day and week.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { general } from '@/assetsV2/general';
import { ClickableIcon, MainRow } from '@/components';
import { useActivityMonitorHistoryContext } from '@/container';
import { actionsOf } from '@/core/store';
import { ChartBlock, SectionTitle } from '../shared/blocks';
import { HistoryScreen } from '../shared/HistoryScreen';
import { ChartInfoModal } from './ChartInfoModal';
import {
  CaloriesDataComparisonCard,
  ExerciseTimeDataComparisonCard,
  MovementTimeDataComparisonCard,
} from './comparisonCards';
import { type MovementPeriod, PERIODS } from './periods';

export function ActivityMonitorHistory() {
  const actions = useActivityMonitorHistoryContext(actionsOf);
  // The flag is read from the store and its setter below is one of the same store's actions, so
  // this screen keeps no copy that could differ.
  const hasSeenTooltip = useActivityMonitorHistoryContext(
    ({ data }) => data.hasSeenAutomaticActivityMonitorTooltip,
  );
  const navigation = useNavigation();
  return (
    <HistoryScreen
      title="Atividades"
      settings={{
        // The goals belong to another stack, so the target is named by the stack first and then by
        // its screen.
        onPress: () => navigation.navigate('ProfileStack', { screen: 'SetGoals' }),
        tooltip: 'Definir objetivos',
        hasSeenTooltip,
        setHasSeenTooltip: actions.updateHasSeenAutomaticActivityMonitorTooltip,
      }}
      loads={{ day: actions.getDailyHistory, week: actions.getWeeklyHistory }}
      Blocks={ActivityMonitorBlocks}
    />
  );
}

/**
 * Uses a state hook, so it has to be rendered as a component and not called like a plain function.
 * The record may be missing; each total then falls back to 0, so that the comparison cards get a
 * number in any case.
 */
function ActivityMonitorBlocks(period: MovementPeriod) {
  const { unit, loading, record } = period;
  // Summary and Chart get the whole period spread over them, so an entry of PERIODS must hold
  // components that take its fields as props.
  const { Summary, Chart, highlights, comparisons } = PERIODS[unit];
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <ChartBlock loading={loading} color="primaryColor" cardTop={28} card={<Summary {...period} />}>
        <Chart {...period} />
      </ChartBlock>
      <SectionTitle
        loading={loading}
        button={
          <ClickableIcon
            aria-label="Saiba mais sobre o gráfico"
            ImageSvg={general.InfoVector}
            onPress={() => setIsExplained(true)}
          />
        }
      >
        {highlights}
      </SectionTitle>
      <MainRow>
        <CaloriesDataComparisonCard
          {...comparisons.calories}
          loading={loading}
          valueCurrentPeriod={record?.totalCalories ?? 0}
          valuePreviousPeriod={record?.previousPeriodTotalCalories ?? 0}
        />
      </MainRow>
      <MainRow>
        <ExerciseTimeDataComparisonCard
          {...comparisons.exerciseTime}
          loading={loading}
          valueCurrentPeriod={record?.totalExerciseTime ?? 0}
          valuePreviousPeriod={record?.previousPeriodTotalExerciseTime ?? 0}
        />
      </MainRow>
      <MainRow>
        <MovementTimeDataComparisonCard
          {...comparisons.movementTime}
          loading={loading}
          valueCurrentPeriod={record?.totalMovementTime ?? 0}
          valuePreviousPeriod={record?.previousPeriodTotalMovementTime ?? 0}
        />
      </MainRow>
      <ChartInfoModal isVisible={isExplained} closeCallback={() => setIsExplained(false)} />
    </>
  );
}
