/*
 * Supplies the day and week tabs of the movement history with their chart, summary and Portuguese
 * texts, looked up by unit in one table. Both render functions of an entry take the same period
 * props and pick from the record what their component needs, so code that uses the table needs no
 * branch on the unit. The day reads totals, the week reads means. Comparison texts are held per
 * measure, while the names of the two bars are shared within a unit.
 */
import type { ReactNode } from 'react';
import type { ComparisonLabels } from 'ui-kit/health';
import type { ActivityMonitorByRange } from '@/core/backend/ActivityMonitor';
import type { PeriodProps } from '../shared/HistoryScreen';
import { DailyActivityMonitorChart, WeeklyActivityMonitorChart } from './ActivityMonitorCharts';
import { ActivityMonitorSummary } from './ActivityMonitorSummary';
import type { Measure } from './measures';

/**
 * The keys of PERIODS. As that table is a Record over this type, a unit added here fails to
 * compile until it has an entry there.
 */
type MovementUnit = 'day' | 'week';

/**
 * The shared screen props, narrowed to these two units and to the activity record. The record can
 * be absent, so the functions below read it with ?. or hand it on as it is.
 */
export type MovementPeriod = PeriodProps<ActivityMonitorByRange, MovementUnit>;

/**
 * Spread into the day's three comparisons, so that the bars bear the same names whichever measure
 * is compared.
 */
const DAY_BARS = { labelCurrentPeriodBar: 'Hoje', labelPreviousPeriodBar: 'Ontem' };
const WEEK_BARS = { labelCurrentPeriodBar: 'Essa semana', labelPreviousPeriodBar: 'Semana passada' };

/** What differs from tab to tab. */
export const PERIODS: Record<
  MovementUnit,
  {
    Summary: (period: MovementPeriod) => ReactNode;
    Chart: (period: MovementPeriod) => ReactNode;
    highlights: string;
    /**
     * Keyed by Measure, so the compiler asks for a set of labels for calories, exercise time and
     * movement time alike.
     */
    comparisons: Record<Measure, ComparisonLabels>;
  }
> = {
  day: {
    // Without a record the three figures go on as undefined, not as 0, which keeps a day not yet
    // loaded distinct from one whose totals are 0.
    Summary: ({ record }) => (
      <ActivityMonitorSummary
        summaryTitle="Total do dia"
        calories={record?.totalCalories}
        exerciseTime={record?.totalExerciseTime}
        movementTime={record?.totalMovementTime}
      />
    ),
    Chart: ({ loading, record }) => <DailyActivityMonitorChart loading={loading} currentDay={record} />,
    highlights: 'Destaques de atividades diário',
    comparisons: {
      calories: {
        labelCurrentPeriodSmallerThanPreviousPeriod: 'Até o momento, você gastou menos calorias que ontem.',
        labelCurrentPeriodGreaterThanPreviousPeriod: 'Até o momento, você gastou mais calorias que ontem.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, você gastou a mesma quantidade de calorias que ontem.',
        ...DAY_BARS,
      },
      exerciseTime: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, seu tempo de exercício está menor que ontem.',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, seu tempo de exercício está maior que ontem.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, seu tempo de exercício está igual ao de ontem.',
        ...DAY_BARS,
      },
      movementTime: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, seu tempo em movimento está menor que ontem.',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, seu tempo em movimento está maior que ontem.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, seu tempo em movimento está igual ao de ontem.',
        ...DAY_BARS,
      },
    },
  },
  week: {
    // The week takes the mean fields, in keeping with its title; the total fields that the day
    // reads would contradict "Média semanal".
    Summary: ({ record }) => (
      <ActivityMonitorSummary
        summaryTitle="Média semanal"
        compactMode
        calories={record?.meanCalories}
        exerciseTime={record?.meanExerciseTime}
        movementTime={record?.meanMovementTime}
      />
    ),
    Chart: ({ loading, record }) => <WeeklyActivityMonitorChart loading={loading} currentWeek={record} />,
    highlights: 'Destaques de atividades semanal',
    comparisons: {
      calories: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, você gastou menos calorias do que semana passada.',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, você gastou mais calorias do que semana passada.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, você gastou a mesma quantidade de calorias do que semana passada.',
        ...WEEK_BARS,
      },
      exerciseTime: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, seu tempo de exercício está menor que semana passada.',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, seu tempo de exercício está maior que semana passada.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, seu tempo de exercício está igual ao da semana passada.',
        ...WEEK_BARS,
      },
      movementTime: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, seu tempo em movimento está menor que semana passada.',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, seu tempo em movimento está maior que semana passada.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, seu tempo em movimento está igual ao da semana passada.',
        ...WEEK_BARS,
      },
    },
  },
};
