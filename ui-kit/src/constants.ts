/*
 * Gathers values of the base module, unchanged, under one object.
 */
import { APP, DAYS_OF_WEEK, Days, HISTORY_SETTINGS, HistoryType, MONTH_OF_YEAR, Months } from './base';

export const constants = {
  APP,
  DAYS_OF_WEEK,
  MONTH_OF_YEAR,
  HistoryType,
  Days,
  Months,
  HISTORY_SETTINGS,
};
