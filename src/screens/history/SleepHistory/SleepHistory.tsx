/*
 * Shows the sleep history by day, week and month. HistoryScreen gets one load action per unit and
 * renders SleepBlocks with the period. nightOf first reduces the record to one set of minutes, so
 * the cards need not know whether they show a night or a mean. The paired watch's model decides on
 * REM sleep, the awake time note, the sleep score and breathing, while the goal comes from the
 * user's data. Goal, rating and score appear for a single day alone.
 */
import {
  BrevanoSleepAverageCard,
  BrevanoSleepColorsExplanation,
  BrevanoSleepDataComparisonCard,
  BrevanoSleepHighlightCard,
  BrevanoSleepScoreCard,
  BrevanoSleepSummaryCard,
} from 'ui-kit';
import { useTheme } from 'ui-kit/base';
import { MainRow } from '@/components';
import { usePairingContext, useSleepHistoryContext, useUserContext } from '@/container';
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import type { SleepByRange } from '@/sync/histories/sleep/SleepByRange';
import { ChartBlock, SectionTitle, Tiles } from '../shared/blocks';
import { HistoryScreen } from '../shared/HistoryScreen';
import { AwakeTimeInfoButton } from './AwakeTimeInfoButton';
import { PERIODS, type SleepPeriod } from './periods';
import { SleepMeasures } from './SleepMeasures';
import { SleepRating } from './SleepRating';

export function SleepHistory() {
  const actions = useSleepHistoryContext(actionsOf);
  // The sleep palette has no pair of names that serves both themes here, so header and button
  // colours are chosen by theme type.
  const isDark = useTheme().type === 'dark';
  return (
    <HistoryScreen
      title="Sono"
      backgroundColor={isDark ? 'sleep2Dark' : 'sleep5'}
      buttonBackgroundColor={isDark ? 'sleep1' : 'sleep2'}
      loads={{
        day: actions.getDailyHistory,
        week: actions.getWeeklyHistory,
        month: actions.getMonthlyHistory,
      }}
      Blocks={SleepBlocks}
    />
  );
}

/** Minutes of the night, or of the mean one of a week or month. */
function nightOf(unit: SleepPeriod['unit'], record?: SleepByRange) {
  // Picks the prefix of the field names: a day reads totalSleepTime and totalDeepSleepTime, a week
  // meanSleepTime and meanDeepSleepTime. A renamed record field must keep to this pattern. Sleep
  // and previous sleep fall back to 0; the stages stay undefined when missing.
  const kind = unit === 'day' ? 'total' : 'mean';
  return {
    sleep: record?.[`${kind}SleepTime`] ?? 0,
    previousSleep:
      record?.[unit === 'day' ? 'previousPeriodTotalSleepTime' : 'previousPeriodMeanSleepTime'] ?? 0,
    stages: {
      deepSleepMinutes: record?.[`${kind}DeepSleepTime`],
      lightSleepMinutes: record?.[`${kind}LightSleepTime`],
      remSleepMinutes: record?.[`${kind}RemSleepTime`],
      wakeUpMinutes: record?.[`${kind}WakeUpTime`],
    },
  };
}

/**
 * Lays out the blocks for any of the units. The rating is keyed by the night's start date, so
 * another date mounts a new SleepRating and no state of the former night is carried over.
 */
function SleepBlocks(period: SleepPeriod) {
  const { unit, loading, record } = period;
  const { Chart, cardTop, sleepTime, analysis, comparison } = PERIODS[unit];
  const { sleep, previousSleep, stages } = nightOf(unit, record);
  const sleepGoal = useUserContext(({ data }) => data.sleepGoal);
  // The capabilities follow the watch paired last, also for nights that were recorded earlier. A
  // change of watch can therefore change which cards an old night shows.
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  // Passed to chart, colour legend and summary alike, so that the three agree on whether REM sleep
  // is shown.
  const haveRemSleep = checkFeatureByDevice(model, DEVICE.REM_SLEEP.LABEL);
  const explainsAwakeTime = hasTrait(model, 'explainsAwakeTime');
  const isDay = unit === 'day';
  // A day's record holds its night as the first entry of chartData. With no record or an empty
  // list this is undefined, and without an id the rating card is left out. Weeks and months have
  // no single night to rate.
  const night = isDay ? record?.chartData[0] : undefined;
  return (
    <>
      <ChartBlock
        loading={loading}
        color="sleep1"
        cardTop={cardTop}
        card={<BrevanoSleepAverageCard loading={loading} title={sleepTime} totalSleepMinutes={sleep} />}
      >
        <Chart {...period} haveRemSleep={haveRemSleep} sleepGoal={sleepGoal} />
      </ChartBlock>
      <MainRow spaceAbove spaceBelow={false}>
        <BrevanoSleepColorsExplanation haveRemSleep={haveRemSleep} />
      </MainRow>
      <SectionTitle loading={loading} button={explainsAwakeTime && <AwakeTimeInfoButton />}>
        {analysis}
      </SectionTitle>
      {isDay && (
        <Tiles>
          <BrevanoSleepHighlightCard loading={loading} title="Meta de sono" totalMinutes={sleepGoal} />
          <BrevanoSleepHighlightCard loading={loading} title="Sono realizado" totalMinutes={sleep} />
        </Tiles>
      )}
      <MainRow>
        <BrevanoSleepSummaryCard {...stages} loading={loading} haveRemSleep={haveRemSleep} />
      </MainRow>
      {night?.id && (
        <MainRow>
          <SleepRating key={night.startDate} night={night} {...period} />
        </MainRow>
      )}
      {isDay && checkFeatureByDevice(model, DEVICE.SLEEP_SCORE.LABEL) && (
        <MainRow>
          <BrevanoSleepScoreCard
            loading={loading}
            sleepScore={record?.meanSleepScore}
            veryLowSleepScoreLabel="Tempo de sono insuficiente, devido à insônia grave ou outros distúrbios de sono."
            lowSleepScoreLabel="Tempo de sono muito longo ou insuficiente, por acordar várias vezes durante a noite."
            mediumSleepScoreLabel="Tempo de sono dentro da média, acordando uma ou duas vezes durante a noite."
            highSleepScoreLabel="Tempo de sono suficiente para dormir bem, sem acordar à noite."
          />
        </MainRow>
      )}
      <MainRow>
        <BrevanoSleepDataComparisonCard
          {...comparison}
          loading={loading}
          sleepMinutesCurrentPeriod={sleep}
          sleepMinutesPreviousPeriod={previousSleep}
        />
      </MainRow>
      <SleepMeasures
        {...period}
        hasBreathing={checkFeatureByDevice(model, DEVICE.SLEEP_RESPIRATION_RATE.LABEL)}
      />
    </>
  );
}
