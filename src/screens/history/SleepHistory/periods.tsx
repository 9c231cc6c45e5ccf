/*
 * Holds what the day, week and month tabs of the sleep history show differently: the chart, the
 * titles and the sentences that compare a period with the one before. The table is keyed by unit,
 * so a screen looks up its entry once and draws the rest alike for every tab. Each Chart is handed
 * the same full set of props and passes on just what its own chart needs, under the name that
 * chart expects.
 */
import type { ReactNode } from 'react';
import { BrevanoDailySleepChart, BrevanoMonthlySleepChart, BrevanoWeeklySleepChart } from 'ui-kit';
import type { ComparisonLabels } from 'ui-kit/health';
import { SLEEP_COLOR } from '@/core/constants/history';
import type { SleepByRange } from '@/sync/histories/sleep/SleepByRange';
import type { PeriodProps } from '../shared/HistoryScreen';

/**
 * Sleep is offered by day, week and month; leaving out the year here means that PERIODS needs no
 * entry for it.
 */
export type SleepPeriod = PeriodProps<SleepByRange, 'day' | 'week' | 'month'>;

/**
 * Adds to the period two values that the caller has to supply, whichever tab is open.
 */
type ChartProps = SleepPeriod & { haveRemSleep: boolean; sleepGoal: number };

/**
 * Kept at module level, so the daily chart gets the same object on every render.
 */
const STAGE_COLORS = {
  deep: SLEEP_COLOR.DEEP,
  light: SLEEP_COLOR.LIGHT,
  rem: SLEEP_COLOR.REM,
  wakeUp: SLEEP_COLOR.WAKE_UP,
  total: SLEEP_COLOR.TOTAL,
};

/** What differs from tab to tab. */
export const PERIODS: Record<
  SleepPeriod['unit'],
  {
    /**
     * Being created once with the table, each function keeps its identity between renders and can
     * be used as a component without remounting its chart.
     */
    Chart: (period: ChartProps) => ReactNode;
    /**
     * Set by the month alone, to 34; the other tabs leave it undefined.
     */
    cardTop?: number;
    /**
     * Names a total for a day but a mean for a week or month, so the figure shown beside it has to
     * match the unit.
     */
    sleepTime: string;
    analysis: string;
    /**
     * One sentence each for less, more and equal sleep, then the names of the two bars.
     */
    comparison: ComparisonLabels;
  }
> = {
  day: {
    // The only one of the three charts that is given the stage colours.
    Chart: ({ loading, record, haveRemSleep }) => (
      <BrevanoDailySleepChart
        loading={loading}
        currentDay={record}
        haveRemSleep={haveRemSleep}
        sleepColor={STAGE_COLORS}
      />
    ),
    sleepTime: 'Tempo total de sono',
    analysis: 'Análise de sono diário',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod: 'Hoje você dormiu menos que ontem.',
      labelCurrentPeriodGreaterThanPreviousPeriod: 'Hoje você dormiu mais que ontem.',
      labelCurrentPeriodEqualToPreviousPeriod: 'Hoje você dormiu o mesmo que ontem.',
      labelCurrentPeriodBar: 'Hoje',
      labelPreviousPeriodBar: 'Ontem',
    },
  },
  week: {
    // The only chart that gets the goal; its prop is named for minutes, so sleepGoal has to be in
    // minutes too.
    Chart: ({ loading, record, haveRemSleep, sleepGoal }) => (
      <BrevanoWeeklySleepChart
        loading={loading}
        currentWeek={record}
        haveRemSleep={haveRemSleep}
        minutesSleepGoal={sleepGoal}
      />
    ),
    sleepTime: 'Tempo médio de sono',
    analysis: 'Análise de sono semanal',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Na última semana, você teve uma média menor que semana passada.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Na última semana, você teve uma média maior que semana passada.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento, sua media de sono está igual a semana passada.',
      labelCurrentPeriodBar: 'Esta semana',
      labelPreviousPeriodBar: 'Semana passada',
    },
  },
  month: {
    // Passes the start along with the record, so that the chart knows which month it draws.
    Chart: ({ loading, record, haveRemSleep, start }) => (
      <BrevanoMonthlySleepChart
        loading={loading}
        currentMonth={record}
        haveRemSleep={haveRemSleep}
        monthStartDate={start}
      />
    ),
    cardTop: 34,
    sleepTime: 'Tempo médio de sono',
    analysis: 'Análise de sono mensal',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Na último mês, você teve uma média menor que mês passado.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Na último mês, você teve uma média maior que mês passado.',
      labelCurrentPeriodEqualToPreviousPeriod: 'Até o momento, sua média de sono está igual a mês passado.',
      labelCurrentPeriodBar: 'Esse mês',
      labelPreviousPeriodBar: 'Mês passado',
    },
  },
};
