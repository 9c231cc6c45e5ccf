/*
 * Shows the heart rate history by day, week, month and year, with a way to the heart rate
 * settings. HistoryScreen gets one load action per unit from the store and renders HeartRateBlocks
 * with the period's props. The blocks are laid out alike for the four units; what differs, chart
 * and texts included, comes from PERIODS.
 */
import { useNavigation } from '@react-navigation/native';
import {
  BrevanoHeartRateAverageCard,
  BrevanoHeartRateDataComparisonCard,
  BrevanoHeartRateHighlightCard,
} from 'ui-kit';
import { MainRow } from '@/components';
import { useHeartRateHistoryContext } from '@/container';
import type { HeartRateByRange } from '@/core/backend/HeartRate';
import { actionsOf } from '@/core/store';
import { ChartBlock, SectionTitle, Tiles } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';
import { PERIODS } from './periods';

export function HeartRateHistory() {
  const actions = useHeartRateHistoryContext(actionsOf);
  // Kept in the store and not in this component, so the answer outlives the screen. The setter
  // passed beside it is the store's own action.
  const hasSeenTooltip = useHeartRateHistoryContext(({ data }) => data.hasSeenAutomaticHeartRateTooltip);
  const navigation = useNavigation();
  return (
    <HistoryScreen
      title="Batimentos"
      backgroundColor="heartRateDark"
      buttonBackgroundColor="heartRate"
      settings={{
        onPress: () => navigation.navigate('HeartRateSettings'),
        tooltip: 'Batimento automático',
        hasSeenTooltip,
        setHasSeenTooltip: actions.updateHasSeenAutomaticHeartRateTooltip,
      }}
      loads={{
        day: actions.getDailyHistory,
        week: actions.getWeeklyHistory,
        month: actions.getMonthlyHistory,
        year: actions.getAnnualHistory,
      }}
      Blocks={HeartRateBlocks}
    />
  );
}

function HeartRateBlocks(period: PeriodProps<HeartRateByRange>) {
  const { unit, loading, record } = period;
  // Chart is capitalised so that JSX takes it for a component. The units have different functions
  // here, so a change of unit mounts a new chart. For month and year room is undefined, and
  // spreading that adds no props.
  const { Chart, room, average, highlights, comparison } = PERIODS[unit];
  // Zeros stand in for a missing record in the cards. The chart receives the whole period instead
  // and handles the missing record itself.
  const { mean = 0, min = 0, max = 0, previousPeriodMean = 0 } = record ?? {};
  return (
    <>
      <ChartBlock
        {...room}
        loading={loading}
        color="heartRate"
        card={<BrevanoHeartRateAverageCard loading={loading} title={average} heartRateAverage={mean} />}
      >
        <Chart {...period} />
      </ChartBlock>
      <SectionTitle loading={loading}>{highlights}</SectionTitle>
      <Tiles>
        <BrevanoHeartRateHighlightCard loading={loading} title="Mín. de batimentos" heartRateValue={min} />
        <BrevanoHeartRateHighlightCard loading={loading} title="Máx. de batimentos" heartRateValue={max} />
      </Tiles>
      <MainRow>
        <BrevanoHeartRateDataComparisonCard
          {...comparison}
          loading={loading}
          heartRateCurrentPeriod={mean}
          heartRatePreviousPeriod={previousPeriodMean}
        />
      </MainRow>
    </>
  );
}
