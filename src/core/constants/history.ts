export { Days, HISTORY_SETTINGS, HistoryType, Months } from 'ui-kit/base';

/** The calendar period of a range query, as the backend numbers it. */
export enum RangeType {
  Daily = 1,
  Weekly = 2,
  Monthly = 3,
  Annual = 4,
}

/** What the day's movement tells of an hour: whether it had enough steps. */
export const DAILY_MOVEMENT_TIME_TYPE = { NONE: 0, GOAL_NOT_REACHED: 1, GOAL_REACHED: 2 } as const;

/** Each kind of record asks by a name of its own. */
export {
  RangeType as ActivityMonitorRangeType,
  RangeType as CalorieRangeTypeV2,
  RangeType as HeartRateRangeTypeV2,
  RangeType as SleepRangeTypeV2,
  RangeType as StepsRangeTypeV2,
  RangeType as StressRangeTypeV2,
};

export const SLEEP_COLOR = {
  DEEP: '#242C2C',
  LIGHT: '#0CF4F1',
  WAKE_UP: 'white',
  REM: '#0070AF',
  TOTAL: '#3c9494',
} as const;

export const DARK_BLUE_ORVALEN = '#49A4A3';
export const LIGHT_BLUE_ORVALEN = '#0CF4F1';
export const RED_ORVALEN = '#c41c17';
