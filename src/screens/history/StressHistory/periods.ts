/** What differs from tab to tab. */
export const PERIODS = {
  day: {
    label: 'diário',
    highlights: 'Destaques de estresse do dia',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está menor que ontem.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está maior que ontem.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento, o seu nível de estresse está igual ao de ontem.',
      labelCurrentPeriodBar: 'Hoje',
      labelPreviousPeriodBar: 'Ontem',
    },
  },
  week: {
    label: 'semanal',
    highlights: 'Destaques de estresse da semana',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está menor que semana passada.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está maior que semana passada.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento, o seu nível de estresse está igual ao da semana passada.',
      labelCurrentPeriodBar: 'Essa semana',
      labelPreviousPeriodBar: 'Semana passada',
    },
  },
  month: {
    label: 'mensal',
    highlights: 'Destaques de estresse do mês',
    comparison: {
      labelCurrentPeriodSmallerThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está menor que mês passado.',
      labelCurrentPeriodGreaterThanPreviousPeriod:
        'Até o momento, o seu nível de estresse está maior que mês passado.',
      labelCurrentPeriodEqualToPreviousPeriod:
        'Até o momento, o seu nível de estresse está igual ao do mês passado.',
      labelCurrentPeriodBar: 'Esse mês',
      labelPreviousPeriodBar: 'Mês passado',
    },
  },
};
