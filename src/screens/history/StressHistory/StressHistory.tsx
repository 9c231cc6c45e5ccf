/*
 * Shows stress by day, week and month. StressHistory connects the store's loaders and the settings
 * button to HistoryScreen, which loads a period and renders StressBlocks with its record. The
 * blocks take their wording from PERIODS and their figures from the record, then draw the chart
 * with its mean, the extremes, a summary and a comparison with the period before. Loading and
 * missing records are handled in the blocks by passing the flag on and by defaults of 0.
 */
import { useNavigation } from '@react-navigation/native';
import {
  BrevanoDailyStressChart,
  BrevanoMonthlyStressChart,
  BrevanoStressAverageCard,
  BrevanoStressColorsExplanation,
  BrevanoStressDataComparisonCard,
  BrevanoStressHighlightCard,
  BrevanoStressSummaryCard,
  BrevanoWeeklyStressChart,
} from 'ui-kit';
import { useTheme } from 'ui-kit/base';
import { MainRow } from '@/components';
import { useStressHistoryContext } from '@/container';
import type { StressByRange } from '@/core/backend/Stress';
import { actionsOf } from '@/core/store';
import { ChartBlock, SectionTitle, Tiles } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';
import { PERIODS } from './periods';

/**
 * Reads the same store twice, once for its actions and once for the tooltip flag, and takes its
 * tab colours from the theme.
 */
export function StressHistory() {
  const actions = useStressHistoryContext(actionsOf);
  const hasSeenTooltip = useStressHistoryContext(({ data }) => data.hasSeenStressSettingsTooltip);
  const navigation = useNavigation();
  // The selected tab's text needs the theme's type, because its palette key differs between dark
  // and other themes.
  const { type } = useTheme();
  return (
    <HistoryScreen
      title="Estresse"
      backgroundColor="tertiaryColorDark"
      buttonBackgroundColor="tertiaryColor"
      textColor="background"
      selectedTextColor={type === 'dark' ? 'background' : 'fontIconColor'}
      settings={{
        // Given unconditionally, so the settings button is there on all tabs.
        onPress: () => navigation.navigate('StressSettings'),
        tooltip: 'Estresse automático',
        hasSeenTooltip,
        setHasSeenTooltip: actions.updateHasSeenStressSettingsTooltip,
      }}
      loads={{
        day: actions.getDailyHistory,
        week: actions.getWeeklyHistory,
        month: actions.getMonthlyHistory,
      }}
      Blocks={StressBlocks}
    />
  );
}

/**
 * The units come from the keys of PERIODS, so a new tab there also needs a loader above and a
 * chart line below; without the chart line its block would stay empty.
 */
function StressBlocks({ unit, start, loading, record }: PeriodProps<StressByRange, keyof typeof PERIODS>) {
  // The comparison is spread into its card, so its keys have to be named like that card's props.
  const { label, highlights, comparison } = PERIODS[unit];
  // The previous period's mean arrives within the same record and needs no load of its own. With
  // no record the comparison card is given 0 against 0.
  const { mean = 0, min = 0, max = 0, previousPeriodMean = 0 } = record ?? {};
  // All three charts take the record as currentDay, also for a week or a month; the monthly one
  // gets its start date in addition.
  const chart = { loading, currentDay: record };
  return (
    <>
      <ChartBlock
        loading={loading}
        color="tertiaryColor"
        card={<BrevanoStressAverageCard loading={loading} label={label} stressAverage={mean} />}
      >
        {unit === 'day' && <BrevanoDailyStressChart {...chart} />}
        {unit === 'week' && <BrevanoWeeklyStressChart {...chart} />}
        {unit === 'month' && <BrevanoMonthlyStressChart {...chart} monthStartDate={start} />}
      </ChartBlock>
      <MainRow spaceAbove spaceBelow={false}>
        <BrevanoStressColorsExplanation />
      </MainRow>
      <SectionTitle loading={loading}>{highlights}</SectionTitle>
      <Tiles>
        <BrevanoStressHighlightCard loading={loading} title="Mínima de estresse" stressValue={min} />
        <BrevanoStressHighlightCard loading={loading} title="Máxima de estresse" stressValue={max} />
      </Tiles>
      <MainRow>
        <BrevanoStressSummaryCard loading={loading} currentPeriod={record} />
      </MainRow>
      <MainRow>
        <BrevanoStressDataComparisonCard
          {...comparison}
          loading={loading}
          stressCurrentPeriod={mean}
          stressPreviousPeriod={previousPeriodMean}
        />
      </MainRow>
    </>
  );
}
