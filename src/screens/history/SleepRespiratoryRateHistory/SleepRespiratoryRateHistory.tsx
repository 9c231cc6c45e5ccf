/*
 * Shows breathing during sleep by day, week and month. The exported screen gives HistoryScreen a
 * loader for each tab and the component that draws the result; HistoryScreen picks the period,
 * loads it and renders RespiratoryRateBlocks with the record. The blocks then take the chart and
 * title for the unit from a table and draw the range, the mean and an explanation that opens on
 * demand. The figures come from the sleep history's store, while the settings' tooltip belongs to
 * the respiratory rate store.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import {
  BrevanoDailyRespiratoryRateSleepChart,
  BrevanoMonthlyRespiratoryRateSleepChart,
  BrevanoRespiratoryRateSleepRangeCard,
  BrevanoRespiratoryRateSleepRangeDataCard,
  BrevanoWeeklyRespiratoryRateSleepChart,
} from 'ui-kit';
import { general } from '@/assetsV2/general';
import { ClickableIcon, MainRow, RespiratoryRateInfoModal } from '@/components';
import { useSleepHistoryContext, useSleepRespiratoryRateContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { SleepRespiratoryRateByRange } from '@/sync/histories/sleep/SleepByRange';
import { ChartBlock, SectionTitle } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';

/** How fast the watch's owner breathes in his sleep. */
export function SleepRespiratoryRateHistory() {
  // Supplies the three loaders below, which go to HistoryScreen as they are, without a wrapper.
  const sleep = useSleepHistoryContext(actionsOf);
  const monitoring = useSleepRespiratoryRateContext(actionsOf);
  // Read with a selector of its own, apart from the actions, because it is data that changes once
  // the tooltip has been seen.
  const hasSeenTooltip = useSleepRespiratoryRateContext(
    ({ data }) => data.hasSeenAutomaticRespiratoryRateTooltip,
  );
  const navigation = useNavigation();
  return (
    <HistoryScreen
      title="Freq. respiratória"
      backgroundColor="sleepRespirationRate1Dark"
      buttonBackgroundColor="sleepRespirationRate1"
      settings={{
        // Always given here, so the settings button is always shown.
        onPress: () => navigation.navigate('SleepRespirationRateSettings'),
        tooltip: 'Freq. respiratória automática',
        hasSeenTooltip,
        setHasSeenTooltip: monitoring.updateHasSeenAutomaticRespiratoryRateTooltip,
      }}
      loads={{
        day: sleep.getDailyRespiratoryRateHistory,
        week: sleep.getWeeklyRespiratoryRateHistory,
        month: sleep.getMonthlyRespiratoryRateHistory,
      }}
      Blocks={RespiratoryRateBlocks}
    />
  );
}

/**
 * The three units have to match the keys of loads above and of PERIODS below.
 */
type Props = PeriodProps<SleepRespiratoryRateByRange, 'day' | 'week' | 'month'>;

/**
 * The Record type makes a unit without an entry a type error. The charts are defined here rather
 * than during a render, since a new function each time would be a new component to React and would
 * remount the chart.
 */
const PERIODS: Record<Props['unit'], { Chart: (period: Props) => ReactNode; title: string }> = {
  day: {
    Chart: ({ loading, record }) => (
      <BrevanoDailyRespiratoryRateSleepChart loading={loading} currentDay={record} />
    ),
    title: 'Análise de freq. respiratória diária',
  },
  week: {
    Chart: ({ loading, record }) => (
      <BrevanoWeeklyRespiratoryRateSleepChart loading={loading} currentWeek={record} />
    ),
    title: 'Análise de freq. respiratória semanal',
  },
  month: {
    // Unlike the day and the week, the month also needs its start date next to the record.
    Chart: ({ loading, record, start }) => (
      <BrevanoMonthlyRespiratoryRateSleepChart
        loading={loading}
        currentMonth={record}
        monthStartDate={start}
      />
    ),
    title: 'Análise de freq. respiratória mensal',
  },
};

/**
 * Handed to HistoryScreen as a component, so it has to stay at module level: defined inside the
 * screen it would remount with each render and lose isExplained.
 */
function RespiratoryRateBlocks(period: Props) {
  // The period is kept whole as well, because Chart gets all of it and picks its own props.
  const { unit, loading, record } = period;
  const { Chart, title } = PERIODS[unit];
  // Without a record the range card gets [0, 0] and the mean card 0. The defaults replace
  // undefined only; a null inside a record would pass through.
  const { min = 0, max = 0, mean = 0 } = record ?? {};
  // Lives as long as these blocks do: HistoryScreen mounts them anew when the tab changes, so an
  // open explanation doesn't carry over to another tab.
  const [isExplained, setIsExplained] = useState(false);
  return (
    <>
      <ChartBlock
        loading={loading}
        color="sleep1"
        cardTop={16}
        chartTop={40}
        card={
          <BrevanoRespiratoryRateSleepRangeCard
            loading={loading}
            title="Intervalo"
            respiratoryRateRange={[min, max]}
          />
        }
      >
        <Chart {...period} />
      </ChartBlock>
      <SectionTitle
        loading={false}
        button={
          <ClickableIcon
            aria-label="Saiba mais sobre frequência respiratória"
            ImageSvg={general.InfoVector}
            onPress={() => setIsExplained(true)}
          />
        }
      >
        {title}
      </SectionTitle>
      <MainRow>
        <BrevanoRespiratoryRateSleepRangeDataCard
          loading={loading}
          respiratoryRate={mean}
          slowRespiratoryRateLabel="Sua frequência respiratória média está na faixa demasiado lento."
          normalRespiratoryRateLabel="Sua frequência respiratória média está na faixa normal."
        />
      </MainRow>
      <RespiratoryRateInfoModal
        informationMode="full"
        isVisible={isExplained}
        closeCallback={() => setIsExplained(false)}
      />
    </>
  );
}
