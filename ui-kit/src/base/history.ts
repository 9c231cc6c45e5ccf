/** The names of periods, weekdays and months that histories and their charts share. */
export const HistoryType = {
  Diary: 'diary',
  Weekly: 'weekly',
  Monthly: 'monthly',
  Semiannual: 'semiannual',
  Annual: 'annual',
} as const;

/** Weekdays counted from Monday; those of `HISTORY_SETTINGS` are counted from Sunday. */
export const Days = {
  SUNDAY: 7,
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
} as const;

/**
 * Counted from zero, like the months of a JavaScript `Date`. The kit's date locale takes its long
 * month names from here, so a change also shows in every date formatted with it.
 */
export const Months = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
] as const;

/**
 * Position 0 is Sunday, which fits `HISTORY_SETTINGS.DAYS` but not `Days`, where Sunday is 7.
 */
export const DAYS_OF_WEEK = ['Dom', 'Seg', 'Ter', 'Qua', 'Qui', 'Sex', 'Sáb'] as const;

/**
 * Letters repeat, J for three months, so only the position tells which month is meant.
 */
export const MONTH_OF_YEAR = ['J', 'F', 'M', 'A', 'M', 'J', 'J', 'A', 'S', 'O', 'N', 'D'] as const;

/**
 * The daily value is 'daily' here but 'diary' in `HistoryType`; the other four are the same in
 * both, so the two sets can't be swapped freely.
 */
const HISTORY_TYPE = {
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
  SEMIANNUAL: 'semiannual',
  ANNUAL: 'annual',
} as const;

/**
 * These labels are also the keys of `HISTORY_TYPE_BY_TAB`: whoever looks a type up must pass
 * exactly the text shown here, accent included.
 */
const HISTORY_TAB = {
  DAILY: 'Diário',
  WEEKLY: 'Semanal',
  MONTHLY: 'Mensal',
  SEMIANNUAL: 'Semestral',
  ANNUAL: 'Anualmente',
} as const;

/** Points of an empty heart-rate chart, one a day from 1 July 2016. */
const emptyCandles = (count: number, top: number) =>
  Array.from({ length: count }, (_, index) => ({
    x: new Date(2016, 6, index + 1),
    open: 0,
    close: top,
    high: top,
    low: 0,
  }));

/**
 * The chart points are made once, at import, and shared by all readers.
 */
export const HISTORY_SETTINGS = {
  HISTORY_TYPE,
  DAYS: { SUNDAY: 0, MONDAY: 1, TUESDAY: 2, WEDNESDAY: 3, THURSDAY: 4, FRIDAY: 5, SATURDAY: 6 },
  MONTHS: Months,
  HISTORY_TAB,
  HISTORY_TAB_RANGE: {
    DAILY_ONLY: 'dailyOnly',
    WEEKLY_ONLY: 'weeklyOnly',
    DAILY_AND_WEEKLY: 'dailAndWeekly',
  },
  WEEKDAYS_BY_NUNBER: {
    0: 'Domingo',
    1: 'Segunda',
    2: 'Terça',
    3: 'Quarta',
    4: 'Quinta',
    5: 'Sexta',
    6: 'Sábado',
  },
  CHART: {
    PLAIN_HEART_RATE_CHART_DATA_DAILY: emptyCandles(12, 0),
    PLAIN_HEART_RATE_CHART_DATA_WEEKLY: emptyCandles(7, 1),
  },
  HISTORY_TYPE_BY_TAB: {
    [HISTORY_TAB.DAILY]: HISTORY_TYPE.DAILY,
    [HISTORY_TAB.WEEKLY]: HISTORY_TYPE.WEEKLY,
    [HISTORY_TAB.MONTHLY]: HISTORY_TYPE.MONTHLY,
    [HISTORY_TAB.SEMIANNUAL]: HISTORY_TYPE.SEMIANNUAL,
    [HISTORY_TAB.ANNUAL]: HISTORY_TYPE.ANNUAL,
  },
  DAYS_OF_WEEK,
  DAYS_OF_WEEK_TICKETS: ['DOM', 'SEG', 'TER', 'QUA', 'QUI', 'SEX', 'SÁB'],
  HISTORY_TICK_VALUES: [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22],
} as const;
