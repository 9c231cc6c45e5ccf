/*
 * Holds the texts of the step history per unit, and with them a choice: an entry with a comparison
 * gets a comparison card, one without gets the weekly mean.
 */
import type { ComparisonLabels } from 'ui-kit/health';

/**
 * There is no day here, and the table below must have an entry for each of the three units to
 * compile.
 */
export type StepsUnit = 'week' | 'month' | 'year';

/**
 * The unit inside comparison stands beside the compared figures, as in "passos mensais". It is
 * kept with the labels so that neither can be given without the other.
 */
type StepsPeriod = {
  /** Beside the total. */
  total: string;
  highlights: string;
  /** A week has its mean instead. */
  comparison?: { unit: string; labels: ComparisonLabels };
};

/** The texts that differ from tab to tab. */
export const PERIODS: Record<StepsUnit, StepsPeriod> = {
  week: { total: 'semanal', highlights: 'Destaques de passos semanal' },
  month: {
    total: 'mensal',
    highlights: 'Destaques de passos mensal',
    comparison: {
      unit: 'passos mensais',
      labels: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, você conseguiu dar menos passos comparado ao mês passado. ',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, você conseguiu dar mais passos comparado ao mês passado.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, você deu a mesma quantidade de passos que no mês passado.',
        labelCurrentPeriodBar: 'Este mês',
        labelPreviousPeriodBar: 'Mês passado',
      },
    },
  },
  year: {
    total: 'anual',
    highlights: 'Destaques de passos anual',
    comparison: {
      unit: 'passos anual',
      labels: {
        labelCurrentPeriodSmallerThanPreviousPeriod:
          'Até o momento, você deu menos passos comparado ao ano passado. ',
        labelCurrentPeriodGreaterThanPreviousPeriod:
          'Até o momento, você deu mais passos comparado ao ano passado.',
        labelCurrentPeriodEqualToPreviousPeriod:
          'Até o momento, você deu a mesma quantidade de passos que no ano passado.',
        labelCurrentPeriodBar: 'Este ano',
        labelPreviousPeriodBar: 'Ano passado',
      },
    },
  },
};
